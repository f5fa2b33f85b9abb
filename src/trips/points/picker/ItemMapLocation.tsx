import { useRef, useState } from 'react';
import { TripInfoCard } from './TripInfoCard';
import type { WayProps } from './useStops';
import { ViewMapLocation } from './ViewMapLocation';

/** Where a trip begins and ends: at stores that are chosen on a map. */
export function ItemMapLocation(props: WayProps) {
  const [isOpen, setIsOpen] = useState(false);
  const choices = useRef({ start: 0, end: 0 });
  return (
    <>
      <TripInfoCard itemTrips={props.itemTrips} handleSelectItem={() => setIsOpen(true)} />
      <ViewMapLocation {...props} choices={choices} isOpen={isOpen} closeModal={() => setIsOpen(false)} />
    </>
  );
}
