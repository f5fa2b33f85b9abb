import type { ProvinceItem } from '@/storage/trips/trips';
import type { Trip } from '../../model/trip';

interface Props {
  dataProvince: readonly ProvinceItem[];
  itemTrips: Trip;
  /** Hears of both ends of the way, and of its length in metres; a length that belongs to other ends is null. */
  onChange: (way: Trip) => void;
}

/** Where a trip begins and ends: at stores that are chosen on a map. */
export function ItemMapLocation(_props: Props) {
  return null;
}
