/*
 * Walks through the statistics of one store, from the summary tab into the products, shares and
 * photos behind each figure. Data is fetched from the test server when a part is opened, and the
 * flow makes some of these requests fail once to reach the retry button. The request counts and
 * the order of detail types at the end show what was fetched and what was not fetched again.
 */
import { equal } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { press, tapBeside } from '../gallery.ts';
import { bodies, signIn, startAtStore } from '../visit.ts';

export default [
  flow('the statistics of a store, down to the products and photos behind them', async (stage) => {
    const { page, server, shot } = stage;
    const tab = (name: string) => page.getByRole('tab', { name }).tap();
    // The same text may also stand in a hidden tab, so hidden matches are dropped, and the first
    // of the rest is taken because Playwright refuses to wait on several.
    const seen = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();
    await signIn(stage);
    await startAtStore(stage);
    // Opening the store must not load the statistics; the tab does that.
    equal(server.received('dashboard/getdata').length, 0);
    server.fail('dashboard/getdata', 'refuse', 1);
    await tab('Thống kê');
    await press(page, 'Thử lại');
    await seen('Số bán ra theo tháng');
    await tab('Công việc');
    await tab('Thống kê');
    await shot('statistics');
    // Two requests: the refused one and its retry. Leaving the tab and coming back adds none.
    equal(server.received('dashboard/getdata').length, 2);

    await press(page, /Tồn kho theo chỉ tiêu/);
    await tab('Hình ảnh');
    await press(page, 'Tồn kho 4');
    // The fourth photo was pressed, so the viewer has to open at 4 of 6 and not at the first.
    await seen('4 / 6');
    for (const _ of ['photo', 'details']) await press(page, 'Đóng');

    await press(page, /Tổng hợp sản phẩm/);
    await page.getByPlaceholder('Tìm kiếm sản phẩm').fill('máy giặt');
    await seen('Ngành hàng : Máy giặt');
    await page.getByText('Ngành hàng : Tivi').waitFor({ state: 'detached' });
    await press(page, 'Công cụ');
    await page.getByRole('switch', { name: 'Xem dữ liệu đã nhập' }).tap();
    await shot('tools');
    await tapBeside(page);
    // With the switch on, no cell may show a bare dash. Without the exact match, any text
    // containing a hyphen would count.
    equal(await page.getByText('-', { exact: true }).count(), 0);
    await press(page, 'Đóng');

    await press(page, 'Tủ lạnh');
    await shot('share');
    server.fail('dashboard/detailbytype', 'offline', 1);
    await press(page, /Thị phần theo loại/);
    await press(page, 'Thử lại');
    await press(page, 'Đảo trưng bày');
    await press(page, 'Xem hình');
    await press(page, /^Đảo trưng bày \(4\)/);
    await shot('photos');
    await press(page, 'ĐÓNG');
    await press(page, 'Quay lại');
    await press(page, /Trưng bày Chỉ tiêu/);
    await shot('display');
    // The attempt that failed as offline is not among the received bodies, so DISPLAYSHARE stands
    // once although it was asked for twice. Looking at the photos adds no request either.
    equal(
      bodies(stage, 'dashboard/detailbytype')
        .map(({ dashboardType }) => dashboardType)
        .join(),
      'DISPLAYSHARE,DISPLAY',
    );
  }),
];
