import type { Selection } from '@/components/calendar/selection';
import { dayjs } from '@/core/format/dates';

const dayNumber = 'YYYYMMDD';

/** From the first day of the month in which the chosen period begins. By default, this month up to today. */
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

/** Exactly the chosen period. A day that is not chosen is "", which means no limit. */
export const asChosen = ({ startDate, endDate }: Selection) => ({
  FromDate: startDate && dayjs(startDate).format(dayNumber),
  ToDate: startDate && endDate && dayjs(endDate).format(dayNumber),
});
