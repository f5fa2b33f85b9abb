import { useRef } from 'react';
import { useFocus } from '@/core/events/hooks';
import { doubleTap } from '@/core/view/doubleTap';

/**
 * Answers whether the screen has been in front for a moment. Of two quick taps on a button of the screen above, the
 * second lands on whatever lies at that place here.
 */
export function useSettled() {
  const since = useRef(0);
  useFocus(() => {
    since.current = Date.now();
  });
  return () => Date.now() - since.current > doubleTap;
}
