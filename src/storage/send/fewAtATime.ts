/**
 * Returns a function that runs work which holds a photo in memory. At most `atOnce` run together; the others wait,
 * because a cheap phone has no memory for many photos.
 */
function fewAtATime(atOnce: number) {
  let busy = 0;
  const waiting: (() => void)[] = [];
  return async <Result>(work: () => Promise<Result>): Promise<Result> => {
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
  };
}

/**
 * Android runs five requests to a server at once, an iPhone may run only four; more have to wait. Photos and marks must
 * leave room for other requests, or a check-in fails while they are sent.
 */
export const inTurn = fewAtATime(2);

/** For attendance marks that are sent again. They do not wait until photos of reports are sent. */
export const marksInTurn = fewAtATime(1);
