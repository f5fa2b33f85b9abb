import type { Context } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { PushMessage } from '../src/platform/push/types.ts';
import { now } from './clock.ts';

/** Streams push messages to the pages that listen; a message that nobody hears waits for the next page. */
export function makePush() {
  const pages = new Set<(message: PushMessage) => void>();
  const waiting: PushMessage[] = [];
  return {
    send(message: PushMessage) {
      const sent = { sentTime: now(), ...message };
      if (!pages.size) waiting.push(sent);
      for (const tell of pages) tell(sent);
    },
    stream: (context: Context) =>
      streamSSE(context, async (stream) => {
        const tell = (message: PushMessage) => void stream.writeSSE({ data: JSON.stringify(message) });
        pages.add(tell);
        waiting.splice(0).forEach(tell);
        await new Promise<void>((resolve) => stream.onAbort(resolve));
        pages.delete(tell);
      }),
  };
}
