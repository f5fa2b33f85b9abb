/*
 * Plays one story of a weekly schedule from both sides: an employee prepares changes for two days
 * and sends them, then a manager decides on them, and the employee reads the decision. Both stages
 * work against the same server, so what the first half sends is what the second half finds. The
 * order is therefore fixed: the changes must be accepted before the manager signs in, and the
 * decisions must have arrived before the employee opens the schedule again. Between these points,
 * sends are made to fail on purpose, to check that nothing typed or decided is lost. The bodies
 * that the server received confirm the result.
 */
import { deepEqual, equal } from 'node:assert/strict';
import type { ScheduleChangeItem, WeeklyConfirmDay } from '../../src/storage/plans/WorkingPlanAPI.ts';
import { flow } from '../flow.ts';
import { answer, drag, messagesClosed, press, tapBeside } from '../gallery.ts';
import { bodies, loseAnswer, shoot, signIn } from '../visit.ts';

export default [
  flow(
    'an employee asks for other working hours and for leave, and the manager decides',
    async (stage) => {
      const { page, server, shot } = stage;
      await signIn(stage);
      await press(page, /^Lịch làm việc tuần/);
      // The buttons of the month are taken by position, counted from 0. So day('4') takes index 3,
      // and the sheet that opens is headed 04/03/2027. This holds as long as the first match is
      // day 1 of the month.
      const day = (number: string) =>
        page.getByRole('button', { name: /^(Cửa hàng trong ngày|Nghỉ phép)/ }).nth(Number(number) - 1);
      // The name must match exactly. Otherwise 'Tuần 9' would also find 'Tuần 9 (2)', and the
      // later wait for the title without a count would prove nothing.
      const week = (title: string) => page.getByRole('tab', { name: title, exact: true });
      await day('2').tap();
      await page.getByText('CHECKOUT (12:00)').waitFor();
      await shot('attendance');
      await tapBeside(page);

      await day('4').tap();
      await press(page, 'Thêm');
      await page.getByRole('heading', { name: 'Thứ năm, 04/03/2027' }).waitFor();
      await page
        .getByRole('button', { name: /^Thời gian/ })
        .first()
        .tap();
      await page.getByRole('radiogroup', { name: 'Giờ vào' }).getByRole('radio', { name: '09' }).tap();
      await page.getByText('09:00 - 12:00').waitFor();
      // The new time has no note yet, so this attempt must be turned down with a message. The same
      // button succeeds below, once the note is filled in.
      await press(page, 'Xác nhận');
      await page.getByText(/^Vui lòng nhập lí do thay đổi/).waitFor();
      await answer(page, 'Đóng');
      // Unconfirmed times stay during a look at the photos, and a tap beside the sheet asks before it drops them.
      await page.getByRole('tab', { name: 'Hình ảnh' }).tap();
      await page.getByRole('tab', { name: 'Cửa hàng' }).tap();
      // A tap normally lands in the middle of an element. The position moves it to a point near
      // the top, counted from the element's own top left corner.
      await page
        .getByRole('dialog')
        .getByLabel('Đóng')
        .tap({ position: { x: 195, y: 60 } });
      await answer(page, 'Nhập tiếp');
      await page.getByPlaceholder('Ghi chú...').fill('Họp giao ban');
      await shot('times');
      await press(page, 'Xác nhận');
      await page.getByText('Thêm lịch thành công').waitFor();
      await page.getByRole('tab', { name: 'Hình ảnh' }).tap();
      await page.getByPlaceholder('Ghi chú').fill('Giấy mời họp');
      await shoot(page, () => press(page, 'Chụp hình'));
      await press(page, 'Gửi hình ảnh');
      await answer(page, 'Đóng');
      await page.getByLabel('Đã gửi').waitFor();
      await shot('photos');
      await tapBeside(page);

      await day('6').tap();
      await press(page, 'Thêm');
      // A note is typed under both tabs of the same day. What is confirmed is the leave, so the
      // note 'Kiểm kê kho' must not turn up in the request that is checked below.
      await page.getByRole('tab', { name: 'Cửa hàng' }).tap();
      await page.getByPlaceholder('Ghi chú...').fill('Kiểm kê kho');
      await page.getByRole('tab', { name: 'Nghỉ' }).tap();
      await page.getByPlaceholder('Ghi chú...').fill('Em trai cưới vợ');
      await page.getByRole('radio', { name: /Nghỉ không lương/ }).tap();
      await shot('leave');
      await press(page, 'Xác nhận');
      // The number in brackets counts the changes that wait to be sent, here those of 4 and 6
      // March.
      await week('Tuần 9 (2)').waitFor();

      // Another month would drop the changes, so the user is asked first.
      await press(page, 'Tháng 3 Năm 2027');
      await page.getByRole('radio', { name: 'Tháng 4' }).tap();
      await press(page, 'Áp dụng');
      await answer(page, 'Nhập tiếp');
      await page.getByRole('button', { name: 'Tháng 3 Năm 2027' }).waitFor();
      await shot('changed');
      // After each kind of failure the title must still count 2 changes. In the last round the
      // request gets through and its answer is lost, which the employee can't tell from a failed
      // send.
      for (const how of ['offline', 'refuse', 'lost'] as const) {
        if (how === 'lost') await loseAnswer(page, 'workingplan/createPlanweekly');
        else server.fail('workingplan/createPlanweekly', how, 1);
        await press(page, 'Gửi');
        await answer(page, 'Có');
        // The message must be seen before the wait for its end. Without this line, that wait could
        // pass before the message has even appeared.
        await page.getByRole('alert').waitFor();
        await messagesClosed(page);
        await week('Tuần 9 (2)').waitFor();
      }
      // Accepted changes are not pending any more, even if the plan fails to load afterwards.
      await page.route('**/workingschedule/calendar', (route) => route.abort(), { times: 1 });
      // The slow answer leaves time to open week 10 before the success message comes.
      server.fail('workingplan/createPlanweekly', 'slow', 1);
      await press(page, 'Gửi');
      await answer(page, 'Có');
      // A user who opens another week during the send stays there.
      await week('Tuần 10').tap();
      await page.getByText('Đã gửi đề xuất thay đổi lịch làm việc').waitFor();
      await messagesClosed(page);
      // The title has lost its count, so both changes are settled, although week 10 is the one on
      // show.
      await week('Tuần 9').waitFor();
      equal(await week('Tuần 10').getAttribute('aria-selected'), 'true');
      // The last body belongs to the accepted send, which came after the three failed rounds.
      const sent = JSON.parse(
        bodies(stage, 'workingplan/createPlanweekly').at(-1)?.dataPlan ?? '',
      ) as ScheduleChangeItem[];
      // The hour '09' chosen above is sent as '09:00:00' with no shift type. The day of leave
      // carries 'UL' and a time of '00:00:00' instead.
      deepEqual(
        sent.map(({ shiftMode, workDate, shiftType, timeIn, note }) => [shiftMode, workDate, shiftType, timeIn, note]),
        [
          ['ON', '2027-03-04', null, '09:00:00', 'Họp giao ban'],
          ['OFF', '2027-03-06', 'UL', '00:00:00', 'Em trai cưới vợ'],
        ],
      );
      await press(page, 'Gửi');
      await page.getByText('Bạn chưa có yêu cầu thay đổi lịch làm việc').waitFor();
      // No entry is left, not even the reason for other times on a day that has become a day off. So leaving asks no
      // question.
      await press(page, 'Quay lại');
      await page.getByRole('button', { name: /^Lịch làm việc tuần/ }).waitFor();

      // The manager gets a page of their own, while the employee's page stays open for the end of
      // the story. Faults and received bodies still go through the first stage's server.
      const manager = await stage.another();
      await signIn(manager, 'supervisor');
      await press(manager.page, /^Xác nhận lịch làm việc tuần/);
      // Hidden matches are skipped, and the first visible one is enough, because a locator that
      // finds several elements can't be waited for.
      const seen = (text: string | RegExp) => manager.page.getByText(text).filter({ visible: true }).first().waitFor();
      // A negative number drags to the left: -130 goes from x = 330 to x = 70, and 130 goes back
      // the other way.
      const swipe = async (by: number) => {
        await messagesClosed(manager.page);
        await drag(manager.page, [200 - by, 90], [200 + by, 90]);
        // While the week is still moving, a tap only stops it.
        await manager.page.waitForTimeout(600);
      };
      await seen(/Nguyễn Thị Thu Hà/);
      await manager.shot('weeks');
      // A decision in another week is sent separately.
      await swipe(-130);
      await seen(/Võ Thanh Trúc/);
      await press(manager.page, /Võ Thanh Trúc/);
      await press(manager.page, 'Duyệt tất cả');
      await swipe(130);
      // Two presses leave 4 March without need of a reason, while the single press below leaves 6
      // March rejected. That is why the message asks for a reason for T7-06/03 alone.
      await press(manager.page, /Họp giao ban/);
      await press(manager.page, /Họp giao ban/);
      await press(manager.page, /Em trai cưới vợ/);
      await press(manager.page, 'Gửi');
      await seen('Chưa nhập lí do từ chối ngày T7-06/03');
      await manager.page.locator('textarea:focus').fill('Cửa hàng thiếu người');
      await manager.shot('explained');
      server.fail('workingplan/sr/supconfirm', 'refuse', 1);
      // The reason is checked before each send, so the second round also proves that the refusal
      // did not clear it.
      for (const text of ['Máy chủ từ chối yêu cầu', 'Đã xác nhận 2 ngày']) {
        equal(await manager.page.getByLabel('Lí do từ chối').inputValue(), 'Cửa hàng thiếu người');
        await press(manager.page, 'Gửi');
        await answer(manager.page, 'Có');
        await seen(text);
        await messagesClosed(manager.page);
      }
      // The approvals given in the other week are still unsent, so the body may hold days of week
      // 9 and no others.
      const decided = server.received('workingplan/sr/supconfirm').at(-1)?.body as WeeklyConfirmDay[];
      equal(
        decided.some(({ WeekByYear }) => WeekByYear !== 9),
        false,
      );
      // Those unsent approvals are also why leaving asks a question here. The answer keeps the
      // manager on the page to send them.
      await press(manager.page, 'Quay lại');
      await answer(manager.page, 'Nhập tiếp');
      await swipe(-130);
      await loseAnswer(manager.page, 'workingplan/sr/supconfirm');
      await press(manager.page, 'Gửi');
      await answer(manager.page, 'Có');
      await manager.page.getByRole('alert').waitFor();
      // The server has the decisions, so no request is left in this week.
      await seen('Không có dữ liệu xác nhận');
      await manager.shot('arrived');
      await press(manager.page, 'Quay lại');

      // The employee's page has been back at the menu since before the manager signed in, so
      // opening the schedule now shows the decision.
      await press(page, /^Lịch làm việc tuần/);
      await page.getByText('Không duyệt: Cửa hàng thiếu người').waitFor();
      await page.getByText('Ca hiện tại: 09:00 - 12:00').nth(1).scrollIntoViewIfNeeded();
      await shot('decided');
    },
    '2027-03-03 09:00',
  ),
];
