import type { Trip, TripPoint } from '../model/trip';
import type { Terms } from './costs';
import { jorvek, kembly, type PointEdition, plx, type Quota } from './editions';
import { doubtsAbout, settled, withCount } from './points';
import { asksForKm, routeRequest, withRoute } from './way';

const driving = { code: 'DRIVING', itemName: 'Ô tô' };
const bus = { code: 'BUS', itemName: 'Xe khách' };
const quota: Quota = { listVehicle: [driving, bus], kmSup: 1_500, isNeedKm: 1 };

const point = (id: number, more: TripPoint = {}): TripPoint => ({
  id,
  addressPoint: `Điểm ${id}`,
  locationPoint: `1${id},2`,
  arrivedDay: `2027031${id}`,
  ...more,
});
const trip: Trip = {
  fromDate: 20270310,
  toDate: 20270314,
  locationStart: '10,1',
  typeVehicle: 'DRIVING',
  provinceList: [point(2, { arrivedDay: '20270312' }), point(0), point(1, { arrivedDay: '20270311' })],
};
const legs = [16_019, 400, 1_500].map((value) => ({ distance: { value, text: `${value} m` } }));
const terms = (edition: PointEdition, more: Trip = {}, rules = quota): Terms => ({
  edition,
  quota: rules,
  trip: { ...trip, ...more },
});
const found = (edition: PointEdition, more?: Trip, rules?: Quota) =>
  withRoute(legs, terms(edition, more, rules)).provinceList ?? [];

test('the route goes through the points in the order of arrival', () => {
  expect(routeRequest(terms(jorvek))).toEqual({
    locationStart: '10,1',
    locationEnd: '12,2',
    wayPoint: '10,2|11,2',
    vehicle: 'DRIVING',
  });
  expect(routeRequest(terms(jorvek, { provinceList: [point(0)], typeVehicle: 'BUS' }))).toMatchObject({
    wayPoint: null,
    vehicle: 'BUS',
  });
  expect(routeRequest(terms(jorvek, { provinceList: [point(0), point(1, { locationPoint: null })] }))).toBeUndefined();
  expect(found(jorvek).map(({ id, keyIndex }) => [id, keyIndex])).toEqual([
    [0, 0],
    [1, 1],
    [2, 2],
  ]);
});

test.each<[string, PointEdition, Trip, unknown[]]>([
  ['metres, and VND for each that is driven', jorvek, {}, [16_019, 24_029]],
  ['nothing for another vehicle', jorvek, { typeVehicle: 'BUS' }, [16_019, 0]],
  ['whole kilometres, and VND by the metre', kembly, {}, [16, 24_029]],
])('the distance to a point counts as %s', (_, edition, more, [distance, money]) => {
  expect(found(edition, more)[0]).toMatchObject({ distance, maxCostVehicle: money, vehicalValue: money });
});

test('if costs depend on the kilometres, those of the computed route count, too', () => {
  const rules = { ...quota, kmMoveLimit: 10, costMoveInside: 2_000 };
  const typeAdvance = { code: 'INSIDEPROVINCE', itemName: 'Trong tỉnh' };
  const provinceList = [0, 1, 2].map((id) => point(id, { numberDay: 0, eatDay: 1, vehicalValue: 7 }));
  const points = found(plx, { provinceList, typeAdvance }, rules);
  expect(points.map(({ distance, vehicalValue }) => [distance, vehicalValue])).toEqual([
    [16, 32_000],
    [0, 0],
    [2, 0],
  ]);
  // As long as the nights are unknown, no costs are computed.
  expect(found(plx, { typeAdvance }, rules)[0]?.vehicalValue).toBeUndefined();
});

