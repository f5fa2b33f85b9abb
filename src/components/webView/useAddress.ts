import { useEffect, useEffectEvent } from 'react';
import { cleanURL } from '@/core/request/addresses';

/** The address to load; a text that is none fails like a page that cannot be reached. */
export function useAddress(url: string | undefined, onFail: (() => void) | undefined): string | undefined {
  const address = url === undefined ? undefined : cleanURL(url);
  const isWrong = url !== undefined && !address;
  const fail = useEffectEvent(() => onFail?.());
  useEffect(() => {
    if (isWrong) fail();
  }, [isWrong]);
  return address;
}
