import type { CostEdition, Costs, Terms } from './edition';
import { bellun } from './editions/bellun';
import { lumora, myrro } from './editions/bounded';
import { halbrin } from './editions/halbrin';
import { nolwen } from './editions/nolwen';
import { jorvek } from './editions/points';
import { glnSUP, standard } from './editions/standard';
import { tovrin } from './editions/tovrin';
import { wendal } from './editions/wendal';
import { openingCosts } from './opening';
import { sampleTerms as terms } from './sampleTerms';

const nolwenLists = nolwen({
  bands: [
    { id: 1, itemName: 'Dưới 50km' },
    { id: 2, itemName: '50km ~ 100km', isRequired: 1 },
    { id: 3, itemName: 'Từ 100km', isRequired: 1 },
  ],
  rooms: [],
} as never);
const inside = terms({ provinceCodeFrom: '79', provinceCodeTo: '79' });
const outside = terms({ provinceCodeFrom: '79', provinceCodeTo: '75' });

const asks = 'Vui lòng nhập đầy đủ dữ liệu: ';
const cap = (name: string, most: number) => `Chi phí ${name} phải nhỏ hơn hoặc bằng định mức hỗ trợ ${most}`;
const nothing: Costs = { kmValue: null, nightRestValue: null, lunchValue: null, dinnerValue: null };
const low = (name: string) => `Vui lòng nhập chi phí ${name} phải lớn hơn 10,000 VNĐ\n`;
const provinceList = [{ provinceCode: '2', numberDay: 1, eatDay: 1 }];
const open = { kmLimit1: 0, isEditHotelCost: 1, isEditLunchCost: 1, isEditMoveCost: 1 };
const way = (quota = {}) => terms({ provinceList: [{ distance: 10_000 }] }, { ...open, ...quota });
const vehicles = [{ maxCostSupport: 200_000 }, { maxCostSupport: '150000' }];

/** Each case types some costs over those that the step shows when it opens. */
test.each<[string, CostEdition, Terms, Costs, string | undefined]>([
  [
    'all is missing',
    standard,
    terms(),
    nothing,
    `${asks}Số kilomet chuyến đi, Chi phí nghỉ qua đêm, Chi phí ăn trưa, Chi phí ăn tối `,
  ],
  [
    'a night is too cheap',
    standard,
    terms(),
    { nightRestValue: 9_999 },
    `${asks}Vui lòng nhập chi phí nghỉ qua đêm lớn hơn 10,000 VNĐ`,
  ],
  ['a night is just dear enough', standard, terms(), { nightRestValue: 10_000 }, undefined],
  ['meals are missing', glnSUP, terms(), { ...nothing, daysMove: null }, `${asks}Chi phí ăn trưa, Chi phí ăn tối `],
  ['only the days on the way are missing', glnSUP, terms(), { daysMove: null }, undefined],
  ['lunch is missing', halbrin, terms(), { lunchValue: null }, `${asks}Chi phí ăn trưa, `],

  ['no band is chosen', nolwenLists, inside, {}, `${asks}Số kilomet, `],
  ['no room is chosen', nolwenLists, inside, { typeKM: 'Từ 100km' }, `${asks}Số người/Phòng, `],
  ['no room can be chosen', nolwenLists, inside, { typeKM: '50km ~ 100km', nightRestValue: null }, undefined],
  ['no room is chosen in another province', nolwenLists, outside, {}, `${asks}Số người/Phòng, `],

  [
    'amounts are at their caps',
    tovrin,
    terms({ provinceList }),
    { nightRestValue: 350_000, lunchValue: 75_000 },
    undefined,
  ],
  ['a hotel is above its cap', tovrin, terms({ provinceList }), { nightRestValue: 350_001 }, cap('khách sạn', 350_000)],
  [
    'meals are above their cap, and a cost is missing',
    tovrin,
    terms({ provinceList }),
    { lunchValue: 75_001, otherValue: null },
    `Chi phí khác.${cap('ăn uống', 75_000)},`,
  ],
  ['a hotel is missing', tovrin, terms({ provinceList }), { nightRestValue: null }, `${asks}Chi phí khách sạn, `],
  ['nobody knows how long the trip is', jorvek, terms({}, {}, { days: Number.NaN }), {}, `${asks}Chi phí ăn uống, `],

  ['all is within its bounds', myrro, terms(), { lunchValue: 100_000, vehicalValue: 100_000_000 }, undefined],
  [
    'the first of two is too cheap',
    myrro,
    terms({}, { minFoodCost: '150000' }),
    { lunchValue: 149_999, nightRestValue: 100_000_001 },
    'Chi phí ăn uống phải lớn hơn 150000',
  ],
  [
    'moving is too dear',
    myrro,
    terms({}, { maxMoveCost: 200_000, maxCarCost: 0 }),
    { supportKM: 200_001, vehicalValue: 300_000 },
    'Chi phí di chuyển phải nhỏ hơn 200000',
  ],
  ['a car is missing', myrro, terms(), { vehicalValue: null }, `${asks}Chi phí thuê xe, `],
  [
    'two are too cheap',
    lumora,
    terms(),
    { otherValue: 9_999, nightRestValue: 5_000 },
    asks + low('khách sạn') + low('khác'),
  ],
  ['nothing is entered', lumora, terms(), nothing, undefined],

  [
    'moving is above its cap, and meals are missing',
    bellun,
    way(),
    { vehicalValue: 12_001, lunchValue: null },
    `Chi phí ăn uống, ${cap('di chuyển', 12_000)}`,
  ],
  ['more is allowed', bellun, way({ isHigherAllowed: 1 }), { vehicalValue: 12_001, lunchValue: 900_000 }, undefined],
  ['a short trip has a hotel', bellun, way(), { nightRestValue: 900_000 }, undefined],
  [
    'two vehicles cost more than both may',
    bellun,
    terms({ typeVehicle: vehicles }),
    { vehicalOtherValue: 350_001 },
    cap('di chuyển', 350_000),
  ],
  ['one vehicle has no cap', bellun, terms({ typeVehicle: 'DRIVING' }), { vehicalOtherValue: 900_000 }, undefined],

  [
    'a hotel and other costs are above their caps',
    wendal,
    terms({}, { maxCostHotel: 100_000 }),
    { nightRestValue: 200_001, otherValue: 50_001 },
    `${asks}\n${cap('khách sạn', 200_000)},\n${cap('khác', 50_000)},\n`,
  ],
  ['other costs are missing', wendal, terms(), { nightRestValue: 900_000, otherValue: null }, `${asks}\nChi phí khác.`],
])('when %s', (_, edition, given, typed, text) => {
  expect(edition.check(given, { ...openingCosts(edition, given), ...typed })?.text).toBe(text);
});
