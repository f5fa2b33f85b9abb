import { Labelled } from '@/inputs/Labelled';
import { ItemMapLocation } from '../../points/picker/ItemMapLocation';
import type { FieldProps } from './field';
import { NoProvinces } from './NoProvinces';

/** The start and the end of a trip as stores on a map, with the route between them. */
export const WayField = ({ place, trip, provinces, onChange }: FieldProps) => (
  <Labelled name={place}>
    <ItemMapLocation dataProvince={provinces.data ?? []} itemTrips={trip} onChange={onChange} />
    <NoProvinces provinces={provinces} />
  </Labelled>
);
