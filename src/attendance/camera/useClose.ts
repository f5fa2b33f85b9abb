import { useEffect, useEffectEvent, useRef } from 'react';
import { useBackButton } from '@/core/events/hooks';
import { closeScreen, type Navigation } from '@/core/navigation/navigation';

/**
 * Closes this very screen, even when another one lies on it; answers false when it is closed already. `onLeave` hears
 * of it however the user leaves, by a swipe too, but not when the screen closes `quietly`.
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
