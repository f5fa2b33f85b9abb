import { dayjs } from '@/core/format/dates';

/** YYYYMMDD: a number in what the server sends, a text where the user has picked it. */
export type TripDay = number | string;

export interface TripDays {
  fromDate: TripDay;
  toDate: TripDay;
}

export const dayOf = (day: TripDay) => dayjs(String(day), 'YYYYMMDD');
export const shownDay = (day: TripDay | null | undefined) => (day ? dayOf(day).format('DD/MM/YYYY') : '');
export const shortDay = (day: TripDay | null | undefined) => (day ? dayOf(day).format('DD/MM/YY') : '');

/** How long a trip is, as its record has it. */
export function lengthOf({ fromDate, toDate }: TripDays) {
  const nightValue = dayOf(toDate).diff(dayOf(fromDate), 'day') || 0;
  return { dayValue: nightValue + 1, nightValue, dayAndNight: `(${nightValue + 1} Ngày ${nightValue} Đêm)` };
}

/** The days of a trip with all that its record says of them. */
export const daysOf = ({ fromDate, toDate }: TripDays) => ({
  fromDate,
  toDate,
  ...lengthOf({ fromDate, toDate }),
  dateFilterFrom: shownDay(fromDate),
  dateFilterTo: shownDay(toDate),
});

/**
 * Whether a range collides with a trip: one may begin on the day on which another ends, and a trip of one day may share
 * it with one other trip.
 */
export function checkDateExists(fromDate: TripDay, toDate: TripDay, trips: readonly TripDays[]): boolean {
  const [from, to] = [Number(fromDate), Number(toDate)];
  const overlaps = trips.some((trip) => to > Number(trip.fromDate) && from < Number(trip.toDate));
  if (overlaps || from !== to) return overlaps;
  return trips.filter((trip) => Number(trip.fromDate) === from || Number(trip.toDate) === from).length > 1;
}

export const monthOf = (day: TripDay) => String(day).slice(0, 6);
export const thisMonth = (daysAhead = 0) => dayjs().add(daysAhead, 'day').format('YYYYMM');
export const isInMonth = (day: TripDay, month: string) => monthOf(day) === month;
export const isBeforeThisMonth = (day: TripDay) => monthOf(day) < thisMonth();

type Day = ReturnType<typeof dayjs>;

/** The whole months in which a period lies, as the lists ask for them. */
export const monthsOf = (from: Day, to: Day) => ({
  fromDate: from.startOf('month').format('YYYYMMDD'),
  toDate: to.endOf('month').format('YYYYMMDD'),
});

/** What waits for a decision may be of the month before, or of the next one. */
export const aroundThisMonth = () => monthsOf(dayjs().subtract(1, 'month'), dayjs().add(1, 'month'));
