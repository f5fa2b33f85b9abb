/**
 * Android runs five requests to a server at once, an iPhone may run only four; more have to wait. Photos must leave room
 * for other requests, or a check-in fails while they are sent. A cheap phone has no memory for many photos, either.
 */
const atOnce = 3;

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
