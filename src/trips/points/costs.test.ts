/*
 * Checks the costs of a trip's points: the steps that enter nights, meals and kilometres, and the
 * three counts for meals, moving and hotel. `terms` builds the edition, quota and trip that they
 * all take. The first tests compare editions with typed and computed costs; the later ones use
 * plx, whose costs depend on the advance type, the distance and the number of points.
 */
import type { TripPoint } from '../model/trip';
import { countFoodCost, countHotelCost, countMoveCost, type Terms, withKm, withMeals, withNights } from './costs';
import { jorvek, kembly, type PointEdition, plx, type Quota } from './editions';

/**
 * `points` matters only as the length of `provinceList`, and without a `code` the trip has no
 * advance type.
 */
const terms = (edition: PointEdition, quota: Quota, code?: string, points = 1): Terms => ({
  edition,
  quota,
  trip: {
    typeAdvance: code ? { code, itemName: code } : null,
    provinceList: Array.from({ length: points }, (_, id) => ({ id })),
  },
});

// The hotel maximum is the nightly rate times the nights: 300,000 × 2 = 600,000. Under jorvek a
// higher typed cost is cut to it, and a lower one stays as typed, even as text. Under kembly the
// typed cost may exceed it, but without nights it becomes 0.
test.each<[PointEdition, Quota, TripPoint, number | null, TripPoint]>([
  [jorvek, { hotelSup: '300000' }, {}, 2, { numberDay: 2, maxCostHotel: 600_000 }],
  [jorvek, { hotelSup: 300_000 }, { nightRestValue: 500_000 }, 1, { maxCostHotel: 300_000, nightRestValue: 300_000 }],
  [jorvek, { hotelSup: 300_000 }, { nightRestValue: '200000' }, 1, { nightRestValue: '200000' }],
  [jorvek, {}, { nightRestValue: 500_000 }, 1, { maxCostHotel: 0, nightRestValue: 0 }],
  [kembly, { hotelSup: 300_000 }, { nightRestValue: 500_000 }, 1, { maxCostHotel: 300_000, nightRestValue: 500_000 }],
  [kembly, {}, { nightRestValue: 500_000 }, null, { numberDay: 0, nightRestValue: 0 }],
])('nights: %j', (edition, quota, point, nights, expected) => {
  expect(withNights(point, nights, terms(edition, quota))).toMatchObject(expected);
});

test('meals are paid by the day where they are not typed', () => {
  const quota = { foodSup: 150_000 };
  const point = { foodCostPoint: 7 };
  // Three days at 150,000 replace the 7 that was there; kembly below keeps it as typed.
  expect(withMeals(point, 3, terms(jorvek, quota))).toMatchObject({ maxCostFood: 450_000, foodCostPoint: 450_000 });
  expect(withMeals(point, null, terms(jorvek, quota))).toMatchObject({ eatDay: 0, foodCostPoint: 0 });
  expect(withMeals(point, 3, terms(kembly, quota))).toEqual({ eatDay: 3, foodCostPoint: 7 });
});

/**
 * There are no rates for outside the province here, so the rows with that code show the defaults:
 * 240,000 for meals and 250,000 for moving per day.
 */
const quota: Quota = {
  kmFoodLimit1: 30,
  kmFoodLimit2: 60,
  costFoodInside1: 100,
  costFoodInside2: '200',
  kmMoveLimit: 40,
  costMoveInside: 3,
  kmHotelLimit: 50,
  costHotelSup: 1_000,
  limitPointSupHotel: 3,
};
const inside = 'INSIDEPROVINCE';
const outside = 'OUTSIDEPROVINCE';

// Three days with meals, two nights.
test.each<[string | undefined, number | null, number, number[]]>([
  [inside, 29, 1, [0, 0, 0]],
  [inside, 30, 1, [300, 0, 0]],
  [inside, 40, 1, [300, 0, 0]],
  [inside, 41, 1, [300, 123, 0]],
  [inside, 50, 1, [300, 150, 2_000]],
  [inside, 59, 1, [300, 177, 2_000]],
  [inside, 60, 3, [600, 180, 2_000]],
  [outside, 1, 2, [720_000, 750_000, 0]],
  [outside, 50, 2, [720_000, 750_000, 0]],
  [outside, 51, 2, [720_000, 750_000, 2_000]],
  [outside, 1, 3, [720_000, 750_000, 2_000]],
  [outside, 0, 3, [0, 0, 0]],
  [outside, null, 3, [0, 0, 0]],
  ['ABROAD', 100, 3, [0, 0, 0]],
  [undefined, 100, 3, [0, 0, 0]],
])('%s, %p km, %d points: meals, moving and hotel cost %j', (code, distance, points, costs) => {
  // Inside at 41 km: meals 3 × 100 = 300, moving 41 × 3 = 123, no hotel. Moving needs more than 40
  // km, while meals at 30 and 60 and the hotel at 50 start on the limit itself. Outside, the hotel
  // needs more than 50 km or a third point, and meals and moving need a distance above 0.
  const point = { distance, eatDay: 3, numberDay: 2 };
  const paid = terms(plx, quota, code, points);
  expect([countFoodCost(point, paid), countMoveCost(point, paid), countHotelCost(point, paid)]).toEqual(costs);
});

test('a rate from the server replaces the default, and nothing is paid if a limit is missing', () => {
  const point = { distance: 100, eatDay: 3, numberDay: 2 };
  const rates = { costFoodOutside: 10, costMoveOutside: 20 };
  expect(countFoodCost(point, terms(plx, rates, outside))).toBe(30);
  expect(countMoveCost(point, terms(plx, rates, outside))).toBe(60);
  // Takes the five limits out and leaves the rates, so the zeros below come from the missing
  // limits alone.
  const { kmFoodLimit1, kmFoodLimit2, kmMoveLimit, kmHotelLimit, limitPointSupHotel, ...unlimited } = quota;
  const paid = (code: string) => terms(plx, unlimited, code);
  expect(countFoodCost(point, paid(inside)) + countMoveCost(point, paid(inside))).toBe(0);
  expect(countHotelCost(point, paid(inside)) + countHotelCost(point, paid(outside))).toBe(0);
});

test('kilometres change the costs of a point only when its nights and meals are known', () => {
  const paid = terms(plx, quota, inside);
  // The nights aren't known yet, so only the distance and its text are added and no cost appears.
  expect(withKm({ eatDay: 1 }, 60, paid)).toEqual({ eatDay: 1, distance: 60, distanceText: '60' });
  const priced = withMeals(withNights({ distance: 60 }, 1, paid), 1, paid);
  expect(priced).toMatchObject({ nightRestValue: 1_000, foodCostPoint: 200, vehicalValue: 180 });
  // A new distance computes the costs again and overwrites the typed 5 with 1 × 200; moving
  // becomes 100 × 3 = 300. Without a distance all three costs fall to 0.
  const typed = { ...priced, foodCostPoint: 5 };
  expect(withKm(typed, 100, paid)).toMatchObject({ foodCostPoint: 200, vehicalValue: 300 });
  expect(withKm(typed, null, paid)).toMatchObject({
    distance: null,
    distanceText: '""',
    foodCostPoint: 0,
    vehicalValue: 0,
    nightRestValue: 0,
  });
});
