import type { BusinessTripRow } from '@/storage/trips/trips';
import { getBusinesDataSupport } from '../model/allowances';
import { tripOfRow } from '../model/editTrip';
import type { TripKind } from '../model/kinds';
import type { Trip } from '../model/trip';
import type { Amounts, CostEdition, Terms } from './edition';
import { bellun } from './editions/bellun';
import { lumora, myrro } from './editions/bounded';
import { halbrin, halbrinOthers } from './editions/halbrin';
import { nolwen } from './editions/nolwen';
import { jorvek, plx } from './editions/points';
import { glnSUP, standard } from './editions/standard';
import { tovrin } from './editions/tovrin';
import { wendal } from './editions/wendal';
import { openingCosts } from './opening';
import { sampleTerms as terms } from './sampleTerms';

const rooms = [
  { itemName: '1 người', numberValue: 400_000 },
  { itemName: '2 người', numberValue: '500000' },
];
const nolwenLists = nolwen({ bands: [], rooms } as never);
const inProvince: Trip = { provinceCodeFrom: '79', provinceCodeTo: '79' };
const provinces = [
  { provinceCode: '01', numberDay: 2, eatDay: 3 },
  { provinceCode: '2', numberDay: '1', eatDay: 1 },
];
const points = [
  { nightRestValue: 300_000, foodCostPoint: '200000', vehicalValue: 50_000, distance: 12_000 },
  { foodCostPoint: 100_000, distance: 500 },
];
const left = { isSupportKM: 1, isSupportNight: 2, isSupportCar: 0, supportNightPrice: 250_000 };
const plenty = { isSupportKM: 1, isSupportNight: 2, isSupportCar: 1 };

const way = (distance: number, numberStore = 0, more: Trip = {}): Trip => ({
  provinceList: [{ distance, numberStore }],
  ...more,
});
const long = { kmLimit2: 100_000, costKmLimit: 200_000, hotelSup: '300000', foodSup: 150_000 };
const short = { ...long, kmLimit1: 10_000, kmSup: 0 };
const open = { isEditHotelCost: 1, isEditLunchCost: 1, isEditMoveCost: 1 };
const bands = [
  { minKm: 0, maxKm: 30, valueCost: 100_000 },
  { minKm: 30, maxKm: 60, valueCost: '250000' },
];

