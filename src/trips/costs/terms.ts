import { listIn, recordIn } from '@/core/format/read';
import type { TripContext } from '../model/context';
import type { Trip } from '../model/trip';
import type { Terms } from './edition';

/** Rates and counts come as numbers or texts; what is missing is 0. */
export const count = (value: unknown) => Number(value) || 0;

/** What holds for a trip, new or one that the server has. */
export function termsOf(trip: Trip, { entry, head }: Pick<TripContext, 'entry' | 'head'>): Terms {
  const { quotaData, listProvinceCentral, limitCostSupport } = head;
  const isNew = entry === 'new' || entry === 'plus';
  return {
    trip,
    days: Number(trip.dayValue ?? Number.NaN),
    nights: Number(trip.nightValue ?? Number.NaN),
    quota: recordIn(quotaData) ?? {},
    limit: listIn(isNew ? head.limitCostMain : head.limitCost)?.[0] ?? {},
    centralProvinces: listIn(listProvinceCentral) ?? [],
    otherLimit: count(limitCostSupport),
  };
}
