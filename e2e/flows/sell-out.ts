import { deepEqual, equal } from 'node:assert/strict';
import type { Page, Route } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { bodies, openReport, shoot, signIn, until } from '../visit.ts';

declare const lab: Lab;

const sheetRow = (page: Page, place: number) => press(page, new RegExp(`^${place}\\. `));

/** Begins a sale with the first product of a category, and fills in the given fields. */
async function enter(page: Page, category: number, entries: Record<string, string>) {
  // A form that is still closing would catch the tap.
  await page.getByRole('heading', { name: 'Nhập số bán' }).waitFor({ state: 'detached' });
  await press(page, /^Tổng số lượng/);
  await press(page, /^Ngành hàng: /);
  await sheetRow(page, category);
  // After the category, the sheet shows its products.
  await page.getByPlaceholder('Tìm kiếm sản phẩm').waitFor();
  await sheetRow(page, 1);
  for (const [name, text] of Object.entries(entries)) await page.getByRole('textbox', { name, exact: true }).fill(text);
}

export default [
  flow('sales are saved without a network, corrected, and arrive once with their invoice', async (stage) => {
    const { page, context, server, shot } = stage;
    await signIn(stage);
    const { shopId, workDate } = await openReport(page, 212);
    await page.getByText('Chưa có số bán').waitFor();
    await context.setOffline(true);

    await enter(page, 1, { 'Số lượng': '2', 'Giá bán': '9000000' });
    await shot('form');
    const save = page.getByRole('button', { name: 'Lưu', exact: true });
    await save.dblclick();
    await press(page, 'Tổng số lượng 2');

    await press(page, 'Lưu');
    await page.getByText('Bạn chưa chọn sản phẩm bán').waitFor();
    await shot('refused');
    await press(page, 'Quay lại');

    await enter(page, 2, { 'Số seri': 'SN 0123456789', 'Số lượng': '1', 'Giá bán': '12500000' });
    await page.getByLabel('Tên khách hàng', { exact: true }).fill('Nguyễn Văn An');
    await page.getByLabel('Điện thoại', { exact: true }).fill('0901234567');
    await press(page, 'Chụp hình');
    await shoot(page, () => press(page, 'Máy ảnh'));
    // The phone may end the application while its camera is open.
    await until(() =>
      page
        .getByRole('dialog')
        .count()
        .then((count) => count === 0),
    );
    await shot('customer');
    await context.setOffline(false);
    await page.reload();
    await openReport(page, 212);
    await context.setOffline(true);
    equal(await page.getByLabel('Tên khách hàng', { exact: true }).inputValue(), 'Nguyễn Văn An');
    await press(page, 'Quay lại');
    await answer(page, 'Nhập tiếp');
    await press(page, 'Lưu');
    await page.getByText('IMEI: SN0123456789').waitFor();

    await enter(page, 3, { 'Số lượng': '1', 'Giá bán': '7000000' });
    await press(page, 'Lưu');
    await page.getByText('Giá bán 7,000,000 VND').tap();
    await page.getByLabel('Số lượng', { exact: true }).fill('3');
    await press(page, 'Lưu');
    await page.getByRole('button', { name: 'Tổng số lượng 6' }).waitFor();
    await shot('list');

    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText(/^Không có kết nối mạng, vui lòng/).waitFor();
    await context.setOffline(false);
    // No answer comes, so the server may have the sales. A correction asks about that first.
    server.fail('upload/uploadraw', 'offline', 1);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Lỗi kết nối api').waitFor();
    await page.getByText('Giá bán 7,000,000 VND').tap();
    await press(page, 'Lưu');
    await answer(page, 'Tiếp tục');
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Đã gửi báo cáo').waitFor();
    await until(() => server.photos().length === 1);
    await press(page, 'Gửi');
    await page.getByText('Đã gửi hết dữ liệu').waitFor();
    await shot('sent');

    const [sent, ...more] = bodies(stage, 'upload/uploadraw');
    equal(more.length, 0);
    deepEqual([sent?.shopId, sent?.reportDate, sent?.reportId], [shopId, workDate, 212]);
    const rows: Record<string, unknown>[] = JSON.parse(sent?.jsonData ?? '');
    deepEqual(
      rows.map(({ quantity, price, serial, customer }) => [quantity, price, serial, customer]),
      [
        [2, 9_000_000, '', ''],
        [1, 12_500_000, 'SN0123456789', 'Nguyễn Văn An'],
        [3, 7_000_000, '', ''],
      ],
    );
    const [photo] = JSON.parse(sent?.jsonPhoto ?? '');
    const [file] = server.photos();
    deepEqual([photo.guid, photo.photoPath, file?.times], [rows[1]?.guiId, `/${file?.path}`, 1]);

    // More sales can be sent on the same day.
    await enter(page, 1, { 'Số lượng': '1', 'Giá bán': '8000000' });
    await press(page, 'Lưu');
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await until(() => bodies(stage, 'upload/uploadraw').length === 2);
    const next: Record<string, unknown>[] = JSON.parse(bodies(stage, 'upload/uploadraw')[1]?.jsonData ?? '');
    deepEqual(
      next.map(({ price }) => price),
      [8_000_000],
    );
  }),

  flow('sales of other brands need their quantities, and are locked once they are sent', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 213);
    const [count, amount] = ['Số lượng', 'Tổng tiền'].map((name) => page.getByLabel(`${name} Jotha`, { exact: true }));
    await amount?.fill('12500');
    await page.keyboard.press('Enter');
    await page.getByText('nhập số tiền không được lẻ!!').waitFor();
    await shot('refused');
    await amount?.fill('25000000');
    await press(page, 'Gửi');
    await page.getByText('Bạn đã nhập tổng tiền nhưng chưa nhập số lượng. Hãng: Jotha - Ngành hàng : Tivi').waitFor();
    await count?.fill('3');
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Đã gửi báo cáo').waitFor();
    await page.waitForFunction(() => document.querySelectorAll('input[readonly], input[disabled]').length > 2);
    await shot('closed');
    const rows = bodies(stage, 'upload/uploadraw').map(({ jsonData }) => JSON.parse(jsonData ?? ''));
    deepEqual(
      rows.flat().map(({ competitorName, quantity, amount }) => [competitorName, quantity, amount]),
      [['Jotha', 3, 25_000_000]],
    );
  }),

  flow('an online sale remembers its customer, and the entry after a correction is a new sale', async (stage) => {
    const { page, shot } = stage;
    const details = () =>
      bodies(stage, 'sellouts/upload').map(({ Details, Photos }) => [
        JSON.parse(Details ?? '')[0],
        JSON.parse(Photos ?? '').length,
      ]);
    const input = (name: string) => page.getByRole('textbox', { name, exact: true });
    const open = (id?: number) =>
      page.evaluate(
        (id) =>
          lab.open('selloutlumoinput', { onLoad: () => {}, ItemSaved: id && { id, contactName: 'Trần Thị Bình' } }),
        id,
      );
    await signIn(stage);
    await openReport(page, 212);
    await open();
    await press(page, /^Ngành hàng: /);
    for (const _ of ['category', 'segment', 'product']) {
      await press(page, /^1\) /);
      await page.waitForTimeout(500);
    }
    await press(page, 'Gửi');
    await page.getByText('Bạn chưa chọn hết thông tin mua hàng').waitFor();
    await press(page, 'Đã hỏi nhu cầu');
    await input('Tên khách hàng').fill('Nguyễn Văn An');
    await page.getByRole('switch').tap();
    await shot('entry');
    // The server has the sale, but its answer is lost. While the phone waits for the answer, the form is locked, also
    // for a user who leaves and comes back.
    let lose = () => {};
    const isLost = new Promise<void>((resolve) => {
      lose = resolve;
    });
    const answerLate = (route: Route) => route.fetch().then(() => isLost.then(() => route.abort()));
    await page.route('**/sellouts/upload', answerLate, { times: 1 });
    await press(page, 'Gửi');
    await until(() => details().length === 1);
    await press(page, 'Quay lại');
    await open();
    await until(async () => !(await input('Tên khách hàng').isEditable()));
    lose();
    await page.getByText('Lỗi kết nối api').waitFor();
    await until(() => input('Tên khách hàng').isEditable());
    await page.reload();
    await openReport(page, 212);
    await open();
    await press(page, 'Gửi');
    await answer(page, 'Đã có, không gửi lại');
    await page.getByText(/^Hệ thống đã có: /).waitFor();
    equal(details().length, 1);
    await press(page, 'Quay lại');

    await open();
    await page.waitForFunction(() => document.querySelector<HTMLInputElement>('input[value="Nguyễn Văn An"]'));
    await press(page, 'Quay lại');
    await open(1);
    await press(page, /^Sản phẩm: /);
    await press(page, /^1\) /);
    await press(page, 'Đã cho xem sản phẩm');
    await page.getByRole('switch').tap();
    for (const times of [2, 3]) {
      await press(page, 'Gửi');
      await until(() => details().length === times);
      await page.waitForTimeout(500);
    }
    deepEqual(
      details().map(([{ Id, Quantity, CustName }, answers]) => [Id, Quantity, CustName, answers]),
      [
        [0, 1, 'Nguyễn Văn An', 1],
        [1, 1, 'Trần Thị Bình', 1],
        [0, 1, 'Trần Thị Bình', 1],
      ],
    );
  }),

  flow('a corrected invoice is sent only after its photo has arrived', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    await press(page, /^Xác thực hoá đơn/);
    await page.getByRole('button', { name: 'Cần xác thực (4)' }).waitFor();
    await shot('list');
    await page.getByRole('button', { name: 'Sửa' }).first().tap();
    await press(page, 'Gửi');
    await answer(page, 'Đóng');
    await shoot(page, () => press(page, 'Chụp hình'));
    await page.getByRole('textbox', { name: 'Tên khách hàng' }).fill('Lê Văn Cường');
    await press(page, 'Hàng mới');
    await shot('edit');
    server.fail('upload/photos', 'refuse', 1);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Xảy ra lỗi khi gửi hình!').waitFor();
    equal(server.received('sellouts/senditem').length, 0);
    await answer(page, 'Đóng');
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Đã gửi hoá đơn').waitFor();
    await answer(page, 'Đóng');
    await press(page, 'Đã gửi (1)');
    await page.getByText('Hình đã chụp : 1').waitFor();
    await shot('sent');
    const [sent] = bodies(stage, 'sellouts/senditem');
    equal(sent?.customer, 'Lê Văn Cường');
    deepEqual(
      JSON.parse(sent?.jsonPhoto ?? '').map(({ photoPath }: { photoPath: string }) => photoPath),
      server.photos().map(({ path }) => `/${path}`),
    );

    await press(page, 'Cần xác thực (3)');
    await page.getByRole('button', { name: 'Xoá' }).first().tap();
    await page.getByRole('textbox', { name: 'Ghi chú huỷ hoá đơn' }).fill('Khách trả hàng');
    await press(page, 'Huỷ hoá đơn');
    await answer(page, 'Ok');
    await page.getByText('Đã huỷ hoá đơn').waitFor();
    await answer(page, 'Đóng');
    await press(page, 'Đã huỷ (1)');
    await page.getByPlaceholder('Tìm kiếm').fill('Tivi');
    // After a month is loaded, its first tab is open and the search is empty.
    await press(page, /Xác thực hoá đơn/);
    await press(page, 'Áp dụng');
    await page.getByRole('button', { name: /Cần xác thực \(2\)/, pressed: true }).waitFor();
    equal(await page.getByPlaceholder('Tìm kiếm').inputValue(), '');
  }),

  flow('the product of a sale is found by brand and category, page by page', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 214);
    await press(page, 'Jotha');
    await press(page, 'Tivi');
    await page.getByText(/^Tổng số sản phẩm \d+$/).waitFor();
    await shot('product');
    await page.getByRole('button', { name: /^JOTV/ }).first().tap();
    await page
      .getByText(/^Tivi .* Jotha/)
      .first()
      .waitFor();
    await press(page, 'Lưu');
    await page.getByText('Đã lưu').waitFor();
    await openReport(page, 212);
    await page.getByRole('button', { name: 'Tổng số lượng 1' }).waitFor();
  }),
];
