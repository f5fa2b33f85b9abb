import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow, type Phone, type Stage } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { bodies, openReport, shoot, signIn } from '../visit.ts';

const sharedDisplay = 128;

/** Presses a button of the open sheet, and waits until it has gone. */
const choose = async (page: Page, name: string) => {
  const button = page.getByRole('dialog').getByText(name, { exact: true });
  await button.tap();
  await button.waitFor({ state: 'detached' });
};

/**
 * Sends the report, first without a network, and waits for the text of the failure. Returns what the server then
 * receives.
 */
async function send({ page, server }: Stage, failure: string) {
  server.fail('upload/uploadraw', 'offline');
  await press(page, 'Gửi');
  await answer(page, 'Có');
  await page.getByText(failure).first().waitFor();
  server.fail('upload/uploadraw', null);
  await press(page, 'Gửi');
  await answer(page, 'Có');
  await page.getByText('Đã gửi báo cáo').waitFor();
  const [report, ...more] = server.received('upload/uploadraw').map(({ body }) => body as Record<string, string>);
  equal(more.length, 0);
  return { rows: JSON.parse(report?.jsonData ?? ''), photos: JSON.parse(report?.jsonPhoto ?? '') };
}

const counts = ({ page }: Phone) => page.getByLabel(/^Số lượng /);

