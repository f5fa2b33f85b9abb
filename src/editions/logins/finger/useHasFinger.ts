import { useEffect, useState } from 'react';
import { LocalSignIn, SERCURITY } from '@/core/session/biometrics';

/** Whether the phone can recognise its user by face or finger. */
export function useHasFinger() {
  const [isSecLocal, setSecLocal] = useState<number>(SERCURITY.isEMPTY);
  useEffect(() => void LocalSignIn.isSupportID(setSecLocal), []);
  return isSecLocal > SERCURITY.isEMPTY;
}
