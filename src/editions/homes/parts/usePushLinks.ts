import { useEffect } from 'react';
import { onPush } from '@/core/events/push';
import { fetchDataNotify } from '@/core/messages/download';
import { openPushLink } from '@/core/messages/pushLink';
import type { PushMessage } from '@/platform/push/types';
import { type Opening, pushRule } from './pushRules';

/** Opens the link of a message, by the rules of the edition. */
export function followMessage({ data = {} }: PushMessage, how: Opening) {
  const { lists, anonymous } = pushRule;
  return openPushLink(data, { withoutLink: lists(data, how) ? 'list' : 'nothing', anonymous });
}

/** Opens the links of messages that the user opens. A message that only arrives does not change the screen. */
export function usePushLinks() {
  useEffect(() => {
    const follow = (how: Opening) => (message: PushMessage | null) => {
      if (message && pushRule.follows.includes(how)) void followMessage(message, how);
    };
    return onPush('home', {
      initial: follow('initial'),
      opened: follow('opened'),
      foreground: () => void fetchDataNotify(),
    });
  }, []);
}
