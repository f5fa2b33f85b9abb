/*
 * Builds an employee's working days and the requests to change them. Requests come from two
 * sources that requestsOf merges: examples computed from today's date, and those kept by
 * putRequest. storePlan takes one employee's requests for a day and lays them over the fixed
 * shifts, while dayToConfirm turns a single request into a manager's row. Both find stores through
 * storesOf, so a store's position there decides its shift in either view. Days stay text
 * throughout, and their format makes comparing them as strings the same as comparing dates.
 */
import type {
  ScheduleChangeItem,
  ScheduleDay,
  ScheduleDayPhoto,
  ScheduleLeaveType,
  StorePlanRow,
  WeeklyConfirmDay,
} from '../../src/storage/plans/WorkingPlanAPI.ts';
import { dayNumber, dayText, minuteOf } from '../clock.ts';
import type { Call } from '../request.ts';
import { team } from './timesheets.ts';

// Days are "YYYY-MM-DD".

const length = 86_400_000;
/**
 * A date without a time is parsed as UTC and toISOString writes UTC, so the server's time zone
 * can't move the result to a neighbouring day.
 */
const later = (day: string, days: number) => new Date(Date.parse(day) + days * length).toISOString().slice(0, 10);
/** 0 is Monday. */
const weekdayOf = (day: string) => (new Date(day).getUTCDay() + 6) % 7;
/**
 * The order must match weekdayOf, which indexes this list. weeksBetween also relies on its length
 * to get seven days per week.
 */
const names = ['T2', 'T3', 'T4', 'T5', 'T6', 'T7', 'CN'];

export interface Week {
  number: number;
  days: string[];
}

/** Returns the whole weeks that a period touches, with their ISO numbers. */
export function weeksBetween(from: string, to: string): Week[] {
  const weeks: Week[] = [];
  // Starts at the Monday on or before the first day, so a period from Wednesday to the next
  // Tuesday gives two whole weeks.
  for (let monday = later(from, -weekdayOf(from)); monday <= to; monday = later(monday, 7)) {
    // An ISO week belongs to the year of its Thursday. For Monday 2024-12-30 that is 2025-01-02,
    // one day after New Year, so the number is 0 + 1 = 1 and not 53.
    const thursday = later(monday, 3);
    const passed = Date.parse(thursday) - Date.parse(`${thursday.slice(0, 4)}-01-01`);
    weeks.push({
      number: Math.floor(passed / (7 * length)) + 1,
      days: names.map((_, weekday) => later(monday, weekday)),
    });
  }
  return weeks;
}

export const scheduleDay = (day: string): ScheduleDay => ({
  Date: day,
  ShortDate: names[weekdayOf(day)] ?? null,
  shiftMode: 'ON',
});

/**
 * storePlan sends this list as JSON in each row's shitList, and leaveName looks up the Vietnamese
 * names in it.
 */
const leaveTypes: ScheduleLeaveType[] = [
  { ShiftCode: 'AL', ShiftName: 'Annual leave', ShiftNameVN: 'Nghỉ phép năm', Selected: 0 },
  { ShiftCode: 'SL', ShiftName: 'Sick leave', ShiftNameVN: 'Nghỉ bệnh', Selected: 0 },
  { ShiftCode: 'UL', ShiftName: 'Unpaid leave', ShiftNameVN: 'Nghỉ không lương', Selected: 0 },
];
/**
 * Gives null for null and for codes outside the list. 'HC' is one of those, so storePlan writes
 * its name out.
 */
const leaveName = (code: string | null) => leaveTypes.find(({ ShiftCode }) => ShiftCode === code)?.ShiftNameVN ?? null;

/** A request. Leave has the employee's id as its `shopId`. */
export interface ScheduleRequest extends ScheduleChangeItem {
  employeeId: number;
  /** 3 waits, 1 approved, -1 refused. */
  confirmPlan: number;
  supNote: string | null;
}

/**
 * One request per employee, day and shop. Since leave uses the employee's id as its shop, a day
 * has one key for leave, beside those for its stores.
 */
const keyOf = ({ employeeId, workDate, shopId }: ScheduleRequest) => `${employeeId}/${workDate}/${shopId}`;
const records = ({ state }: Pick<Call, 'state'>) => state.records<ScheduleRequest>('scheduleRequest');

/**
 * Putting a request under the key of an example makes requestsOf drop that example, which is how a
 * decision on one takes effect.
 */
export const putRequest = (call: Pick<Call, 'state'>, request: ScheduleRequest) =>
  records(call).put(keyOf(request), request);

/** The two stores where an employee works. */
export const storesOf = ({ world }: Pick<Call, 'world'>, employeeId: number) => {
  const own = world.storesOf(employeeId);
  // Used for employees without stores of their own: each team member gets a separate pair, so
  // position 0 takes stores 10 and 11, position 3 takes 16 and 17. An id outside the team has
  // position -1 and gets 8 and 9.
  const first = 10 + 2 * team.findIndex((member) => member.employeeId === employeeId);
  return own.length ? own.slice(0, 2) : world.stores.slice(first, first + 2);
};

