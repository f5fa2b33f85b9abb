import { isOn } from '@/core/format/read';
import type { RouteLeg, RouteRequest } from '@/storage/attendance/places';
import type { Trip, TripPoint } from '../model/trip';
import { isMeasured } from '../parts/distance';
import { DRIVING, vehicleCode } from './choices';
import { type Terms, withKm } from './costs';

/** The points in the order of arrival. A point without a day keeps its index. */
function byArrival(points: readonly TripPoint[]): TripPoint[] {
  const dated = points
    .filter(({ arrivedDay }) => arrivedDay)
    .sort((one, other) => Number(one.arrivedDay) - Number(other.arrivedDay));
  return points.map((point) => (point.arrivedDay ? (dated.shift() as TripPoint) : point));
}

/** The request for the map service; undefined if a position is missing. */
export function routeRequest({ trip, quota }: Terms): RouteRequest | undefined {
  const places = byArrival(trip.provinceList ?? []).map(({ locationPoint }) => locationPoint);
  const locationEnd = places.pop();
  const { locationStart } = trip;
  if (!locationStart || !locationEnd || !places.every(Boolean)) return undefined;
  const wayPoint = places.length ? places.join('|') : null;
  return { locationStart, locationEnd, wayPoint, vehicle: vehicleCode(trip, quota) ?? DRIVING };
}

/** Whether two states of a trip have the same route, so that the distances are still right. */
export function isSameWay(one: Terms, other: Terms): boolean {
  const wayOf = ({ trip, quota }: Terms) =>
    JSON.stringify([
      trip.locationStart ?? null,
      vehicleCode(trip, quota) ?? null,
      byArrival(trip.provinceList ?? []).map(({ locationPoint }) => locationPoint ?? null),
    ]);
  return wayOf(one) === wayOf(other);
}

/** Whether the map service computes the route for the chosen vehicle. */
export const isComputable = ({ trip, quota }: Terms) =>
  vehicleCode(trip, quota) === DRIVING || isOn(quota.isUseGoogleKm);

/** Whether the user types the kilometres: if the server says so, or if costs need them without a computed route. */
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

/** Puts a computed route into the trip. Each leg belongs to the point at its end. */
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

/** Removes the computed distance of a point, and the costs that came from it. Typed kilometres stay. */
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
