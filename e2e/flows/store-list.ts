import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow, type Stage } from '../flow.ts';
import { drag, press } from '../gallery.ts';
import { signIn } from '../visit.ts';

declare const lab: Lab;

const answer = (page: Page, name: string) => page.getByRole('alertdialog').getByRole('button', { name }).tap();

async function openList(stage: Stage) {
  await signIn(stage);
  await stage.page.getByRole('button', { name: /^Danh sách cửa hàng/ }).tap();
}

/** What the server was told of the working day. */
const marks = ({ server }: Stage) =>
  server
    .received('attendants/starttopwork')
    .map(({ body }) => body as Record<string, unknown>)
    .map(({ shopCode, latlong, note }) => [shopCode, latlong, note]);

const here = '10.7769,106.7009';

export default [
  flow('a day in the store list, from its start to its end', async (stage) => {
    const { page, shot } = stage;
    await openList(stage);
    await page.getByText('Ví trí hiện tại: 138 Nguyễn Huệ').waitFor();
    await shot('start');
    await press(page, 'Trở về');
    await press(page, /^Danh sách cửa hàng/);
    await press(page, 'Start');
    await answer(page, 'Ok');
    const stores = page.getByRole('button', { name: /Mã CH:HCM/ });
    await stores.first().waitFor();
    equal(await page.getByText('Khoảng cách ~ 0    Km').count(), 1);
    await shot('list');

    const search = page.getByPlaceholder('Tìm kiếm cửa hàng');
    await search.fill('sieu thi');
    await page.getByText('Tikavi').first().waitFor({ state: 'detached' });
    equal(await stores.count(), await page.getByText(/^Siêu thị/).count());
    await search.fill('không có');
    await page.getByText('Chưa có danh sách cửa hàng').waitFor();
    await search.fill('');

    await press(page, 'Bản đồ');
    await page
      .getByRole('button', { name: /^Siêu thị/ })
      .first()
      .tap();
    await stores.waitFor();
    await shot('map');
    await press(page, 'Danh sách');

    const downloads = () => stage.server.received('download/masterdata').length;
    const before = downloads();
    await drag(page, [200, 300], [200, 450]);
    await page.getByText('Đã đồng bộ dữ liệu').waitFor();
    equal(downloads(), before + 1);

    await press(page, 'Ngày làm việc');
    await page.getByText('Thông tin điểm bắt đầu').waitFor();
    await shot('day');
    await press(page, 'End');
    // Nobody was in a store today.
    await press(page, 'Xác nhận');
    await page.getByText('Bạn chưa nhập lí do không check In/Out cửa hàng').waitFor();
    await answer(page, 'Đóng');
    await page.getByPlaceholder('Nhập ghi chú ở đây').fill('Họp tại văn phòng');
    await shot('reason');
    await press(page, 'Xác nhận');
    await answer(page, 'Ok');
    await page.getByText('Hôm nay, bạn đã hoàn thành công việc của mình').waitFor();
    await press(page, 'Ngày làm việc');
    await page.getByText('Thông tin điểm kết thúc ngày làm việc').waitFor();
    equal(await page.getByRole('button', { name: 'End' }).count(), 0);
    await shot('over');
    deepEqual(marks(stage), [
      ['1', here, null],
      ['Z', here, 'Họp tại văn phòng'],
    ]);
  }),

  flow('the store list without a network', async (stage) => {
    const { page, context, server, shot } = stage;
    await openList(stage);
    await context.setOffline(true);
    await press(page, 'Start');
    await page
      .getByRole('alertdialog')
      .getByText(/^Không có kết nối mạng/)
      .waitFor();
    await shot('refused');
    await answer(page, 'Đóng');
    await context.setOffline(false);
    server.fail('attendants/starttopwork', 'error', 1);
    await press(page, 'Start');
    await answer(page, 'Ok');
    await page.getByText('Lỗi chưa thực hiện được').waitFor();
    await press(page, 'Start');
    await answer(page, 'Ok');
    await page.getByText('Mã CH:HCM0001').waitFor();
    await context.setOffline(true);
    await drag(page, [200, 300], [200, 450]);
    // The list and its buttons go on.
    await press(page, 'Ngày làm việc');
    await page.getByText('Thông tin điểm bắt đầu').waitFor();
    await press(page, 'Trở về');
    await page.getByText('Mã CH:HCM0001').tap();
  }),

  flow('the second store list asks for the day by itself', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await page.evaluate(() => lab.open('ScreenShops'));
    await page.getByText('Ví trí hiện tại: 138 Nguyễn Huệ').waitFor();
    await shot('start');
    await press(page, 'Bắt đầu');
    await answer(page, 'Ok');
    await page.getByText('Mã CH: HCM0001').waitFor();
    await page.getByPlaceholder('Tìm kiếm cửa hàng').fill('ba trung');
    await page.getByText('Mã CH: HCM0001').waitFor({ state: 'detached' });
    await press(page, 'Tải lại');
    equal(await page.getByText('Mã CH: HCM0001').count(), 0, 'the list follows its search field');
    await press(page, 'Kết thúc làm việc');
    await press(page, 'Kết thúc');
    await page.getByText('Vui lòng nhập lí do "Chưa hoàn thành chấm công"').waitFor();
    await answer(page, 'Đóng');
    await page.getByPlaceholder('Ghi chú "Chưa hoàn thành chấm công"').fill('Họp');
    await press(page, 'Quay lại');
    await press(page, 'Kết thúc làm việc');
    equal(await page.getByPlaceholder('Ghi chú "Chưa hoàn thành chấm công"').count(), 0);
    await shot('end');
  }),
];
