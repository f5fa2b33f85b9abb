import { listIn, recordIn } from '@/core/format/read';
import type { StepProps } from '../model/context';
import type { Trip } from '../model/trip';
import type { Terms } from './edition';

/** Rates and counts come as numbers or texts; what is missing is 0. */
export const count = (value: unknown) => Number(value) || 0;

/** A trip that the server has keeps its own limits, where the list tells them. */
function limitOf({ context: { entry, head, trips } }: StepProps, { idTrip }: Trip) {
  if (entry === 'new' || entry === 'plus') return head.limitCostMain;
  return trips.find((trip) => trip.idTrip === idTrip)?.limitCost || head.limitCost;
}

export function termsOf(trip: Trip, props: StepProps): Terms {
  const { quotaData, listProvinceCentral, limitCostSupport } = props.context.head;
  return {
    trip,
    days: Number(trip.dayValue ?? Number.NaN),
    nights: Number(trip.nightValue ?? Number.NaN),
    quota: recordIn(quotaData) ?? {},
    limit: listIn(limitOf(props, trip))?.[0] ?? {},
    centralProvinces: listIn(listProvinceCentral) ?? [],
    otherLimit: count(limitCostSupport),
  };
}
