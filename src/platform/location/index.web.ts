import { read, unknownPlace } from './read';
import type { Position, PositionOptions, WatchOptions } from './types';

let watches = 0;

export const currentPosition = ({ highAccuracy, ...options }: PositionOptions = {}) =>
  new Promise<GeolocationPosition>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      resolve,
      reject,
      // While a watch runs, its latest position is current, but the browser would wait for the next move.
      { enableHighAccuracy: highAccuracy, ...options, ...(watches && { maximumAge: Number.POSITIVE_INFINITY }) },
    );
  }).then(read, unknownPlace);

/** Reports every move, because a browser knows neither `distance` nor `interval`. */
export function watchPosition(listener: (position: Position) => void, { highAccuracy }: WatchOptions = {}) {
  const id = navigator.geolocation.watchPosition(
    (position) => listener(read(position)),
    (error) => console.warn('position watch', error.message),
    { enableHighAccuracy: highAccuracy },
  );
  watches++;
  return () => {
    watches--;
    navigator.geolocation.clearWatch(id);
  };
}

export const locationEnabled = async () => 'geolocation' in navigator;
