import { useEffect, useEffectEvent, useRef } from 'react';
import { useBackButton } from '@/core/events/hooks';
import { closeScreen, type Navigation } from '@/core/navigation/navigation';

/**
 * Returns a function that closes this very screen, even if another one is on top. It returns false if the screen is
 * already closed. `onLeave` is called however the user leaves, also by a swipe, but not when the screen closes
 * `quietly`.
 */
export function useClose(navigation: Navigation, onLeave: () => void) {
  const isOpen = useRef(true);
  const end = (quietly?: 'quietly') => {
    if (!isOpen.current) return false;
    isOpen.current = false;
    if (!quietly) onLeave();
    return true;
  };
  const close = (quietly?: 'quietly') => {
    if (!end(quietly)) return false;
    closeScreen(navigation);
    return true;
  };
  const swiped = useEffectEvent(() => void end());
  useEffect(() => () => swiped(), []);
  useBackButton(() => {
    close();
    return true;
  });
  return close;
}
