import { deepEqual } from 'node:assert/strict';
import { timeText } from '../../fieldserver/clock.ts';
import { flow } from '../flow.ts';
import { press, tapBeside } from '../gallery.ts';
import { bodies, signIn } from '../visit.ts';

export default [
  flow('managers see sell-in, the market, targets and the stock of a store', async (stage) => {
    const { page, server, shot } = stage;
    const title = (name: string | RegExp) =>
      page.getByRole('heading', { name }).filter({ visible: true }).first().waitFor();
    const seen = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();
    const pick = (name: string) => page.getByRole('radio', { name, exact: true }).tap();
    const search = page.getByPlaceholder('Tìm kiếm', { exact: true }).filter({ visible: true });
    const lastYear = Number(timeText().slice(0, 4)) - 1;
    await signIn(stage, 'supervisor');

    await press(page, /^Cửa hàng phụ trách/);
    await page.getByRole('button', { name: 'Xem tổng' }).first().tap();
    await seen('Cuối kì');
    await seen(/Tivi/);
    await shot('stock');
    const heading = page.getByRole('heading', { name: /\(\d+\/\d+\)$/ });
    const thisMonth = (await heading.textContent()) ?? '';
    await press(page, 'Chọn ngày');
    await pick('Tháng 2');
    await title(/\(2\/\d+\)$/);
    server.fail('dashboard/summaryssub', 'refuse', 1);
    await press(page, 'Áp dụng');
    await seen('Máy chủ từ chối yêu cầu');
    await title(thisMonth);
    await shot('stock-refused');
    for (const _ of ['stock', 'stores']) await press(page, 'Quay lại');

    await press(page, /^Chi tiết nhập hàng/);
    await press(page, /^Nhà phân phối Sài Gòn/);
    await shot('sell-in');
    await press(page, 'Chọn ngày');
    await press(page, 'Nhân viên');
    await pick(`Năm ${lastYear}`);
    await pick('Tháng 3');
    await pick('Tháng 3');
    await shot('sell-in-sheet');
    await tapBeside(page);
    await title(`Chi tiết doanh số Tháng 3 - ${lastYear}`);
    deepEqual(
      bodies(stage, 'dashboard/detailbytype').map(({ shopId, tagView }) => [shopId, tagView]),
      [
        [0, 'Dealer'],
        [0, 'Employee'],
      ],
    );
    await page.getByRole('button', { expanded: false }).first().tap();
    await page.getByRole('button', { expanded: false }).first().tap();
    await shot('sell-in-lines');
    await search.fill('khong co');
    await seen('Không có dữ liệu');
    await press(page, 'Quay lại');

    await press(page, /^Tổng quan thị trường/);
    await press(page, /^Thị phần/);
    await seen('Tuần 4');
    await shot('market');
    await press(page, 'Quay lại');

    await press(page, /^Chỉ tiêu theo đại lý/);
    await seen('Nhóm mở rộng');
    await shot('targets');
    await press(page, 'Theo ngành hàng');
    await press(page, /^Tivi/);
    await page.getByRole('dialog').getByPlaceholder('Tìm kiếm').fill('dien');
    await page.waitForTimeout(300);
    await shot('target-details');
  }),
];
