import { useEffect, useEffectEvent, useRef } from 'react';

/** The home begins to bring the phone up to date, or has ended. */
export function useOnSync(isSyncing: boolean, listener: () => unknown) {
  const tell = useEffectEvent(listener);
  const known = useRef(isSyncing);
  useEffect(() => {
    if (known.current === isSyncing) return;
    known.current = isSyncing;
    void tell();
  }, [isSyncing]);
}
