// Days are texts "YYYY-MM-DD", which sort and compare as they are.
import type { Dayjs } from 'dayjs';
import { dayjs } from '@/core/format/dates';

export const dayText = (day: Dayjs) => day.format('YYYY-MM-DD');
export const todayText = () => dayText(dayjs());

export const mondayOf = (day: Dayjs) => day.subtract((day.day() + 6) % 7, 'day').startOf('day');

/** The weeks of a month, each from Monday on. Days of the neighbouring months are undefined. */
export function weeksOf(month: Dayjs): (string | undefined)[][] {
  const first = mondayOf(month.startOf('month'));
  const end = month.endOf('month');
  const weeks = [];
  for (let monday = first; !monday.isAfter(end); monday = monday.add(1, 'week')) {
    const days = Array.from({ length: 7 }, (_, index) => monday.add(index, 'day'));
    weeks.push(days.map((day) => (day.isSame(month, 'month') ? dayText(day) : undefined)));
  }
  return weeks;
}

export interface DayLimits {
  /** A day in any format that a server sends. */
  min?: string | number | null;
  max?: string | number | null;
}

/** Returns the day or, if it is outside the limits, the limit next to it. */
export function within(day: string, { min, max }: DayLimits): string {
  const [first, last] = [min, max].map((limit) => dayjs(limit ? String(limit) : null));
  if (first?.isValid() && day < dayText(first)) return dayText(first);
  return last?.isValid() && day > dayText(last) ? dayText(last) : day;
}

/** The first and the last day of the month before. */
export function previousMonth(now = dayjs()): [first: string, last: string] {
  const month = now.subtract(1, 'month');
  return [dayText(month.startOf('month')), dayText(month.endOf('month'))];
}
