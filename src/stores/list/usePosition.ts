import { useState } from 'react';
import { useForeground } from '@/core/events/hooks';
import { ToastError } from '@/core/overlay/toasts';
import { currentPosition } from '@/platform/location';
import type { Position, PositionOptions } from '@/platform/location/types';

const wish = { highAccuracy: true, timeout: 15_000, maximumAge: 10_000 };
const quietly = () => undefined;

/** The phone's position. `locate` finds and returns it; if that fails, it tells the user and returns undefined. */
export function usePosition(tell: (fault: string) => void = (fault) => ToastError(fault)) {
  const [position, setPosition] = useState<Position>();
  const find = async (hear: typeof tell, options: PositionOptions = wish) => {
    const found = await currentPosition(options).catch(({ message }: Error) => hear(message));
    if (found) setPosition(found);
    return found || undefined;
  };
  /** Updates the position when the user comes back, because they may have moved. If that fails, the old one stays. */
  const follow = () => {
    if (position) void find(quietly, { ...wish, isQuiet: true });
  };
  useForeground(follow);
  return { position, locate: () => find(tell), follow };
}
