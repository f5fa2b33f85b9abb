import { useEffect } from 'react';
import { useAppState } from '@/core/state/store';
import { edition } from '@/editions/config';
import { useLocationTracker } from '../tracker/useLocationTracker';

/** Starts the location tracker of the edition, and again for each new employee. */
export function useTracking() {
  const { startTracking } = useLocationTracker(edition.tracker);
  const employeeId = useAppState((state) => state.userinfo.employeeId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => void startTracking(), [employeeId]);
}
