import { useRef } from 'react';
import { useFocus } from '@/core/events/hooks';
import { doubleTap } from '@/core/view/doubleTap';

/**
 * Returns a function that says whether the screen has been in front for a moment. An earlier tap may be the second of
 * two quick ones on the screen above.
 */
export function useSettled() {
  const since = useRef(0);
  useFocus(() => {
    since.current = Date.now();
  });
  return () => Date.now() - since.current > doubleTap;
}
