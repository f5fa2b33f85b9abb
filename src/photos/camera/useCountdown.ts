import { useEffect, useEffectEvent, useState } from 'react';

/** Returns the seconds that are left. `onEnd` is called one second after 0. */
export function useCountdown(seconds: number, onEnd: () => void): number {
  const [left, setLeft] = useState(seconds);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const timer = setTimeout(() => (left ? setLeft(left - 1) : end()), 1000);
    return () => clearTimeout(timer);
  }, [left]);
  return left;
}
