import { holding } from '@/core/view/unsaved';

const underway = new Map<string, Promise<unknown>>();

/** Does some work unless it is waiting or underway already; then it is not `started`, and the outcome is shared. */
export function once<Result>(
  what: string,
  work: () => Promise<Result>,
): { started: boolean; outcome: Promise<Result> } {
  const known = underway.get(what) as Promise<Result> | undefined;
  if (known) return { started: false, outcome: known };
  const outcome = holding(work()).finally(() => underway.delete(what));
  underway.set(what, outcome);
  return { started: true, outcome };
}
