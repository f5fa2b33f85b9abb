import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { answer, hold, messagesClosed, press, tapBeside, type } from '../gallery.ts';
import { bodies, loseAnswer, openReport, signIn, until } from '../visit.ts';

declare const lab: Lab;

/** Chooses the first distributor and, in the sheets that follow, the first brand, category and product. */
async function choose(page: Page) {
  await press(page, /^Nhà phân phối: /);
  for (const what of ['nhà phân phối', 'hãng', 'ngành hàng', 'sản phẩm']) {
    await page.getByRole('heading', { name: `Tìm kiếm ${what}` }).waitFor();
    await press(page, /^1\. /);
  }
  await page.getByRole('dialog').waitFor({ state: 'detached' });
}

/** Adds two order lines like the saved one, for another distributor. */
const addLines = (page: Page) =>
  page.evaluate(async () => {
    const database = await lab.storage.Store();
    const same = 'shopId, workDate, orderNo, competitorId, categoryId, productId, isUploaded';
    await database.run(
      `INSERT INTO sellIn (${same}, dealerId, quantityValue) SELECT ${same}, 2, value FROM sellIn, json_each('[3, 4]')`,
    );
  });

export default [
  flow('an order of several lines is kept until it is sent, and is then confirmed or deleted', async (stage) => {
    const { page, context, server, shot } = stage;
    await signIn(stage, 'supervisor');
    const { shopId, workDate } = await openReport(page, 215);
    await press(page, 'Gửi');
    await page.getByText(/^Không có dữ liệu SellIn/).waitFor();
    await answer(page, 'Đóng');

    await press(page, 'Đơn hàng nhập');
    await press(page, 'Lưu');
    await page.getByText('Bạn chưa chọn nhà phân phối').waitFor();
    await context.setOffline(true);
    await choose(page);
    const quantity = page.getByRole('textbox', { name: 'Số lượng', exact: true });
    await quantity.fill('1200');
    await shot('line');
    await page.getByRole('button', { name: 'Lưu', exact: true }).dblclick();
    await until(async () => (await quantity.inputValue()) === '');
    await addLines(page);
    await press(page, 'Quay lại');
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await page.getByText(/^Không có kết nối mạng, vui lòng/).waitFor();
    await answer(page, 'Đóng');
    await context.setOffline(false);

    await hold(page, /3$/);
    await page.getByText('Đã chọn (1)').waitFor();
    await press(page, 'Xoá');
    await page.getByText('Đã chọn (0)').waitFor();
    await press(page, 'Đóng');
    const send = async (answered: string | RegExp) => {
      await press(page, 'Gửi');
      await answer(page, 'Có');
      await page.getByText(answered).waitFor();
    };
    server.fail('sellin/upload', 'refuse', 1);
    await send('Máy chủ từ chối yêu cầu');
    await loseAnswer(page, 'sellin/upload');
    await send(/^Kết nối với hệ thống thất bại/);
    await send(/Hệ thống đã có:/);
    await shot('asked');
    await answer(page, 'Đã có, không gửi lại');
    await page.getByText('Đã gửi hết dữ liệu').waitFor();
    await shot('sent');
    equal(bodies(stage, 'sellin/upload').length, 2);
    const sent = bodies(stage, 'sellin/upload').at(-1);
    deepEqual([sent?.ShopId, sent?.WorkDate], [shopId, workDate]);
    const lines: Record<string, number>[] = JSON.parse(sent?.Details ?? '');
    deepEqual(
      lines.map(({ DealerId, Quantity }) => [DealerId, Quantity]),
      [
        [1, 1200],
        [2, 4],
      ],
    );

    await messagesClosed(page);
    await press(page, 'Lịch sử');
    await press(page, /^Chọn ngày: /);
    await tapBeside(page);
    await page.getByRole('button', { expanded: false }).tap();
    await page.getByText('1,200').waitFor();
    await page
      .getByText(/^Tivi LED Tovrin/)
      .first()
      .waitFor();
    await shot('history');
    await press(page, 'Quay lại');
    await press(page, 'Quay lại');

    await press(page, /^Xác nhận đơn hàng/);
    await page.getByRole('tab', { name: 'Chờ xác nhận (3)' }).waitFor();
    await shot('waiting');
    server.fail('sellin/updateorder', 'refuse', 1);
    for (const answered of ['Máy chủ từ chối yêu cầu', 'Đã cập nhật đơn hàng']) {
      await page.getByRole('button', { name: 'Xác nhận', exact: true }).first().tap();
      await answer(page, 'Đồng ý');
      await page.getByText(answered).waitFor();
    }
    await page.getByRole('tab', { name: 'Chờ xác nhận (2)', selected: true }).waitFor();
    await page.getByRole('tab', { name: 'Đã xác nhận (2)' }).tap();
    await page.getByText('Xác nhận bởi Trần Quốc Bảo').waitFor();
    await press(page, 'Quay lại');

    await press(page, /^Danh sách đơn hàng/);
    await press(page, 'Lọc');
    await press(page, /^Cửa hàng: /);
    await press(page, /Ba Tháng Hai/);
    await press(page, /^Hôm nay/);
    await shot('filter');
    await press(page, 'Áp dụng');
    await hold(page, /Chờ xác nhận/);
    await page.getByText('Xóa (1)').waitFor();
    await shot('orders');
    await press(page, 'Xoá');
    await answer(page, 'Đồng ý');
    await page.getByText('Đã xóa đơn hàng').waitFor();
    const { shopid, fromdate, todate } = server.received('sellin/list').at(-1)?.headers ?? {};
    deepEqual([shopid, fromdate, todate], [String(shopId), String(workDate), '']);
  }),

  flow('an order for a store keeps the lines that the server refuses, and the stock is corrected', async (stage) => {
    const { page, context, server, shot } = stage;
    /** Waits first, because the button ignores taps just after another screen has closed. */
    const save = async () => {
      await page.waitForTimeout(500);
      await press(page, 'Lưu');
    };
    await signIn(stage);
    await press(page, /^Thêm đơn hàng/);
    await save();
    await page.getByText('Bạn chưa chọn cửa hàng').waitFor();
    await shot('blank');
    await press(page, 'Danh sách cửa hàng');
    await page.getByRole('heading', { name: 'Danh sách Cửa hàng' }).waitFor();
    await shot('stores');
    await press(page, /^1\. /);
    await page.getByText(/^Nhà phân phối : /).waitFor();

    await press(page, 'Sản phẩm');
    const quantity = page.getByRole('textbox', { name: /^Số lượng / });
    const percent = page.getByRole('textbox', { name: /^% / });
    await quantity.nth(0).fill('1200');
    await quantity.nth(1).fill('3');
    await type(percent.nth(2), '2,5');
    await shot('products');
    await press(page, 'Xong');
    await page.getByText('Số lượng : 1200').waitFor();
    await shot('order');
    await save();
    await page.getByText(/^Bạn đã nhập % nhưng chưa nhập số lượng/).waitFor();
    await shot('refused');
    await page.locator('input:focus').waitFor();
    await page.keyboard.type('4');
    // The second tap does not drop the order.
    await page.getByRole('button', { name: 'Đóng', exact: true }).last().dblclick();
    await page.getByText('Số lượng : 4 - 2.5%').waitFor();
    await page.waitForTimeout(500);
    await press(page, 'Đóng');
    await answer(page, 'Nhập tiếp');

    await context.setOffline(true);
    await save();
    await page.getByText(/^Không có kết nối mạng, vui lòng/).waitFor();
    await answer(page, 'Đóng');
    await context.setOffline(false);
    server.fail('sellin/upload', 'refuse', 1);
    await page.getByRole('button', { name: 'Lưu', exact: true }).dblclick();
    await page.getByText(/^Các sản phẩm : .* gửi bị lỗi$/).waitFor();
    await shot('one left');
    await loseAnswer(page, 'sellin/upload');
    await save();
    await page.getByText(/^Các sản phẩm : .* gửi bị lỗi$/).waitFor();
    await save();
    await answer(page, 'Đã có, không gửi lại');
    await page.getByText('Đã gửi các sản phẩm').waitFor();
    const sent = bodies(stage, 'sellin/upload').map(({ Details }) => JSON.parse(Details ?? '')[0].Quantity);
    // The lines are sent at the same time, and the first to arrive was refused.
    deepEqual(sent.slice(0, 3).toSorted(), [1200, 3, 4]);
    deepEqual(sent.slice(3), [sent[0]]);
    await press(page, 'Đóng');

    await press(page, /^Tồn kho cửa hàng/);
    await shot('no store');
    await press(page, 'Tìm kiếm cửa hàng');
    await press(page, /^Cửa hàng: /);
    await press(page, /^2\. /);
    await shot('filter');
    await press(page, 'Áp dụng');
    await quantity.nth(0).fill('1250');
    await shot('stock');
    server.fail('stock/savebyshop', 'refuse', 1);
    await press(page, 'Gửi');
    await shot('stock refused');
    await answer(page, 'Đóng');
    await press(page, 'Gửi');
    await page.getByText('Đã lưu tồn kho').waitFor();
    await answer(page, 'Đóng');
  }),
];
