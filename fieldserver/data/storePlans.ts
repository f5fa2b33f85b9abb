import { dayNumber, dayText } from '../clock.ts';
import type { State } from '../state.ts';

/**
 * A request of the sales staff for a store on a day, or for the whole day, which has the employee's id as its `shopId`.
 * A manager's decision sets `confirm` and `supNote`.
 */
export interface SrPlan {
  employeeId: number;
  /** "YYYY-MM-DD" */
  day: string;
  shopId: number;
  /** 3 waits, 1 approved, -1 refused, 0 no request. */
  confirm: number;
  /** The employee's reason in words. */
  notes: string | null;
  supNote: string | null;
  /** Of a store: `status` is 1 if it is to be visited, `statusMain` if it was planned before the request. */
  status: number;
  statusMain: number;
  lastStatus: 'ADD' | 'DEL' | null;
  /** Of a day: the `Code` of the leave, and the `Id` of its reason. */
  shiftChange: string | null;
  reasonId: number | null;
}

/** The code and its group have two names each, because editions read different ones. */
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

/** With the reason 100, the employee writes a text. */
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

/** Returns a plan without a request. */
export const plainPlan = (employeeId: number, day: string, shopId: number, status: number): SrPlan => ({
  ...nothingAsked,
  employeeId,
  day,
  shopId,
  status,
  statusMain: status,
});

/** Returns 1 if a store is planned, with the approved changes. */
export const plannedStatus = ({ confirm, status, statusMain }: SrPlan) => (confirm === 1 ? status : statusMain);

/** Returns the requests for the coming days that are there from the start. */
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

export const putSrPlan = (state: State, plan: SrPlan) => records(state).put(keyOfPlan(plan), plan);

export function srPlans(state: State): SrPlan[] {
  const kept = records(state).all();
  const keys = new Set(kept.map(keyOfPlan));
  return [...examples().filter((plan) => !keys.has(keyOfPlan(plan))), ...kept];
}

/** Everybody's requests, waiting and decided. */
export const srRequests = (state: State) => srPlans(state).filter(({ confirm }) => confirm !== 0);
