import type { ListRow } from '@/storage/queries/masterLists';
import { CalculatorBy, nolwen, promisedFor, ravenel } from './rates';
import type { TripRequest, TripRequestRow } from './request';

const distance = (name: string, numberValue: number, isRequired = 1) =>
  ({ typeKm: name, typeKmInfo: { name, numberValue, isRequired } as ListRow }) satisfies Partial<TripRequest>;
const far = distance('Từ 100km', 200_000);
const alone = { typePeopleInfo: { code: '1A' } as ListRow };
const beyond = { provinceFromVN: 'Huế', provinceToVN: 'Đà Nẵng', supportKM: 500_000 };
const within = { provinceFromVN: 'Huế', provinceToVN: 'Huế', supportKM: 500_000 };

const paidBy =
  (rates: typeof ravenel) =>
  (
    fromDate: string,
    toDate: string,
    more: Partial<TripRequest>,
    days: number,
    hotel: number,
    meals: number,
    moving: number,
  ) => {
    const total = more.typeKmInfo ? hotel + meals + moving : 0;
    expect(CalculatorBy({ fromDate, toDate, status: '', km: {}, ...more }, rates)).toEqual({
      numberDate: days,
      numberNight: days - 1,
      supportHotel: hotel,
      supportRestaurant: meals,
      supportMove: moving,
      supportTotal: total,
    });
  };

test.each([
  ['20270131', '20270202', distance('xa', 50_000), 3, 600_000, 300_000, 150_000],
  ['20270131', '20270202', distance('gần', 50_000, 0), 3, 0, 300_000, 150_000],
  ['20270105', '20270105', far, 1, 0, 100_000, 200_000],
  ['20270130', '20270202', {}, 4, 0, 400_000, 0],
])('one edition pays by the distance: from %s to %s %j', paidBy(ravenel));

test.each([
  ['20270301', '20270303', { ...far, ...beyond, ...alone }, 3, 860_000, 450_000, 500_000],
  ['20270301', '20270303', { ...far, ...beyond }, 3, 540_000, 450_000, 500_000],
  ['20270301', '20270303', { ...far, ...beyond, supportKM: null }, 3, 540_000, 450_000, 0],
  ['20270301', '20270302', { ...far, ...within, ...alone }, 2, 430_000, 300_000, 300_000],
  ['20270301', '20270302', { ...distance('50km ~ 100km', 0), ...within }, 2, 0, 300_000, 300_000],
  ['20270301', '20270302', { ...distance('50km ~ 100km', 0), ...beyond }, 2, 270_000, 300_000, 500_000],
  ['20270301', '20270302', beyond, 2, 0, 300_000, 0],
])('the others pay by the provinces: from %s to %s %j', paidBy(nolwen));

test('a trip that the server has keeps what was promised for it', () => {
  const row = { fromDate: 20270301, toDate: 20270302, supportNight: '250000', totalSupport: 400_000 };
  expect(promisedFor(row as TripRequestRow)).toEqual({
    numberDate: 2,
    numberNight: 1,
    supportHotel: 250_000,
    supportRestaurant: 0,
    supportMove: 0,
    supportTotal: 400_000,
  });
});
