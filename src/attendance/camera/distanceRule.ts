import { distanceBetween2Points } from '@/core/location/distance';
import type { Position } from '@/platform/location/types';
import { storeSettings } from '@/storage/visits/storeSettings';
import type { CameraParams } from './modes';

/** How near to the store an attendance mark is taken. */
export interface DistanceRule {
  latitude: number;
  longitude: number;
  /** Metres. */
  limit: number;
  /** What follows farther away: 1 a warning, 2 a refusal, 3 the position of the store is to be corrected. */
  status: number;
}

/** The rule of a store; nothing when it has no limit or no position. */
export function distanceRule({ shopLat, shopLong, shopinfo }: CameraParams): DistanceRule | undefined {
  const { Distance: limit, statusDistance: status } = storeSettings(shopinfo);
  // 0 is how a store without a position comes.
  if (limit <= 0 || !shopLat || !shopLong) return undefined;
  return { latitude: shopLat, longitude: shopLong, limit, status };
}

type Point = Pick<Position, 'latitude' | 'longitude'>;

/** Whole metres. */
export const metresBetween = (one: Point, other: Point) =>
  Math.round(1000 * distanceBetween2Points(one.latitude, one.longitude, other.latitude, other.longitude));

export const tooFar = (limit: number, metres: number) =>
  ` Vị trí của bạn so với vị trí cửa hàng lớn hơn ${limit}m vui lòng đến gần cửa hàng hơn, Khoảng cách giữa bạn và cửa hàng hiện là: \n\n${metres} Mét\nHay\n${metres / 1000} Kilomet`;
