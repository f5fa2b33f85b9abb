/** A cheap phone has no memory for more photos at once. */
const atOnce = 6;

let busy = 0;
const waiting: (() => void)[] = [];

/** Runs work that holds a photo in memory. At most `atOnce` run together; the others wait. */
export async function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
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
