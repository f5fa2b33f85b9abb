import { useRef, useState } from 'react';
import { reasonOf } from '../format/text';
import { alertError } from '../overlay/dialogs';

/** One task at a time: what is asked for meanwhile does not start, and however the task ends, the next one may. */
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
