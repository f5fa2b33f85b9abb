import { provinceKey } from '../../model/address';
import { above, incomplete, missing, refusalOf, usualNames } from '../checks';
import type { Amounts, CostEdition, Terms } from '../edition';
import { hotelOf, mealsOf, movingOf, other } from '../rows';
import { count } from '../terms';

/** The most that is paid for nights and meals, at the rates of each province. */
function allowed({ trip, quota, centralProvinces }: Terms): Amounts {
  const central = new Set(centralProvinces.map(({ provinceCode }) => provinceKey(provinceCode)));
  const rates = {
    central: [count(quota.centralNightSup) || 500_000, count(quota.centralFoodSup) || 100_000],
    other: [count(quota.otherNightSup) || 350_000, count(quota.otherFoodSup) || 75_000],
  } as const;
  const sum = { nightRestValue: 0, lunchValue: 0 };
  for (const { provinceCode, numberDay, eatDay } of trip.provinceList ?? []) {
    const [night, food] = rates[central.has(provinceKey(provinceCode)) ? 'central' : 'other'];
    sum.nightRestValue += count(numberDay) * night;
    sum.lunchValue += count(eatDay) * food;
  }
  return sum;
}

/** A hotel and meals are paid up to what their provinces allow. */
export const tovrin: CostEdition = {
  proposals: allowed,
  caps: allowed,
  rows: ({ days, nights }) =>
    [hotelOf(nights), mealsOf(days), movingOf(days), other].map((row) => ({ ...row, isRequired: true })),
  check: (terms, costs) => {
    const caps = allowed(terms);
    const high = [...above(costs, caps, 'lunchValue', ','), ...above(costs, caps, 'nightRestValue')];
    return refusalOf([...missing(costs, usualNames), ...high], high.length ? '' : incomplete);
  },
  mayBeFree: true,
};
