/** A cheap phone has no memory for more photos at once. */
const atOnce = 4;

let busy = 0;
const waiting: (() => void)[] = [];
const underway = new Map<string, Promise<unknown>>();

/**
 * Does work that holds a photo in memory when its turn comes. Whoever asks for work that is waiting or underway gets
 * its outcome: `started` is then false.
 */
export function inTurn<Outcome>(what: string, work: () => Promise<Outcome>) {
  const known = underway.get(what) as Promise<Outcome> | undefined;
  const outcome = known ?? takeTurn(work).finally(() => underway.delete(what));
  underway.set(what, outcome);
  return { started: !known, outcome };
}

async function takeTurn<Outcome>(work: () => Promise<Outcome>): Promise<Outcome> {
  if (busy < atOnce) busy++;
  else await new Promise<void>((begin) => waiting.push(begin));
  try {
    return await work();
  } finally {
    // The latest goes first: for that one somebody may be waiting.
    const begin = waiting.pop();
    if (begin) begin();
    else busy--;
  }
}
