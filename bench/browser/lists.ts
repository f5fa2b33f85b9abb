import { flow } from '../../e2e/flow.ts';
import { openGallery } from '../../e2e/gallery.ts';
import { compare } from '../compare.ts';
import { frame, longestWork } from '../longestWork.ts';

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
    await compare('longest frame: scrolling 5,000 rows', () => longestWork(page, fling), frame);
    await compare('longest frame: searching 5,000 rows', () => longestWork(page, type), frame);
  }),
];
