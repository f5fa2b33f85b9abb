import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls the listener when a sync of the home begins and when it ends. */
export function useOnSync(isSyncing: boolean, listener: () => unknown) {
  const tell = useEffectEvent(listener);
  const known = useRef(isSyncing);
  useEffect(() => {
    if (known.current === isSyncing) return;
    known.current = isSyncing;
    void tell();
  }, [isSyncing]);
}
