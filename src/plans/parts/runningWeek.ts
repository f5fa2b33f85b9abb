import { dayjs } from '@/core/format/dates';
import { isOn } from '@/core/format/read';
import type { PlanWeek } from '@/storage/plans/shiftPlans';

/** The running week of a list; its number alone may be that of another year, too. */
export const runningWeek = (weeks: readonly PlanWeek[]) =>
  weeks.find(({ isWeekNow }) => isOn(isWeekNow)) ?? weeks.find(({ value }) => isOn(value, dayjs().isoWeek()));
