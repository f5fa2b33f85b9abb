import { isOn } from '@/core/format/read';
import type { RouteLeg, RouteRequest } from '@/storage/attendance/places';
import type { Trip, TripPoint } from '../model/trip';
import { isMeasured } from '../parts/distance';
import { DRIVING, vehicleCode } from './choices';
import { type Terms, withKm } from './costs';

/** The points as they are reached; one without a day keeps its place. */
function byArrival(points: readonly TripPoint[]): TripPoint[] {
  const dated = points
    .filter(({ arrivedDay }) => arrivedDay)
    .sort((one, other) => Number(one.arrivedDay) - Number(other.arrivedDay));
  return points.map((point) => (point.arrivedDay ? (dated.shift() as TripPoint) : point));
}

/** What the map service is asked for; nothing while a place is missing. */
export function routeRequest({ trip, quota }: Terms): RouteRequest | undefined {
  const places = byArrival(trip.provinceList ?? []).map(({ locationPoint }) => locationPoint);
  const locationEnd = places.pop();
  const { locationStart } = trip;
  if (!locationStart || !locationEnd || !places.every(Boolean)) return undefined;
  const wayPoint = places.length ? places.join('|') : null;
  return { locationStart, locationEnd, wayPoint, vehicle: vehicleCode(trip, quota) ?? DRIVING };
}

/** Whether two states of a trip have the same way, so that its lengths hold. */
export function isSameWay(one: Terms, other: Terms): boolean {
  const wayOf = ({ trip, quota }: Terms) =>
    JSON.stringify([
      trip.locationStart ?? null,
      vehicleCode(trip, quota) ?? null,
      byArrival(trip.provinceList ?? []).map(({ locationPoint }) => locationPoint ?? null),
    ]);
  return wayOf(one) === wayOf(other);
}

/** Whether the map service is asked for the way. */
export const isComputable = ({ trip, quota }: Terms) =>
  vehicleCode(trip, quota) === DRIVING || isOn(quota.isUseGoogleKm);

/** Whether kilometres are typed: where the server says so, and where a point needs them that nothing computes. */
export function asksForKm(terms: Terms): boolean {
  const { costs } = terms.edition;
  return (costs !== 'capped' && isOn(terms.quota.isNeedKm)) || (costs === 'priced' && !isComputable(terms));
}

const countsKm = ({ edition, quota }: Terms) =>
  edition.costs === 'priced' || (edition.costs === 'typed' && isOn(quota.isNeedKm));

function reached(point: TripPoint, { distance }: RouteLeg, terms: Terms): TripPoint {
  const { edition, quota, trip } = terms;
  const km = Math.round(distance.value / 1000);
  if (edition.costs === 'priced') return { ...withKm(point, km, terms), distanceText: distance.text };
  const isPaid = Number(quota.kmSup) > 0 && vehicleCode(trip, quota) === DRIVING;
  const paid = isPaid ? Math.round((Number(quota.kmSup) * distance.value) / 1000) : 0;
  return {
    ...point,
    distance: countsKm(terms) ? km : distance.value,
    distanceText: distance.text,
    maxCostVehicle: paid,
    vehicalValue: paid,
  };
}

/** The trip with the way that was found: each leg belongs to the point to which it leads. */
export function withRoute(legs: RouteLeg[], terms: Terms): Trip {
  const points = byArrival(terms.trip.provinceList ?? []);
  return {
    provinceList: points.map((point, keyIndex) => ({
      ...reached(point, legs[keyIndex] as RouteLeg, terms),
      keyIndex,
    })),
    movingSteps: legs,
  };
}

/** A point whose way is to be computed anew. Typed kilometres stay; of the costs those go that came from the way. */
export function withoutWay(point: TripPoint, terms: Terms): TripPoint {
  const wasMeasured = isMeasured(point);
  if (terms.edition.costs === 'priced') return wasMeasured ? withKm(point, null, terms) : point;
  const wasPaidByWay = vehicleCode(terms.trip, terms.quota) === DRIVING || !!point.maxCostVehicle;
  return {
    ...point,
    ...(wasMeasured && { distance: 0, distanceText: '' }),
    ...(wasPaidByWay && { maxCostVehicle: null, vehicalValue: null }),
  };
}
