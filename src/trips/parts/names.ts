import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { BusinessTripRow } from '@/storage/trips/trips';
import { shortDay, type TripDays } from '../model/days';
import type { TripPoint } from '../model/trip';

/** The name of a province. It is in `itemName` if the user picked the province from the list. */
export const provinceOf = ({ itemName, provinceName }: TripPoint) => itemName || provinceName;

/** The provinces of a trip, each with the number of its nights or of its stores. */
export const provincesOf = (
  { provinceList }: { provinceList?: unknown },
  count: 'numberDay' | 'numberStore' = 'numberDay',
) => (listIn<TripPoint>(provinceList) ?? []).map((place) => phrase`${provinceOf(place)} (${place[count]})`);

export const periodOf = ({ fromDate, toDate }: TripDays) => `Từ ${shortDay(fromDate)} - Đến ${shortDay(toDate)}`;

/** Describes a trip that another one replaces: its places, and its days in the next line. */
export function nameOf(row: BusinessTripRow): string {
  const places = provincesOf(row).join(' - ') || phrase`${row.provinceFromVN} - (${row.provinceToVN})`;
  return row.fromDate ? `${places}\n${periodOf(row)}` : places;
}
