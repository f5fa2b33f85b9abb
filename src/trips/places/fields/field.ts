/*
 * Gives the fields of the first step one common set of props; a field passes to `onChange` just
 * the trip entries that it changes.
 */
import type { useLoaded } from '@/core/view/useLoaded';
import type { ProvinceItem } from '@/storage/trips/trips';
import type { Trip } from '../../model/trip';
import type { Place, PlacesEdition } from '../editions';

export interface FieldProps<Of extends Place = Place> {
  place: Of;
  trip: Trip;
  /** The provinces that the server has. */
  provinces: ReturnType<typeof useLoaded<ProvinceItem[]>>;
  edition: PlacesEdition;
  isRequire: boolean;
  onChange: (values: Trip) => void;
}
