/**
 * Runs both in turn, several times, and prints the best time of each, because other work on the machine slows down some
 * runs.
 */
export async function compare(name: string, ours: () => Promise<number>, bare: () => Promise<number>) {
  let [best, bestBare] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  for (let round = 0; round < 7; round++) {
    best = Math.min(best, await ours());
    bestBare = Math.min(bestBare, await bare());
  }
  const ratio = (best / bestBare).toFixed(2);
  process.stdout.write(`${name.padEnd(48)} ${best.toFixed(0)} ms  ${bestBare.toFixed(0)} ms  ${ratio}\n`);
}

/** The milliseconds that a piece of work takes. */
export async function timed(work: () => unknown): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}