describe('a computed route', () => {
  const computed = { ...trip, ...withRoute(legs, terms(jorvek)) };
  const after = (values: Trip) => settled(values, terms(jorvek, computed));
  const change = (id: number, more: TripPoint) => ({
    provinceList: computed.provinceList?.map((one) => (one.id === id ? { ...one, ...more } : one)),
  });

  test.each<[string, Trip]>([
    ['a note', { note: 'Khai trương' }],
    ['a day that keeps the order', change(2, { arrivedDay: '20270314' })],
    ['the nights of a point', change(0, { numberDay: 2 })],
  ])('stays after a change of %s', (_, values) => {
    const { provinceList, movingSteps } = after(values);
    expect(provinceList?.map(({ distance }) => distance)).toEqual([16_019, 400, 1_500]);
    expect(movingSteps).toBeUndefined();
  });

  test.each<[string, Trip]>([
    ['another start', { locationStart: '9,9' }],
    ['another point', change(1, { locationPoint: '9,9' })],
    ['another order', change(0, { arrivedDay: '20270314' })],
    ['another vehicle', { typeVehicle: 'BUS' }],
    ['another number of points', { provinceList: withCount(computed.provinceList ?? [], 2) }],
  ])('is removed with its costs after %s', (_, values) => {
    const { provinceList, movingSteps } = after(values);
    expect(provinceList?.every(({ distance, vehicalValue }) => !distance && vehicalValue === null)).toBe(true);
    expect(movingSteps).toEqual([]);
  });
});

test.each<[PointEdition, string, Quota, boolean]>([
  [jorvek, 'BUS', { isNeedKm: 1 }, false],
  [kembly, 'DRIVING', { isNeedKm: 1 }, true],
  [kembly, 'BUS', { isNeedKm: 0 }, false],
  [plx, 'DRIVING', { isNeedKm: 0 }, false],
  [plx, 'BUS', { isNeedKm: 0 }, true],
  [plx, 'BUS', { isNeedKm: 0, isUseGoogleKm: 1 }, false],
])('kilometres that a point needs are typed or computed (%#)', (edition, typeVehicle, rules, isTyped) =>
  expect(asksForKm(terms(edition, { typeVehicle }, { ...quota, ...rules }))).toBe(isTyped),
);

test('typed kilometres and costs stay when the route changes', () => {
  const typed = point(0, { distance: 12, distanceText: '12', vehicalValue: 50_000 });
  const { provinceList } = settled(
    { locationStart: '9,9' },
    terms(kembly, { typeVehicle: 'BUS', provinceList: [typed] }),
  );
  expect(provinceList).toEqual([typed]);
});

test('a day of arrival outside the new days of the trip is removed', () => {
  const { provinceList } = settled({ fromDate: '20270311', toDate: '20270312' }, terms(jorvek));
  expect(provinceList?.map(({ id, arrivedDay }) => [id, arrivedDay])).toEqual([
    [2, '20270312'],
    [0, null],
    [1, '20270311'],
  ]);
});

test('new points are added after the old ones, and the last points are removed first', () => {
  const points = trip.provinceList ?? [];
  expect(withCount(points, 4).map(({ addressPoint }) => addressPoint)).toEqual(['Điểm 0', 'Điểm 1', 'Điểm 2', null]);
  expect(withCount(points, 2).map(({ id }) => id)).toEqual([0, 1]);
  expect(withCount(points, 0)).toEqual([]);
  const sent = { ...point(0), id: '0' } as object;
  expect(withCount([sent], 2)[0]).toBe(sent);
});

test('the user is asked before points with entries are removed, and before there are more than five', () => {
  const points = [0, 1, 2, 3, 4, 5, 6].map((id) => point(id));
  const many = expect.stringContaining('lớn hơn 5');
  const lost = expect.stringContaining('của 1 điểm sẽ mất');
  expect(doubtsAbout(points, 6)).toEqual([many, lost]);
  expect(doubtsAbout(points, 8)).toEqual([many]);
  expect(doubtsAbout(points.slice(0, 3), 2)).toEqual([lost]);
  expect(doubtsAbout(withCount([], 3), 2)).toEqual([]);
});
