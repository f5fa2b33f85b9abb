import { useEffect, useState } from 'react';

/**
 * Returns the value one render later, so that a typed letter shows at once, and the rows it finds a moment later.
 * `useDeferredValue` must not be used for that: a key press can interrupt its render, after which FlashList draws rows
 * that the list doesn't have.
 */
export function useLater(value: string): string {
  const [later, setLater] = useState(value);
  useEffect(() => setLater(value), [value]);
  return later;
}
