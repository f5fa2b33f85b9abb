import { useRef, useState } from 'react';
import { reasonOf } from '../format/text';
import { alertError } from '../overlay/dialogs';

/** Runs one task at a time: another one that is started meanwhile is ignored. If a task fails, the user is told why. */
export function useBusy() {
  const running = useRef(false);
  const [busy, setBusy] = useState(false);
  const run = async (task: () => Promise<unknown>) => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    await task().catch((error) => alertError(reasonOf(error)));
    running.current = false;
    setBusy(false);
  };
  return [busy, run] as const;
}
