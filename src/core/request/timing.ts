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
 * Runs the function with the latest call once the calls have paused. Whoever leaves a form calls `flush`, so that the
 * last keystroke is not lost; `cancel` forgets it.
 */
export function debounce<Args extends unknown[]>(run: (...args: Args) => unknown, milliseconds: number) {
  let timer: ReturnType<typeof setTimeout>;
  let latest: Args | undefined;
  const cancel = () => {
    clearTimeout(timer);
    latest = undefined;
  };
  const flush = () => {
    const args = latest;
    cancel();
    if (args) run(...args);
  };
  const later = (...args: Args): void => {
    cancel();
    latest = args;
    timer = setTimeout(flush, milliseconds);
  };
  return Object.assign(later, { cancel, flush });
}

/**
 * Waits for a promise no longer than so; then it fails with what the handler answers. The work itself goes on. Without
 * a promise the result never comes.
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
