import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { BusinessTripRow } from '@/storage/trips/trips';
import { shortDay, type TripDays } from '../model/days';
import type { TripPoint } from '../model/trip';

/** A province on the way of a trip: picked here it has one name, from the server another. */
export const provinceOf = ({ itemName, provinceName }: TripPoint) => itemName || provinceName;

/** The provinces of a trip, each with its nights, or with the stores that are visited there. */
export const provincesOf = (
  { provinceList }: { provinceList?: unknown },
  count: 'numberDay' | 'numberStore' = 'numberDay',
) => (listIn<TripPoint>(provinceList) ?? []).map((place) => phrase`${provinceOf(place)} (${place[count]})`);

export const periodOf = ({ fromDate, toDate }: TripDays) => `Từ ${shortDay(fromDate)} - Đến ${shortDay(toDate)}`;

/** A trip that another one replaces, with its days below. */
export function nameOf(row: BusinessTripRow): string {
  const places = provincesOf(row).join(' - ') || phrase`${row.provinceFromVN} - (${row.provinceToVN})`;
  return row.fromDate ? `${places}\n${periodOf(row)}` : places;
}
