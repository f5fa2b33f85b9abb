import type { ProvinceItem } from '@/storage/trips/trips';
import { districtsOf, findPlace, stopOf, storeOfProvince, storesOf, withStop } from './stores';

const store = (shopName: string, districtCode: number, more = {}) => ({
  shopName,
  address: `${shopName}, Việt Nam`,
  districtCode,
  ...more,
});
const city: ProvinceItem = {
  provinceCode: '79',
  itemName: 'Hồ Chí Minh',
  dataByProvince: JSON.stringify([
    store('Một', 1, { latitude: 0 }),
    store('Hai', 1, { latitude: '10.7', longitude: 106.7 }),
    store('Ba', 2, { latitude: 10.8, longitude: 106.8 }),
  ]),
};
const empty: ProvinceItem = { provinceCode: '75', itemName: 'Đồng Nai' };
const provinces = [empty, city];

test('the ends of a trip are found again among the stores, by position or address', () => {
  expect(stopOf({ locationStart: '10.7,106.7 ' }, 'start', provinces)?.shopName).toBe('Hai');
  const looked = { locationEnd: '10.1,106.1 ', addressTo: 'Một, Việt Nam' };
  expect(stopOf(looked, 'end', provinces)).toMatchObject({ shopName: 'Một', latitude: 10.1 });
  expect(stopOf({ locationEnd: '9,9 ' }, 'end', provinces)).toEqual({ latitude: 9, longitude: 9 });
  expect(stopOf({ locationEnd: '0,0 ', addressTo: '' }, 'end', provinces)).toBeUndefined();
});

test('the store for a province is the one at its position or else the first, and for a district the first', () => {
  expect(storeOfProvince(city)?.shopName).toBe('Một');
  expect(storeOfProvince({ ...city, latitude: 10.8, longitude: 106.8 })?.shopName).toBe('Ba');
  expect(storeOfProvince(empty)).toBeUndefined();
  expect(districtsOf(storesOf(city)).map(({ shopName }) => shopName)).toEqual(['Một', 'Ba']);
});

test('a store without a position is looked up if it has an address', async () => {
  const [first = {}, second = {}] = storesOf(city);
  const answers: object[] = [{ results: [{ geometry: { location: { lat: 10.5, lng: 106.5 } } }] }, { results: [] }];
  globalThis.fetch = async () =>
    Response.json(answers.length ? { statusCode: 200, content: JSON.stringify(answers.shift()) } : { statusCode: 500 });
  expect(await findPlace({ shopName: 'Không có địa chỉ' })).toBeUndefined();
  expect(await findPlace(second)).toEqual({ latitude: 10.7, longitude: 106.7 });
  expect(await findPlace(first)).toEqual({ latitude: 10.5, longitude: 106.5 });
  expect(await findPlace(first)).toBeUndefined();
  await expect(findPlace(first)).rejects.toThrow('Kết nối với hệ thống thất bại');
});

test('a stop at another position removes the computed distance, and an unknown position becomes null', () => {
  const trip = { locationStart: '10.7,106.7 ', kmValue: 12_500 };
  const place = { latitude: 10.7, longitude: 106.7 };
  expect(withStop(trip, 'start', { address: 'Hai' }, place)).toEqual({
    locationStart: '10.7,106.7 ',
    addressFrom: 'Hai',
  });
  expect(withStop(trip, 'start', {}, undefined)).toEqual({
    locationStart: null,
    addressFrom: '',
    kmValue: null,
    movingSteps: [],
  });
  expect(withStop(trip, 'end', {}, place)).toMatchObject({ locationEnd: '10.7,106.7 ', kmValue: null });
});
