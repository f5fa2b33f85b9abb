import type { Flag } from '@/core/format/read';
import type { TripPoint } from '../model/trip';

/** Kilometres that each store of a point adds; 5 by default. */
export const storeKmOf = (quota: { kmDefault?: Flag } | undefined) => Number(quota?.kmDefault) || 5;

/** Whole kilometres to a point, including those that its stores add. */
export const kmWithStores = ({ distance, numberStore }: TripPoint, storeKm: number) =>
  Math.round(Number(distance) / 1000) + (Number(numberStore) || 0) * storeKm;

/** Whether the map service computed the distance. If the user typed the kilometres, `distanceText` is their JSON. */
export const isMeasured = ({ distance, distanceText }: TripPoint) =>
  !!distanceText && distanceText !== JSON.stringify(Number(distance) || '');

/** Whether the distance to a point is known. 0 counts only if the map service computed it. */
export const hasDistance = (point: TripPoint) => Number(point.distance) > 0 || isMeasured(point);

/** The distance to a point as the user sees it; "" if it is unknown. Adds the unit to typed kilometres. */
export function shownDistance(point: TripPoint, storeKm?: number): string {
  const { distanceText } = point;
  if (!hasDistance(point)) return '';
  if (storeKm !== undefined) return `${kmWithStores(point, storeKm)}km`;
  return /^\d+$/.test(distanceText ?? '') ? `${distanceText} km` : (distanceText ?? '');
}
