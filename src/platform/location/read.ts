import { Platform } from 'react-native';
import type { Position } from './types';

/** What both phones and browsers report. */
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
  // On Android, Expo uses only this provider, but does not report it.
  provider: Platform.OS === 'android' ? 'fused' : undefined,
});

/** Replaces the English error of the phone or browser, because many screens show the message to the user. */
export function unknownPlace({ message }: { message: string }): never {
  console.log(`position: ${message}`);
  throw new Error('Chưa xác định được vị trí. Vui lòng bật định vị và thử lại sau vài giây');
}
