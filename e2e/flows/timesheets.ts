/*
 * Covers timesheets from three sides: an employee reading a month, an employee and a manager
 * handling a correction, and a supervisor confirming a day. The last two flows pass a date and
 * time to the flow helper, because the days on screen and their countdowns depend on the current
 * day. Failures are switched on at the test server just before the step that should meet them, and
 * those with a number run out by themselves. The correction flow changes roles by signing out and
 * in on the same page, so its second half depends on what the first half sent.
 */
import { equal } from 'node:assert/strict';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { answer, press, tapBeside } from '../gallery.ts';
import { shoot, signIn, until } from '../visit.ts';

declare const lab: Lab;

export default [
  flow('an employee sees the timesheet of a month, which stays if another month fails to load', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    await press(page, /^Bảng công của tôi/);
    const heading = page.getByRole('heading', { name: /^Bảng công của tôi/ });
    await page.getByText('Ngày tính công').waitFor();
    await shot('month');
    // Keeps the heading of the month that loaded, to compare with after the failed search.
    const opened = (await heading.textContent()) ?? '';

    server.fail('attendants/reporttimesheet', 'offline', 1);
    await press(page, 'Tìm kiếm');
    await page.getByRole('radio', { name: 'Tháng 5' }).tap();
    await shot('choice');
    // The heading follows the choice before it is applied. textContent keeps whitespace as it is,
    // so the two spaces before the month count here.
    equal(await heading.textContent(), 'Bảng công của tôi  Tháng 5');
    await press(page, 'Áp dụng');
    // The other month fails to load, so the heading has to return to the month whose days are
    // still shown.
    await page.getByRole('heading', { name: opened }).waitFor();
    await page.getByText('Ngày tính công').waitFor();
  }),

  flow(
    'an employee proposes a correction with evidence, and the manager finds and approves it',
    async (stage) => {
      const { page, server, shot } = stage;
      await signIn(stage);
      await press(page, /^Đề xuất chấm công/);
      // The days before the first of the month can still be corrected, too.
      await page.getByText('01/02/2027 - 01/03/2027').waitFor();
      // The flow runs on 1 March 2027, and the range reaches back to 1 February. Index 1 is the
      // second countdown, so at least two days must still be open.
      await page.getByText('Đếm ngược :').nth(1).waitFor();
      await shot('open');
      await press(page, 'Gửi đề xuất');
      await page.getByText(/^Chọn lí do trước khi gửi/).waitFor();
      await press(page, 'Chọn lí do');
      await shot('reasons');
      await page.getByRole('radio', { name: 'Lí do khác' }).tap();
      // Five letters and four spaces make 9 characters, one short of the required 10.
      await page.getByPlaceholder('Nhập lí do khác').fill('m á y h ư');
      await press(page, 'Gửi đề xuất');
      await page.getByText(/^Nhập lí do khác ít nhất 10 kí tự/).waitFor();
      await page.getByPlaceholder('Nhập lí do khác').fill('Máy hư, không chấm công ra được');
      await press(page, 'Chọn ca');
      await page.getByRole('radio', { name: /^Ca sáng/ }).tap();
      await press(page, 'Chụp hình');
      await shoot(page, () => press(page, 'Máy ảnh'));
      await shot('sheet');
      await tapBeside(page);
      await shot('filled');
      // The two failures differ: the proposal fails once, so its second sending gets through,
      // while photos keep failing until null is set. That leaves a proposal the server has and a
      // photo it lacks.
      server.fail('timesheet/confirmattendantissue', 'offline', 1);
      server.fail('upload/photos', 'offline');
      await press(page, 'Gửi đề xuất');
      await answer(page, 'Đồng ý');
      await page.getByText(/Chưa gửi được báo cáo/).waitFor();
      await press(page, 'Gửi đề xuất');
      await answer(page, 'Đồng ý');
      await page.getByText('Đã gửi đề xuất').waitFor();

      // The file of the photo is not sent yet, so the photo must stay when the screen opens again.
      await press(page, 'Quay lại');
      await press(page, /^Đề xuất chấm công/);
      await press(page, /^Chờ xác nhận/);
      await page.getByText('Hủy đề xuất').waitFor();
      server.fail('upload/photos', null);
      // Starts the upload directly instead of waiting for the app to try again. The failure has to
      // be lifted first.
      await page.evaluate(() => lab.photos.UploadController.PostFile());
      await until(() => server.photos().length === 1);

      await press(page, 'Quay lại');
      await press(page, 'Menu');
      await press(page, 'Đăng xuất');
      await answer(page, 'Có');
      await page.getByPlaceholder('Mật khẩu').waitFor();
      await signIn(stage, 'manager');
      await press(page, /^Duyệt điều chỉnh công/);
      await page.getByText('Lí do : Máy hư, không chấm công ra được').waitFor();
      await shot('waiting');
      // The promoter's card comes before a colleague's.
      const approve = page.getByRole('button', { name: 'xác nhận', exact: true }).first();
      await approve.tap();
      // Approving without a note is refused, so the first tap changes nothing.
      await page.getByText(/^Nhập ghi chú khi đồng ý/).waitFor();
      await page.getByPlaceholder('Nhập ghi chú').first().fill('Đã kiểm tra');
      // No answer comes, and both lists fail to load. The day stays with what was typed, and the decision is sent
      // again.
      server.fail('timesheet/', 'offline', 3);
      await approve.tap();
      await answer(page, 'Đồng ý');
      for (const _ of ['waiting', 'approved']) await answer(page, 'Đóng');
      await shot('away');
      // The note is not typed again: this approval passes just because the earlier text is still
      // in its field.
      await approve.tap();
      await answer(page, 'Đồng ý');
      await page.getByText('Đã duyệt đề xuất').waitFor();
      await press(page, /^Xác nhận/);
      await press(page, /Nguyễn Thị Thu Hà/);
      await page.getByText('Quản lí ghi chú : Đã kiểm tra').waitFor();
      await shot('approved');
    },
    '2027-03-01 09:00',
  ),

  flow(
    'a supervisor goes through the weeks of the promoters, and confirms a day',
    async (stage) => {
      const { page, server, shot } = stage;
      await signIn(stage, 'supervisor');
      await press(page, /^Bảng công nhân viên/);
      await page.getByText('Xem tất cả').first().waitFor();
      await shot('weeks');
      await press(page, /Bảng công nhân viên Tháng/);
      await press(page, 'Tuần 2');
      await shot('search');
      await press(page, 'Áp dụng');
      await page.getByText('Xem tất cả').first().tap();
      await page.getByText('Ngày công chuẩn: ').waitFor();
      await shot('month');
      // The button of a day begins with its date, so this is the first of the month.
      await page.getByRole('dialog').getByRole('button', { name: /^01\// }).tap();
      await page.getByText('CheckIn 08:00').waitFor();
      await press(page, 'Xác nhận');
      // A confirmation needs a shift. The refused press sends no request, as the count of 1
      // further down shows.
      await page.getByText('Bạn chưa chọn ca xác nhận').waitFor();
      await answer(page, 'Đóng');
      await page.getByRole('radio', { name: /^Ca sáng/ }).tap();
      await page.getByPlaceholder('Nhập ghi chú').fill('Chiều đi họp');
      // The month dialog is still open beneath the day and may have a close button too, so the
      // dialog is picked by its heading.
      await page
        .getByRole('dialog')
        .filter({ has: page.getByRole('heading', { name: /^Ngày / }) })
        .getByRole('button', { name: 'Đóng' })
        .tap();
      // Closing with unsaved entries asks first. The answer keeps the day open, and the shift and
      // note can be confirmed without entering them again.
      await answer(page, 'Nhập tiếp');
      await shot('day');
      await press(page, 'Xác nhận');
      await page.getByText('Ngày công chuẩn: ').waitFor();
      // After the morning shift is confirmed, the button of that day carries an S behind its date,
      // which shows that the month was updated.
      await page
        .getByRole('dialog')
        .getByRole('button', { name: /^01\/.*S/ })
        .waitFor();
      equal(server.received('timesheet/confirmday').length, 1);
      // The day has to be gone before the tap beside, so that the tap meets the month dialog.
      await page.getByRole('heading', { name: /^Ngày / }).waitFor({ state: 'detached' });
      await tapBeside(page);
      await press(page, 'Chú thích');
      await page.frameLocator('iframe').getByText('Đi trễ hoặc về sớm').waitFor();
    },
    '2027-03-10 09:00',
  ),
];
