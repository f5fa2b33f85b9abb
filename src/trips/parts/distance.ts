import type { Flag } from '@/core/format/read';
import type { TripPoint } from '../model/trip';

/** Kilometres that each store of a point adds; 5 unless the server says otherwise. */
export const storeKmOf = (quota: { kmDefault?: Flag } | undefined) => Number(quota?.kmDefault) || 5;

/** Whole kilometres to a point, with those that its stores add. */
export const kmWithStores = ({ distance, numberStore }: TripPoint, storeKm: number) =>
  Math.round(Number(distance) / 1000) + (Number(numberStore) || 0) * storeKm;

/** How far it is to a point; "" while nobody knows. Kilometres that were typed have no unit. */
export function shownDistance(point: TripPoint, storeKm?: number): string {
  const { distance, distanceText } = point;
  if (!(Number(distance) > 0)) return '';
  if (storeKm !== undefined) return `${kmWithStores(point, storeKm)}km`;
  return /^\d+$/.test(distanceText ?? '') ? `${distanceText} km` : (distanceText ?? '');
}
