import { useState } from 'react';
import { useEvent } from '@/core/events/hooks';
import { type WorkingInfo, workingInfo } from '@/storage/visits/workingDay';

/** The state of the working day, which follows each start and end. */
export function useWorkingInfo(known: WorkingInfo): WorkingInfo {
  const [info, setInfo] = useState(known);
  useEvent('RELOAD_WORKING_STATUS', () => void workingInfo().then(setInfo));
  return info;
}
