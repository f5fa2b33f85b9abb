import { isOn } from '@/core/format/read';
import type { BusinessTripRow } from '@/storage/trips/trips';
import type { Trip } from '../../model/trip';

type Trips = readonly BusinessTripRow[];

/** The trip of the list that this one replaces. */
export const replacedBy = ({ tripReplace }: Trip, trips: Trips) =>
  trips.find(({ idTrip }) => idTrip && String(idTrip) === String(tripReplace));

const monthOf = (day: unknown) => String(day).slice(4, 6);

/** The trips that this one can replace: others of the same month, in any year, and the one that it replaces already. */
export function replaceable(trip: Trip, trips: Trips): BusinessTripRow[] {
  const replaced = replacedBy(trip, trips);
  const isOther = ({ idTrip }: BusinessTripRow) => !trip.idTrip || String(idTrip) !== String(trip.idTrip);
  const isOfMonth = ({ fromDate }: BusinessTripRow) => monthOf(fromDate) === monthOf(trip.fromDate);
  return trips.filter((row) => row === replaced || (isOn(row.isCanReplace) && isOther(row) && isOfMonth(row)));
}
