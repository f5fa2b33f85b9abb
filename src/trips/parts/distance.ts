import type { Flag } from '@/core/format/read';
import type { TripPoint } from '../model/trip';

/** Kilometres that each store of a point adds; 5 unless the server says otherwise. */
export const storeKmOf = (quota: { kmDefault?: Flag } | undefined) => Number(quota?.kmDefault) || 5;

/** Whole kilometres to a point, with those that its stores add. */
export const kmWithStores = ({ distance, numberStore }: TripPoint, storeKm: number) =>
  Math.round(Number(distance) / 1000) + (Number(numberStore) || 0) * storeKm;

/** The map service told how far it is; the text of kilometres that were typed is their JSON. */
export const isMeasured = ({ distance, distanceText }: TripPoint) =>
  !!distanceText && distanceText !== JSON.stringify(Number(distance) || '');

/** Whether anybody knows how far it is. A way that was computed may be 0, kilometres that are typed may not. */
export const hasDistance = (point: TripPoint) => Number(point.distance) > 0 || isMeasured(point);

/** How far it is to a point; "" while nobody knows. Kilometres that were typed have no unit. */
export function shownDistance(point: TripPoint, storeKm?: number): string {
  const { distanceText } = point;
  if (!hasDistance(point)) return '';
  if (storeKm !== undefined) return `${kmWithStores(point, storeKm)}km`;
  return /^\d+$/.test(distanceText ?? '') ? `${distanceText} km` : (distanceText ?? '');
}
