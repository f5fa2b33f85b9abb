/*
 * Checks that a promoter's requests survive bad connections, in two independent flows. The first
 * goes through one page from a late arrival with photo evidence to the registration of later
 * weeks; the second changes a shift and then the stores of a day. Both follow the same pattern:
 * try an incomplete or failing send, check that the entries are still there, then repeat until the
 * server's acceptance is shown. Requests whose answer was lost are sent again, so the server has
 * to accept a repeat.
 */
import { deepEqual, equal } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { answer, press, tapBeside } from '../gallery.ts';
import { bodies, loseAnswer, shoot, signIn, until } from '../visit.ts';

/**
 * Both flows use this pattern. It fixes the beginning of the message and leaves the rest open.
 */
const lost = /^Kết nối với hệ thống thất bại/;

export default [
  flow(
    'a promoter asks to arrive late, with a photo as evidence, and registers the next weeks',
    async (stage) => {
      const { page, server, shot } = stage;
      // Several days can have a section of the same name, and the first one is meant.
      const section = (name: string | RegExp) => page.getByRole('button', { name }).first();
      // The index counts from 0, so chooseWeek(2) takes the third week in the list.
      const chooseWeek = async (index: number) => {
        await section(/^Tuần/).tap();
        await page.getByRole('radio').nth(index).tap();
      };
      // The text is looked for inside the message, so the same words elsewhere on the page don't
      // count. Closing it here frees the page for the next step.
      const tell = async (text: string | RegExp) => {
        await page.getByRole('alertdialog').getByText(text).waitFor();
        await answer(page, 'Đóng');
      };
      await signIn(stage);
      await press(page, /^Lịch làm việc PG/);
      await section(/^Đi trễ, về sớm/).tap();
      // One tap adds 5 minutes, which is the figure that the section shows after the send.
      await section(/^Thêm phút: Đi trễ/).tap();
      await press(page, 'Gửi xin đi trễ');
      await tell(/^Thời gian hoặc ghi chú không được để trống/);
      await page.getByLabel('Lý do đi trễ').fill('Kẹt xe ở cầu');

      await section('Hình ảnh xác minh').tap();
      await press(page, 'Chụp hình');
      await tell('Vui lòng nhập ghi chú trước khi chụp hình');
      await page.getByPlaceholder('Ghi chú', { exact: true }).fill('Cầu đang sửa');
      await shoot(page, () => press(page, 'Chụp hình'));
      await page.getByText('Cầu đang sửa', { exact: true }).waitFor();
      await press(page, 'Gửi hình ảnh');
      await answer(page, 'Có');
      await tell('Đã gửi báo cáo');
      await page.getByRole('img', { name: 'Đã gửi' }).waitFor();
      await shot('photos');
      await tapBeside(page);

      // Without a network the entries stay, and another week does not replace this one.
      server.fail('workingplan/pg/workinglate', 'offline', 1);
      server.fail('workingplan/planbyweek/v2', 'offline', 2);
      await press(page, 'Gửi xin đi trễ');
      await answer(page, 'Có');
      await tell(lost);
      // Leaving the week is confirmed, but its replacement can't be loaded. The reason must
      // therefore still be in its field afterwards.
      await chooseWeek(2);
      await answer(page, 'Thoát');
      await page.getByRole('alert').waitFor();
      equal(await page.getByLabel('Lý do đi trễ').inputValue(), 'Kẹt xe ở cầu');
      await loseAnswer(page, 'workingplan/pg/workinglate');
      // The section must show the request as waiting after the first round already, even though
      // the answer was lost. The second round sends it once more and must be accepted.
      for (const text of [lost, 'Đã gửi yêu cầu đến quản lý']) {
        await press(page, 'Gửi xin đi trễ');
        await answer(page, 'Có');
        await tell(text);
        await section(/^Đi trễ, về sớm.*5 phút: Chờ duyệt/).waitFor();
      }
      await shot('asked');

      await chooseWeek(2);
      await page.getByText('Chọn ca làm việc').first().waitFor();
      await press(page, 'Gửi');
      await tell(/^Vui lòng chọn ca làm việc/);
      await shot('without-shift');
      await chooseWeek(3);
      // The copy fills the week with shifts, so the check for missing shifts no longer stops the
      // send. One morning shift is then turned into leave, which brings up the next check, for a
      // reason.
      await press(page, 'Sao chép tuần gần nhất');
      await answer(page, 'Có');
      await section(/^Ca sáng/).tap();
      await page.getByRole('radio', { name: 'Nghỉ phép năm' }).tap();
      await press(page, 'Gửi');
      // Behind the message, the cursor is in the field for the missing reason.
      await page.locator('textarea:focus').waitFor();
      await tell(/^Vui lòng nhập lí do nghỉ/);
      await page.getByLabel('Lý do nghỉ').fill('Về quê ăn cưới');
      server.fail('workingplan/registersave', 'refuse', 1);
      await press(page, 'Gửi');
      await answer(page, 'Có');
      await tell('Máy chủ từ chối yêu cầu');
      await loseAnswer(page, 'workingplan/registersave');
      for (const text of [lost, /^Đã lưu lịch làm việc tuần/]) {
        await press(page, 'Gửi');
        await answer(page, 'Có');
        await tell(text);
      }
      // The body of this request is a list of days, which the type of bodies() does not express,
      // hence the double cast. The first entry is the day that was changed to leave.
      const [first] = bodies(stage, 'workingplan/registersave').at(-1) as never as Record<string, unknown>[];
      deepEqual([first?.ShiftType, first?.Note], ['AL', 'Về quê ăn cưới']);
      await section(/^Nghỉ phép năm/).waitFor();
      await shot('registered');
      await press(page, 'Quay lại');
      await section(/^Lịch làm việc PG/).waitFor();
    },
    '2026-12-31 09:00',
  ),

  flow(
    'a promoter asks for another shift on a day, and still sees the request after a search',
    async (stage) => {
      const { page, server, shot } = stage;
      // A locator looks up its element at each use, so the same constant still works after the
      // sheet has been closed and opened again.
      const field = page.getByRole('textbox', { name: 'Lí do chuyển ca' });
      await signIn(stage);
      await press(page, /^Lịch làm việc trong ngày/);
      await press(page, 'Chuyển ca');
      await press(page, 'Ca chuyển');
      await page.getByRole('radio', { name: /^Hành chính/ }).tap();
      await field.fill('Cửa hàng khai trương');
      await shot('shift');
      server.fail('workingplan/changeshift', 'refuse', 1);
      await press(page, 'Gửi yêu cầu');
      await page.getByText('Máy chủ từ chối yêu cầu').waitFor();
      await answer(page, 'Đóng');
      await loseAnswer(page, 'workingplan/changeshift');
      for (const text of [lost, 'Đã gửi yêu cầu đến quản lý']) {
        await press(page, 'Gửi yêu cầu');
        await page.getByText(text).waitFor();
        await answer(page, 'Đóng');
      }
      await tapBeside(page);
      // The search changes the list of stores. The sheet opened from the result must still hold
      // the reason that was sent.
      await page.getByPlaceholder('Tìm kiếm cửa hàng').fill('HCM0001');
      await press(page, 'Chuyển ca');
      equal(await field.inputValue(), 'Cửa hàng khai trương');
      await tapBeside(page);

      // If another day fails to load, this one stays with its unsent change.
      await page.getByRole('switch').first().tap();
      server.fail('workingplan/list', 'offline', 1);
      await press(page, 'Tuần sau');
      // The move to the next week gets time to finish before its Monday is looked up. With Mondays
      // of two weeks on the page, the last one is the later.
      await page.waitForTimeout(500);
      await page.getByRole('button', { name: /^T2, / }).last().tap();
      await answer(page, 'Thoát');
      await page.getByRole('alert').waitFor();
      // The switch was turned off by the tap above. Still being off shows that the failed load did
      // not bring back the stored state.
      equal(await page.getByRole('switch').first().isChecked(), false);
      await press(page, 'Gửi');
      await answer(page, 'Ok');
      await page.getByText('Đã cập nhật lịch làm việc').waitFor();
      // The picture waits until the list has been requested more than once, as its first load
      // alone would not show that it was fetched again.
      await until(() => bodies(stage, 'workingplan/list').length > 1);
      await shot('day');
    },
    '2027-01-08 09:00',
  ),
];
