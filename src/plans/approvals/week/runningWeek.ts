import { dayjs } from '@/core/format/dates';
import type { PlanWeek } from '@/storage/plans/shiftPlans';

/** The place of the week that has today, told by its days: the numbers begin anew with each year. Else of the last. */
export function runningWeek(weeks: readonly PlanWeek[]) {
  const hasToday = ({ fromDate, toDate }: PlanWeek) =>
    !dayjs(fromDate).isAfter(dayjs(), 'day') && !dayjs(toDate).isBefore(dayjs(), 'day');
  const place = weeks.findIndex(hasToday);
  return place < 0 ? weeks.length - 1 : place;
}
