import { dayNumber, dayText } from '../clock.ts';
import type { State } from '../state.ts';

/**
 * What sales staff asked for, of a store on a day, or of the day itself: that has the employee's own id for its store.
 * Who decides writes `confirm` and `supNote`; the plan follows from them.
 */
export interface SrPlan {
  employeeId: number;
  /** "YYYY-MM-DD" */
  day: string;
  shopId: number;
  /** 3 waits, 1 approved, -1 refused; 0 when nothing is asked any more. */
  confirm: number;
  /** The employee's reason in words. */
  notes: string | null;
  supNote: string | null;
  /** Of a store: 1 when it shall be visited, and 1 when it was planned before. */
  status: number;
  statusMain: number;
  lastStatus: 'ADD' | 'DEL' | null;
  /** Of a day: the `Code` of the leave, and the `Id` of its reason. */
  shiftChange: string | null;
  reasonId: number | null;
}

/** Some editions read the first name of a code and of its group, others the second. */
const leave = (code: string, Name: string, group: string) => ({
  Code: code,
  ShiftCode: code,
  Name,
  ShiftGroup: group,
  Ref_Code: group,
});
export const leaveTypes = [
  leave('AL', 'Nghỉ phép năm', 'OFF'),
  leave('UL', 'Nghỉ không lương', 'OFF'),
  leave('AL1', 'Nghỉ phép nửa ngày', 'HALF'),
];

/** 100 is told in the employee's words. */
export const changeReasons = [
  { Id: 1, title: 'Việc gia đình', Ref_Code: 'OFF' },
  { Id: 2, title: 'Khám sức khoẻ', Ref_Code: 'OFF' },
  { Id: 3, title: 'Làm giấy tờ', Ref_Code: 'HALF' },
  { Id: 4, title: 'Hỗ trợ khai trương', Ref_Code: 'ON' },
  { Id: 100, title: 'Lí do khác', Ref_Code: 'ON' },
];

export const keyOfPlan = ({ employeeId, day, shopId }: Pick<SrPlan, 'employeeId' | 'day' | 'shopId'>) =>
  `${employeeId}/${day}/${shopId}`;

const nothingAsked = {
  confirm: 0,
  notes: null,
  supNote: null,
  status: 1,
  statusMain: 1,
  lastStatus: null,
  shiftChange: null,
  reasonId: null,
};

/** A plan as it stands before anything is asked. */
export const plainPlan = (employeeId: number, day: string, shopId: number, status: number): SrPlan => ({
  ...nothingAsked,
  employeeId,
  day,
  shopId,
  status,
  statusMain: status,
});

/** Whether a store is planned, with what was approved. */
export const plannedStatus = ({ confirm, status, statusMain }: SrPlan) => (confirm === 1 ? status : statusMain);

/** The coming days always have some requests. */
function examples(): SrPlan[] {
  const ask = (employeeId: number, days: number, shopId: number, asked: Partial<SrPlan>): SrPlan => ({
    ...plainPlan(employeeId, dayText(dayNumber(days)), shopId, 1),
    confirm: 3,
    ...asked,
  });
  const without = { status: 0, lastStatus: 'DEL' } as const;
  return [
    ask(101, 1, 1003, { ...without, notes: 'Cửa hàng kiểm kê cả ngày' }),
    ask(101, 2, 101, { shiftChange: 'AL', reasonId: 1, notes: 'Việc gia đình', confirm: 1 }),
    ask(101, 3, 1002, { ...without, notes: 'Đi cùng giám sát', confirm: -1, supNote: 'Cửa hàng cần hàng mẫu mới' }),
    ask(105, 1, 105, { shiftChange: 'AL1', reasonId: 3, notes: 'Làm giấy tờ' }),
  ];
}

const records = (state: State) => state.records<SrPlan>('srPlan');

/** After a request or a decision. */
export const putSrPlan = (state: State, plan: SrPlan) => records(state).put(keyOfPlan(plan), plan);

export function srPlans(state: State): SrPlan[] {
  const kept = records(state).all();
  const keys = new Set(kept.map(keyOfPlan));
  return [...examples().filter((plan) => !keys.has(keyOfPlan(plan))), ...kept];
}

/** Everybody's requests, waiting and decided. */
export const srRequests = (state: State) => srPlans(state).filter(({ confirm }) => confirm !== 0);
