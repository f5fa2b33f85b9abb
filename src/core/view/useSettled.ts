import { useEffect, useState } from 'react';
import { doubleTap } from './doubleTap';

/** False while the second half of the double tap that opened a view may still come: it would press what lies there. */
export function useSettled() {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSettled(true), doubleTap);
    return () => clearTimeout(timer);
  }, []);
  return isSettled;
}
