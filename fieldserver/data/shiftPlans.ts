import type { PgPlanRow, PlanWeek, ShiftType } from '../../src/storage/plans/shiftPlans.ts';
import { dayNumber, dayText, shownDay } from '../clock.ts';
import type { Report } from '../families/upload.ts';
import type { Call } from '../request.ts';
import type { State } from '../state.ts';
import { accounts, leads } from './people.ts';
import { inTurn } from './random.ts';
import type { StoreRow } from './stores.ts';

/** A promoter's day at a store: what is planned, what is asked for, and what the managers said. */
export interface PgPlan extends PgPlanRow {
  employeeId: number;
}

export const shiftTypes: ShiftType[] = [
  { Code: 'S', Name: 'Ca sáng (08:00 - 15:00)', ShiftGroup: 'ON', From: '08:00', To: '15:00', Ref_Code: 'WORK' },
  { Code: 'C', Name: 'Ca chiều (15:00 - 22:00)', ShiftGroup: 'ON', From: '15:00', To: '22:00', Ref_Code: 'WORK' },
  { Code: 'HC', Name: 'Hành chính (09:00 - 18:00)', ShiftGroup: 'ON', From: '09:00', To: '18:00', Ref_Code: 'WORK' },
  { Code: 'NT', Name: 'Nghỉ tuần', ShiftGroup: 'OFF', Ref_Code: 'LEAVE' },
  { Code: 'AL', Name: 'Nghỉ phép năm', ShiftGroup: 'OFF', Ref_Code: 'LEAVE' },
  { Code: 'KL', Name: 'Nghỉ không lương', ShiftGroup: 'OFF', Ref_Code: 'LEAVE' },
];
export const shiftOf = (code: string | null) => shiftTypes.find(({ Code }) => Code === code);

/** 0 is Monday. */
const weekdayOf = (day: number) => (new Date(dayText(day)).getUTCDay() + 6) % 7;

/** The days of a week as YYYYMMDD. The current week is 0, the next one 1. */
export const daysOfWeek = (weeks = 0) =>
  Array.from({ length: 7 }, (_, weekday) => dayNumber(weeks * 7 + weekday - weekdayOf(dayNumber())));

/** Returns the ISO number of a week. */
function numberOf(days: number[]) {
  const thursday = dayText(days[3] ?? 0);
  const passed = Date.parse(thursday) - Date.parse(`${thursday.slice(0, 4)}-01-01`);
  return Math.floor(passed / (7 * 86_400_000)) + 1;
}

const savedDay = (day: number) => `${dayText(day)}T00:00:00`;

/** The last week, the current one, and the next three. */
export const planWeeks = (): PlanWeek[] =>
  [-1, 0, 1, 2, 3].map((weeks) => {
    const days = daysOfWeek(weeks);
    const [first = 0, last = 0] = [days[0], days[6]];
    const value = numberOf(days);
    return {
      value,
      label: `Tuần ${value} (${shownDay(first).slice(0, 5)} - ${shownDay(last)})`,
      fromDate: savedDay(first),
      toDate: savedDay(last),
      isWeekNow: weeks ? 0 : 1,
      disableCopyButton: 0,
      checkSaveWeek: 1,
    };
  });

const records = (state: State) => state.records<PgPlan>('pgPlan');
const keyOf = ({ employeeId, workDate, shopId }: PgPlan) => `${employeeId}/${workDate}/${shopId}`;

export const keepPgPlan = (state: State, plan: PgPlan) => records(state).put(keyOf(plan), plan);
export const removePgPlan = (state: State, plan: PgPlan) => records(state).remove(keyOf(plan));

const deciding = accounts.filter(({ groupType }) => leads(groupType)).map(({ id }) => id);

const noRequest = {
  shiftChange: null,
  shiftChangeName: null,
  confirmShift: 0,
  timeLate: 0,
  noteLate: null,
  confirmLate: 0,
  timeEarlier: 0,
  noteEarlier: null,
  confirmEarlier: 0,
};

