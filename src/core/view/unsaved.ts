import { useEffect } from 'react';

const holders = new Set<object>();

/** Whether a screen holds entries that are kept nowhere else: the application must not start again by itself then. */
export const hasUnsaved = () => holders.size > 0;

/** Tells so for a screen, as long as it is open. */
export function useUnsaved(isUnsaved: boolean) {
  useEffect(() => {
    if (!isUnsaved) return;
    const holder = {};
    holders.add(holder);
    return () => {
      holders.delete(holder);
    };
  }, [isUnsaved]);
}
