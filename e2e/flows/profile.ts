/*
 * Takes an employee through the profile, checking what each save posts and what the screen shows
 * afterwards. One flow adds identity papers and proves that the entries outlive failed sends and a
 * reload. The other changes the portrait, contacts, identity data and password in one session, so
 * its steps build on each other. Both enter through openProfile and compare the latest posted
 * record through saved.
 */
import { deepEqual, equal, match } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow, type Stage } from '../flow.ts';
import { answer, messagesClosed, press, tapBeside, type } from '../gallery.ts';
import { qrCodes, showQrCode } from '../qrCode.ts';
import { bodies, shoot, signIn, synced, until } from '../visit.ts';

/**
 * The latest save counts, since a flow can save several times. Without any save an empty record is
 * returned, so a comparison fails on undefined fields instead of throwing here.
 */
const saved = (stage: Stage) => bodies(stage, 'employee/info/save').at(-1) ?? {};

/**
 * Waiting for the name makes sure the profile is on screen before the caller goes on. The card
 * scan in the second flow changes that name, so this helper works only before it.
 */
const openProfile = async (page: Page) => {
  await press(page, 'Menu');
  await press(page, 'Thông tin nhân viên');
  await page.getByRole('heading', { name: 'Nguyễn Thị Thu Hà' }).waitFor();
};