test.each<[string, CostEdition, Terms, Amounts]>([
  ['asks for everything', standard, terms(), { kmValue: 0, nightRestValue: 0, lunchValue: 0 }],
  [
    'reads stored texts',
    standard,
    terms({ kmValue: '80', supportNight: '400000' }),
    { kmValue: 80, nightRestValue: 400_000 },
  ],
  [
    'pays supervisors nights and meals',
    glnSUP,
    terms({ provinceList: provinces }),
    { stayValue: 1_200_000, lunchValue: 360_000, dinnerValue: 360_000, daysMove: 0 },
  ],
  [
    'proposes a stored 0 anew',
    glnSUP,
    terms({ supportLunch: 0, supportDinner: 50_000 }),
    { lunchValue: 360_000, dinnerValue: 50_000 },
  ],
  [
    'proposes all that is left',
    halbrin,
    terms({}, {}, { limit: left }),
    { supportKM: 400_000, nightRestValue: 600_000, vehicalValue: 0, lunchValue: 0 },
  ],
  [
    'leaves a stored 0',
    halbrin,
    terms({ supportKM: 0, supportNight: '0' }, {}, { limit: left }),
    { supportKM: 0, nightRestValue: 0 },
  ],
  [
    'pays days and nights',
    halbrinOthers,
    terms({ supportKM: 0 }),
    { supportKM: 600_000, nightRestValue: 1_200_000, vehicalValue: 750_000, lunchValue: 0 },
  ],
  [
    'proposes meals, and pays no car that nobody sees',
    nolwenLists,
    terms({ supportLunch: 0, supportVehical: 5 }),
    { lunchValue: 450_000, nightRestValue: 0, vehicalValue: 0 },
  ],
  [
    'pays provinces by their rates',
    tovrin,
    terms({ provinceList: provinces }, { centralNightSup: 0 }, { centralProvinces: [{ provinceCode: 1 }] }),
    { nightRestValue: 1_350_000, lunchValue: 375_000, vehicalValue: 0 },
  ],
  ['leaves what is stored', tovrin, terms({ provinceList: provinces, supportNight: 0 }), { nightRestValue: 0 }],
  [
    'pays days where there are no points',
    jorvek,
    terms({ supportNight: 5 }),
    { nightRestValue: 720_000, lunchValue: 660_000, vehicalValue: 0, kmValue: 0 },
  ],
  ['has rates for them', jorvek, terms({}, { hotelSup: '100', foodSup: 10 }), { nightRestValue: 200, lunchValue: 30 }],
  [
    'sums up points',
    jorvek,
    terms({ provinceList: points, supportNight: 5 }),
    { nightRestValue: 300_000, lunchValue: 300_000, vehicalValue: 50_000, kmValue: 12_500 },
  ],
  ['pays nothing without points', plx, terms({ supportNight: 5 }), { nightRestValue: 0, lunchValue: 0 }],
  ['asks for everything', myrro, terms({ supportKM: 200_000 }), { supportKM: 200_000, vehicalValue: 0 }],
  ['asks for everything', lumora, terms(), { nightRestValue: 0, dinnerValue: 0 }],

  // 180 km, 10 km for the two stores, and 95 km: two full units of 100 km.
  [
    'pays the units of a long way',
    bellun,
    terms({ provinceList: [{ distance: 180_000, numberStore: 2 }, { distance: '95000' }], nightValue: 1 }, long),
    { kmValue: 285_000, vehicalValue: 400_000, nightRestValue: 300_000, lunchValue: 450_000 },
  ],
  [
    'pays no more units than days and nights',
    bellun,
    terms(way(550_000, 0, { nightValue: 4 }), long),
    { vehicalValue: 600_000, nightRestValue: 1_200_000 },
  ],
  ['counts a way of one unit as short', bellun, terms(way(100_000), long), { vehicalValue: 0, lunchValue: 150_000 }],
  [
    'counts one metre more as long',
    bellun,
    terms(way(100_001, 0, { dayValue: 0 }), long),
    { vehicalValue: 0, nightRestValue: 300_000, lunchValue: 100_000 },
  ],
  [
    'pays whole kilometres of a short way',
    bellun,
    terms(way(52_400), short),
    { vehicalValue: 50_400, nightRestValue: 0 },
  ],
  ['pays nothing below the free kilometres', bellun, terms(way(6_800), short), { vehicalValue: 0 }],
  [
    'pays nothing without a rate',
    bellun,
    terms(way(200_000), { kmLimit2: 100_000 }),
    { vehicalValue: 0, nightRestValue: 0 },
  ],
  [
    'leaves open rows as they were typed',
    bellun,
    terms(way(52_400, 0, { supportLunch: 10, totalKM: '60000', supportNight: 70 }), { ...short, ...open }),
    { lunchValue: 10, vehicalValue: 60_000, nightRestValue: 70 },
  ],
  [
    'holds locked rows at what is allowed',
    bellun,
    terms(way(52_400, 0, { supportLunch: 10, totalKM: 60_000, supportNight: 70 }), short),
    { lunchValue: 150_000, vehicalValue: 50_400, nightRestValue: 0 },
  ],

  [
    'takes the first band of whole kilometres',
    wendal,
    terms({ kmValue: 30_499, supportLunch: 5, supportOther: 20_000 }, { distanceCheck: bands }),
    { supportKM: 100_000, lunchValue: 300_000, vehicalOtherValue: 600_000, otherValue: 20_000 },
  ],
  ['rounds half a kilometre up', wendal, terms({ kmValue: '30500' }, { distanceCheck: bands }), { supportKM: 250_000 }],
  ['pays nothing outside the bands', wendal, terms({ kmValue: 61_000 }, { distanceCheck: bands }), { supportKM: 0 }],
])('%s: %#', (_, edition, given, expected) => expect(openingCosts(edition, given)).toMatchObject(expected));

test.each<[TripKind, CostEdition, Partial<BusinessTripRow>, Partial<Terms>?]>([
  ['glnSUP', glnSUP, { days: 2, totalSupport: 500_000 }],
  ['halbrin', halbrin, { supportCar: 250_000, totalSupport: 250_000 }, { limit: left }],
  ['halbrin', halbrinOthers, { supportKM: '600000', totalSupport: '600000' }],
  ['nolwen', nolwenLists, { typePeople: '2 người', supportKM: 90_000, totalSupport: 90_000 }],
  ['tovrin', tovrin, { supportOther: 5_000, totalSupport: 5_000 }],
  // 840,000 in total leaves 700,000 for transport. That is less than allowed, and so are the meals.
  [
    'bellun',
    bellun,
    {
      provinceList: '[{"distance":550000}]',
      nights: 2,
      supportLunch: 90_000,
      supportVehicalOther: 50_000,
      totalSupport: 840_000,
    },
    { quota: { ...long, costKmLimit: 500_000, ...open } },
  ],
])('a change of nothing leaves what %s pays for a trip (%#)', (kind, edition, paid, more = {}) => {
  const places = JSON.stringify(provinces);
  const row = { idTrip: 7, fromDate: 20270310, toDate: 20270312, provinceList: places, ...paid } as BusinessTripRow;
  const costs = openingCosts(edition, terms(tripOfRow(row, kind, 0), {}, more));
  expect(getBusinesDataSupport(costs, kind).totalSupport).toBe(Number(paid.totalSupport));
});

