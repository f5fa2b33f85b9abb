import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow, type Stage } from '../flow.ts';
import { press } from '../gallery.ts';
import { shoot, signIn, until } from '../visit.ts';

declare const lab: Lab;

const answer = (page: Page, name: string) => page.getByRole('alertdialog').getByRole('button', { name }).tap();
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).tap();
const menu = (page: Page, text: string | RegExp) => page.getByRole('heading', { name: text }).waitFor();

/** Opens the page of a store in a day that has begun. */
async function openStore(stage: Stage, code = 'HCM0001') {
  const { page } = stage;
  await page.getByRole('button', { name: 'Danh sách cửa hàng' }).tap();
  await press(page, 'Start');
  await answer(page, 'Ok');
  await page.getByText(`Mã CH:${code}`).tap();
  await menu(page, /^Báo cáo/);
}

const bodies = ({ server }: Stage, path: string) =>
  server.received(path).map(({ body }) => body as Record<string, string>);

export default [
  flow(
    'a visit: a report waits for the check-in, is filled in and sent once, and overtime is registered',
    async (stage) => {
      const { page, server, shot } = stage;
      const report = page.getByRole('button', { name: /Báo cáo ghé thăm/ });
      await signIn(stage);
      await openStore(stage);
      await report.tap();
      await page.getByText('Vui lòng check in trước khi làm báo cáo.').waitFor();
      await shot('no-check-in');
      await press(page, 'Đăng ký tăng ca');
      await page.getByText('Bạn chưa check in').waitFor();
      await answer(page, 'Đóng');
      await page.getByRole('button', { name: 'CheckIn' }).tap();
      await press(page, 'Chụp');
      await press(page, 'Lưu');
      await page.getByRole('button', { name: 'Check out' }).waitFor();

      // A list below the page clears the store when new data arrive.
      await page.evaluate(() => lab.dispatch({ type: 'SELECT_SHOP', shopinfo: null }));
      await report.tap();
      await page.getByPlaceholder('Nhập số lượng').first().fill('3');
      await press(page, 'Gửi');
      await page.getByText('Chưa nhập dữ liệu Số mẫu đang trưng bày - Tivi').waitFor();
      for (const name of ['Tivi', 'Tủ lạnh', 'Máy giặt']) await page.getByLabel(name).fill('1200');
      await press(page, 'Đông khách');
      await shot('form');
      await press(page, 'Gửi');
      await page.getByText('Chưa chụp hình "của Số mẫu đang trưng bày" báo cáo (0/1)').waitFor();
      await answer(page, 'Đóng');
      await shoot(page, () => press(page, 'Chụp hình'));
      await press(page, 'Hình ảnh (1)');
      await press(page, 'Quay lại');
      await press(page, 'Gửi');
      await answer(page, 'Có');
      await page.getByText('Đã gửi báo cáo').waitFor();
      equal(await page.getByRole('button', { name: 'Gửi', exact: true }).count(), 0);
      await shot('sent');
      const [sent, ...more] = bodies(stage, 'upload/uploadraw');
      equal(more.length, 0);
      const values = JSON.parse(sent?.jsonData ?? '').map((line: Record<string, string>) => line.ItemValue);
      deepEqual([sent?.reportId, values], [202, ['3', '', 'Đông khách']]);
      equal(JSON.parse(sent?.jsonPhoto ?? '').length, 1);
      await until(() => server.photos().length === 2);
      await press(page, 'Quay lại');
      await report.getByRole('img', { name: 'Đã hoàn thành' }).waitFor();

      await press(page, 'Đăng ký tăng ca');
      await page.getByRole('radio', { name: '1.5 giờ' }).tap();
      await press(page, 'Xác nhận');
      await page.getByText('Bạn chưa nhập lý do!').waitFor();
      await page.getByPlaceholder('Nhập lý do ở đây').fill('Kiểm kê cuối tháng');
      await shot('overtime');
      await press(page, 'Xác nhận');
      await page.getByText('Đã đăng ký tăng ca').waitFor();
      equal(bodies(stage, 'attendants/overtime')[0]?.OTTime, 1.5);
      await press(page, 'Đăng ký tăng ca');
      await page.getByText('Bạn đã đăng ký tăng ca với thời gian là : 1.5h').waitFor();
    },
  ),

  flow('the store page: facts, a new overview photo, the map, an earlier visit and a web page', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    await page.evaluate(async () => {
      const database = await lab.openDatabase('data_101.db');
      await database.run(
        `INSERT INTO workResults (shopId, shopCode, shopName, address, workDate)
         SELECT shopId, shopCode, shopName, address, 20261224 FROM storeList WHERE shopCode = 'HCM0003'`,
      );
    });
    await openStore(stage, 'HCM0003');
    await tab(page, 'Cửa hàng');
    await shot('no-picture');
    await shoot(page, () => press(page, 'Chụp hình'));
    await page.getByRole('button', { name: 'Xem hình tổng quan' }).tap();
    await shot('picture');
    await press(page, 'Đóng');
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
    const told = page.frameLocator('iframe').getByRole('row', { name: 'shopId' });
    equal(await told.textContent(), 'shopId1003');
  }),

  flow('a to-do list that was written without a network is sent later, with what the server has', async (stage) => {
    const { page, context, shot } = stage;
    await signIn(stage);
    await openStore(stage);
    await page.evaluate(() => lab.dispatch({ type: 'MODE', mode: true }));
    await context.setOffline(true);
    await press(page, 'Việc cần làm của cửa hàng');
    await page.getByText('Chưa tải được danh sách công việc').waitFor();
    equal(await page.getByRole('button', { name: 'Gửi', exact: true }).count(), 0);
    await press(page, 'Thêm công việc');
    await page.getByPlaceholder('Nội dung công việc').fill('Xin thêm bảng giá');
    await press(page, 'Thêm');
    await page.touchscreen.tap(195, 400);
    await shot('offline');
    await press(page, 'Đóng');
    await context.setOffline(false);

    await press(page, 'Việc cần làm của cửa hàng');
    await page.getByText('Kiểm tra thẻ giá khu tivi').waitFor();
    await page.getByRole('button', { name: 'Xin thêm bảng giá', exact: true }).tap();
    await press(page, 'Hoàn thành');
    await page.getByText('Xin thêm bảng giá').waitFor({ state: 'detached' });
    await shot('list');
    await press(page, 'Gửi');
    await page.getByText('Đã lưu công việc').waitFor();
    const [sent] = bodies(stage, 'shops/update/todolist');
    deepEqual(
      JSON.parse(sent?.dataTask ?? '').map(({ taskName, statusId }: Record<string, unknown>) => [taskName, statusId]),
      [
        ['Kiểm tra thẻ giá khu tivi', 1],
        ['Xin thêm bảng giá', 3],
        ['Xin thêm kệ trưng bày', 2],
      ],
    );
  }),
];
