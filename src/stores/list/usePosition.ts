import { useState } from 'react';
import { ToastError } from '@/core/overlay/toasts';
import { currentPosition } from '@/platform/location';
import type { Position } from '@/platform/location/types';

const wish = { highAccuracy: true, timeout: 15_000, maximumAge: 10_000 };

/** Where the phone is, once `locate` has found out; it answers the position, and tells the user when there is none. */
export function usePosition(tell: (fault: string) => void = (fault) => ToastError(fault)) {
  const [position, setPosition] = useState<Position>();
  const locate = async () => {
    const found = await currentPosition(wish).catch(({ message }: Error) => tell(message));
    if (found) setPosition(found);
    return found || undefined;
  };
  return { position, locate };
}