// A trip that was changed in its first step, after its costs were entered.
test.each<[string, CostEdition, Terms, Terms, Amounts]>([
  [
    'proposals follow, and what was typed stays',
    glnSUP,
    terms({ dayValue: 3, supportLunch: 360_000, supportDinner: 300_000 }),
    terms({ dayValue: 2, supportLunch: 360_000, supportDinner: 300_000 }),
    { lunchValue: 240_000, dinnerValue: 300_000 },
  ],
  [
    'a longer trip gets more',
    halbrinOthers,
    terms({ nightValue: 1, supportNight: '600000' }),
    terms({ nightValue: 2, supportNight: '600000' }),
    { nightRestValue: 1_200_000 },
  ],
  [
    'what was typed comes down to the cap',
    halbrin,
    terms({ nightValue: 2, supportNight: 450_000 }, {}, { limit: left }),
    terms({ nightValue: 1, supportNight: 450_000 }, {}, { limit: left }),
    { nightRestValue: 250_000 },
  ],
  [
    'of a cap that has not moved nothing is lowered',
    halbrin,
    terms({ dayValue: 2, supportNight: 900_000 }, {}, { limit: left }),
    terms({ dayValue: 3, supportNight: 900_000 }, {}, { limit: left }),
    { nightRestValue: 900_000 },
  ],
  [
    'money of a month that had nights goes where none is left, also what was typed',
    halbrin,
    terms({ supportKM: 400_000, supportNight: 600_000, supportVehical: 70_000 }, {}, { limit: plenty }),
    terms({ supportKM: 400_000, supportNight: 600_000, supportVehical: 70_000 }),
    { supportKM: 0, nightRestValue: 0, vehicalValue: 0 },
  ],
  [
    'a trip that has the last nights keeps them, and no more than it needs',
    halbrin,
    terms({ idTrip: 7, nightValue: 2, supportNight: 500_000 }, {}, { limit: { supportNightPrice: 250_000 } }),
    terms({ idTrip: 7, nightValue: 1, supportNight: 500_000 }, {}, { limit: { supportNightPrice: 250_000 } }),
    { nightRestValue: 250_000 },
  ],
  [
    'money comes with the nights',
    halbrin,
    terms({ supportKM: 400_000, supportNight: 0 }),
    terms({ supportKM: 400_000, supportNight: 0 }, {}, { limit: plenty }),
    { supportKM: 400_000, nightRestValue: 600_000 },
  ],
  [
    'a room is paid for the new nights',
    nolwenLists,
    terms({ nightValue: 2, typePeople: '2 người', supportNight: 1_000_000 }),
    terms({ nightValue: 3, typePeople: '2 người', supportNight: 1_000_000 }),
    { nightRestValue: 1_500_000 },
  ],
  [
    'a trip that stays in its province now is paid by the day',
    nolwenLists,
    terms({ provinceCodeFrom: '79', provinceCodeTo: '75', supportKM: 900_000 }),
    terms({ ...inProvince, supportKM: 900_000 }),
    { supportKM: 450_000 },
  ],
  [
    'a night that was none is paid, and meals that were struck are not',
    glnSUP,
    terms({ idTrip: 7, dayValue: 1, supportStay: 0, supportLunch: 0 }),
    terms({ idTrip: 7, dayValue: 2, supportStay: 0, supportLunch: 0, provinceList: provinces }),
    { stayValue: 1_200_000, lunchValue: 0 },
  ],
  [
    'moving follows the way',
    bellun,
    terms(way(52_400, 0, { idTrip: 7, totalKM: 50_400 }), { ...short, ...open }),
    terms(way(62_400, 0, { idTrip: 7, totalKM: 50_400 }), { ...short, ...open }),
    { vehicalValue: 62_400 },
  ],
])('%s', (_, edition, before, now, expected) => expect(openingCosts(edition, now, before)).toMatchObject(expected));

test('missing days and nights count as 0', () => {
  const given = terms({}, {}, { days: Number.NaN, nights: Number.NaN });
  const titles = bellun.rows(given, {}).map(({ title }) => title);
  expect(titles.slice(0, 2)).toEqual(['Chi phí khách sạn (0 Đêm)', 'Chi phí ăn uống (0 Ngày)']);
});
