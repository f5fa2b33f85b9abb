import { useEffect } from 'react';

const holders = new Set<object>();

/**
 * Whether the application must not restart by itself, because a screen has entries that are saved nowhere else, or
 * something is being sent to the server.
 */
export const hasUnsaved = () => holders.size > 0;

function hold() {
  const holder = {};
  holders.add(holder);
  return () => {
    holders.delete(holder);
  };
}

/** Makes `hasUnsaved` true while the screen is open and `isUnsaved` is true. */
export function useUnsaved(isUnsaved: boolean) {
  useEffect(() => (isUnsaved ? hold() : undefined), [isUnsaved]);
}

/** Makes `hasUnsaved` true until the work has ended. */
export const holding = <Result>(work: Promise<Result>): Promise<Result> => work.finally(hold());
