import { readFileSync } from 'node:fs';
import type { CDPSession, Page } from 'playwright-core';
import { flow } from '../../e2e/flow.ts';
import { seedPhotos } from '../../e2e/photos.ts';
import { signIn, until } from '../../e2e/visit.ts';
import type { Lab } from '../../src/core/shell/lab.web.ts';

declare const lab: Lab;

/** Scrolls the list by `yDistance` points and returns the milliseconds between its frames. */
async function scroll(page: Page, session: CDPSession, yDistance: number): Promise<number[]> {
  const frames = await page.evaluateHandle(() => {
    const times: number[] = [];
    const note = (now: number) => {
      times.push(now);
      requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
    return times;
  });
  const gesture = { x: 195, y: 600, yDistance, speed: 3000, gestureSourceType: 'mouse' } as const;
  await session.send('Input.synthesizeScrollGesture', gesture);
  const times = await frames.jsonValue();
  return times.slice(1).map((time, index) => time - (times[index] ?? time));
}

/** The megabytes that the largest page uses, without pictures that the browser would release if memory ran short. */
async function memory(browser: CDPSession, page: CDPSession): Promise<number> {
  await page.send('HeapProfiler.collectGarbage');
  await page.send('Memory.simulatePressureNotification', { level: 'critical' });
  await new Promise((later) => setTimeout(later, 1000));
  const { processInfo } = await browser.send('SystemInfo.getProcessInfo');
  const sizes = processInfo
    .filter(({ type }) => type === 'renderer')
    .map(({ id }) => Number(/VmRSS:\s+(\d+)/.exec(readFileSync(`/proc/${id}/status`, 'utf8'))?.[1]));
  return Math.max(...sizes) / 1024;
}

/** Fills the 200 MB that the browser's debugger keeps of what a page sends, so they don't count as growth later. */
const fillDebugger = (page: Page, address: string) =>
  page.evaluate(async (address) => {
    const body = 'x'.repeat(5_000_000);
    for (let sent = 0; sent < 42; sent++) await fetch(address, { method: 'POST', mode: 'no-cors', body });
  }, address);

export default [
  flow('an album of 500 photos scrolls while they upload', async (stage) => {
    const { page, context, server } = stage;
    await signIn(stage);
    const session = await context.newCDPSession(page);
    const browser = await context.browser()?.newBrowserCDPSession();
    if (!browser) throw new Error('no browser to ask');
    await fillDebugger(page, server.url);
    // A phone sends about three photos a second.
    const network = { offline: false, latency: 50, downloadThroughput: 5_000_000, uploadThroughput: 1_250_000 };
    await session.send('Network.emulateNetworkConditions', network);

    const { shopId, day } = await seedPhotos(page, { reportId: 201, count: 500, size: 300_000 });

    const album = { reportId: 201, shopId, photoType: 'TV', photoDate: day };
    await page.evaluate((album) => lab.open('AlbumPhoto', album), album);
    await page.getByRole('button', { name: 'Kệ số 1', exact: true }).waitFor();
    const before = await memory(browser, session);
    await page.evaluate(() => void lab.photos.UploadController.PostFile());
    const frames: number[] = [];
    for (const way of [-1, 1, -1, 1]) frames.push(...(await scroll(page, session, way * 30_000)));
    const late = frames.filter((time) => time > 34).length;
    await session.send('Network.emulateNetworkConditions', { ...network, uploadThroughput: -1 });
    await until(() => server.photos().length === 500);
    const after = await memory(browser, session);
    const name = 'scrolling an album while its 500 photos upload'.padEnd(48);
    process.stdout.write(
      `${name} ${late} of ${frames.length} frames late  ${before.toFixed(0)} MB before, ${after.toFixed(0)} MB after\n`,
    );
  }),
];
