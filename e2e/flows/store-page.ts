/*
 * Follows a store page through its tabs and its to-do list, and checks the photos and tasks that
 * reach the test server. The flows prepare part of their data inside the page, through the app's
 * own database and file storage, because an earlier visit or a waiting photo would be slow to
 * produce by hand. That preparation comes after signing in, since it relies on the data of the
 * signed-in user. The second flow then signs out and in again to show that unsent work is kept.
 */
import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { answer, press, tapBeside } from '../gallery.ts';
import { bodies, shoot, signIn, startAtStore, until } from '../visit.ts';

declare const lab: Lab;

/**
 * A string name matches any tab whose name contains it, in upper or lower case.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).tap();
const menu = (page: Page, text: string | RegExp) => page.getByRole('heading', { name: text }).waitFor();

export default [
  flow('the store page: facts, a new overview photo, the map, an earlier visit and a web page', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    // Adds an earlier visit by copying the store's own row, so storeList must already be filled by
    // the sign-in. The work date is a number made of year, month and day: 20261224 appears below
    // as Thursday, 24 December 2026, and as 24/12/26 in the heading.
    await page.evaluate(async () => {
      const database = await lab.openDatabase('data_101.db');
      await database.run(
        `INSERT INTO workResults (shopId, shopCode, shopName, address, workDate)
         SELECT shopId, shopCode, shopName, address, 20261224 FROM storeList WHERE shopCode = 'HCM0003'`,
      );
    });
    await startAtStore(stage, 'HCM0003');
    await tab(page, 'Cửa hàng');
    await shot('no-picture');
    await shoot(page, () => press(page, 'Chụp hình'));
    await page.getByRole('button', { name: 'Xem hình tổng quan' }).tap();
    await shot('picture');
    await press(page, 'Đóng');
    // One shot must give one photo on the server, however often it is viewed.
    equal(server.photos().length, 1);
    await press(page, 'Bản đồ');
    await shot('map');

    await tab(page, 'Lịch sử');
    await shot('history');
    await page.getByText('thứ năm 24 tháng 12 năm 2026').tap();
    await menu(page, 'Báo cáo thứ năm,24/12/26');
    await press(page, 'Xem dạng danh sách');
    await shot('earlier');

    await page.getByRole('button', { name: /Khảo sát khách hàng/ }).tap();
    // The survey is a web page in a frame, which locators of the outer page do not reach. The text
    // of a row joins its cells without a space, so the name 'shopId' and the value '1003' read as
    // 'shopId1003'.
    const told = page.frameLocator('iframe').getByRole('row', { name: 'shopId' });
    equal(await told.textContent(), 'shopId1003');
  }),

  flow(
    'a to-do list that was written without a network survives a sign-out, and is sent with the tasks on the server',
    async (stage) => {
      const { page, context, server, shot } = stage;
      await signIn(stage);
      await startAtStore(stage);
      await page.evaluate(() => lab.dispatch({ type: 'MODE', mode: true }));
      await context.setOffline(true);
      // The app has to notice the lost network first; otherwise the list could still try to load.
      await page.getByText('Không có kết nối mạng...').waitFor();
      await press(page, 'Việc cần làm của cửa hàng');
      await page.getByText('Chưa tải được danh sách công việc').waitFor();
      // Without the downloaded list there is nothing to send it with, so the button is missing.
      // The exact match keeps other buttons that contain the same word out of the count.
      equal(await page.getByRole('button', { name: 'Gửi', exact: true }).count(), 0);
      await press(page, 'Thêm công việc');
      await page.getByPlaceholder('Nội dung công việc').fill('Xin thêm bảng giá');
      await press(page, 'Thêm');
      await tapBeside(page);
      await shot('offline');
      await press(page, 'Đóng');
      await context.setOffline(false);

      // No number of failures is given, so uploads keep failing until the failure is lifted with
      // null after the sign-out.
      server.fail('upload/photos', 'offline');
      // Stores a file and its row directly, without the camera. With fileUpload 0 the photo counts
      // as not sent yet, and it stays so while uploads fail.
      await page.evaluate(async () => {
        await lab.platform.files.write('Photo/late.jpg', 'AAAA');
        const photo = { photoDate: 20270101, photoPath: 'file://Photo/late.jpg', fileUpload: 0 };
        await lab.storage.Insert(lab.storage.tables.photos, [photo]);
      });
      // Two steps back, from the store page to the list and from the list to the start screen,
      // where the menu is.
      for (const _ of ['store', 'list']) await press(page, 'Quay lại');
      await press(page, 'Menu');
      await press(page, 'Đăng xuất');
      await answer(page, 'Có');
      await page.getByPlaceholder('Mật khẩu').waitFor();
      // Lifted before signing in, so that the new session can send the photo.
      server.fail('upload/photos', null);
      await signIn(stage);
      // The photo that could not be sent before the sign-out arrives, too.
      await until(() => server.photos().length === 1);
      await press(page, /^Danh sách cửa hàng/);
      await page.getByText('Mã CH:HCM0001').tap();

      await press(page, 'Việc cần làm của cửa hàng');
      await page.getByText('Kiểm tra thẻ giá khu tivi').waitFor();
      await page.getByRole('button', { name: 'Xin thêm bảng giá', exact: true }).tap();
      await press(page, 'Hoàn thành');
      // A finished task leaves the visible list but is still part of what is sent, with status 3
      // below.
      await page.getByText('Xin thêm bảng giá').waitFor({ state: 'detached' });
      await shot('list');
      await press(page, 'Gửi');
      await page.getByText('Đã lưu công việc').waitFor();
      const [sent] = bodies(stage, 'shops/update/todolist');
      // The tasks travel as a JSON string inside the body. One task was touched, yet three are
      // sent: the other two keep their statuses 1 and 2, and the order counts as well.
      deepEqual(
        JSON.parse(sent?.dataTask ?? '').map(({ taskName, statusId }: Record<string, unknown>) => [taskName, statusId]),
        [
          ['Kiểm tra thẻ giá khu tivi', 1],
          ['Xin thêm bảng giá', 3],
          ['Xin thêm kệ trưng bày', 2],
        ],
      );
    },
  ),
];
