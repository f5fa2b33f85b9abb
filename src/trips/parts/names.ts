import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { BusinessTripRow } from '@/storage/trips/trips';
import { shortDay, type TripDays } from '../model/days';
import type { TripPoint } from '../model/trip';

/** A province on the way of a trip: picked here it has one name, from the server another. */
export const provinceOf = ({ itemName, provinceName }: TripPoint) => itemName || provinceName;

/** The provinces of a trip of the list, each with its nights. */
export const provincesOf = ({ provinceList }: Pick<BusinessTripRow, 'provinceList'>) =>
  (listIn<TripPoint>(provinceList) ?? []).map((place) => phrase`${provinceOf(place)} (${place.numberDay})`);

export const periodOf = ({ fromDate, toDate }: TripDays) => `Từ ${shortDay(fromDate)} - Đến ${shortDay(toDate)}`;
