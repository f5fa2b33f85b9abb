import { useEffect, useState } from 'react';
import { locationTracker, type Tracker } from './locationTracker';

/**
 * The tracker of an edition's home, as long as the home is shown: `useLocationTracker(edition.tracker)`. The home starts
 * it with each run of its own; when the application is left and comes back it starts and stops by itself.
 */
export function useLocationTracker(tracker?: Tracker) {
  const [{ startTracking, stopTracking, open }] = useState(() => locationTracker(tracker));
  useEffect(open, [open]);
  return { startTracking, stopTracking };
}
