import type { Page } from 'playwright-core';
import { flow } from '../../e2e/flow.ts';
import { press } from '../../e2e/gallery.ts';
import { synced } from '../../e2e/visit.ts';
import { startFieldServer } from '../../fieldserver/server.ts';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { compare } from '../compare.ts';
import { frame, longestWork } from '../longestWork.ts';

declare const lab: Lab;

/** The milliseconds from opening the screen until the first stores are drawn. */
async function opening(page: Page) {
  const time = await page.evaluate(async () => {
    const start = performance.now();
    await lab.open('ShopList');
    while (!document.body.textContent.includes('HCM0002')) await new Promise(requestAnimationFrame);
    return performance.now() - start;
  });
  await press(page, 'Quay lại');
  await page.getByText('HCM0002').waitFor({ state: 'detached' });
  return time;
}

const allowed = async () => 300;

export default [
  flow('a list of 1,200 stores', async ({ page, server, open }) => {
    const large = await startFieldServer({ port: 0, scale: 20 });
    await open();
    await page.goto(page.url().replace(`-${server.port}.`, `-${large.port}.`));
    await page.getByPlaceholder('Tên đăng nhập').fill('promoter');
    await page.getByPlaceholder('Mật khẩu').fill('quellora1');
    await page.getByPlaceholder('Mật khẩu').press('Enter');
    await synced(page);
    await page.evaluate(async () => {
      const database = await lab.openDatabase('data_101.db');
      await database.run("UPDATE storeList SET timeIn = 20270101080000 WHERE shopCode = '1'");
    });
    await compare('opening the list of 1,200 stores', () => opening(page), allowed);

    await page.evaluate(() => lab.open('ShopList'));
    await page.getByText('HCM0002').waitFor();
    const session = await page.context().newCDPSession(page);
    let yDistance = 6000;
    const fling = () => {
      yDistance = -yDistance;
      return session.send('Input.synthesizeScrollGesture', { x: 195, y: 500, yDistance, speed: 6000 });
    };
    await compare('longest frame: scrolling 1,200 stores', () => longestWork(page, fling), frame);
    await large.close();
  }),
];
