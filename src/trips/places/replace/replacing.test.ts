/*
 * Checks both lookups on five rows that differ in day, month, year and permission. Ids and days
 * come as numbers or as text, because the functions compare them as text.
 */
import type { BusinessTripRow } from '@/storage/trips/trips';
import { replaceable, replacedBy } from './replacing';

const row = (idTrip: number, fromDate: number, isCanReplace: number | null = 1) =>
  ({ idTrip, fromDate, toDate: fromDate, isCanReplace }) as BusinessTripRow;
const trips = [row(1, 20270305), row(2, 20260331), row(3, 20270401), row(4, 20270306, 0), row(5, 20270307)];
const ids = (rows: BusinessTripRow[]) => rows.map(({ idTrip }) => idTrip);

test('a trip can replace others of its month, and the one that it replaces is always offered', () => {
  expect(ids(replaceable({ fromDate: '20270310' }, trips))).toEqual([1, 2, 5]);
  // Trip 5 drops out as the trip itself, while trip 3, of April, stays because it is replaced
  // already.
  expect(ids(replaceable({ fromDate: 20270310, idTrip: 5, tripReplace: 3 }, trips))).toEqual([1, 2, 3]);
  expect(replacedBy({ tripReplace: '3' }, trips)).toBe(trips[2]);
  expect(replacedBy({ tripReplace: 'null' }, [row(0, 20270301), ...trips])).toBeUndefined();
});
