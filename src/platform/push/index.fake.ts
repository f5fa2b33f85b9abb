import { listeners } from '../listeners';
import type { PushHandlers, PushMessage } from './types';

let token = 'test-push-token';
let initial: PushMessage | null = null;
const tokens = listeners<string>();
const messages = listeners<{ how: keyof PushHandlers; message: PushMessage }>();

export const pushToken = async () => token;
export const onTokenRefresh = tokens.add;

export function registerPush(handlers: PushHandlers) {
  handlers.initial(initial);
  return messages.add(({ how, message }) => handlers[how](message));
}

export const fakePush = {
  /** A message arrives, or the user taps one: `fakePush.deliver('foreground', { data: { type: 'InApp' } })`. */
  deliver: (how: Exclude<keyof PushHandlers, 'initial'>, message: PushMessage) => messages.tell({ how, message }),
  /** The message whose tap started the application; set it before the handlers are registered. */
  startFrom(message: PushMessage | null) {
    initial = message;
  },
  refresh(next: string) {
    token = next;
    tokens.tell(next);
  },
};
