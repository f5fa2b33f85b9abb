/** Runs the function at most once a period: at once, and at the period's end with the latest call made meanwhile. */
export function throttling<Args extends unknown[]>(run: (...args: Args) => unknown, milliseconds: number) {
  let resting = false;
  let latest: Args | undefined;
  const start = (args: Args) => {
    resting = true;
    latest = undefined;
    setTimeout(() => {
      resting = false;
      if (latest) start(latest);
    }, milliseconds);
    run(...args);
  };
  return (...args: Args): void => {
    if (resting) latest = args;
    else start(args);
  };
}

/**
 * Waits for a promise, but after `milliseconds` rejects with what `onTimeout` returns. The work itself goes on. Without
 * a promise, the result never settles.
 */
export const requestTimeout = <Value>(
  milliseconds: number,
  promise: Promise<Value> | undefined,
  onTimeout: (reason: 'TIMEOUT') => unknown,
): Promise<Value> =>
  new Promise((resolve, reject) => {
    if (!promise) return;
    const timer = setTimeout(() => reject(onTimeout('TIMEOUT')), milliseconds);
    promise.then(resolve, reject).finally(() => clearTimeout(timer));
  });