/** Returns the requests that are there from the start. Those of the promoter are decided, those of colleagues wait. */
function examples(call: Pick<Call, 'world'>): ScheduleRequest[] {
  const ask = (member: number, day: string, timeIn: string, timeOut: string, note: string): ScheduleRequest => {
    const { employeeId = 0 } = team[member] ?? {};
    const shopId = storesOf(call, employeeId)[0]?.shopId ?? 0;
    const times = { timeIn: `${timeIn}:00`, timeOut: `${timeOut}:00` };
    const asked = { shiftMode: 'ON', shopId, workDate: day, shiftType: null, ...times, note } as const;
    return { ...asked, employeeId, confirmPlan: 3, supNote: null };
  };
  const leave = (member: number, day: string, shiftType: string, note: string): ScheduleRequest => {
    const { employeeId = 0 } = team[member] ?? {};
    // The shop must be overwritten after the spread, because ask fills in the first store and the
    // key of leave depends on the employee's id.
    return { ...ask(member, day, '00:00', '00:00', note), shiftMode: 'OFF', shopId: employeeId, shiftType };
  };
  // The examples are computed again on each call and move with the current week and month. They
  // have no place in the records until someone puts a request with the same key.
  const today = dayText(dayNumber());
  const monday = later(today, -weekdayOf(today));
  const firstOfMonth = `${today.slice(0, 8)}01`;
  return [
    { ...ask(0, monday, '09:00', '12:00', 'Họp tại văn phòng buổi sáng'), confirmPlan: 1, supNote: 'Đồng ý' },
    {
      ...ask(0, later(monday, 1), '10:00', '14:00', 'Đưa con đi khám bệnh'),
      confirmPlan: -1,
      supNote: 'Cửa hàng có chương trình',
    },
    { ...leave(0, later(monday, 4), 'AL', 'Về quê có việc gia đình'), confirmPlan: 1 },
    ask(1, firstOfMonth, '10:00', '14:00', 'Cửa hàng mở cửa trễ'),
    leave(1, later(firstOfMonth, 1), 'SL', 'Khám sức khoẻ định kỳ'),
    ask(2, later(firstOfMonth, 2), '07:30', '11:30', 'Nhận hàng buổi sáng'),
    ask(3, later(firstOfMonth, 9), '09:00', '13:00', 'Hỗ trợ khai trương'),
  ];
}

/** Everybody's requests, decided or not. */
export function requestsOf(call: Pick<Call, 'state' | 'world'>): ScheduleRequest[] {
  const kept = records(call).all();
  // A kept request wins over an example with the same key, so a decided example doesn't show up a
  // second time as waiting.
  const keys = new Set(kept.map(keyOf));
  return [...examples(call).filter((request) => !keys.has(keyOf(request))), ...kept];
}

/**
 * Indexed by the store's position: the first store has the morning, the second the afternoon. The
 * third value is the length in minutes and must follow the times, as 08:00 to 12:00 is 240.
 */
const shifts = [
  ['08:00', '12:00', 240],
  ['13:00', '18:00', 300],
] as const;

const states: Record<number, string> = { 3: 'Chờ xác nhận', 1: 'Đã duyệt', [-1]: 'Không duyệt' };
/**
 * Without a request, confirmPlan is 0, which differs from the three states. The colon is added
 * only if there is a supNote to follow, so a refusal with one reads 'Không duyệt:'.
 */
const answerTo = (request: ScheduleRequest | undefined) => ({
  confirmPlan: request?.confirmPlan ?? 0,
  confirmStatus: request ? `${states[request.confirmPlan]}${request.supNote ? ':' : ''}` : null,
  supNote: request?.supNote ?? null,
  note: request?.note ?? null,
});

const photosOf = (day: string, shopName: string | null): ScheduleDayPhoto[] =>
  ['CHECKIN', 'CHECKOUT'].map((AttendantType, index) => ({
    ShopName: shopName,
    ShiftType: 'Ca sáng',
    AttendantType,
    AttendentTime: `${day}T${index ? '12:00' : '08:00'}:00`,
    TotalTime: index ? '4:00' : null,
    Photo: `uploaded/demo/store-${index}.png`,
  }));

