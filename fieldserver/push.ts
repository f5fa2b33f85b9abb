import type { Context } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { PushMessage } from '../src/platform/push/types.ts';
import { now } from './clock.ts';

/** Whether a message is for the page of a token. */
type IsFor = (token: string) => boolean;

/** Sends push messages to the open pages. A message for which no page is open waits for the next one. */
export function makePush() {
  const pages = new Map<(message: PushMessage) => void, string>();
  let waiting: { sent: PushMessage; isFor: IsFor }[] = [];
  return {
    send(message: PushMessage, isFor: IsFor = () => true) {
      const sent = { sentTime: now(), ...message };
      const hearing = [...pages].filter(([, token]) => isFor(token));
      if (!hearing.length) waiting.push({ sent, isFor });
      for (const [tell] of hearing) tell(sent);
    },
    stream: (context: Context) =>
      streamSSE(context, async (stream) => {
        const token = context.req.query('token') ?? '';
        const tell = (message: PushMessage) => void stream.writeSSE({ data: JSON.stringify(message) });
        pages.set(tell, token);
        const due = waiting.filter(({ isFor }) => isFor(token));
        waiting = waiting.filter((one) => !due.includes(one));
        for (const { sent } of due) tell(sent);
        await new Promise<void>((resolve) => stream.onAbort(resolve));
        pages.delete(tell);
      }),
  };
}
