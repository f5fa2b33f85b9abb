import { choosePeriod } from '@/components/period/PeriodSheet';
import { dayOf, type TripDay, type TripDays } from '../model/days';

const asText = (day: TripDay) => dayOf(day).format('YYYY-MM-DD');
const asDay = (text: string) => text.replaceAll('-', '');

interface Limits {
  /** They end in the month in which they begin. */
  lockOutMonth?: boolean;
}

/** Asks for the days of trips, which may be one; nothing when the sheet is closed. */
export async function chooseDays(days?: TripDays, limits?: Limits) {
  const known = days && { fromDate: asText(days.fromDate), toDate: asText(days.toDate) };
  const chosen = await choosePeriod(known, { ...limits, mayBeDay: true });
  return chosen && { fromDate: asDay(chosen.fromDate), toDate: asDay(chosen.toDate) };
}
