import { Accuracy, type LocationObject, startLocationUpdatesAsync, stopLocationUpdatesAsync } from 'expo-location';
import { defineTask } from 'expo-task-manager';
import { APPNAME, DEFAULT_COLOR } from '@/editions/config';
import { onAppState } from '../appState';
import { restarting } from '../restarts';
import { read } from './read';
import type { Position, WatchOptions } from './types';

const task = 'positions';
let tell: ((position: Position) => unknown) | undefined;

// If a phone starts the application only for a position, it loads no screen and so not this file. It then drops the
// task.
defineTask<{ locations: LocationObject[] }>(task, async ({ data, error }) => {
  if (error) return console.warn('position watch', error.message);
  const newest = data.locations.at(-1);
  // The phone lets the application work until this has ended. If a restart cut it off, Android would wait for its end
  // and never start the application's timers in the background again.
  if (newest) await Promise.race([tell?.(read(newest)), restarting]);
});

/**
 * Reports positions also while the application is in the background, to one listener at a time. A phone starts this
 * only for an application in the foreground and while its location service is on, so each return starts it again. The
 * usual permission is enough, because the phone shows a sign as long as this runs.
 */
export function watchAway(listener: (position: Position) => unknown, { distance, interval }: WatchOptions) {
  tell = listener;
  const begin = () =>
    startLocationUpdatesAsync(task, {
      accuracy: Accuracy.High,
      distanceInterval: distance,
      timeInterval: interval,
      // An iPhone that pauses the updates does not resume them by itself.
      pausesUpdatesAutomatically: false,
      // Otherwise an iPhone may suspend the application soon after the user has left it, because of the distance above. The
      // indicator shows anyway with the usual permission.
      showsBackgroundLocationIndicator: true,
      foregroundService: {
        notificationTitle: APPNAME,
        notificationBody: 'Vị trí của bạn được ghi nhận khi bạn rời ứng dụng',
        notificationColor: DEFAULT_COLOR,
        killServiceOnDestroy: true,
      },
    }).catch((error) => console.warn('position watch', error));
  void begin();
  const stopListening = onAppState((state) => {
    if (state === 'active') void begin();
  });
  return () => {
    stopListening();
    tell = undefined;
    stopLocationUpdatesAsync(task).catch((error) => console.warn('position watch', error));
  };
}
