import { useEffect, useEffectEvent } from 'react';
import { cleanURL } from '@/core/request/addresses';

/** Returns the address to load. An invalid one calls `onFail`, like a page that can't be reached. */
export function useAddress(url: string | undefined, onFail: (() => void) | undefined): string | undefined {
  const address = url === undefined ? undefined : cleanURL(url);
  const isWrong = url !== undefined && !address;
  const fail = useEffectEvent(() => onFail?.());
  useEffect(() => {
    if (isWrong) fail();
  }, [isWrong]);
  return address;
}
