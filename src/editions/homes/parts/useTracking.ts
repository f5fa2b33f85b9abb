import { useEffect } from 'react';
import { useAppState } from '@/core/state/store';
import { edition } from '@/editions/config';
import { useLocationTracker } from '../tracker/useLocationTracker';

/** Follows the phone as the edition wishes, anew with each employee. */
export function useTracking() {
  const { startTracking } = useLocationTracker(edition.tracker);
  const employeeId = useAppState((state) => state.userinfo.employeeId);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => void startTracking(), [employeeId]);
}
