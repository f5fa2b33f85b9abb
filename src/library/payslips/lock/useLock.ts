import { useEffect, useEffectEvent, useState } from 'react';
import { LocalSignIn, unlockWith } from '@/core/session/biometrics';
import { useBusy } from '@/core/view/useBusy';

export type Lock = ReturnType<typeof useLock>;

/**
 * Salaries are hidden until the phone recognises its user by face or finger. Without a sensor, they are always visible.
 */
export function useLock() {
  /** A value of `SERCURITY`, or 0 if there is no sensor; undefined until the phone has replied. */
  const [sensor, setSensor] = useState<number>();
  const [isPassed, setPassed] = useState(false);
  const [, run] = useBusy();

  const unlock = () => run(() => unlockWith(() => setPassed(true), setSensor));
  const begin = useEffectEvent(() =>
    LocalSignIn.isSupportID((kind) => {
      setSensor(kind);
      if (kind) void unlock();
    }),
  );
  useEffect(() => void begin(), []);

  return {
    sensor,
    isOpen: sensor === 0 || isPassed,
    unlock,
    close() {
      setPassed(false);
      void LocalSignIn.isSupportID(setSensor);
    },
  };
}
