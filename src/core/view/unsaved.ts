import { useEffect } from 'react';

const holders = new Set<object>();

/**
 * Whether the application must not start again by itself: a screen holds entries that are kept nowhere else, or
 * something is on its way to the server.
 */
export const hasUnsaved = () => holders.size > 0;

function hold() {
  const holder = {};
  holders.add(holder);
  return () => {
    holders.delete(holder);
  };
}

/** Tells so for a screen, as long as it is open. */
export function useUnsaved(isUnsaved: boolean) {
  useEffect(() => (isUnsaved ? hold() : undefined), [isUnsaved]);
}

/** Tells so until some work has ended. */
export const holding = <Result>(work: Promise<Result>): Promise<Result> => work.finally(hold());
