import { firstStop } from '@/core/checks/checks';
import type { MonthPlanDay, MonthPlanEntry, MonthPlanShop } from '@/storage/plans/WorkingPlanAPI';
import {
  checkMonthPlan,
  duplicateWeek,
  isLocked,
  isReadOnly,
  itemsOf,
  shopDayPlan,
  summaryOf,
  withEntries,
} from './month';

const employee = 12;
const work = (...shopIds: number[]) =>
  shopIds.map((ShopId) => ({ ShopId, ShiftType: 'ON', ShiftCode: 'HC', Status: 3, Note: null }) as MonthPlanEntry);
const leave: MonthPlanEntry[] = [
  { ShopId: employee, ShiftType: 'OFF', ShiftCode: 'AL', Status: 1, Note: 'x', phepTon: 4 },
];

/** Days from the 1st on, in weeks of seven. */
const monthOf = (...plans: (MonthPlanEntry[] | null | Partial<MonthPlanDay>)[]) => ({
  shops: [] as MonthPlanShop[],
  shifts: [],
  days: plans.map(
    (plan, index): MonthPlanDay => ({
      dayInt: 20270201 + index,
      date: `2027-02-${String(index + 1).padStart(2, '0')}T00:00:00`,
      weekly: Math.floor(index / 7),
      enableSum: 1,
      enableDay: 1,
      lockCalendar: 0,
      planData: Array.isArray(plan) ? JSON.stringify(plan) : null,
      ...(Array.isArray(plan) ? {} : plan),
    }),
  ),
});

test('the figures count work, calls, leave and free days, but not those of other months', () => {
  const month = monthOf(work(7, 8), leave, null, { planData: '[]' }, work(9), {
    enableSum: 0,
    planData: JSON.stringify(work(7)),
  });
  expect(summaryOf(month)).toEqual({ on: 2, calls: 3, free: 2, off: 1, leaveLeft: 4 });
});

test.each<[Partial<MonthPlanDay>, boolean, number]>([
  [{ enableDay: 0 }, true, 0],
  [{ enableDay: '0' }, true, 0],
  [{ enableDay: null }, false, 1],
  [{ lockCalendar: 1 }, true, 1],
])('a day with %j is read-only: %s, and %s of its entries are sent', (state, readOnly, times) => {
  const month = monthOf({ planData: JSON.stringify(work(7)), ...state });
  expect([month.days.map(isReadOnly), itemsOf(month).length]).toEqual([[readOnly], times]);
});

test('a month is locked when no day of it is open', () => {
  const [locked, open] = [{ lockCalendar: 1 }, { lockCalendar: null }];
  expect([monthOf(), monthOf(locked, locked), monthOf(locked, open)].map(isLocked)).toEqual([true, true, false]);
});

test('leave is no visit to a store that has the same id as the employee', () => {
  const month = monthOf(work(7, 7), leave, work(112, 7));
  expect([7, 112, employee].map((id) => shopDayPlan(month).get(String(id)))).toEqual([[1, 3], [3], undefined]);
});

test.each([
  ['in two weeks', 7, false],
  ['in one week', 3, true],
])('a store that is visited twice %s', (_, apart, isRepeated) => {
  const between = Array.from({ length: apart - 1 }, () => leave);
  expect(duplicateWeek(monthOf(work(7), ...between, work(7)))).toBe(isRepeated);
});

const shop = { shopId: 8, shopName: 'Sorami', highlightFrequency: 1, totalMonth: 1, monthlyFrequency: 2 };
test.each([
  [3, 'Bạn phải đăng kí ít nhất 3 ngày (2/3)', {}],
  [2, 'Bạn chưa đăng kí đủ tần suất ghé thăm cửa hàng Sorami', {}],
  [2, undefined, { monthlyFrequency: 1 }],
  [2, undefined, { monthlyFrequency: 1, shopId: '8' as never }],
  [2, undefined, { totalMonth: 0 }],
  [2, undefined, { highlightFrequency: 0 }],
])('a month that needs %i days is stopped by %j', async (required, text, change: Partial<MonthPlanShop>) => {
  const plan = { ...monthOf(work(7, 8), leave, null), shops: [{ ...shop, ...change } as MonthPlanShop] };
  expect((await firstStop(checkMonthPlan, { plan, required }))?.text).toBe(text);
});

test('an entry is sent back with all that the server said of it, and a new plan replaces it completely', () => {
  const month = withEntries(monthOf(leave, leave), 20270202, work(7));
  expect(itemsOf(month)).toEqual([
    { ...leave[0], PlanDate: '2027-02-01' },
    { ...work(7)[0], PlanDate: '2027-02-02' },
  ]);
});
