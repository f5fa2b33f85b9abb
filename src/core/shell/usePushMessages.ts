import { useEffect, useEffectEvent, useState } from 'react';
import type { PushMessage } from '@/platform/push/types';
import { SetRequestReportAction } from '@/storage/menus/menus';
import { isShownHere, onPush } from '../events/push';
import { alertNotify } from '../overlay/dialogs';
import { effectsOf } from './pushEffects';

/** Does what push messages ask for. Returns the one that the banner shows, and a function that hides it. */
export function usePushMessages(showInApp: (id: number) => void) {
  const [message, show] = useState<PushMessage>();

  const receive = useEffectEvent(async (received: PushMessage, hasArrived = false) => {
    const { inAppId, words, task, banner } = effectsOf(received);
    if (inAppId !== undefined) showInApp(inAppId);
    if (words) alertNotify(words);
    if (task) await SetRequestReportAction(task);
    if (banner && !(hasArrived && isShownHere(received))) show(received);
  });

  useEffect(() => {
    const dispatch = (received: PushMessage | null) => void (received && receive(received));
    return onPush('root', {
      initial: dispatch,
      opened: dispatch,
      background: dispatch,
      foreground: (received) => void receive(received, true),
    });
  }, []);

  return { message, hide: () => show(undefined) };
}
