import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { answer, drag, press } from '../gallery.ts';
import { bodies, shoot, signIn } from '../visit.ts';

declare const lab: Lab;

const openForm = async (page: Page) => {
  await press(page, /^Tạo cửa hàng mới/);
  await page.getByLabel('Tên cửa hàng').waitFor();
};
const send = async (page: Page) => {
  await press(page, 'Gửi');
  await answer(page, 'Có');
};
const alertOf = (page: Page, text: string | RegExp) => page.getByRole('alert').filter({ hasText: text }).waitFor();

export default [
  flow(
    'a new store outlasts a missing network, a restart and a refusal; its supervisor confirms and corrects it',
    async (stage) => {
      const { page, context, server, shot } = stage;
      const other = await stage.another();
      await Promise.all([signIn(stage), signIn(other, 'supervisor')]);
      await openForm(page);
      await press(page, 'Gửi');
      await alertOf(page, 'Vui lòng chụp hình tổng quan cửa hàng');
      await shot('form');

      await context.setOffline(true);
      await shoot(page, () => press(page, 'Chụp hình tổng quan'));
      await page.getByRole('button', { name: 'Xem hình tổng quan' }).waitFor();
      await page.getByLabel('Tên cửa hàng').fill('Điện máy Cây Me');
      await page.getByLabel('Địa chỉ').fill('Lê Lợi, Quận 1');
      await page.getByRole('button', { name: 'Quận 3', exact: true }).tap();
      await press(page, 'Gửi');
      await alertOf(page, 'Vui lòng chọn Phường/Xã');
      await shot('ward');
      await page.getByRole('button', { name: 'Phường 2', exact: true }).tap();
      await send(page);
      await alertOf(page, 'Chưa gửi được hình tổng quan');
      await context.setOffline(false);

      await page.reload();
      await openForm(page);
      equal(await page.getByLabel('Tên cửa hàng').inputValue(), 'Điện máy Cây Me');
      await page.getByRole('button', { name: 'Xem hình tổng quan' }).waitFor();
      await press(page, 'Tìm kiếm');
      await page
        .getByRole('button', { name: /Lê Lợi, Quận 1/ })
        .first()
        .tap();
      await press(page, 'Sorami');
      await press(page, 'Sorami Miền Tây');
      const slider = page.getByRole('slider');
      await slider.scrollIntoViewIfNeeded();
      const { x = 0, y = 0, width = 0 } = (await slider.boundingBox()) ?? {};
      await drag(page, [x + 14, y + 22], [x + width / 2, y + 22]);
      await page.getByText('Ghé thăm 15 Lần/Tháng').waitFor();
      await shot('filled');
      server.fail('shops/createstore', 'refuse', 1);
      await send(page);
      await alertOf(page, 'Lỗi');
      await shot('refused');
      await send(page);
      await page.getByRole('status').filter({ hasText: 'Đã tạo cửa hàng, vui lòng chờ duyệt' }).waitFor();

      const [, created] = bodies(stage, 'shops/createstore') as Record<string, unknown>[];
      const [overview] = bodies(stage, 'upload/photodata') as Record<string, unknown>[];
      deepEqual(
        [created?.shopName, created?.townName, created?.frequency, created?.latitude, created?.idStore],
        ['Điện máy Cây Me', 'Phường 2', 15, server.centre.latitude, overview?.Guid],
      );
      const told = server.received('shops/createstore')[1]?.headers.contentmessage;
      const name = `(${created?.shopCode}) Điện máy Cây Me`;
      equal(told, `Nhân viên (QL00101) Nguyễn Thị Thu Hà - Tạo mới cửa hàng: ${name}`);
      equal(server.photos().length, 1);

      await press(other.page, /^Duyệt cửa hàng mới/);
      await press(other.page, /Điện máy Cây Me/);
      await other.page.frameLocator('iframe').getByRole('row', { name: 'isHistory' }).waitFor();
      await other.shot('survey');
      await press(other.page, 'Đóng');
      await answer(other.page, 'Ok');
      for (const decision of ['Xác nhận', 'Từ chối', 'Xác nhận']) await press(other.page, decision);
      await other.shot('decided');
      server.fail('shops/confirmnewstore', 'refuse', 1);
      await send(other.page);
      await answer(other.page, 'Đóng');
      await send(other.page);
      await other.page.getByText('Đã duyệt 1 cửa hàng').waitFor();
      await answer(other.page, 'Đóng');
      await other.page.getByText('Không có cửa hàng chờ xác nhận').waitFor();

      const shopinfo = { shopId: 900_001, shopCode: created?.shopCode };
      await other.page.evaluate((shopinfo) => lab.open('updatestore', { shopinfo }), shopinfo);
      await other.page.getByLabel('Điện thoại').fill('0903 123-456');
      await other.shot('correction');
      await send(other.page);
      await other.page.getByText('Đã cập nhật cửa hàng').waitFor();
      await other.page.getByLabel('Điện thoại').waitFor();
      equal(await other.page.getByLabel('Điện thoại').inputValue(), '0903123456');
    },
  ),
];
