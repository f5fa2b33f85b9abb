import type { Selection } from '@/components/calendar/selection';
import { dayjs } from '@/core/format/dates';

const dayNumber = 'YYYYMMDD';

/** From the first day of the month in which the choice begins; this month up to today as long as nothing is chosen. */
export function wholeMonths({ startDate, endDate }: Selection) {
  const from = dayjs(startDate || undefined).startOf('month');
  const to = dayjs(endDate || startDate || undefined);
  return {
    title: `${from.format('DD/MM/YYYY')} - ${to.format('DD/MM/YYYY')}`,
    FromDate: from.format(dayNumber),
    ToDate: to.format(dayNumber),
  };
}

/** Orders may be older than this month, or for a day to come. */
export const aroundToday = () => ({
  FromDate: dayjs().subtract(1, 'month').format(dayNumber),
  ToDate: dayjs().add(1, 'month').format(dayNumber),
});

/** Exactly what is chosen: without an end the period is open, and without a start there is none. */
export const asChosen = ({ startDate, endDate }: Selection) => ({
  FromDate: startDate && dayjs(startDate).format(dayNumber),
  ToDate: startDate && endDate && dayjs(endDate).format(dayNumber),
});
