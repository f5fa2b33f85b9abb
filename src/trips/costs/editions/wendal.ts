import { formatNumber, isValid } from '@/core/format/numbers';
import { listIn } from '@/core/format/read';
import { TYPE } from '../../model/modes';
import { above, incomplete, missing, refusalOf } from '../checks';
import type { Amounts, CostEdition, Terms } from '../edition';
import { hotelOf, mealsOf, moving, movingOf, other } from '../rows';
import { count } from '../terms';

/** The price of the first band that contains the distance in whole kilometres. Both ends belong to a band. */
function priceOfWay({ trip, quota }: Terms): number {
  const km = Math.round(count(trip.kmValue) / 1000);
  const bands = listIn(quota.distanceCheck) ?? [];
  return count(bands.find(({ minKm, maxKm }) => Number(minKm) <= km && km <= Number(maxKm))?.valueCost);
}

const caps = ({ quota, nights, otherLimit }: Terms): Amounts => ({
  ...(isValid(quota.maxCostHotel) && { nightRestValue: count(quota.maxCostHotel) * count(nights) }),
  otherValue: otherLimit,
});

/** Transport and meals are computed from the distance and the days. The other costs are typed. */
export const wendal: CostEdition = {
  computed: (terms) => ({
    supportKM: priceOfWay(terms),
    lunchValue: terms.days * (count(terms.quota.foodSup) || 100_000),
    vehicalOtherValue: terms.days * (count(terms.quota.moveSup) || 200_000),
  }),
  rows: ({ days, nights }, { supportKM, kmValue }) => [
    { ...movingOf(days), column: 'vehicalOtherValue', isRequired: true, isFixed: true },
    {
      type: TYPE.TYPE_KM_DISTANCE,
      title: `Km/chuyến đi (${days} Ngày - ${nights} Đêm)`,
      hint: `Tổng số kilomet di chuyển - Thành tiền: ${formatNumber(supportKM, ',')} VNĐ`,
      icon: 'road',
      text: (count(kmValue) / 1000).toFixed(2),
      isRequired: true,
      isFixed: true,
    },
    {
      ...moving,
      title: 'Chi phí di chuyển theo KM',
      hint: 'Tổng tiền di chuyển theo KM',
      isRequired: true,
      isFixed: true,
    },
    { ...mealsOf(days), isRequired: true, isFixed: true },
    hotelOf(nights),
    other,
  ],
  check: (terms, costs) =>
    refusalOf(
      [
        ...missing(costs, { vehicalOtherValue: 'Chi phí di chuyển, ', lunchValue: 'Chi phí ăn uống, ' }),
        ...above(costs, caps(terms), 'nightRestValue', ',\n'),
        ...above(costs, caps(terms), 'otherValue', ',\n'),
        ...missing(costs, { otherValue: 'Chi phí khác.' }),
      ],
      `${incomplete}\n`,
    ),
};
