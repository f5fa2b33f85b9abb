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

/** The length of a trip, as members of its record. */
export function lengthOf({ fromDate, toDate }: TripDays) {
  const nightValue = dayOf(toDate).diff(dayOf(fromDate), 'day') || 0;
  return { dayValue: nightValue + 1, nightValue, dayAndNight: `(${nightValue + 1} Ngày ${nightValue} Đêm)` };
}

/** The days of a trip, with the members of its record that are computed from them. */
export const daysOf = ({ fromDate, toDate }: TripDays) => ({
  fromDate,
  toDate,
  ...lengthOf({ fromDate, toDate }),
  dateFilterFrom: shownDay(fromDate),
  dateFilterTo: shownDay(toDate),
});

/**
 * Whether a period collides with a trip. A trip may begin on the day on which another one ends. A trip of one day may
 * also share its day with the beginning or end of one other trip.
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

/** Extends a period to whole months. */
export const monthsOf = (from: Day, to: Day) => ({
  fromDate: from.startOf('month').format('YYYYMMDD'),
  toDate: to.endOf('month').format('YYYYMMDD'),
});

/** From last month to next month, because trips in all three may wait for a decision. */
export const aroundThisMonth = () => monthsOf(dayjs().subtract(1, 'month'), dayjs().add(1, 'month'));
