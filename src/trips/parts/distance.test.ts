/*
 * Checks the text for a distance, with and without kilometres per store.
 */
import type { TripPoint } from '../model/trip';
import { shownDistance } from './distance';

// 12,345 m round to 12 km, and 3 stores at 5 km add 15, hence 27km. With a distance of 0 the
// stores add nothing.
test.each<[TripPoint, number | undefined, string]>([
  [{ distance: 12_345, distanceText: '12.3 km' }, undefined, '12.3 km'],
  [{ distance: 12, distanceText: '12' }, undefined, '12 km'],
  [{ distance: null, distanceText: '""' }, undefined, ''],
  [{ distance: 12_345, numberStore: 3 }, 5, '27km'],
  [{ distance: 2_500 }, 5, '3km'],
  [{ distance: '1499', numberStore: null }, 5, '1km'],
  [{ distance: 0, numberStore: 3 }, 5, ''],
])('%j with %p km a store is %p away', (point, storeKm, text) => expect(shownDistance(point, storeKm)).toBe(text));
