import { isValid } from '@/core/format/numbers';
import type { Flag } from '@/core/format/read';
import type { Trip, TripPoint } from '../model/trip';
import { advanceOf } from './choices';
import type { PointEdition, Quota } from './editions';

/** What the costs of a point depend on. */
export interface Terms {
  edition: PointEdition;
  quota: Quota;
  trip: Trip;
}

const numberOf = (value: Flag | undefined) => Number(value) || 0;
/** A missing limit becomes NaN, which no distance reaches. */
const limitOf = (value: Flag | undefined) => (isValid(value) ? Number(value) : Number.NaN);

const placeOf = ({ trip }: Terms) => advanceOf(trip)?.code;

export function countFoodCost({ distance, eatDay }: TripPoint, terms: Terms): number {
  const { quota } = terms;
  const [km, days] = [numberOf(distance), numberOf(eatDay)];
  if (!km) return 0;
  if (placeOf(terms) === 'OUTSIDEPROVINCE') return days * (numberOf(quota.costFoodOutside) || 240_000);
  if (placeOf(terms) !== 'INSIDEPROVINCE') return 0;
  if (km >= limitOf(quota.kmFoodLimit2)) return days * numberOf(quota.costFoodInside2);
  const isNear = km >= limitOf(quota.kmFoodLimit1) && km < limitOf(quota.kmFoodLimit2);
  return isNear ? days * numberOf(quota.costFoodInside1) : 0;
}

/** Pays by the kilometre inside the province, and by the day outside. */
export function countMoveCost({ distance, eatDay }: TripPoint, terms: Terms): number {
  const { quota } = terms;
  const km = numberOf(distance);
  if (!km) return 0;
  if (placeOf(terms) === 'OUTSIDEPROVINCE') return numberOf(eatDay) * (numberOf(quota.costMoveOutside) || 250_000);
  const isPaid = placeOf(terms) === 'INSIDEPROVINCE' && km > limitOf(quota.kmMoveLimit);
  return isPaid ? km * numberOf(quota.costMoveInside) : 0;
}

export function countHotelCost({ distance, numberDay }: TripPoint, terms: Terms): number {
  const { quota, trip } = terms;
  const km = numberOf(distance);
  if (!km) return 0;
  const limit = limitOf(quota.kmHotelLimit);
  const points = trip.provinceList?.length || 1;
  const isPaid = {
    INSIDEPROVINCE: km >= limit,
    OUTSIDEPROVINCE: points >= limitOf(quota.limitPointSupHotel) || km > limit,
  }[placeOf(terms) ?? ''];
  return isPaid ? numberOf(numberDay) * numberOf(quota.costHotelSup) : 0;
}

function hotelOf(point: TripPoint, terms: Terms): Flag | undefined {
  const { costs } = terms.edition;
  if (costs === 'priced') return countHotelCost(point, terms);
  if (!numberOf(point.numberDay)) return 0;
  const isAbove = costs === 'capped' && numberOf(point.nightRestValue) > numberOf(point.maxCostHotel);
  return isAbove ? point.maxCostHotel : point.nightRestValue;
}

/** Changes the nights of a point, and the costs that depend on them. An empty field counts as 0. */
export function withNights(point: TripPoint, nights: number | null, terms: Terms): TripPoint {
  const numberDay = nights ?? 0;
  const next = { ...point, numberDay, maxCostHotel: Math.max(0, numberOf(terms.quota.hotelSup)) * numberDay };
  return { ...next, nightRestValue: hotelOf(next, terms) };
}

/** Like `withNights`, for the days with meals. */
export function withMeals(point: TripPoint, days: number | null, terms: Terms): TripPoint {
  const next = { ...point, eatDay: days ?? 0 };
  const { costs } = terms.edition;
  if (costs === 'priced') {
    return { ...next, foodCostPoint: countFoodCost(next, terms), vehicalValue: countMoveCost(next, terms) };
  }
  if (costs !== 'capped') return next;
  const food = Math.max(0, numberOf(terms.quota.foodSup)) * next.eatDay;
  return { ...next, maxCostFood: food, foodCostPoint: food };
}

/** Changes the kilometres to a point, and if nights and meals are known, the costs that depend on them. */
export function withKm(point: TripPoint, km: number | null, terms: Terms): TripPoint {
  const next = { ...point, distance: km, distanceText: JSON.stringify(km || '') };
  if (terms.edition.costs !== 'priced' || !isValid(point.numberDay) || !isValid(point.eatDay)) return next;
  return {
    ...next,
    foodCostPoint: countFoodCost(next, terms),
    vehicalValue: countMoveCost(next, terms),
    nightRestValue: countHotelCost(next, terms),
  };
}
