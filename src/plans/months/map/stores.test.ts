import { searched } from '@/core/format/text';
import type { MonthPlanShop } from '@/storage/plans/WorkingPlanAPI';
import { outlineOf, placed } from './shopPlaces';
import { type SortKind, searchIn, sortStores, storeFinder } from './storeSearch';

const me = { latitude: 10, longitude: 106 };
const shop = (shopCode: string, latitude: number | string | null, levelName: string | null, address = '') =>
  ({ shopCode, latitude, longitude: latitude && 106, levelName, address }) as MonthPlanShop;
const shops = [
  shop('FAR', '11', 'Cấp A', '12 Hà Nội'),
  shop('NOWHERE', null, null),
  shop('NEAR', 10.1, 'Cấp B'),
  shop('NEXT', 10.2, 'Cấp A'),
];
const codes = (list: readonly MonthPlanShop[]) => list.map(({ shopCode }) => shopCode).join(' ');

test.each<[SortKind[], typeof me | undefined, string]>([
  [['DISTANCE_UP'], me, 'NOWHERE NEAR NEXT FAR'],
  [['DISTANCE_DOWN'], me, 'FAR NEXT NEAR NOWHERE'],
  [['DISTANCE_DOWN'], undefined, 'FAR NOWHERE NEAR NEXT'],
  [['LEVEL_UP'], me, 'FAR NEXT NEAR NOWHERE'],
  [['DISTANCE_UP', 'LEVEL_UP'], me, 'NEXT FAR NEAR NOWHERE'],
  [['LEVEL_DOWN'], me, 'NEAR FAR NEXT NOWHERE'],
])('sorted by %j from %j', (kinds, from, order) => {
  expect(codes(sortStores(shops, kinds, from))).toBe(order);
});

test.each([
  ['ha noi', 'FAR'],
  ['capa', 'FAR NEXT'],
  ['cap a', ''],
  ['ne', 'NEAR NEXT'],
])('%j finds %j', (text, found) => {
  expect(codes(searched(shops, text, searchIn, storeFinder))).toBe(found);
});

test('the outline goes through the stores that have a position, and back', () => {
  const places = placed(shops);
  expect(outlineOf(places)?.map(({ latitude }) => latitude)).toEqual([11, 10.1, 10.2, 11]);
  expect(outlineOf(places.slice(0, 1))).toBeUndefined();
});