/** A day at a store, without a shift. */
export function emptyPlan(employeeId: number, { shopId, shopCode = '', shopName = '' }: StoreRow, day: number): PgPlan {
  return {
    stt: 0,
    planId: Number(`${employeeId}${day}${shopId % 1000}`),
    employeeId,
    workDate: dayText(day),
    dateSave: savedDay(day),
    auditDate: day,
    reportId: 601,
    shopId,
    shopCode,
    shopName,
    shiftType: null,
    shiftTypeName: null,
    shiftGroup: null,
    shiftList: JSON.stringify(shiftTypes),
    notes: null,
    // A day off needs a reason, except on Sundays.
    isNoteCopy: weekdayOf(day) === 6 ? 0 : 1,
    fullName: accounts.find(({ id }) => id === employeeId)?.name ?? '',
    listEmployees: deciding.join(','),
    monthValue: Number(String(day).slice(4, 6)),
    ...noRequest,
  };
}

/** A plan with another shift. */
export function withShift<Plan extends PgPlan>(plan: Plan, code: string | null): Plan {
  const shift = shiftOf(code);
  return { ...plan, shiftType: code, shiftTypeName: shift?.Name ?? null, shiftGroup: shift?.ShiftGroup ?? null };
}

const change = (shiftChange: string, notes: string, confirmShift: number) => ({
  shiftChange,
  shiftChangeName: shiftOf(shiftChange)?.Name ?? null,
  notes,
  confirmShift,
});

/** The requests of the current week, one a day from Monday. */
const requests: Partial<PgPlan>[] = [
  change('C', 'Sáng có lịch khám bệnh', 1),
  { ...change('AL', 'Về quê có việc gia đình', -1), supNote: 'Cửa hàng thiếu người trong ngày này' },
  change('HC', 'Cửa hàng khai trương quầy mới', 3),
  { timeLate: 15, noteLate: 'Đưa con đi học', confirmLate: 3 },
];
const atSecondStore = { timeEarlier: 30, noteEarlier: 'Đón con tan học', confirmEarlier: 3 };

/**
 * Returns the first plans: shifts for the last week and the current one, which also has requests, and empty days for
 * the next one.
 */
function firstPlans(employeeId: number, stores: StoreRow[]): PgPlan[] {
  const [first, second] = stores;
  if (!first) return [];
  return [-1, 0, 1].flatMap((weeks) =>
    daysOfWeek(weeks).flatMap((day, weekday) => {
      // On Wednesdays there is a second store.
      const stores = second && weekday === 2 ? [first, second] : [first];
      return stores.map((store, index) => {
        const plan = emptyPlan(employeeId, store, day);
        if (weeks === 1) return plan;
        const worked = withShift(plan, weekday === 6 ? 'NT' : inTurn(['S', 'C'], index));
        return weeks === 0 ? { ...worked, ...(index ? atSecondStore : requests[weekday]) } : worked;
      });
    }),
  );
}

/**
 * Returns all planned days of a promoter, by date. The first call in a week adds the plans that are there from the
 * start.
 */
export function pgPlansOf({ state, world }: Pick<Call, 'state' | 'world'>, employeeId: number): PgPlan[] {
  const own = () =>
    records(state)
      .all()
      .filter((plan) => plan.employeeId === employeeId);
  const days = daysOfWeek();
  if (!own().some(({ auditDate }) => days.includes(auditDate))) {
    for (const plan of firstPlans(employeeId, world.storesOf(employeeId))) {
      if (!records(state).get(keyOf(plan))) keepPgPlan(state, plan);
    }
  }
  return own().sort((a, b) => a.auditDate - b.auditDate);
}

export const promoters = accounts.filter(({ groupType }) => groupType === 'pg');

/** Returns the photos that the employee has sent as evidence for a day's reasons. */
export const evidenceOf = (state: State, { employeeId, shopId, auditDate, reportId }: PgPlan) =>
  state
    .records<Report>('report')
    .all()
    .filter(
      (report) =>
        report.employeeId === employeeId &&
        report.shopId === shopId &&
        report.reportDate === auditDate &&
        report.reportId === reportId,
    )
    .flatMap(({ photos }) => photos.map(({ photoPath = '' }) => ({ photoPath: photoPath.replace(/^\//, '') })));
