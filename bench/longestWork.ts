import type { Page } from 'playwright-core';

/** The milliseconds for one frame at 60 frames a second. */
export const frame = async () => 16;

/** The longest time for which the page was busy without a pause while `happens` ran. */
export async function longestWork(page: Page, happens: () => Promise<unknown>): Promise<number> {
  const watch = await page.evaluateHandle(() => {
    const { port1, port2 } = new MessageChannel();
    const found = { longest: 0, stop: () => port1.close() };
    let last = performance.now();
    port1.onmessage = () => {
      const now = performance.now();
      found.longest = Math.max(found.longest, now - last);
      last = now;
      port2.postMessage(0);
    };
    port2.postMessage(0);
    return found;
  });
  await happens();
  return watch.evaluate(({ longest, stop }) => {
    stop();
    return longest;
  });
}
