import { Platform } from 'react-native';
import type { Position } from './types';

/** What phones and browsers tell alike. */
interface Told {
  coords: Pick<Position, 'latitude' | 'longitude'> &
    Record<'altitude' | 'altitudeAccuracy' | 'accuracy' | 'heading' | 'speed', number | null>;
  mocked?: boolean;
  timestamp: number;
}

export const read = ({ coords, mocked, timestamp }: Told): Position => ({
  timestamp,
  latitude: coords.latitude,
  longitude: coords.longitude,
  altitude: coords.altitude ?? undefined,
  altitudeAccuracy: coords.altitudeAccuracy ?? undefined,
  accuracy: coords.accuracy ?? 0,
  heading: coords.heading ?? undefined,
  speed: coords.speed ?? undefined,
  mocked,
  // Expo asks no other one on Android, and does not say so.
  provider: Platform.OS === 'android' ? 'fused' : undefined,
});

/** Many screens show why there is no position, and phones and browsers tell it in English. */
export function unknownPlace({ message }: { message: string }): never {
  console.log(`position: ${message}`);
  throw new Error('Chưa xác định được vị trí. Vui lòng bật định vị và thử lại sau vài giây');
}
