import { useEffect, useEffectEvent, useRef } from 'react';
import { keyValue } from '@/platform/keyValue';
import { onTokenRefresh, pushToken } from '@/platform/push';

const key = 'fcmToken';
/** A phone without the push service may never answer; the sign-in then goes on without a token. */
const patience = 5_000;

/**
 * Gets the phone's push token for the sign-in, even if notifications are not allowed. It is stored only once the server
 * has it.
 */
export function usePushToken() {
  const held = useRef('');
  const hold = (token: string) => {
    held.current = token || held.current;
  };

  const requestToken = async () => {
    const known = await keyValue.get(key);
    if (known && known.length > 10) return hold(known);
    await new Promise<void>((done) => {
      const timer = setTimeout(done, patience);
      const end = () => {
        clearTimeout(timer);
        done();
      };
      pushToken()
        .then(hold)
        .catch((error) => console.log(`push token: ${error}`))
        .finally(end);
    });
  };

  const open = useEffectEvent(() => {
    void requestToken();
    return onTokenRefresh(hold);
  });
  useEffect(() => open(), []);

  return { heldToken: () => held.current, requestToken, keepToken: (token: string) => keyValue.set(key, token) };
}

export type PushToken = ReturnType<typeof usePushToken>;
