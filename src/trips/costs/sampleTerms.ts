import type { Trip } from '../model/trip';
import type { Terms } from './edition';

/** For tests: a trip of three days unless it says otherwise. */
export const sampleTerms = (trip: Trip = {}, quota = {}, more: Partial<Terms> = {}): Terms => ({
  trip,
  days: trip.dayValue ?? 3,
  nights: trip.nightValue ?? 2,
  quota,
  limit: {},
  centralProvinces: [],
  otherLimit: 50_000,
  ...more,
});
