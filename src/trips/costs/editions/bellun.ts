import { isValid } from '@/core/format/numbers';
import { isOn, listIn } from '@/core/format/read';
import { above, incomplete, missing, refusalOf, usualNames } from '../checks';
import type { Amounts, CostEdition, Terms } from '../edition';
import { hotelOf, mealsOf, movingOf, otherTransport } from '../rows';
import { count } from '../terms';

/** The length of the trip in metres, including the extra distance for the stores at each point. */
function metresOf({ trip, quota }: Terms): number {
  const aStore = (count(quota.kmDefault) || 5) * 1000;
  return (trip.provinceList ?? []).reduce(
    (sum, { distance, numberStore }) => sum + count(distance) + count(numberStore) * aStore,
    0,
  );
}

/** The most that is paid. A long trip is paid per unit of distance, a short one per kilometre beyond the free ones. */
function allowed(terms: Terms): Record<'vehicalValue' | 'nightRestValue' | 'lunchValue', number> {
  const { quota, days, nights } = terms;
  const metres = metresOf(terms);
  const [free, unit, food] = [quota.kmLimit1, count(quota.kmLimit2), count(quota.foodSup)];
  if (unit > 0 && metres > unit) {
    const units = Math.floor(metres / unit);
    return {
      vehicalValue: Math.min(units, count(days)) * count(quota.costKmLimit),
      nightRestValue: Math.min(units, count(nights)) * count(quota.hotelSup),
      lunchValue: count(days) * food || 100_000,
    };
  }
  const paid = isValid(free) ? Math.max(0, Math.floor((metres - count(free)) / 1000)) : 0;
  return { vehicalValue: paid * (count(quota.kmSup) || 1_200), nightRestValue: 0, lunchValue: food || 100_000 };
}

const vehiclesAllow = ({ trip }: Terms) =>
  Math.round((listIn(trip.typeVehicle) ?? []).reduce((sum, { maxCostSupport }) => sum + count(maxCostSupport), 0));

/** `days` and `nights` may be missing. */
const rowsOf = ({ quota, days, nights }: Terms) => [
  { ...hotelOf(count(nights)), isRequired: true, isFixed: !isOn(quota.isEditHotelCost) },
  { ...mealsOf(count(days)), isRequired: true, isFixed: !isOn(quota.isEditLunchCost) },
  { ...movingOf(count(days)), icon: 'road', isRequired: true, isFixed: !isOn(quota.isEditMoveCost) },
];

/** Amounts that the user can't edit are set to the most that is paid. */
function computed(terms: Terms): Amounts {
  const caps = allowed(terms);
  const fixed = rowsOf(terms).filter(({ isFixed }) => isFixed);
  return { kmValue: metresOf(terms), ...Object.fromEntries(fixed.map(({ column }) => [column, caps[column]])) };
}

/** What is paid depends on the distance and on the number of stores. */
export const bellun: CostEdition = {
  proposals: allowed,
  stored: ({ totalKM }) => ({ vehicalValue: totalKM }),
  computed,
  rows: (terms) => [
    ...rowsOf(terms),
    { ...otherTransport, title: 'Chi phí di chuyển khác', hint: 'Chi phí di chuyển khác (Tàu,xăng,xe,...)' },
  ],
  check: (terms, costs) => {
    // Here a cap of 0 means no limit.
    const caps = Object.fromEntries(
      Object.entries({ ...allowed(terms), vehicalOtherValue: vehiclesAllow(terms) }).filter(([, cap]) => cap > 0),
    ) as Amounts;
    const high = isOn(terms.quota.isHigherAllowed)
      ? []
      : [
          ...above(costs, caps, 'lunchValue', ','),
          ...above(costs, caps, 'nightRestValue', ','),
          ...above(costs, caps, 'vehicalValue'),
          ...above(costs, caps, 'vehicalOtherValue'),
        ];
    const { otherValue, ...names } = usualNames;
    return refusalOf([...missing(costs, names), ...high], high.length ? '' : incomplete);
  },
  keepsOther: true,
  mayBeFree: true,
};
