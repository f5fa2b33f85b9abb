import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from '../flow.ts';
import { answer, drag, messagesClosed, press, tapBeside } from '../gallery.ts';
import { bodies, shoot, signIn, until } from '../visit.ts';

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
    'a new store is kept without a network, after a restart and a refusal, and is then confirmed and corrected',
    async (stage) => {
      const { page, context, server, shot } = stage;
      await signIn(stage, 'supervisor');
      await openForm(page);
      await press(page, 'Gửi');
      await alertOf(page, 'Vui lòng chụp hình tổng quan cửa hàng');
      await shot('form');
      const shopName = page.getByLabel('Tên cửa hàng');
      for (const choice of ['Nhập tiếp', 'Thoát']) {
        await shopName.fill('Điện máy');
        await press(page, 'Quay lại');
        await answer(page, choice);
      }
      await openForm(page);
      equal(await shopName.inputValue(), '');

      await context.setOffline(true);
      await shoot(page, () => press(page, 'Chụp hình tổng quan'));
      await page.getByRole('button', { name: 'Xem hình tổng quan' }).waitFor();
      await page.getByLabel('Tên cửa hàng').fill('Điện máy Cây Me');
      await page.getByLabel('Địa chỉ').fill('Lê Lợi, Quận 1');
      await page.getByRole('button', { name: 'Quận 3', exact: true }).tap();
      await press(page, 'Gửi');
      await alertOf(page, 'Vui lòng chọn Phường/Xã');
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
      // Messages move the header, so that a tap could miss its button.
      await messagesClosed(page);
      server.fail('shops/createstore', 'refuse', 1);
      await send(page);
      await alertOf(page, 'Lỗi');
      // A user who leaves during the send and comes back gets an empty form.
      server.fail('shops/createstore', 'slow', 1);
      await send(page);
      await press(page, 'Quay lại');
      await openForm(page);
      await page.getByRole('status').filter({ hasText: 'Đã tạo cửa hàng, vui lòng chờ duyệt' }).waitFor();
      await until(async () => (await page.getByLabel('Tên cửa hàng').inputValue()) === '');
      await press(page, 'Quay lại');

      const [, created] = bodies(stage, 'shops/createstore') as Record<string, unknown>[];
      const [overview] = bodies(stage, 'upload/photodata') as Record<string, unknown>[];
      deepEqual(
        [created?.shopName, created?.townName, created?.frequency, created?.latitude, created?.idStore],
        ['Điện máy Cây Me', 'Phường 2', 15, server.centre.latitude, overview?.Guid],
      );
      const told = server.received('shops/createstore')[1]?.headers.contentmessage;
      const name = `(${created?.shopCode}) Điện máy Cây Me`;
      equal(told, `Nhân viên (QL00102) Trần Quốc Bảo - Tạo mới cửa hàng: ${name}`);
      equal(server.photos().length, 1);

      await press(page, /^Duyệt cửa hàng mới/);
      await press(page, /Điện máy Cây Me/);
      await page.frameLocator('iframe').getByRole('row', { name: 'isHistory' }).waitFor();
      await shot('survey');
      await press(page, 'Đóng');
      await answer(page, 'Ok');
      for (const decision of ['Xác nhận', 'Từ chối', 'Xác nhận']) await press(page, decision);
      for (const how of ['refuse', 'offline'] as const) {
        server.fail('shops/confirmnewstore', how, 1);
        await send(page);
        await answer(page, 'Đóng');
      }
      await send(page);
      await page.getByText('Đã duyệt 1 cửa hàng').waitFor();
      await answer(page, 'Đóng');
      await page.getByText(/Điện máy Cây Me/).waitFor({ state: 'detached' });

      await press(page, 'Quay lại');
      await press(page, /^Cửa hàng phụ trách/);
      await page.getByRole('button', { name: 'Cập nhật thông tin' }).first().tap();
      await page.getByLabel('Điện thoại').fill('0903 123-456');
      await shot('correction');
      await send(page);
      await page.getByText('Đã cập nhật cửa hàng').waitFor();
      await page.getByLabel('Điện thoại').waitFor();
      equal(await page.getByLabel('Điện thoại').inputValue(), '0903123456');
    },
  ),

  flow('a supervisor finds one of 1,200 stores, opens a visit there and corrects its address', async (stage) => {
    const { page, server, shot } = stage;
    const field = (name: string) => page.getByLabel(name, { exact: true });
    await signIn(stage, 'supervisor');
    server.fail('shops/storemaintant', 'offline', 1);
    await press(page, /^Cửa hàng phụ trách/);
    await press(page, 'Thử lại');
    await page.getByText('Khoảng cách bạn đến cửa hàng 0 km').waitFor();
    await shot('list');
    await press(page, 'Lọc');
    await press(page, 'Nhỏ nhất');
    await press(page, 'PC Shop');
    await press(page, 'Sorami');
    await press(page, 'Quận 10');
    await shot('filter');
    await press(page, 'Xem');
    await page.getByPlaceholder('Tìm kiếm cửa hàng').fill('to hien thanh');
    await page
      .getByText(/^Cửa hàng Sorami \d+ Tô Hiến Thành/)
      .first()
      .waitFor();
    await shot('found');
    await press(page, 'Bản đồ');
    await press(page, /^Sorami \d+ Tô Hiến Thành/);
    await shot('map');
    await press(page, 'Danh sách');
    await press(page, 'Hình trưng bày');
    await page.getByRole('heading', { name: 'Hình ảnh theo hạng mục' }).waitFor();
    await press(page, 'Quay lại');
    await press(page, 'Thống kê');
    await page.getByText('Số bán ra theo tháng').waitFor();
    await shot('statistics');
    await press(page, 'Quay lại');

    await press(page, 'Báo cáo');
    await page.getByRole('heading', { name: /^Báo cáo/ }).waitFor();
    await shot('visit');
    await press(page, /Địa chỉ và liên hệ/);
    await field('Email').fill('cua hang');
    await field('Số điện thoại').fill('0901 234 567');
    await page.getByText('Email không được nhập khoảng trắng!').waitFor();
    await shot('form');
    await press(page, 'Quận 10');
    await shot('choosing');
    await press(page, 'Quận 3');
    await page.getByRole('heading', { name: 'Phường/Xã' }).waitFor();
    await tapBeside(page);
    await press(page, 'Gửi');
    await page.getByText(/^Bạn chưa chọn Phường\/Xã/).waitFor();
    await shot('ward');
    await press(page, '-- Chọn --');
    await press(page, 'Phường 2');
    await field('Diện tích (m²)').fill('1,250');
    await press(page, 'Quay lại');
    await answer(page, 'Nhập tiếp');
    server.fail('upload/uploadraw', 'refuse', 1);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Máy chủ từ chối yêu cầu').waitFor();
    await shot('refused');
    equal(await field('Diện tích (m²)').inputValue(), '1,250');
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Đã gửi báo cáo').waitFor();
    await page.getByRole('heading', { name: /^Báo cáo/ }).waitFor();
    const [{ jsonData = '', reportId } = {}] = bodies(stage, 'upload/uploadraw').slice(-1);
    const [sent] = JSON.parse(jsonData);
    deepEqual(
      [reportId, sent.district, sent.town, sent.townCode, sent.townType, sent.phone, sent.storeSize],
      [24, 'Quận 3', 'Phường 2', 76101, 'Phường', '0901 234 567', 1250],
    );
  }),
];
