import { useState } from 'react';
import type { BusinessTripRow } from '@/storage/trips/trips';
import type { Trip } from '../model/trip';
import { arrivedAs } from '../summary/sending';

/** A trip, or a status alone. */
type Held = Pick<Trip, 'idTrip' | 'fromDate' | 'toDate' | 'totalSupport' | 'note'> &
  Partial<Pick<BusinessTripRow, 'status'>>;

/** The status that the user chose, or the current status of the trip that was sent or decided on last. */
export function useStatus(trips: readonly BusinessTripRow[]) {
  const [held, hold] = useState<Held>({});
  const isHeld = ({ idTrip }: BusinessTripRow) => !!idTrip && idTrip === held.idTrip;
  const now = trips.find(isHeld) ?? arrivedAs(held, trips, []) ?? held;
  return { status: now.status ?? '', hold };
}
