import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  watchPositionAsync,
} from 'expo-location';
import { Platform } from 'react-native';
import { within } from '../within';
import { read, unknownPlace } from './read';
import type { Position, PositionOptions, WatchOptions } from './types';

const accuracyOf = (high = false) => (high ? Accuracy.High : Accuracy.Balanced);

/** In metres. The phone also remembers positions from radio masts, which may be kilometres off. */
const requiredAccuracy = 100;

/** In metres. Without satellites, positions are mostly less exact. */
const goodAccuracy = 50;

/**
 * An iPhone takes ten seconds or more for a single request, because it waits for the best position. A watch mostly has a
 * new and good one after a few seconds.
 */
function soonest(single: Promise<Position>, options: WatchOptions): Promise<Position> {
  const start = Date.now();
  let endWatch: (() => void) | undefined;
  const good = new Promise<Position>((found) => {
    endWatch = watchPosition((position) => {
      const { timestamp, accuracy } = position;
      if (timestamp >= start && accuracy > 0 && accuracy <= goodAccuracy) found(position);
    }, options);
  });
  return Promise.race([single, good]).finally(endWatch);
}

async function look({ highAccuracy, maximumAge, timeout, isQuiet }: PositionOptions): Promise<Position> {
  const known = maximumAge ? await getLastKnownPositionAsync({ maxAge: maximumAge, requiredAccuracy }) : null;
  if (known) return read(known);
  const options = { accuracy: accuracyOf(highAccuracy), mayShowUserSettingsDialog: !isQuiet };
  const single = getCurrentPositionAsync(options).then(read);
  return within(timeout, Platform.OS === 'ios' ? soonest(single, { highAccuracy }) : single);
}

export const currentPosition = (options: PositionOptions = {}): Promise<Position> => look(options).catch(unknownPlace);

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
