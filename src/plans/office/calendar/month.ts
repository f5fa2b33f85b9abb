import { listIn } from '@/core/format/read';
import type { OfficeDayCell, OfficeSummaryItem, OfficeWeekRow } from '@/storage/plans/WorkingPlanAPI';

/** The columns, from Monday on. */
const weekdays = [1, 2, 3, 4, 5, 6, 0];

/** The cells of a month in their order; undefined for an empty cell. */
export const cellsOf = (weeks: readonly OfficeWeekRow[]): (OfficeDayCell | undefined)[] =>
  weeks.flatMap(({ dataWeek }) => {
    const days = listIn<OfficeDayCell>(dataWeek) ?? [];
    return weekdays
      .map((weekday) => days.find(({ DayOfWeek }) => Number(DayOfWeek) === weekday))
      .map((day) => (Number(day?.DayValue) ? day : undefined));
  });

export const summaryOf = ([first]: readonly OfficeWeekRow[]) => listIn<OfficeSummaryItem>(first?.dataSummary) ?? [];

const marks = [
  ['statusOFF', 'labelOFF', 'OFF'],
  ['statusOT', 'labelOT', 'OT'],
  ['statusLate', 'labelLate', 'Đi trễ'],
  ['statusEarlier', 'labelEarlier', 'Về sớm'],
] as const;

/** The requests of a day, each with the colour of its state. */
export const marksOf = (day: OfficeDayCell) =>
  marks.flatMap(([status, label, usual]) => {
    const color = day[status];
    return color ? [{ color, text: day[label] || usual }] : [];
  });
