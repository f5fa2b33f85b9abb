import { registerPush } from '@/platform/push';
import type { PushHandlers, PushMessage } from '@/platform/push/types';

/** The push service knows one set of handlers; here the root and the home each have theirs. */
type Listener = 'root' | 'home';

const hearing = new Map<Listener, Partial<PushHandlers>>();
let registered = false;
/** The message that started the application, once the service has told; each listener hears it once a run. */
let start: PushMessage | null | undefined;
const started = new Set<Listener>();

const tell = (how: Exclude<keyof PushHandlers, 'initial'>) => (message: PushMessage) => {
  for (const handlers of [...hearing.values()]) handlers[how]?.(message);
};

function tellStart(name: Listener) {
  if (start === undefined || started.has(name)) return;
  started.add(name);
  hearing.get(name)?.initial?.(start);
}

/** Answers how to stop listening. */
export function onPush(name: Listener, handlers: Partial<PushHandlers>) {
  hearing.set(name, handlers);
  if (registered) tellStart(name);
  else register();
  return () => {
    if (hearing.get(name) === handlers) hearing.delete(name);
  };
}

function register() {
  registered = true;
  registerPush({
    initial(message) {
      start = message;
      for (const name of hearing.keys()) tellStart(name);
    },
    opened: tell('opened'),
    background: tell('background'),
    foreground: tell('foreground'),
  });
}

type Show = (message: PushMessage) => void;

let showing: Show | undefined;

/** A screen shows what arrives itself, in place of the application's card. Answers how to end that. */
export function showPushHere(show: Show) {
  showing = show;
  return () => {
    if (showing === show) showing = undefined;
  };
}

/** Answers whether a screen has shown it. */
export function isShownHere(message: PushMessage) {
  showing?.(message);
  return !!showing;
}
