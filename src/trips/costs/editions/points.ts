import type { TripPoint } from '../../model/trip';
import { missing, refusalOf, usualNames } from '../checks';
import type { Amounts, CostEdition, CostRow, Terms } from '../edition';
import { hotelOf, mealsOf, movingOf } from '../rows';
import { count } from '../terms';

const sumOf = (points: readonly TripPoint[], name: keyof TripPoint) =>
  points.reduce((sum, point) => sum + count(point[name]), 0);

/** What the points of a trip cost. */
const ofPoints = ({ trip: { provinceList = [] } }: Terms): Amounts => ({
  nightRestValue: sumOf(provinceList, 'nightRestValue'),
  lunchValue: sumOf(provinceList, 'foodCostPoint'),
  vehicalValue: sumOf(provinceList, 'vehicalValue'),
  kmValue: sumOf(provinceList, 'distance'),
});

/** Like `ofPoints`; a trip without points is paid by nights and days. */
const ofPointsOrDays = (terms: Terms): Amounts => {
  if (terms.trip.provinceList?.length) return ofPoints(terms);
  const { days, nights, quota } = terms;
  return {
    nightRestValue: nights * (count(quota.hotelSup) || 360_000),
    lunchValue: days * (count(quota.foodSup) || 220_000),
    vehicalValue: 0,
    kmValue: 0,
  };
};

const fixed = (row: CostRow): CostRow => ({ ...row, isRequired: true, isFixed: true });

const check: CostEdition['check'] = (_, costs) => refusalOf(missing(costs, usualNames));

/** The costs come from the trip's points, so they can be changed only there. */
export const jorvek: CostEdition = {
  computed: ofPointsOrDays,
  rows: ({ days, nights }) => [hotelOf(nights), mealsOf(days), movingOf(days)].map(fixed),
  check,
  mayBeFree: true,
};

export const plx: CostEdition = {
  computed: ofPoints,
  rows: ({ days, nights }) => [mealsOf(days), hotelOf(nights), movingOf(days)].map(fixed),
  check,
  mayBeFree: true,
};
