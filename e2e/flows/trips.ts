import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow, type Phone } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { findAddress } from '../trips.ts';
import { bodies, loseAnswer, signIn } from '../visit.ts';

const upload = 'workingschedule/uploadtrips';
const pick = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true }).tap();
const told = (page: Page, text: string | RegExp) => page.getByText(text).first().waitFor();

async function enterTrip({ page }: Phone) {
  await press(page, /^Tỉnh đi/);
  await pick(page, 'Hà Nội');
  await press(page, /^Tỉnh đến/);
  await pick(page, 'Đồng Nai');
  await findAddress(page, 'Địa chỉ điểm đi', 0, '15 Trần Phú, Hà Đông, Hà Nội');
  await findAddress(page, 'Địa chỉ điểm đến', 0, '30 Đồng Khởi, Biên Hoà, Đồng Nai');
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
    'a trip is registered once although answers are lost, and can be changed, confirmed and deleted',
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

      // An update without a change keeps all amounts. Until the list is loaded, no other trip can be registered.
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
      const sent = bodies(stage, upload);
      const [refused, lost, arrived, changed] = sent.map(({ idTrip }) => idTrip);
      deepEqual([refused, lost, typeof arrived, changed], [undefined, undefined, 'number', arrived]);
      deepEqual(amountsOf(sent[3] ?? {}), amountsOf(sent[1] ?? {}));
      // Each request contains the position of the phone.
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
      await page.getByRole('tab', { name: 'Hoàn thành (2)', selected: true }).waitFor();
      equal(bodies(stage, upload).at(-1)?.confirmNote, 'Đã hoàn thành');
    },
    '2027-03-10 09:00',
  ),
  flow(
    'a manager decides on a trip, and the employee sees the decision',
    async (stage) => {
      const { page, shot } = stage;
      const status = (name: string) => page.getByRole('tab', { name }).tap();
      const open = () => press(page, /^Công tác/);
      const reopen = async () => {
        await press(page, 'Quay lại');
        await open();
      };
      await signIn(stage);
      await open();
      await press(page, 'Đăng kí');
      await press(page, /, 24 Tháng/);
      await press(page, /, 26 Tháng/);
      await press(page, 'Áp dụng');
      await enterTrip(stage);
      await send(page);
      await told(page, 'Đăng kí công tác thành công');
      await answer(page, 'Đóng');

      const manager = await stage.another();
      const decide = async (choice: string, reason?: string) => {
        await press(manager.page, /^Duyệt công tác/);
        await told(manager.page, 'Từ 24/03/27 - Đến 26/03/27');
        await manager.page.getByRole('button', { name: choice, exact: true }).first().tap();
        if (reason) await manager.page.getByPlaceholder('Nhập lý do').first().fill(reason);
        await manager.shot(`manager-${choice}`);
        await press(manager.page, 'Gửi');
        await answer(manager.page, 'Có');
        await told(manager.page, 'Đã ghi nhận 1 chuyến công tác');
        await manager.shot(`manager-${choice}-sent`);
        await press(manager.page, 'Quay lại');
      };
      await signIn(manager, 'supervisor');
      await decide('Từ chối', 'Cửa hàng cần người');
      await reopen();
      await status('Từ chối (2)');
      await page.getByText('Cửa hàng cần người').waitFor();
      await shot('rejected');

      await press(page, 'Cập nhật');
      await press(page, 'Tiếp');
      await press(page, 'Tiếp');
      await send(page);
      await answer(page, 'Đóng');
      await decide('Xác nhận');
      // The employee's list is older than the decision.
      await press(page, 'Xoá');
      await answer(page, 'Có');
      await told(page, /^Chuyến công tác đã được duyệt/);
      await answer(page, 'Đóng');
      await reopen();
      await status('Đã duyệt (2)');
      await told(page, 'Ghi chú: Khai trương');
      await shot('approved');
    },
    '2027-03-10 09:00',
  ),
];
