import { formatNumber } from '@/core/format/numbers';
import { missing, refusalOf } from '../checks';
import type { Column, CostEdition, Costs, Refusal, Terms } from '../edition';
import { car, dinner, hotel, hotelOf, meals, moving, movingOf, other } from '../rows';

/**
 * Each cost with the name of its limits in the server's rates (`minFoodCost`, `maxFoodCost`) and its name for the user.
 */
const kinds: readonly [Column, string, string][] = [
  ['lunchValue', 'FoodCost', 'ăn uống'],
  ['nightRestValue', 'NightCost', 'khách sạn'],
  ['supportKM', 'MoveCost', 'di chuyển'],
  ['vehicalValue', 'CarCost', 'thuê xe'],
];

/** Refuses the first amount that is outside its limits. 0 is always allowed. */
function outOfBounds({ quota }: Terms, costs: Costs): Refusal | undefined {
  for (const [at, rate, name] of kinds) {
    const amount = Number(costs[at]);
    const least = Number(quota[`min${rate}`]) || 100_000;
    const most = Number(quota[`max${rate}`]) || 100_000_000;
    if (amount > 0 && amount < least) return { at, text: `Chi phí ${name} phải lớn hơn ${least}` };
    if (amount > most) return { at, text: `Chi phí ${name} phải nhỏ hơn ${most}` };
  }
}

/** Each cost has bounds of its own. */
export const myrro: CostEdition = {
  rows: ({ days, nights }) => [
    {
      ...hotel,
      title: `Chi phí nghỉ qua đêm ${days} Ngày - ${nights} Đêm`,
      hint: 'Tổng tiền khách sạn / nhà nghỉ của chuyến đi',
      isRequired: true,
    },
    { ...meals, title: 'Chi phí ăn uống', hint: 'Tổng chi phí ăn uống)', isRequired: true },
    {
      ...moving,
      icon: 'car',
      title: 'Chi phí di chuyển (Tàu xe, máy bay,..)',
      hint: 'Tổng chi phí di chuyển (Tàu xe, máy bay,..)',
      isRequired: true,
    },
    { ...car, title: 'Chi phí thuê xe', hint: 'Tổng chi phí thuê xe', isRequired: true },
  ],
  check: (terms, costs) =>
    refusalOf(
      missing(costs, {
        nightRestValue: 'Chi phí khách sạn, ',
        lunchValue: 'Chi phí ăn uống, ',
        supportKM: 'Chi phí di chuyển, ',
        vehicalValue: 'Chi phí thuê xe, ',
      }),
    ) ?? outOfBounds(terms, costs),
};

const lowest = 10_000;
const names: readonly [Column, string][] = [
  ['nightRestValue', 'khách sạn'],
  ['lunchValue', 'ăn có chứng từ'],
  ['dinnerValue', 'ăn không chứng từ'],
  ['vehicalValue', 'di chuyển'],
  ['otherValue', 'khác'],
];

/** Each cost is optional, but an amount that is entered must reach the minimum. */
export const lumora: CostEdition = {
  rows: ({ days, nights }) => [
    hotelOf(nights),
    { ...meals, title: 'Chi phí ăn có chứng từ', hint: 'Tổng tiền ăn có chứng từ của chuyến đi' },
    { ...dinner, title: 'Chi phí ăn không chứng từ', hint: 'Tổng tiền ăn không chứng từ của chuyến đi' },
    movingOf(days),
    other,
  ],
  check: (_, costs) =>
    refusalOf(
      names
        .filter(([at]) => Number(costs[at]) > 0 && Number(costs[at]) < lowest)
        .map(([at, name]) => ({
          at,
          text: `Vui lòng nhập chi phí ${name} phải lớn hơn ${formatNumber(lowest, ',')} VNĐ\n`,
        })),
    ),
};
