import { lightMode } from '@/Themes/palettes';
import { type MapStore, pinsOf, regionAround, regionsOf } from './places';

const at = (latitude: unknown, longitude: unknown, more: MapStore = {}) =>
  ({ latitude, longitude, ...more }) as MapStore;

test('a pin needs two numbers, and takes the colour of its store', () => {
  const pins = pinsOf(
    [
      at(10, 106, { shopCode: 'A', colorMarker: 'info' }),
      at('10.5', '106.5', { shopCode: 'B', colorMarker: 'toString' }),
      at(0, 0, { shopCode: 'C' }),
      at(null, 106),
      at('', 106),
      at('10 north', 106),
      {},
    ],
    lightMode,
  );
  expect(pins.map(({ id, latitude, color }) => [id, latitude, color])).toEqual([
    ['A', 10, lightMode.info],
    ['B', 10.5, 'tomato'],
    ['C', 0, 'tomato'],
  ]);
});

test('the map starts with all stores that have a position', () => {
  expect(regionAround([at(0, 0), at(10, 106), at(11, 107), at(null, null)])).toEqual({
    middle: { latitude: 10.5, longitude: 106.5 },
    span: 1.2,
  });
  expect(regionAround([at(0, 0), {}])).toBeUndefined();
});

test('each region is listed once', () => {
  const stores: MapStore[] = [{ province: 'Huế' }, { province: 'Hà Nội' }, { province: 'Huế' }, { province: null }];
  expect(regionsOf(stores, 'province').map(({ name }) => name)).toEqual(['Huế', 'Hà Nội']);
});
