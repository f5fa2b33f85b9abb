/*
 * Plays both sides of KPI scoring on a fixed date: a supervisor fills in and sends scores, then an
 * employee reads them, along with bonuses and daily results. The first flow uses one stage for
 * both people, so the supervisor has to log out before the employee signs in. Its later steps
 * depend on the points and notes sent earlier. Failures are injected at loading and at sending, to
 * check that entries are neither lost nor attached to the wrong person or day.
 */
import { equal } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { answer, hold, messagesClosed, press, tapBeside } from '../gallery.ts';
import { bodies, loseAnswer, signIn } from '../visit.ts';

export default [
  flow(
    'a supervisor scores an employee by month and by day, and the employee sees the scores',
    async (stage) => {
      const { page, server, shot } = stage;
      await signIn(stage, 'supervisor');
      await press(page, /^Chấm điểm KPI tháng/);
      await press(page, /^CH: \(HCM0001\)/);
      await shot('employees');
      await press(page, /^NV: Nguyễn/);
      await page.getByText(/^Nhân viên \(QL00101\)/).waitFor();
      await shot('sheet');
      await press(page, /^Quầy kệ/);
      // The points of a group appear on its button, so the total of 30 shows that all three taps
      // were counted.
      for (const name of [/sạch sẽ/, /bảng giá/, /sơ đồ/]) await page.getByRole('checkbox', { name }).tap();
      await page.getByRole('button', { name: 'Trưng bày (30)' }).waitFor();
      await page.getByPlaceholder('Nhập ghi chú').fill('Kệ rất đẹp');
      await press(page, /^Bán hàng/);
      await press(page, /^Kết quả so với/);
      await page.getByRole('checkbox', { name: /100%/ }).tap();
      // The two levels exclude each other. Choosing 80% after 100% replaces it, and the details
      // opened later show the lower one.
      await page.getByRole('checkbox', { name: /80%/ }).tap();
      await page.getByRole('button', { name: 'Bán hàng (30)' }).waitFor();
      await shot('scored');

      // If the sheet of another employee fails to load, the first one stays, with its own name.
      server.fail('kpi/datakpi', 'offline', 1);
      await press(page, /^Chấm điểm KPI tháng/);
      // The search is typed in lower case and still finds the name.
      await page.getByPlaceholder('Tìm kiếm').fill('lê thị');
      await press(page, /^NV: Lê Thị/);
      await answer(page, 'Thoát');
      await page.getByText('Lỗi truy cập API').waitFor();
      await page.getByText(/^Nhân viên \(QL00101\)/).waitFor();

      // The answer is lost, so the scores are sent again, with the note that was changed since.
      await loseAnswer(page, 'kpi/savescore');
      await press(page, 'Gửi');
      await answer(page, 'Xác nhận');
      await page.getByText('Lỗi truy cập API').waitFor();
      // The old error has to disappear first, so that it cannot cover the page or be mistaken for
      // the result of the second attempt.
      await messagesClosed(page);
      await press(page, /^Trưng bày/);
      await page.getByPlaceholder('Nhập ghi chú').fill('Kệ rất đẹp, đủ hàng');
      await press(page, 'Gửi');
      await answer(page, 'Xác nhận');
      await page.getByText('Đã lưu bảng điểm KPI').waitFor();
      // The sum of both groups, 30 and 30. Sending twice must not double it.
      await page.getByText('Kết quả: 60 điểm').waitFor();
      await shot('sent');
      await press(page, /^Chấm điểm KPI tháng/);
      await press(page, /^CH: \(HCM0001\)/);
      await press(page, 'Điểm: 60');
      await page.getByText('Đạt từ 80% chỉ tiêu').last().waitFor();
      await shot('points');
      // Two layers are open, the points and the list of employees beneath them, and each tap
      // closes one.
      await tapBeside(page);
      await tapBeside(page);
      await press(page, 'Quay lại');

      // Scores by day: unsent entries move to another chosen day, sent ones stay with their own.
      await press(page, /^Chấm điểm KPI ngày/);
      await press(page, /^CH: \(HCM0002\)/);
      await press(page, /^NV: Nguyễn/);
      await page.getByRole('checkbox', { name: /sạch sẽ/ }).tap();
      // Chooses another day for the scores and then closes the panel, so the checklist can be read
      // again.
      const scoreDay = async (day: RegExp) => {
        await press(page, /^Chấm điểm KPI ngày/);
        await press(page, 'Chọn ngày');
        await shot('day');
        await page.getByRole('button', { name: day }).tap();
        await tapBeside(page);
      };
      await scoreDay(/, 9 Tháng 3/);
      await page.getByText(/^Ngày 09 /).waitFor();
      await shot('redated');
      // The server accepts the scores, but the locked checklist fails to load.
      server.fail('kpi/datakpi', 'offline', 1);
      await press(page, 'Gửi');
      await answer(page, 'Xác nhận');
      // The box is checked and disabled even though reloading failed, so accepted scores are
      // locked without waiting for a fresh copy.
      await page.getByRole('checkbox', { name: /sạch sẽ/, checked: true, disabled: true }).waitFor();
      await scoreDay(/, 8 Tháng 3/);
      await page.getByText('Ngày 08/03/2027').waitFor();
      // The sent scores belong to the 9th, so on the 8th the same box must be empty again.
      await page.getByRole('checkbox', { name: /sạch sẽ/, checked: false }).waitFor();
      // Three requests in total: the monthly scores whose answer was lost, their repetition, and
      // the scores of the day.
      equal(bodies(stage, 'kpi/savescore').length, 3);
      await press(page, 'Quay lại');
      await press(page, 'Menu');
      await press(page, 'Đăng xuất');
      await answer(page, 'Có');
      await page.getByPlaceholder('Mật khẩu').waitFor();
      // The same stage now belongs to the employee, who must see the corrected note and not the
      // first one.
      await signIn(stage);
      await press(page, /^Điểm KPI của tôi/);
      await page.getByText('Quản lí: (QL00102) - Trần Quốc Bảo').first().waitFor();
      await page.getByText('Ghi chú: Kệ rất đẹp, đủ hàng').first().waitFor();
      await shot('received');
      await press(page, 'Tìm kiếm');
      const day = page.getByRole('button', { name: /, 9 Tháng 3/ });
      // The first tap starts a range and the second ends it on the same day. Only the 9th remains
      // in the list, and the 10th has to vanish.
      await day.tap();
      await shot('range');
      await day.tap();
      await page.getByText('Ngày 10/03/2027').waitFor({ state: 'detached' });
      await page.getByText('Ngày 09/03/2027').waitFor();
    },
    '2027-03-10 09:00',
  ),

  flow(
    'an employee sees the bonus and the results of a month, and compares days of two months',
    async (stage) => {
      const { page, server, shot } = stage;
      await signIn(stage);
      await press(page, 'Menu');
      await press(page, 'Thưởng KPI');
      await page.getByText('Incentive Tháng 3-2027').waitFor();
      await shot('bonus');
      await press(page, /^KPI1/);
      await page.getByText('Submitted').waitFor();
      await page
        .getByRole('button', { name: /^Thưởng/ })
        .first()
        .scrollIntoViewIfNeeded();
      await shot('bonus-end');
      await press(page, /^Thưởng/);
      await page.getByText('Theo chỉ tiêu').waitFor();
      await shot('details');
      await press(page, 'Đóng');
      // The details have to be closed completely before the months are opened over the page.
      await page.getByText('Theo chỉ tiêu').waitFor({ state: 'detached' });
      await press(page, 'Chọn ngày');
      await shot('months');
      server.fail('dashboard/incentive', 'refuse', 1);
      await press(page, /Tháng 1-2027/);
      await page.getByText('Chưa tải được dữ liệu').waitFor();
      // The refused month leaves the heading of March in place, and only the repeated choice moves
      // it to January.
      await page.getByText('Incentive Tháng 3-2027').waitFor();
      await press(page, 'Chọn ngày');
      await press(page, /Tháng 1-2027/);
      await page.getByText('Incentive Tháng 1-2027').waitFor();
      await press(page, 'Quay lại');

      await press(page, /^Kết quả KPI theo ngày/);
      await page.getByText('10/3').waitFor();
      await shot('calendar');
      await press(page, /^9\/3/);
      await page.getByText(/^Bạn đang xem KPI ngày/).waitFor();
      await press(page, /^1\. Nguyễn Thị Thu Hà/);
      await shot('day');
      await press(page, 'Đóng');
      // A plain press opens a single day, while holding starts a selection to which further
      // presses add days.
      await hold(page, /^9\/3/);
      await press(page, /^8\/3/);
      await shot('compared');
      await press(page, 'Chọn ngày');
      await page.getByRole('radio', { name: 'Tháng 2' }).tap();
      await press(page, 'Áp dụng');
      // The days chosen in March must stay selected while February is shown, so the comparison can
      // span both months.
      await press(page, /^10\/2/);
      await press(page, 'Xem');
      // All three chosen days must appear in the dialog, two from March and one from February.
      for (const day of ['9/3', '8/3', '10/2'])
        await page.getByRole('dialog').getByText(day, { exact: true }).waitFor();
      await shot('comparison');
    },
    '2027-03-10 09:00',
  ),
];
