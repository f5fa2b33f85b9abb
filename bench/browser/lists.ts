import type { Page } from 'playwright-core';
import { flow } from '../../e2e/flow.ts';
import { openGallery, press } from '../../e2e/gallery.ts';
import { signIn } from '../../e2e/visit.ts';
import { compare } from '../compare.ts';
import { frame, longestWork } from '../longestWork.ts';

/** Flings a list down and up in turn. */
async function makeFling(page: Page) {
  const session = await page.context().newCDPSession(page);
  let yDistance = 6000;
  return () => {
    yDistance = -yDistance;
    return session.send('Input.synthesizeScrollGesture', { x: 195, y: 500, yDistance, speed: 6000 });
  };
}

export default [
  flow('a list of 5,000 grouped rows', async ({ page, open }) => {
    await open();
    await openGallery(page, 'List');
    const search = page.getByPlaceholder('Tìm kiếm cửa hàng');
    await search.waitFor();
    const fling = await makeFling(page);
    const type = async () => {
      await search.pressSequentially('dai viet', { delay: 80 });
      await search.fill('');
      await page.waitForTimeout(200);
    };
    await compare('longest frame: scrolling 5,000 rows', () => longestWork(page, fling), frame);
    await compare('longest frame: searching 5,000 rows', () => longestWork(page, type), frame);
  }),

  flow('the progress of 200 employees', async (stage) => {
    const { page } = stage;
    await signIn(stage, 'supervisor');
    await press(page, /^Tiến độ nhân viên/);
    await page.getByText('Ngành hàng', { exact: true }).first().waitFor();
    const fling = await makeFling(page);
    await compare('longest frame: scrolling 200 employees', () => longestWork(page, fling), frame);
  }),
];
