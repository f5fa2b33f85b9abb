import { deepEqual, equal } from 'node:assert/strict';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { answer, hold, openGallery, press } from '../gallery.ts';
import { pick, shelves } from '../photos.ts';
import { shoot, signIn, until } from '../visit.ts';

declare const lab: Lab;

export default [
  flow('the photos of a row are taken, picked, and deleted one by one or all at once', async (stage) => {
    const { page, context, server, shot } = stage;
    await signIn(stage);
    const files = await shelves(page, 12);
    await openGallery(page, 'Photos');
    const cameras = page.getByRole('button', { name: 'Chụp hình' });
    const albums = page.getByRole('button', { name: 'Xem hình' });
    const counts = async () => (await albums.locator('..').allInnerTexts()).map((text) => Number(text.match(/\d+$/)));
    await albums.first().tap();
    await shoot(page, () => cameras.first().tap());
    await until(() => server.photos().length === 1);
    deepEqual(await counts(), [1, 0, 0]);
    await albums.first().tap();
    await page.getByText('Hình ảnh UA55AU7002 - Tổng 1 tấm').waitFor();
    await page.getByRole('dialog').getByRole('button', { name: 'UA55AU7002' }).locator('img').waitFor();
    await shot('one');

    await context.setOffline(true);
    await press(page, 'Xóa 1 hình');
    await answer(page, 'Đồng ý');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await cameras.nth(2).tap();
    await pick(page, files, () => answer(page, 'Thư viện'));
    await until(async () => (await counts())[2] === 12);
    await shot('counts');
    await albums.nth(2).tap();
    await press(page, 'Xóa 12 hình');
    await answer(page, 'Xóa từng tấm');
    await page.waitForTimeout(300);
    await shot('one-by-one');
    await press(page, 'Xóa hình');
    await press(page, 'Hủy xóa');
    await shot('many');
    await press(page, 'Xóa 11 hình');
    await answer(page, 'Xóa tất cả 11 tấm');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    deepEqual(await counts(), [0, 0, 0]);
  }),

  flow('photos that prove a record are picked from the library, and marked ones are deleted', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    const files = await shelves(page, 12);
    await openGallery(page, 'Photos');
    const camera = page.getByRole('button', { name: 'Chụp hình' });
    const photos = (name: string) => page.getByRole('button', { name, exact: true });

    await camera.last().tap();
    await shoot(page, () => press(page, 'Máy ảnh'));
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await photos('Hoá đơn').waitFor();

    await camera.nth(3).tap();
    await pick(page, files.slice(0, 1), () => press(page, 'Chọn ảnh'));
    // The read-only row has the same photos.
    await until(async () => (await photos('Bằng chứng').count()) === 2);
    await shot('sources');
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    const marks = page.getByRole('checkbox', { name: 'Bằng chứng' });
    await hold(page, 'Bằng chứng');
    equal(await marks.count(), 0);

    await camera.nth(3).tap();
    await pick(page, files.slice(1), () => press(page, 'Chọn ảnh'));
    const kept = () => page.evaluate(() => lab.photos.photosOf({ photoType: 'Bằng chứng' }));
    await until(async () => (await kept()).length === 12);
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await hold(page, 'Bằng chứng');
    await marks.nth(2).tap();
    const all = await kept();
    await shot('marked');
    await press(page, 'Xoá');
    await until(async () => (await kept()).length === 10);
    deepEqual(
      await kept(),
      all.filter((_, index) => index !== 0 && index !== 2),
    );
    await page.getByText('Chỉ để xem').scrollIntoViewIfNeeded();
    await shot('strips');
    await page.evaluate(() => lab.open('Gallery', { page: 'Photos', dark: true }));
    await shot('dark');
  }),
];
