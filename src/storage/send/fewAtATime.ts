/** A cheap phone has no memory for more photos at once. */
const atOnce = 6;

let busy = 0;
const waiting: (() => void)[] = [];

/** Does work that holds a photo in memory, when its turn comes. */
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
