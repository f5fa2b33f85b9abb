// The field server stands in for the push service: it streams the messages for a token.

import { recordIn } from '@/core/format/read';
import { URLDEFAULT } from '@/editions/config';
import { listeners } from '../listeners';
import type { PushHandlers, PushMessage } from './types';

const tokenRecord = 'push-token';

function token() {
  const known = localStorage.getItem(tokenRecord) ?? crypto.randomUUID();
  localStorage.setItem(tokenRecord, known);
  return known;
}

export const pushToken = async () => token();

/** The page's token never changes. */
export const onTokenRefresh = (_listener: (token: string) => void) => () => undefined;

const messages = listeners<{ how: keyof PushHandlers; message: PushMessage }>();
const firstWait = 5_000;
const longestWait = 300_000;
let registered = 0;
let close = () => {};

/** Opens one stream for all registered handlers. Without a server it tries again, less and less often. */
function open(wait = firstWait) {
  const stream = new EventSource(`${URLDEFAULT}push/stream?token=${token()}`);
  let timer: ReturnType<typeof setTimeout> | undefined;
  let next = wait;
  stream.onopen = () => {
    next = firstWait;
  };
  stream.onmessage = ({ data }) => receive(recordIn<PushMessage>(data) ?? {});
  stream.onerror = () => {
    stream.close();
    timer = setTimeout(() => open(Math.min(next * 2, longestWait)), next);
  };
  close = () => {
    stream.close();
    clearTimeout(timer);
  };
}

function receive(message: PushMessage) {
  if (document.visibilityState === 'visible') return messages.tell({ how: 'foreground', message });
  messages.tell({ how: 'background', message });
  const { title = '', body } = message.notification ?? {};
  if (!message.notification || Notification.permission !== 'granted') return;
  const shown = new Notification(title, { body });
  shown.onclick = () => {
    window.focus();
    messages.tell({ how: 'opened', message });
  };
}

export function registerPush(handlers: PushHandlers) {
  if (registered++ === 0) open();
  const stop = messages.add(({ how, message }) => handlers[how](message));
  handlers.initial(null);
  return () => {
    stop();
    if (--registered === 0) close();
  };
}
