import { useEffect, useState } from 'react';
import { locationTracker, type Tracker } from './locationTracker';

/**
 * The location tracker of an edition's home, which ends with the home: `useLocationTracker(edition.tracker)`. The home
 * has to start it for each employee. When the user leaves the application or returns, it starts and stops by itself.
 */
export function useLocationTracker(tracker?: Tracker) {
  const [{ startTracking, stopTracking, open }] = useState(() => locationTracker(tracker));
  useEffect(open, [open]);
  return { startTracking, stopTracking };
}
