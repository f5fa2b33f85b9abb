import { read } from './read';
import type { Position, PositionOptions, WatchOptions } from './types';

export const currentPosition = ({ highAccuracy, ...options }: PositionOptions = {}) =>
  new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      (position) => resolve(read(position)),
      (error) => reject(new Error(error.message)),
      { enableHighAccuracy: highAccuracy, ...options },
    );
  });

/** A browser tells every move, whatever distance and interval are wished. */
export function watchPosition(listener: (position: Position) => void, { highAccuracy }: WatchOptions = {}) {
  const id = navigator.geolocation.watchPosition(
    (position) => listener(read(position)),
    (error) => console.warn('position watch', error.message),
    { enableHighAccuracy: highAccuracy },
  );
  return () => navigator.geolocation.clearWatch(id);
}

export const locationEnabled = async () => 'geolocation' in navigator;
