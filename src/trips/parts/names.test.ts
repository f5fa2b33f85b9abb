/*
 * Checks both ways in which `nameOf` finds the places of a trip.
 */
import type { BusinessTripRow } from '@/storage/trips/trips';
import { nameOf } from './names';

test('a trip is named by its provinces with their nights, or by where it begins and ends', () => {
  const ends = { provinceFromVN: 'Huế', provinceToVN: 'Vinh', fromDate: 20270305, toDate: 20270306 } as BusinessTripRow;
  expect(nameOf(ends)).toBe('Huế - (Vinh)\nTừ 05/03/27 - Đến 06/03/27');
  // The second place has no `itemName`, so `provinceName` names it, and its 0 nights still appear.
  const provinceList = '[{"itemName":"Huế","numberDay":2},{"provinceName":"Vinh","numberDay":0}]';
  expect(nameOf({ ...ends, provinceList })).toMatch(/^Huế \(2\) - Vinh \(0\)\n/);
});
