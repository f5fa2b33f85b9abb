import { Labelled } from '@/inputs/Labelled';
import { ItemMapLocation } from '../../points/picker/ItemMapLocation';
import type { FieldProps } from './field';
import { NoProvinces } from './NoProvinces';

/** Both ends of a trip as stores on a map, and the way between them. */
export const WayField = ({ place, trip, provinces, onChange }: FieldProps) => (
  <Labelled name={place}>
    <ItemMapLocation dataProvince={provinces.data ?? []} itemTrips={trip} onChange={onChange} />
    <NoProvinces provinces={provinces} />
  </Labelled>
);
