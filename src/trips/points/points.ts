import type { TripDay } from '../model/days';
import type { Trip, TripPoint } from '../model/trip';
import type { Terms } from './costs';
import { isSameWay, withoutWay } from './way';

const blank = (id: number): TripPoint => ({
  id,
  locationPoint: null,
  addressPoint: null,
  eatDay: null,
  numberDay: null,
  distance: 0,
});

/**
 * Returns this number of points, in the order of their numbers, which the server may send as texts. Existing points keep
 * their entries.
 */
export const withCount = (points: readonly TripPoint[], count: number): TripPoint[] =>
  Array.from({ length: count }, (_, index) => points.find(({ id }) => Number(id) === index) ?? blank(index));

/** Whether the user has entered something for a point. */
const isBegun = ({ addressPoint, arrivedDay, note, numberDay, eatDay, numberStore }: TripPoint) =>
  [addressPoint, arrivedDay, note, numberDay, eatDay, numberStore].some(Boolean);

/** The questions that the user is asked, one after the other, before the number of points changes. */
export function doubtsAbout(points: readonly TripPoint[], count: number): string[] {
  const lost = points.filter((point) => Number(point.id) >= count && isBegun(point)).length;
  return [
    count > 5 && 'Số chặng đường lớn hơn 5, bạn có chắc muốn tạo ?',
    lost > 0 && `Thông tin đã nhập của ${lost} điểm sẽ mất, bạn có chắc muốn bớt ?`,
  ].filter((doubt) => doubt !== false);
}

export const isInTrip = (day: TripDay, { fromDate, toDate }: Trip) =>
  Number(day) >= Number(fromDate) && Number(day) <= Number(toDate);

/** Removes a day of arrival that is outside the trip. */
const withinDays = (trip: Trip) => (point: TripPoint) =>
  point.arrivedDay && !isInTrip(point.arrivedDay, trip) ? { ...point, arrivedDay: null } : point;

/**
 * Returns the entries with what follows from them: days of arrival outside the trip and distances of an old route are
 * removed.
 */
export function settled(values: Trip, terms: Terms): Trip {
  const trip = { ...terms.trip, ...values };
  const points = (trip.provinceList ?? []).map(withinDays(trip));
  const next = { ...terms, trip: { ...trip, provinceList: points } };
  if (isSameWay(terms, next)) return { ...values, provinceList: points };
  return { ...values, provinceList: points.map((point) => withoutWay(point, next)), movingSteps: [] };
}
