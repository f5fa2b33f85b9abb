import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  watchPositionAsync,
} from 'expo-location';
import { within } from '../within';
import { read, unknownPlace } from './read';
import type { Position, PositionOptions, WatchOptions } from './types';

const accuracyOf = (high = false) => (high ? Accuracy.High : Accuracy.Balanced);

/** In metres. The phone also remembers positions from radio masts, which may be kilometres off. */
const requiredAccuracy = 100;

async function look({ highAccuracy, maximumAge, timeout, isQuiet }: PositionOptions) {
  const known = maximumAge ? await getLastKnownPositionAsync({ maxAge: maximumAge, requiredAccuracy }) : null;
  const options = { accuracy: accuracyOf(highAccuracy), mayShowUserSettingsDialog: !isQuiet };
  return known ?? (await within(timeout, getCurrentPositionAsync(options)));
}

export const currentPosition = (options: PositionOptions = {}): Promise<Position> =>
  look(options).then(read, unknownPlace);

/** If the phone's location is off, positions come once it is turned on. The user is not asked for that. */
export function watchPosition(
  listener: (position: Position) => void,
  { highAccuracy, distance, interval }: WatchOptions = {},
) {
  const watch = watchPositionAsync(
    {
      accuracy: accuracyOf(highAccuracy),
      distanceInterval: distance,
      timeInterval: interval,
      mayShowUserSettingsDialog: false,
    },
    (position) => listener(read(position)),
  );
  watch.catch((error) => console.warn('position watch', error));
  return () => {
    watch.then(
      (subscription) => subscription.remove(),
      () => undefined,
    );
  };
}

export const locationEnabled = () => hasServicesEnabledAsync();
