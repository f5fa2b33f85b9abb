import { holding } from '@/core/view/unsaved';

const underway = new Map<string, Promise<unknown>>();

/**
 * Runs `work`. If work of that name is already running, `started` is false and both callers get its outcome. The
 * application does not restart by itself meanwhile, unless the work `mayBeCut`.
 */
export function once<Result>(
  what: string,
  work: () => Promise<Result>,
  mayBeCut = false,
): { started: boolean; outcome: Promise<Result> } {
  const known = underway.get(what) as Promise<Result> | undefined;
  if (known) return { started: false, outcome: known };
  const outcome = (mayBeCut ? work() : holding(work())).finally(() => underway.delete(what));
  underway.set(what, outcome);
  return { started: true, outcome };
}
