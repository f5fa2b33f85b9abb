import type { AreaFilter } from '../areas/areas';
import { _searchData, type StoreFilter, type StoreInCharge } from './storeInCharge';

const store = (shopName: string, sortLevel: unknown, more?: Partial<StoreInCharge>) =>
  ({ shopName, sortLevel, headCountType: 'PC Shop', ...more }) as StoreInCharge;
const stores = [
  store('A', 2, { province: 'TP Hà Nội', dealerName: 'Sorami', headCountType: 'Non-PC Shop' }),
  store('B', null, { province: 'Hà Nội', district: 'Ba Đình' }),
  store('C', '10', { province: 'hà nội' }),
  store('D', 2, { province: 'Hà Nội', dealerName: 'Sorami' }),
  store('E', undefined),
];

test.each<[string, Partial<StoreFilter>, AreaFilter, string]>([
  ['the smallest first', {}, {}, 'ADCBE'],
  ['the largest first', { newest: true }, {}, 'BECAD'],
  ['one class', { headcount: 'Non-PC Shop' }, {}, 'A'],
  ['a part of the province', {}, { provinceName: 'Hà Nội', districtName: null }, 'ADB'],
  ['all at once', { headcount: 'PC Shop' }, { provinceName: 'Hà Nội', dealerName: 'Sorami' }, 'D'],
])('%s', (_, filter, area, expected) => {
  const shown = _searchData(stores, { newest: false, headcount: null, ...filter }, area);
  expect(shown.map(({ shopName }) => shopName).join('')).toBe(expected);
});
