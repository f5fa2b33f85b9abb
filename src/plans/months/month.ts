// A month that an employee plans: its entries, its totals, and the checks before it is sent.
import type { Checks } from '@/core/checks/checks';
import { dayjs } from '@/core/format/dates';
import { countDuplicate, groupedBy } from '@/core/format/lists';
import { isValid } from '@/core/format/numbers';
import { isOn, listIn, numbersIn, recordIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { MonthPlan, MonthPlanDay, MonthPlanEntry } from '@/storage/plans/WorkingPlanAPI';

/** The settings of the menu item. */
export const settingsOf = (reportItem: string | null | undefined) => ({
  ...numbersIn(reportItem, { maxCall: 0, isSingleStore: 0 }),
  isWholeMonth: recordIn(reportItem)?.registerBy === 'month',
});
export type Settings = ReturnType<typeof settingsOf>;

/** The first entry says what kind of day it is. */
export const entriesOf = ({ planData }: MonthPlanDay): MonthPlanEntry[] => listIn<MonthPlanEntry>(planData) ?? [];

/** Whether the day cannot be planned. It can if the setting is missing. */
const isShut = ({ enableDay }: MonthPlanDay) => isValid(enableDay) && isOn(enableDay, 0);
export const isReadOnly = (day: MonthPlanDay) => isShut(day) || isOn(day.lockCalendar);
export const isLocked = ({ days }: MonthPlan) => days.every(({ lockCalendar }) => isOn(lockCalendar));

export function summaryOf({ days }: MonthPlan) {
  const sum = { on: 0, calls: 0, free: 0, off: 0, leaveLeft: 0 as MonthPlanEntry['phepTon'] };
  for (const day of days.filter(({ enableSum }) => isOn(enableSum))) {
    const entries = entriesOf(day);
    const [first] = entries;
    // Entries that were made on the phone do not have it.
    sum.leaveLeft = first?.phepTon ?? sum.leaveLeft;
    if (!first) sum.free++;
    else if (first.ShiftType === 'ON') {
      sum.on++;
      sum.calls += entries.length;
    } else sum.off++;
  }
  return sum;
}

/** Leave is left out, because it has the employee's id as its store, and a real store may have the same id. */
const callsOf = (day: MonthPlanDay) => entriesOf(day).filter(({ ShiftType }) => ShiftType !== 'OFF');

/** On which days of the month each store is visited, by its id as a text. */
export function shopDayPlan({ days }: MonthPlan): Map<string, number[]> {
  const visits = new Map<string, number[]>();
  for (const day of days) {
    for (const id of new Set(callsOf(day).map(({ ShopId }) => String(ShopId)))) {
      visits.set(id, [...(visits.get(id) ?? []), day.dayInt % 100]);
    }
  }
  return visits;
}

/** Whether a store is visited more than once in a week. */
export const duplicateWeek = ({ days }: MonthPlan) =>
  [...groupedBy(days, 'weekly').values()].some((week) =>
    Object.values(countDuplicate(week.flatMap(callsOf), 'ShopId')).some((count) => count > 1),
  );

const fault = (text: string) => ({ text, title: 'Lỗi dữ liệu đăng kí', by: 'toast' }) as const;

/** The checks before a month is sent. `required` days must have a plan. */
export const checkMonthPlan: Checks<{ plan: MonthPlan; required: number }> = [
  ({ plan, required }) => {
    const { on, off } = summaryOf(plan);
    return on + off < required && fault(`Bạn phải đăng kí ít nhất ${required} ngày (${on + off}/${required})`);
  },
  ({ plan }) => {
    const visits = shopDayPlan(plan);
    const missed = plan.shops.find(
      ({ shopId, highlightFrequency, totalMonth, monthlyFrequency }) =>
        isOn(highlightFrequency) &&
        isOn(totalMonth) &&
        (visits.get(String(shopId))?.length ?? 0) < Number(monthlyFrequency),
    );
    return missed && fault(phrase`Bạn chưa đăng kí đủ tần suất ghé thăm cửa hàng ${missed.shopName}`);
  },
];

/** The entries to send, each with its date. */
export const itemsOf = ({ days }: MonthPlan) =>
  days
    .filter((day) => !isShut(day))
    .flatMap((day) => entriesOf(day).map((entry) => ({ ...entry, PlanDate: dayjs(day.date).format('YYYY-MM-DD') })));

export const withEntries = (plan: MonthPlan, dayInt: number, entries: readonly MonthPlanEntry[]): MonthPlan => ({
  ...plan,
  days: plan.days.map((day) => (day.dayInt === dayInt ? { ...day, planData: JSON.stringify(entries) } : day)),
});