export default [
  flow('employees of a store take turns at its display report, and no entry is lost', async (stage) => {
    const { page, server, shot } = stage;
    const other = await stage.another();
    await signIn(stage);
    await signIn(other, 'colleague');

    await openReport(page, sharedDisplay);
    await page.getByText('Bạn đang ở chế độ "Chỉ xem" nên không thể nhập liệu.').waitFor();
    await shot('viewing');
    await choose(page, 'Đã hiểu');
    equal(await counts(stage).first().isEditable(), false);
    await press(page, 'Chỉnh sửa');
    await choose(page, 'Bắt đầu');
    await page.getByText('Chế độ chỉnh sửa').waitFor();
    await counts(stage).first().fill('1');

    await openReport(other.page, sharedDisplay);
    await other.page.getByText('Nguyễn Thị Thu Hà đang chỉnh sửa báo cáo nên bạn không thể nhập liệu').waitFor();
    await other.shot('taken');
    await choose(other.page, 'Đã hiểu');

    // Without a network the user can go on editing.
    server.fail('', 'offline');
    await press(page, 'Quay lại');
    await openReport(page, sharedDisplay);
    await choose(page, 'Có');
    equal(await counts(stage).first().inputValue(), '1');
    await counts(stage).nth(1).fill('3');
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await choose(page, 'Đầu kệ');
    await shot('editing');
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await answer(page, 'Có');
    await page.getByText('Lỗi dữ liệu').first().waitFor();
    server.fail('', null);
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await answer(page, 'Có');
    await choose(page, 'Đã hiểu');
    await page.getByText('Chế độ chỉ xem').waitFor();
    await shot('sent');

    await openReport(other.page, sharedDisplay);
    await choose(other.page, 'Đã hiểu');
    await press(other.page, 'Chỉnh sửa');
    await choose(other.page, 'Bắt đầu');
    await other.page.getByText('Chế độ chỉnh sửa').waitFor();
    await counts(other).nth(2).fill('1');
    await press(other.page, 'Gửi');
    await answer(other.page, 'Có');
    await answer(other.page, 'Có');
    await choose(other.page, 'Đã hiểu');
    const reports = bodies(stage, 'upload/uploadraw').map(({ jsonData }) => JSON.parse(jsonData ?? ''));
    const entered = (rows: Record<string, unknown>[]) =>
      rows.filter(({ Display }) => Display).map(({ Display, DisplayArea }) => [Display, DisplayArea]);
    deepEqual(reports.map(entered), [
      [
        ['1', undefined],
        ['3', 'Đầu kệ'],
      ],
      [
        ['1', undefined],
        ['3', 'Đầu kệ'],
        ['1', undefined],
      ],
    ]);
  }),

  flow('a product that is out of stock needs a photo', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 210);
    await page.getByRole('radio', { name: 'Hết hàng' }).first().tap();
    await press(page, 'Gửi');
    await page.getByText(/^Chụp hình sản phẩm .* \(0\/1\)$/).waitFor();
    await answer(page, 'Đóng');
    await shoot(page, async () => {
      await page.getByRole('button', { name: 'Chụp hình' }).first().tap();
      await answer(page, 'Chụp hình');
    });
    await page.getByText('1', { exact: true }).waitFor();
    await shot('answered');
    const { rows, photos } = await send(stage, 'Lỗi dữ liệu');
    const out = rows.filter(({ OOS }: { OOS: number | null }) => OOS === 1);
    deepEqual(
      photos.map(({ photoType }: { photoType: string }) => photoType),
      out.map((row: Record<string, unknown>) => `${row.CompetitorName}_${row.ProductId}`),
    );
    equal(photos.length, 1);
  }),

  flow('the warehouses of a store are found, named and sent', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 260);
    await press(page, 'Thêm');
    await page.getByRole('button', { name: /^Namisa/ }).tap();
    await page.getByPlaceholder('Tìm kiếm kho').last().fill('thu duc');
    await press(page, 'Kho chính');
    await shot('choosing');
    await press(page, 'Đóng');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await page.getByText('1. Kho Namisa Thủ Đức').waitFor();
    await shot('chosen');
    const { rows } = await send(stage, 'Lỗi dữ liệu');
    const chosen = rows.filter(({ WareType }: { WareType: string | null }) => WareType);
    deepEqual([chosen.length, chosen[0].WareHouseName, chosen[0].WareType], [1, 'Kho Namisa Thủ Đức', 'Kho chính']);
  }),

  flow('the capacity of a store is kept, sent and locked', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    const { shopId, workDate } = await openReport(page, 261);
    const capacity = page.getByLabel('Số Capacity');
    await press(page, 'Gửi');
    await page.getByText('Bạn chưa nhập số Capacity').waitFor();
    await capacity.fill('120');
    await page.reload();
    await openReport(page, 261);
    equal(await capacity.inputValue(), '120');
    await shot('entered');
    const { rows } = await send(stage, 'Lỗi kết nối api');
    deepEqual(
      [rows.shopId, rows.workDate, rows.capacityValue, rows.noteValue, rows.type],
      [shopId, workDate, 120, null, 'DAILY'],
    );
    await page.getByRole('button', { name: 'Gửi' }).waitFor({ state: 'detached' });
    equal(await capacity.isEditable(), false);
  }),

  flow('a manager sees what is out of stock, down to the stores, and reports the capacity of one', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage, 'manager');
    await press(page, /^Hàng hết theo đại lý/);
    await shot('dealers');
    await press(page, /^Sorami/);
    await press(page, 'Thiếu hàng');
    await page.getByText('Chi tiết -->').first().waitFor();
    await shot('products');
    await press(page, 'Tìm kiếm');
    await shot('filter');
    await page.getByRole('dialog').getByRole('button', { name: 'Quận 10' }).tap();
    await choose(page, 'Xem');
    await page.getByText('Chi tiết -->').first().tap();
    await page.getByText('Thống kê cửa hàng -->').first().waitFor();
    await shot('stores');
    const { dealerName, districtName } = bodies(stage, 'oos/summary').at(-1) ?? {};
    deepEqual([dealerName, districtName], ['Sorami', 'Quận 10']);
    await page.getByText('Thống kê cửa hàng -->').first().tap();
    await page.getByText('Số bán ra theo tháng').waitFor();
    for (let screens = 0; screens < 3; screens++) await press(page, 'Quay lại');

    server.fail('shops/province', 'refuse', 1);
    await press(page, /^Số capacity trong tháng/);
    await answer(page, 'Đóng');
    await shot('capacity-failed');
    await press(page, 'Thử lại');
    await press(page, /^HCM/);
    await press(page, 'Thành phố Hồ Chí Minh');
    await page.getByLabel('Số Capacity').fill('80');
    await shot('capacity');
    const { rows } = await send(stage, 'Lỗi kết nối api');
    deepEqual([rows.capacityValue, rows.type, rows.shopId > 0, rows.provinceCode], [80, 'MONTHLY', true, 79]);
  }),
];
