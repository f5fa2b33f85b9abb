import { within } from './within';

// A restart replaces the running JavaScript and closes its connections to databases. A transaction that is not complete
// yet would be lost, and a query that still runs could keep its file locked.

let free: Promise<unknown> = Promise.resolve();
let busy: Promise<unknown> = free;

/** Runs work with a database that a restart must not cut off. After the beginning of a restart it has to wait. */
export function uncut<T>(work: () => Promise<T>): Promise<T> {
  const result = free.then(work);
  const before = busy;
  busy = result.catch(() => undefined).then(() => before);
  return result;
}

/**
 * Returns a function like `uncut` that also runs one piece of work at a time, in the order of the calls, because phones
 * don't keep that order.
 */
export function uncutInTurn() {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(work: () => Promise<T>): Promise<T> =>
    uncut(() => {
      const turn = last.then(work);
      last = turn.catch(() => undefined);
      return turn;
    });
}

let begin: () => void;
/** Resolves when a restart begins. */
export const restarting = new Promise<void>((resolve) => {
  begin = resolve;
});

/** Restarts when all work of `uncut` has ended. If the phone does not restart after all, the application goes on. */
export function restartBetween(restart: () => Promise<void>): Promise<void> {
  begin();
  const ended = within(30_000, busy).catch(() => undefined);
  const accepted = ended.then(restart);
  // The restart follows soon after the phone's answer.
  free = within(30_000, accepted)
    .then(() => new Promise((goOn) => setTimeout(goOn, 5000)))
    .catch(() => undefined);
  return accepted;
}
