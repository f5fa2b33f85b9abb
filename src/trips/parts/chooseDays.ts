import { choosePeriod } from '@/components/period/PeriodSheet';
import { dayOf, type TripDay, type TripDays } from '../model/days';

const asText = (day: TripDay) => dayOf(day).format('YYYY-MM-DD');
const asDay = (text: string) => text.replaceAll('-', '');

interface Limits {
  /** The period must end in the month in which it begins. */
  lockOutMonth?: boolean;
}

/** Asks the user for a period, which may be one day. Undefined if they close the sheet. */
export async function chooseDays(days?: TripDays, limits?: Limits) {
  const known = days && { fromDate: asText(days.fromDate), toDate: asText(days.toDate) };
  const chosen = await choosePeriod(known, { ...limits, mayBeDay: true });
  return chosen && { fromDate: asDay(chosen.fromDate), toDate: asDay(chosen.toDate) };
}
