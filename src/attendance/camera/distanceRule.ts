import { distanceBetween2Points } from '@/core/location/distance';
import type { Position } from '@/platform/location/types';
import { storeSettings } from '@/storage/visits/storeSettings';
import type { CameraParams } from './modes';

/** How far from the store an attendance mark may be taken. */
export interface DistanceRule {
  latitude: number;
  longitude: number;
  /** Metres. */
  limit: number;
  /** What happens farther away. 1: a warning. 2: the mark is refused. 3: the store's position has to be corrected. */
  status: number;
}

/** Returns the rule of a store; undefined if it has no limit or no position. */
export function distanceRule({ shopLat, shopLong, shopinfo }: CameraParams): DistanceRule | undefined {
  const { Distance: limit, statusDistance: status } = storeSettings(shopinfo);
  // A store without a position may have 0 here.
  if (limit <= 0 || !shopLat || !shopLong) return undefined;
  return { latitude: shopLat, longitude: shopLong, limit, status };
}

type Point = Pick<Position, 'latitude' | 'longitude'>;

/** Whole metres. */
export const metresBetween = (one: Point, other: Point) =>
  Math.round(1000 * distanceBetween2Points(one.latitude, one.longitude, other.latitude, other.longitude));

export const tooFar = (limit: number, metres: number) =>
  ` Vị trí của bạn so với vị trí cửa hàng lớn hơn ${limit}m vui lòng đến gần cửa hàng hơn, Khoảng cách giữa bạn và cửa hàng hiện là: \n\n${metres} Mét\nHay\n${metres / 1000} Kilomet`;