/** An employee's day: two stores, on Saturdays one, on Sundays none. */
export function storePlan(call: Call, employeeId: number, day: string): StorePlanRow[] {
  const asked = requestsOf(call).filter((request) => request.employeeId === employeeId && request.workDate === day);
  // Leave that waits or is approved changes the day's rows, while refused leave adds no row and is
  // reported on the first store, unless that store has its own request.
  const leave = asked.find(({ shiftMode, confirmPlan }) => shiftMode === 'OFF' && confirmPlan !== -1);
  const refusal = asked.find(({ shiftMode, confirmPlan }) => shiftMode === 'OFF' && confirmPlan === -1);
  const today = dayText(dayNumber());
  // Friday is 4 and gives min(2, 2) = 2 stores, Saturday gives 1 and Sunday 0.
  const count = Math.max(0, Math.min(2, 6 - weekdayOf(day)));
  const common = { workDate: day, isLockDay: day < today ? 1 : 0, shitList: JSON.stringify(leaveTypes) };
  const noTimes = { timeIn: null, timeOut: null, totalMinute: 0, timeInUpdate: null, timeOutUpdate: null, isUpdate: 0 };
  const stores = storesOf(call, employeeId)
    .slice(0, count)
    .map(({ shopId, shopName = null, address = null }, index): StorePlanRow => {
      // If leave was refused, the first store shows that.
      const request = asked.find((one) => one.shopId === shopId) ?? (index ? undefined : refusal);
      const [from, to, minutes] = shifts[index] ?? shifts[0];
      // Cuts to hours and minutes first, since shifts hold '08:00' and requests '09:00:00'. Both
      // end up with one seconds part.
      const at = (time: string) => `${day}T${time.slice(0, 5)}:00`;
      const isWaiting = request?.confirmPlan === 3;
      // Only an approved request replaces the shift's times and total. A waiting one leaves them
      // and puts its own times in timeInUpdate and timeOutUpdate, and a refused one shows just the
      // answer.
      const isNew = request?.confirmPlan === 1;
      return {
        ...common,
        ...answerTo(request),
        shopId,
        shopName,
        address,
        shiftMode: 'ON',
        timeIn: at((isNew && request.timeIn) || from),
        timeOut: at((isNew && request.timeOut) || to),
        totalMinute: isNew ? minuteOf(request.timeOut ?? '') - minuteOf(request.timeIn ?? '') : minutes,
        timeInUpdate: isWaiting ? at(request.timeIn ?? '') : null,
        timeOutUpdate: isWaiting ? at(request.timeOut ?? '') : null,
        isUpdate: isWaiting ? 1 : 0,
        isCheckNote: index ? 0 : 1,
        photoList: !index && day < today ? JSON.stringify(photosOf(day, shopName)) : null,
      };
    });
  if (!leave) return stores;
  const isWaiting = leave.confirmPlan === 3;
  // While leave waits, the row keeps 'HC' as its shift and names the leave in shiftChange. Once
  // approved, the leave becomes the shift itself and shiftChange is null.
  const row: StorePlanRow = {
    ...common,
    ...noTimes,
    ...answerTo(leave),
    shopId: employeeId,
    shopName: null,
    address: null,
    shiftMode: 'OFF',
    shiftType: isWaiting ? 'HC' : leave.shiftType,
    shiftName: isWaiting ? 'Hành chính' : leaveName(leave.shiftType),
    shiftChange: isWaiting ? leave.shiftType : null,
    shiftChangeName: isWaiting ? leaveName(leave.shiftType) : null,
  };
  // Waiting leave is added after the stores, which still count until the decision. Approved leave
  // replaces them.
  return isWaiting ? [...stores, row] : [row];
}

/**
 * Drops the seconds, so '09:00:00' and '12:00:00' become '09:00 - 12:00'.
 */
const span = (from: string | null | undefined, to: string | null | undefined) =>
  `${from?.slice(0, 5)} - ${to?.slice(0, 5)}`;

/** A request as a manager reads it. */
export function dayToConfirm(call: Call, request: ScheduleRequest, week: Week): WeeklyConfirmDay {
  const { employeeId, workDate, shiftMode, shiftType, timeIn, timeOut, note } = request;
  const stores = storesOf(call, employeeId);
  // Leave matches no store and gives -1. The store is then undefined, which leads to the name 'Cả
  // ngày' and no address, and the shift falls back to the first one.
  const index = stores.findIndex(({ shopId }) => shopId === request.shopId);
  const [from, to] = shifts[index] ?? shifts[0];
  const store = stores[index];
  return {
    Date: workDate,
    ShortDate: names[weekdayOf(workDate)] ?? null,
    DateView: `${workDate.slice(8)}/${workDate.slice(5, 7)}`,
    ShopId: request.shopId,
    ShopName: store?.shopName ?? 'Cả ngày',
    Address: store?.address ?? null,
    ShiftType: shiftMode === 'ON' ? span(from, to) : 'Hành chính',
    ShiftTypeUpdate: shiftMode === 'ON' ? span(timeIn, timeOut) : leaveName(shiftType),
    Notes: note,
    ConfirmPlan: request.confirmPlan,
    SupNote: request.supNote,
    EmployeeId: employeeId,
    EmployeeName: team.find((member) => member.employeeId === employeeId)?.employeeName ?? null,
    WeekByYear: week.number,
  };
}
