import type { Page } from 'playwright-core';
import { flow } from '../../e2e/flow.ts';
import { openGallery } from '../../e2e/gallery.ts';
import { compare } from '../compare.ts';

/** What a frame may take when the screen shows sixty a second. */
const allowed = async () => 16;

/** The longest time for which the page was busy at one go while something happened. */
async function longestWork(page: Page, happens: () => Promise<unknown>): Promise<number> {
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

export default [
  flow('a list of 5,000 grouped rows', async ({ page, open }) => {
    await open();
    await openGallery(page, 'List');
    const search = page.getByPlaceholder('Tìm kiếm cửa hàng');
    await search.waitFor();
    const session = await page.context().newCDPSession(page);
    let yDistance = 6000;
    const fling = () => {
      yDistance = -yDistance;
      return session.send('Input.synthesizeScrollGesture', { x: 195, y: 500, yDistance, speed: 6000 });
    };
    const type = async () => {
      await search.pressSequentially('dai viet', { delay: 80 });
      await search.fill('');
      await page.waitForTimeout(200);
    };
    await compare('longest frame: scrolling 5,000 rows', () => longestWork(page, fling), allowed);
    await compare('longest frame: searching 5,000 rows', () => longestWork(page, type), allowed);
  }),
];
