import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow, type Stage } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { findAddress } from '../trips.ts';
import { bodies, loseAnswer, signIn } from '../visit.ts';

const upload = 'workingschedule/uploadtrips';
const pick = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true }).tap();
const told = (page: Page, text: string | RegExp) => page.getByText(text).first().waitFor();

async function enterTrip({ page }: Stage) {
  const [start, end] = ['472', '125'].map((house) => `${house} Lê Lợi, Quận 1, Thành phố Hồ Chí Minh`) as [
    string,
    string,
  ];
  await press(page, /^Tỉnh đi/);
  await pick(page, 'Hà Nội');
  await press(page, /^Tỉnh đến/);
  await pick(page, 'Đồng Nai');
  await findAddress(page, 'Địa chỉ điểm đi', 0, start);
  await findAddress(page, 'Địa chỉ điểm đến', 0, end);
  await page.getByLabel('Ghi chú').fill('Khai trương');
  await press(page, 'Tiếp');
  const costs = {
    'Km/chuyến đi (3 Ngày - 2 Đêm)': '120',
    'Chi phí nghỉ qua đêm': '400000',
    'Chi phí ăn trưa': '150000',
    'Chi phí ăn tối': '150000',
  };
  for (const [name, cost] of Object.entries(costs)) await page.getByRole('textbox', { name }).fill(cost);
  await press(page, 'Tiếp');
}

const amountsOf = (trip: object) =>
  Object.entries(trip)
    .filter(([name]) => /^(support|totalKM|totalSupport|km)/.test(name))
    .sort();

async function send(page: Page) {
  await press(page, 'Gửi');
  await answer(page, 'Xác nhận');
}

export default [
  flow(
    'a trip is registered once, whatever becomes of its answers, and can be changed, confirmed and deleted',
    async (stage) => {
      const { page, server, shot, context } = stage;
      await signIn(stage);
      await press(page, /^Công tác/);
      await press(page, 'Đăng kí');
      await press(page, /, 24 Tháng/);
      await press(page, /, 26 Tháng/);
      await press(page, 'Áp dụng');
      await enterTrip(stage);
      await told(page, 'Tổng chi phí: 844,000 VNĐ');
      await shot('summary');

      server.fail(upload, 'refuse', 1);
      await send(page);
      await shot('refused');
      await answer(page, 'Đóng');
      await context.setOffline(true);
      await send(page);
      await told(page, /^Không có kết nối mạng/);
      await shot('offline');
      await context.setOffline(false);

      await loseAnswer(page, upload);
      await send(page);
      await told(page, /^Kết nối với hệ thống thất bại/);
      await answer(page, 'Đóng');
      await send(page);
      await told(page, 'Cập nhật thành công');
      await answer(page, 'Đóng');
      await page.getByRole('tab', { name: 'Chờ duyệt (2)' }).waitFor();
      await shot('sent');

      // A change of nothing changes nothing. Until the list tells of it, no other trip is planned.
      await press(page, 'Cập nhật');
      await press(page, 'Tiếp');
      await press(page, 'Tiếp');
      server.fail('WorkingSchedule/getlist', 'offline', 1);
      await send(page);
      await told(page, 'Cập nhật thành công');
      await answer(page, 'Đóng');
      await told(page, /^Kết nối với hệ thống thất bại/);
      await answer(page, 'Đóng');
      await told(page, 'Chưa tải được dữ liệu');
      equal(await page.getByRole('button', { name: 'Đăng kí' }).count(), 0);
      await shot('no-list');
      await press(page, 'Thử lại');
      await page.getByRole('button', { name: 'Đăng kí' }).waitFor();
      const [refused, lost, arrived, changed] = bodies(stage, upload).map(({ idTrip, ...trip }) => [
        idTrip,
        amountsOf(trip),
      ]);
      deepEqual([refused?.[0], lost?.[0], arrived?.[0], changed?.[0]], [undefined, undefined, 1, 1]);
      deepEqual(changed?.[1], lost?.[1]);
      // Where the phone is goes with every trip.
      equal(typeof bodies(stage, upload)[0]?.mLatitude, 'number');

      await press(page, 'Xoá');
      await told(page, 'Bạn có muốn xoá đăng kí công tác Hà Nội - Đồng Nai Từ 24/03/27 - Đến 26/03/27 không ?');
      server.fail(upload, 'refuse', 1);
      await answer(page, 'Có');
      await answer(page, 'Đóng');
      await loseAnswer(page, upload);
      await press(page, 'Xoá');
      await answer(page, 'Có');
      await page.getByRole('tab', { name: 'Chờ duyệt (1)' }).waitFor();

      await press(page, 'Kết quả');
      const reason = page.getByPlaceholder('Nhập lí do (Nếu có)');
      await reason.fill('Đã hoàn thành');
      await shot('result');
      await press(page, 'Xác nhận');
      await told(page, 'Bạn có muốn Xác nhận kết quả công tác Từ 06/03/27 - Đến 08/03/27 không ?');
      await answer(page, 'Có');
      await page.getByRole('tab', { name: 'Hoàn thành (1)', selected: true }).waitFor();
      equal(bodies(stage, upload).at(-1)?.confirmNote, 'Đã hoàn thành');
    },
    '2027-03-10 09:00',
  ),
];