export default [
  flow(
    'an employee adds identity papers to the profile, and the entries stay after failed sends and a reload',
    async (stage) => {
      const { page, server, shot } = stage;
      await signIn(stage);
      await openProfile(page);
      await shot('profile');

      await press(page, 'Giấy tờ tuỳ thân');
      await press(page, 'Chỉnh sửa');
      // Saving at once must list everything that is missing in one message, instead of stopping at
      // the first gap.
      await press(page, 'Lưu dữ liệu');
      await page.getByText(/- Số CCCD\n- Ngày cấp\n- Hình CCCD/).waitFor();
      await shot('missing');
      await answer(page, 'Đóng');
      await page.getByLabel('Số CCCD', { exact: true }).last().fill('079198001234');
      // Only digits are typed, and the field divides them: 15082021 is sent as 15/08/2021.
      await type(page.getByLabel('Ngày cấp: Ngày'), '15082021');
      for (let paper = 0; paper < 4; paper++) {
        await shoot(page, () => press(page, 'Chụp hình'));
        // Waits for the picture just taken, index 0 after the first shot, before the camera is
        // opened again.
        await page.getByRole('button', { name: 'Hình ảnh' }).nth(paper).waitFor();
      }
      await shot('entered');

      // Both kinds of failure must show the same alert. It has to be gone before the next round,
      // or the second wait could be met by the alert of the first.
      for (const fault of ['refuse', 'offline'] as const) {
        server.fail('employee/info/save', fault, 1);
        await press(page, 'Lưu dữ liệu');
        await page.getByRole('alert').getByText('Lỗi dữ liệu').waitFor();
        await shot(fault);
        await messagesClosed(page);
      }
      // What was entered is still there after a reload.
      await page.reload();
      await openProfile(page);
      await press(page, 'Lưu dữ liệu');
      await page.getByText('Đã lưu thông tin').waitFor();
      await page.getByRole('button', { name: 'Chỉnh sửa' }).waitFor();
      await shot('saved');
      await until(() => server.photos().length === 4);
      const record = saved(stage);
      deepEqual([record.identityCardNumber, record.identityCardDate], ['079198001234', '15/08/2021']);
      equal(JSON.parse(record.identityPhotos ?? '').length, 4);
    },
  ),

  flow('an employee changes contacts and portrait, scans the identity card and gets a new password', async (stage) => {
    const { page, server, shot } = stage;
    await showQrCode(page, qrCodes.identityCard);
    await signIn(stage);
    await openProfile(page);
    await press(page, 'Chỉnh sửa');
    await press(page, /^Tình trạng hôn nhân/);
    await page.getByRole('radio', { name: 'Đã kết hôn' }).tap();
    await page.getByText('Đã kết hôn').waitFor();
    // A portrait is sent without unfinished entries.
    server.fail('employee/info/save', 'offline', 1);
    // The first attempt is made to fail, yet the flow waits for success without pressing save
    // again.
    await press(page, 'Chụp hình');
    await shoot(page, () => answer(page, 'Máy ảnh'));
    await press(page, 'Lưu ảnh');
    await page.getByText('Đã lưu thông tin').waitFor();
    // The marital status was chosen but not saved, so the record sent with the portrait must carry
    // null for it.
    equal(saved(stage).maritalStatus, null);
    match(String(saved(stage).photo), /^\/uploaded\/\d{8}\/.+\.jpg$/);
    await messagesClosed(page);
    // Cancelling drops the unsaved choice, so the new marital status has to vanish from the page.
    await press(page, 'Hủy');
    await answer(page, 'Thoát');
    await page.getByText('Đã kết hôn').waitFor({ state: 'detached' });

    await press(page, 'Liên hệ');
    await press(page, 'Chỉnh sửa');
    // Typed without its leading zero, the number is expected as 0912345678 in the saved record.
    await type(page.getByLabel('Số điện thoại 2'), '912345678');
    // Choosing the same province again keeps the district.
    await press(page, /^Nơi ở hiện tại/);
    const places = page.getByRole('dialog');
    await places.getByRole('button', { name: /Hồ Chí Minh/ }).tap();
    await places.getByText('Quận/Huyện', { exact: true }).waitFor();
    await tapBeside(page);
    // The full label proves that the district outlasted choosing the same province. Pressing it
    // opens the places again.
    await press(page, 'Nơi ở hiện tại: Quận 1, Thành phố Hồ Chí Minh');
    // Province, district and ward are chosen in this order, since each choice leads to the list of
    // the next level.
    for (const name of [/Hồ Chí Minh/, /^Quận 3/, /^Phường/]) {
      await places.getByRole('button', { name }).first().tap();
    }
    await press(page, 'Chọn từ danh bạ');
    // Part of one number is enough to find the contact. Both of its numbers are then stored,
    // joined by a comma, not just the one that matched.
    await page.getByPlaceholder('Tìm kiếm số điện thoại').fill('0500111');
    await page.getByRole('dialog').getByRole('button', { name: /Hùng/ }).tap();
    await shot('contacts');
    await press(page, 'Lưu dữ liệu');
    await page.getByText('Đã lưu thông tin').waitFor();
    const { mobile, addressDistrict, emergencyContact } = saved(stage);
    deepEqual(
      [mobile, addressDistrict, emergencyContact],
      ['0912345678', 'Quận 3', 'Nguyễn Văn Hùng - 0500111222,Nguyễn Văn Hùng - 0500333444'],
    );

    await press(page, 'Công cụ');
    await press(page, 'Quét mã QR - CCCD');
    await page.getByText(/^079198001234/).waitFor();
    await shot('card');
    await answer(page, 'Cập nhật');
    // The name now comes from the card, where it is written without diacritics, so the heading
    // differs from the one openProfile waits for.
    await page.getByRole('heading', { name: 'Nguyen Thi Thu Ha' }).waitFor();

    await press(page, 'Tài khoản');
    await press(page, 'Đổi mật khẩu');
    // Enters the old password once and the new one twice. It is called first with a wrong old
    // password, which is refused, and then with the right one.
    const fill = async (current: string) => {
      await page.getByLabel('Mật khẩu cũ').fill(current);
      for (const name of ['Mật khẩu mới', 'Nhập lại mật khẩu mới']) {
        await page.getByLabel(name, { exact: true }).fill('quellora2');
      }
      await press(page, 'Cập nhật');
    };
    await fill('quellora0');
    await page.getByText('Mật khẩu cũ không đúng').waitFor();
    await shot('password');
    await fill('quellora1');
    await answer(page, 'Đồng ý');
    // The changed password leads back to the login form, and signing in with the new one proves
    // that the server took it over.
    await page.getByPlaceholder('Tên đăng nhập').fill('promoter');
    await page.getByPlaceholder('Mật khẩu').fill('quellora2');
    await page.getByPlaceholder('Mật khẩu').press('Enter');
    await synced(page);
  }),
];
