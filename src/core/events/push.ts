import { registerPush } from '@/platform/push';
import type { PushHandlers, PushMessage } from '@/platform/push/types';

/** The push service takes only one set of handlers, so the root and the home each register theirs here. */
type Listener = 'root' | 'home';

const hearing = new Map<Listener, Partial<PushHandlers>>();
let registered = false;
/**
 * The message that started the application, null for none, undefined until the service reports it. Each listener gets
 * it once a run.
 */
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

/** Returns a function that stops listening. */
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

/**
 * Lets a screen show arriving messages itself, instead of the application's card. Returns a function that ends that.
 */
export function showPushHere(show: Show) {
  showing = show;
  return () => {
    if (showing === show) showing = undefined;
  };
}

/** Hands the message to the screen that called `showPushHere`, and returns whether there is one. */
export function isShownHere(message: PushMessage) {
  showing?.(message);
  return !!showing;
}
