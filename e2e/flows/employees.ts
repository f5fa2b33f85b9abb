/*
 * Plays a supervisor who edits employees: phone number, trial period, resignation and approval.
 * Both flows provoke refusals or lost connections, repeat the same action, and then compare the
 * last request that the server received with what was entered. The helpers at the top serve that
 * pattern: one path both sets the fault and finds the requests.
 */
import { deepEqual, equal } from 'node:assert/strict';
import { flow, type Stage } from '../flow.ts';
import { answer, messagesClosed, press } from '../gallery.ts';
import { bodies, shoot, signIn, until } from '../visit.ts';

const update = 'employee/update/employeemaintant';
/**
 * The body of this request is an array, unlike the declared type, hence the cast. The first
 * element of each is kept in order of sending, so `.at(-1)` is the latest update.
 */
const updates = (stage: Stage) => bodies(stage, update).map((sent) => (sent as never as Record<string, unknown>[])[0]);

export default [
  flow(
    'a supervisor chooses stores, corrects the data of an employee and records a resignation, despite failures',
    async (stage) => {
      const { page, server, shot } = stage;
      // Only for input that passes the checks, because it expects the question that is answered
      // with "Ok". Where a check should stop the update, the flow presses the button itself and
      // goes straight to `tell`.
      const save = async () => {
        await press(page, 'Cập nhật thông tin');
        await answer(page, 'Ok');
      };
      // Waiting for the text first ensures that the right message is closed, and closing it frees
      // the screen for the next step.
      const tell = async (text: string | RegExp) => {
        await page.getByRole('alertdialog').getByText(text).waitFor();
        await answer(page, 'Đóng');
      };
      await signIn(stage, 'supervisor');
      server.fail('employee/employeemaintant', 'offline', 1);
      await press(page, /^Nhân viên của tôi/);
      await press(page, 'Thử lại');
      await page.getByText('Mã QL00101').waitFor();
      await messagesClosed(page);
      await shot('employees');

      await press(page, /^Nguyễn Thị Thu Hà/);
      await page.getByText('Tháng này đã qua').waitFor();
      await shot('details');
      await press(page, 'Đóng');

      await page.getByPlaceholder('Tìm kiếm nhân viên').fill('thu ha');
      // The search is typed without accents. Waiting for another employee to disappear shows that
      // the list has really been filtered.
      await page.getByText('Mã QL00105').waitFor({ state: 'detached' });
      await press(page, 'Cửa hàng');
      // The index starts at 0, so this ticks the second store. The tick is awaited before the
      // filter is applied.
      await page.getByRole('checkbox').nth(1).tap();
      await page.getByRole('checkbox', { checked: true }).waitFor();
      await press(page, 'Lọc');
      await page.getByRole('radio', { name: 'Các cửa hàng đã chọn' }).tap();
      // With only the chosen stores listed, a second checkbox must no longer exist.
      await page.getByRole('checkbox').nth(1).waitFor({ state: 'detached' });
      await shot('stores');
      await press(page, 'Quay lại');
      await page.getByRole('tab', { name: 'Cửa hàng đã chọn' }).tap();
      await page.getByText('Nguyễn Thị Thu Hà - QL00101').waitFor();
      // The server has ticked this employee's store.
      await page.getByText('Võ Thanh Mai - QL00105').waitFor();
      await shot('chosen');
      await page.getByRole('tab', { name: 'DS nhân viên' }).tap();

      await press(page, 'Sửa');
      // Six digits are too few, so the form reports the format. The ten digits entered next are
      // accepted.
      await page.getByLabel('Số điện thoại').fill('091234');
      await press(page, 'Cập nhật thông tin');
      await tell('Số điện thoại không đúng định dạng');
      await page.getByLabel('Số điện thoại').fill('0912345678');
      for (const [fault, text] of [
        ['refuse', 'Máy chủ từ chối yêu cầu'],
        ['offline', /^Kết nối với hệ thống thất bại/],
      ] as const) {
        // One fault for one save: each is used up within its own round, so the save after the loop
        // reaches the server undisturbed.
        server.fail(update, fault, 1);
        await save();
        await tell(text);
      }
      await save();
      await tell('Đã cập nhật thông tin nhân viên');
      equal(updates(stage).at(-1)?.mobile, '0912345678');

      await press(page, 'Nghỉ việc');
      await press(page, 'Cập nhật thông tin');
      // Without a photo of the resignation letter nothing may be sent, so the photo is taken only
      // after this message.
      await tell('Bạn chưa chụp hình đơn xin nghỉ việc của nhân viên!');
      await shoot(page, () => press(page, 'Chụp hình'));
      await page.getByRole('button', { name: 'Hình ảnh' }).waitFor();
      await press(page, /^Nội dung nghỉ việc/);
      await page.getByRole('dialog').getByRole('button', { name: 'Sức khỏe' }).tap();
      await page.getByRole('dialog').waitFor({ state: 'detached' });
      await shot('resignation');
      server.fail('employee/update/employeeresign', 'offline', 1);
      await save();
      await tell(/^Kết nối với hệ thống thất bại/);
      await save();
      await tell('Đã gửi mail cho các phòng ban liên quan');
      const [request] = bodies(stage, 'employee/update/employeeresign').slice(-1);
      // The photo field is itself JSON text holding a list, here with one entry. If the request or
      // its photo is missing, `JSON.parse('')` throws and the flow fails.
      deepEqual([request?.employeeId, request?.confirm, JSON.parse(request?.photo ?? '').length], [101, 1, 1]);
      // The picture may arrive later than the form, so this polls. Exactly one is expected
      // although the form was sent twice.
      await until(() => server.photos().length === 1);
      await press(page, 'Quay lại');
      await page.getByText('TT làm việc: Nghỉ việc').waitFor();
      // The list shows the number corrected earlier, 0912345678, grouped as 4, 3 and 3 digits.
      await page.getByText('Số ĐT: (0912) 345 678').waitFor();
      await shot('resigned');
    },
  ),

  flow(
    'a supervisor extends the trial period of an employee, and approves a resignation',
    async (stage) => {
      const { page, server, shot } = stage;
      await signIn(stage, 'supervisor');
      await press(page, /^Nhân viên theo nhóm/);
      await page.getByRole('tab', { name: 'PG (5)' }).waitFor();
      await messagesClosed(page);
      await page.getByPlaceholder('Tìm kiếm nhân viên').fill('khanh');
      // The number in the tab follows the search: 5 before it, 1 after it.
      await page.getByRole('tab', { name: 'PG (1)' }).waitFor();
      await shot('groups');
      await press(page, /^Hồ Gia Khánh/);
      await press(page, 'Nghỉ thai sản');
      // Maternity leave needs a period, so this press must end in a message and not in an update.
      await press(page, 'Cập nhật thông tin');
      await page.getByText(/^Vui lòng chọn thời gian Từ ngày - Đến ngày "Nghỉ thai sản"/).waitFor();
      await answer(page, 'Đóng');
      await press(page, 'Thử việc');
      await press(page, /^Thử việc: Từ/);
      await press(page, 'Tháng sau');
      // The names include the weekday, which ties them to the year: 6 January 2027 is a Wednesday
      // ("Thứ 4") and the 28th a Thursday ("Thứ 5").
      for (const day of ['Thứ 4, 6', 'Thứ 5, 28']) await press(page, `${day} Tháng 1 2027`);
      await press(page, 'Áp dụng');
      await page.getByRole('dialog').waitFor({ state: 'detached' });
      await shot('trial');
      // What was entered is still there after a reload.
      await page.reload();
      await press(page, /^Nhân viên theo nhóm/);
      await press(page, /^Hồ Gia Khánh/);
      server.fail(update, 'refuse', 1);
      // The first round meets the single refusal, the second succeeds with the same input, so a
      // refusal must leave the form usable.
      for (const text of ['Máy chủ từ chối yêu cầu', 'Đã cập nhật thông tin nhân viên']) {
        await press(page, 'Cập nhật thông tin');
        await answer(page, 'Có');
        await page.getByText(text).waitFor();
        await answer(page, 'Đóng');
      }
      const { workingStatusId, fromDate, toDate } = updates(stage).at(-1) ?? {};
      // The days picked before the reload arrive as year, month and day without separators: 6
      // January becomes "20270106".
      deepEqual([workingStatusId, fromDate, toDate], [1, '20270106', '20270128']);

      await press(page, 'Phê duyệt');
      await page.getByRole('radio', { name: 'Đồng ý' }).tap();
      await shot('approval');
      await press(page, 'Gửi');
      await answer(page, 'Ok');
      await page.getByText('Đã gửi mail cho các phòng ban liên quan').waitFor();
      await answer(page, 'Đóng');
      await page.getByRole('button', { name: 'Đồng ý (2)' }).tap();
      await page.getByText('Nhân viên : Võ Thanh Mai').waitFor();
    },
    '2027-01-05 09:00',
  ),
];
