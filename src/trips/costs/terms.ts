import { listIn, recordIn } from '@/core/format/read';
import type { TripContext } from '../model/context';
import type { Trip } from '../model/trip';
import type { Terms } from './edition';

/** Reads a number, which may come as a text. A missing value is 0. */
export const count = (value: unknown) => Number(value) || 0;

/** The terms of a trip. The server sends other limits for new trips than for existing ones. */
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
