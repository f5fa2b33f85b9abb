import { useEffect } from 'react';
import { onPush } from '@/core/events/push';
import { fetchDataNotify } from '@/core/messages/download';
import { openPushLink } from '@/core/messages/pushLink';
import type { PushMessage } from '@/platform/push/types';
import { type Opening, pushRule } from './pushRules';

/** Opens what a message leads to, as the edition does it. */
export function followMessage({ data = {} }: PushMessage, how: Opening) {
  const { lists, anonymous } = pushRule;
  return openPushLink(data, { withoutLink: lists(data, how) ? 'list' : 'nothing', anonymous });
}

/** Leads the user to what he opens. A message that only arrives leaves him where he is. */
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
