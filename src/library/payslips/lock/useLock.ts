import { useEffect, useEffectEvent, useState } from 'react';
import { LocalSignIn } from '@/core/session/biometrics';
import { useBusy } from '@/core/view/useBusy';

export type Lock = ReturnType<typeof useLock>;

/** Salaries are hidden until the phone knows its user by face or finger. One without a sensor hides nothing. */
export function useLock() {
  /** Of the kinds of `SERCURITY`; nothing until the phone has told. */
  const [sensor, setSensor] = useState<number>();
  const [isPassed, setPassed] = useState(false);
  const [, run] = useBusy();

  const unlock = () => run(() => LocalSignIn.onAuthenticateID((result) => result === 1 && setPassed(true)));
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
