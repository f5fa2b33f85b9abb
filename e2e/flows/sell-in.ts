import { deepEqual } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from '../flow.ts';
import { answer, hold, messagesClosed, press, tapBeside } from '../gallery.ts';
import { bodies, openReport, signIn, until } from '../visit.ts';

/** Chooses the distributor and, in the sheets that follow, the brand, a category and its first product. */
async function choose(page: Page, dealer: number, category: number) {
  await press(page, /^Nhà phân phối: /);
  for (const [what, place] of [
    ['nhà phân phối', dealer],
    ['hãng', 1],
    ['ngành hàng', category],
    ['sản phẩm', 1],
  ] as const) {
    await page.getByRole('heading', { name: `Tìm kiếm ${what}` }).waitFor();
    await press(page, new RegExp(`^${place}\\. `));
  }
  await page.getByRole('dialog').waitFor({ state: 'detached' });
}

export default [
  flow('an order of several lines is kept until it is sent, then decided on and found again', async (stage) => {
    const { page, context, server, shot } = stage;
    await signIn(stage);
    const { shopId, workDate } = await openReport(page, 215);
    await press(page, 'Gửi');
    await page.getByText(/^Không có dữ liệu SellIn/).waitFor();
    await answer(page, 'Đóng');

    await press(page, 'Đơn hàng nhập');
    await press(page, 'Lưu');
    await page.getByText('Bạn chưa chọn nhà phân phối').waitFor();
    await shot('refused');
    await context.setOffline(true);
    const quantity = page.getByRole('textbox', { name: 'Số lượng', exact: true });
    for (const [dealer, category, count] of [
      [1, 1, '1200'],
      [2, 2, '3'],
      [2, 3, '4'],
    ] as const) {
      await choose(page, dealer, category);
      await quantity.fill(count);
      if (dealer === 1) await shot('line');
      await page.getByRole('button', { name: 'Lưu', exact: true }).dblclick();
      await until(async () => (await quantity.inputValue()) === '');
    }
    await press(page, 'Quay lại');
    await shot('lines');
    await context.setOffline(false);
    await hold(page, /Tủ lạnh/);
    await page.getByText('Đã chọn (1)').waitFor();
    await shot('choosing');
    await press(page, 'Xoá');
    await page.getByText('Đã chọn (0)').waitFor();
    await press(page, 'Đóng');

    await context.setOffline(true);
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await page.getByText(/^Không có kết nối mạng, vui lòng/).waitFor();
    await answer(page, 'Đóng');
    await context.setOffline(false);
    server.fail('sellin/upload', 'refuse', 1);
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await page.getByText('Máy chủ từ chối yêu cầu').waitFor();
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await page.getByText('Đã gửi đơn hàng').waitFor();
    await shot('sent');
    const sent = bodies(stage, 'sellin/upload').at(-1);
    deepEqual([sent?.ShopId, sent?.WorkDate], [shopId, workDate]);
    deepEqual(
      JSON.parse(sent?.Details ?? '').map(({ DealerId, Quantity }: Record<string, number>) => [DealerId, Quantity]),
      [
        [1, 1200],
        [2, 4],
      ],
    );

    const other = await stage.another();
    await signIn(other, 'supervisor');
    await press(other.page, /^Xác nhận đơn hàng/);
    await other.page.getByRole('tab', { name: 'Chờ xác nhận (2)' }).waitFor();
    await other.shot('waiting');
    server.fail('sellin/updateorder', 'refuse', 1);
    for (const answered of ['Máy chủ từ chối yêu cầu', 'Đã cập nhật đơn hàng']) {
      await press(other.page, 'Xác nhận');
      await answer(other.page, 'Đồng ý');
      await other.page.getByText(answered).waitFor();
    }
    await other.page.getByRole('tab', { name: 'Đã xác nhận (1)' }).tap();
    await other.page.getByText('Xác nhận bởi Trần Quốc Bảo').waitFor();
    await other.shot('confirmed');
    await press(other.page, 'Quay lại');

    await press(other.page, /^Danh sách đơn hàng/);
    await press(other.page, 'Lọc');
    await press(other.page, /^Cửa hàng: /);
    await press(other.page, /^1\. /);
    await press(other.page, /^Hôm nay/);
    await other.shot('filter');
    await press(other.page, 'Áp dụng');
    await hold(other.page, /Chờ xác nhận/);
    await other.page.getByText('Xóa (1)').waitFor();
    await other.shot('orders');
    await press(other.page, 'Xoá');
    await answer(other.page, 'Đồng ý');
    await other.page.getByText('Đã xóa đơn hàng').waitFor();
    const { shopid, fromdate, todate } = server.received('sellin/list').at(-1)?.headers ?? {};
    deepEqual([shopid, fromdate, todate], [String(shopId), String(workDate), '']);

    await messagesClosed(page);
    await press(page, 'Lịch sử');
    await press(page, /^Chọn ngày: /);
    await shot('period');
    await tapBeside(page);
    await page.getByRole('button', { expanded: false }).tap();
    await page.getByText(/^Máy giặt/).waitFor();
    await shot('history');
  }),

  flow('an order for a store keeps what the server refuses, and its stock is corrected', async (stage) => {
    const { page, context, server, shot } = stage;
    /** Just after another screen it takes no tap. */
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
    await percent.nth(2).pressSequentially('2,5');
    await shot('products');
    await press(page, 'Xong');
    await page.getByText('Số lượng : 1200').waitFor();
    await shot('order');
    await save();
    await page.getByText(/^Bạn đã nhập % nhưng chưa nhập số lượng/).waitFor();
    await shot('refused');
    await page.keyboard.type('4');
    // The second tap does not drop the order.
    await page.getByRole('button', { name: 'Đóng', exact: true }).last().dblclick();
    await page.getByText('Số lượng : 4 - 2.5%').waitFor();

    await context.setOffline(true);
    await save();
    await page.getByText(/^Không có kết nối mạng, vui lòng/).waitFor();
    await answer(page, 'Đóng');
    await context.setOffline(false);
    server.fail('sellin/upload', 'refuse', 1);
    await page.getByRole('button', { name: 'Lưu', exact: true }).dblclick();
    await page.getByText(/^Các sản phẩm : .* gửi bị lỗi$/).waitFor();
    await shot('one left');
    await save();
    await page.getByText('Đã gửi các sản phẩm').waitFor();
    const sent = bodies(stage, 'sellin/upload').map(({ Details }) => JSON.parse(Details ?? '')[0].Quantity);
    deepEqual(sent, [1200, 3, 4, 1200]);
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
