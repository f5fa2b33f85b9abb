import { useState } from 'react';
import { useForeground } from '@/core/events/hooks';
import { ToastError } from '@/core/overlay/toasts';
import { currentPosition } from '@/platform/location';
import type { Position } from '@/platform/location/types';

const wish = { highAccuracy: true, timeout: 15_000, maximumAge: 10_000 };
const quietly = () => undefined;

/** Where the phone is, once `locate` has found out; it answers the position, and tells the user when there is none. */
export function usePosition(tell: (fault: string) => void = (fault) => ToastError(fault)) {
  const [position, setPosition] = useState<Position>();
  const find = async (hear: typeof tell) => {
    const found = await currentPosition(wish).catch(({ message }: Error) => hear(message));
    if (found) setPosition(found);
    return found || undefined;
  };
  /** Who comes back may have moved on. An old position is still better than none. */
  const follow = () => {
    if (position) void find(quietly);
  };
  useForeground(follow);
  return { position, locate: () => find(tell), follow };
}
