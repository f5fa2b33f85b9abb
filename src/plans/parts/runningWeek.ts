import { dayjs } from '@/core/format/dates';
import { isOn } from '@/core/format/read';
import type { PlanWeek } from '@/storage/plans/shiftPlans';

/** Returns the current week. Its flag is checked first, because a week of another year may have the same number. */
export const runningWeek = (weeks: readonly PlanWeek[]) =>
  weeks.find(({ isWeekNow }) => isOn(isWeekNow)) ?? weeks.find(({ value }) => isOn(value, dayjs().isoWeek()));
