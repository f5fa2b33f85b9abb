import { deepEqual, equal, match } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { answer, messagesClosed, press } from '../gallery.ts';
import { pick } from '../photos.ts';
import { bodies, shoot, signIn, until } from '../visit.ts';

declare const lab: Lab;

const askFor = async (page: Page, leave: string) => {
  await press(page, 'Menu');
  await press(page, 'Thông tin nhân viên');
  await press(page, 'Công cụ');
  await press(page, leave);
  await page.getByRole('heading', { name: leave }).waitFor();
};

const pdf = (name: string) => [{ name, mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') }];

const chooseReason = async (page: Page, reason: string) => {
  await press(page, /^Lí do: /);
  await page.getByRole('dialog').getByRole('button', { name: reason }).tap();
};
const chooseDay = async (page: Page, field: RegExp, day: RegExp) => {
  await press(page, field);
  await page.getByRole('dialog').getByRole('button', { name: day }).tap();
};

export default [
  flow(
    'an employee asks to resign with a letter, also after failed sends, and the supervisor approves',
    async (stage) => {
      const { page, server, shot } = stage;
      const refused = async (text: string, name: string) => {
        await press(page, 'Gửi yêu cầu');
        await page.getByRole('alert').getByText(text).waitFor();
        await shot(name);
        await messagesClosed(page);
      };
      await signIn(stage);
      await askFor(page, 'Xin nghỉ việc');
      await shot('empty');
      await press(page, 'Lưu ý trước khi gửi');
      await page.getByText(/^Bạn bàn giao hàng mẫu/).waitFor();
      await shot('notice');
      await answer(page, 'OK');
      await refused('Bạn chưa chọn lí do nghỉ việc!!!', 'no-reason');
      await press(page, /^Lí do: /);
      await page.getByRole('dialog').getByText('Công việc mới').waitFor();
      await shot('reasons');
      await page.getByRole('dialog').getByRole('button', { name: 'Công việc mới' }).tap();
      await refused('Bạn chưa nhập lí do chi tiết!!!', 'no-details');
      await page.getByLabel('Lí do chi tiết').last().fill('Tôi chuyển về quê từ tháng sau');
      await press(page, /^Ngày nghỉ: /);
      await shot('calendar');
      await page.getByRole('dialog').getByRole('button', { name: /, 13 / }).tap();
      await refused('Ngày nghỉ phải sau 3 ngày so với ngày hiện tại!', 'too-soon');
      await chooseDay(page, /^Ngày nghỉ: /, /, 31 /);
      await refused('Bạn chưa chụp hình/chọn file PDF đơn xin nghỉ việc!!!', 'no-letter');

      await pick(page, pdf('đơn nghỉ việc.pdf'), () => press(page, 'Chọn file PDF'));
      await page.getByText('Tên tệp tin có chứa khoảng trắng!').waitFor();
      await answer(page, 'Đóng');
      server.fail('upload/uploadfile', 'offline', 1);
      await pick(page, pdf('don-nghi-viec.pdf'), () => press(page, 'Chọn file PDF'));
      await page.getByText('Lỗi khi gửi tệp tin lên hệ thống').waitFor();
      await shot('pdf-failed');
      await answer(page, 'Đóng');
      await pick(page, pdf('don-nghi-viec.pdf'), () => press(page, 'Chọn file PDF'));
      await page.getByText('don-nghi-viec.pdf').waitFor();
      await shoot(page, () => press(page, 'Chụp hình'));
      await page.getByRole('button', { name: 'Xoá hình' }).waitFor();
      await shot('filled-in');

      // What was entered is still there after failed sends and a reload.
      for (const fault of ['refuse', 'offline'] as const) {
        server.fail('employee/update/employeeresign', fault, 1);
        await press(page, 'Gửi yêu cầu');
        await answer(page, 'Ok');
        await page.getByRole('alert').waitFor();
        await shot(fault);
        await messagesClosed(page);
      }
      await page.reload();
      await askFor(page, 'Xin nghỉ việc');
      await page.getByRole('button', { name: 'Xoá hình' }).waitFor();
      await press(page, 'Gửi yêu cầu');
      await answer(page, 'Ok');
      await page.getByText('Chờ duyệt').waitFor();
      await shot('sent');
      await until(() => server.photos().filter(({ path }) => path.endsWith('.jpg')).length === 1);
      const request = bodies(stage, 'employee/update/employeeresign').at(-1) ?? {};
      deepEqual([request.fromDate, request.notes], ['20270331', 'Tôi chuyển về quê từ tháng sau']);
      equal(JSON.parse(request.photo ?? '').length, 1);
      match(JSON.parse(request.resignFile ?? '').filePath, /^uploaded\/resign-2027-3\/.+\.pdf$/);

      const supervisor = await stage.another();
      await signIn(supervisor, 'supervisor');
      const own = supervisor.page;
      server.fail('employee/employeeresigns', 'offline', 1);
      await press(own, /^Phê duyệt nghỉ việc/);
      await own.getByText('Chưa tải được dữ liệu').waitFor();
      await supervisor.shot('not-loaded');
      await press(own, 'Thử lại');
      await own.getByText('Nhân viên : Nguyễn Thị Thu Hà').waitFor();
      await supervisor.shot('to-decide');
      const first = (name: string) => own.getByRole('button', { name, exact: true }).first();
      await first('Gửi').tap();
      await own.getByText('Bạn chưa chọn đồng ý/từ chối yêu cầu').waitFor();
      await supervisor.shot('no-choice');
      await messagesClosed(own);
      await own.getByRole('radio', { name: 'Từ chối' }).first().tap();
      await first('Gửi').tap();
      await own.getByText('Bạn chưa ghi chú lí do từ chối').waitFor();
      await supervisor.shot('no-note');
      await messagesClosed(own);
      await own.getByRole('radio', { name: 'Đồng ý' }).first().tap();
      await first('Sửa').tap();
      await own.getByRole('dialog').getByRole('button', { name: /, 30 / }).tap();
      server.fail('employee/update/employeeresign', 'refuse', 1);
      for (const outcome of ['lỗi kết nối', 'Đã gửi mail cho các phòng ban liên quan']) {
        await first('Gửi').tap();
        await answer(own, 'Ok');
        await own.getByText(outcome).waitFor();
        await supervisor.shot(outcome);
        if (outcome === 'lỗi kết nối') await messagesClosed(own);
        else await answer(own, 'Đóng');
      }
      await own.getByRole('button', { name: 'Đồng ý (2)' }).tap();
      await own.getByText('Ngày nghỉ : 2027-03-30').waitFor();
      await supervisor.shot('decided');
      await own.setViewportSize({ width: 360, height: 640 });
      await own.evaluate(() => lab.dispatch({ type: 'MODE', mode: true }));
      await own.getByRole('button', { name: 'Chưa xác nhận (1)' }).tap();
      await own.getByRole('radio', { name: 'Từ chối' }).tap();
      await supervisor.shot('small-and-dark');
      await own.getByRole('button', { name: 'Hình ảnh' }).first().tap();
      await own.getByRole('button', { name: 'Chia sẻ' }).waitFor();
      await supervisor.shot('letter');

      await press(page, 'Quay lại');
      await press(page, 'Công cụ');
      await press(page, 'Xin nghỉ việc');
      await page.getByText('Đồng ý', { exact: true }).waitFor();
      await shot('approved');
      const [opened] = await Promise.all([page.waitForEvent('popup'), press(page, 'don-nghi-viec.pdf')]);
      match(opened.url(), /^blob:/);
      equal(await page.getByRole('button', { name: 'Huỷ yêu cầu' }).count(), 0);
    },
    '2027-03-10 09:00',
  ),

  flow(
    'an employee asks for maternity leave, and withdraws the request',
    async (stage) => {
      const { page, server, shot } = stage;
      await signIn(stage);
      await page.evaluate(() => lab.dispatch({ type: 'MODE', mode: true }));
      await page.setViewportSize({ width: 360, height: 640 });
      server.fail('employee/employeematernity', 'offline', 1);
      await askFor(page, 'Xin nghỉ thai sản');
      await page.getByRole('alert').getByText('Lỗi kết nối').waitFor();
      await shot('unknown');
      await messagesClosed(page);
      await chooseReason(page, 'Sức khỏe');
      await page.getByLabel('Lí do chi tiết').last().fill('Dự sinh giữa tháng Tư');
      await chooseDay(page, /^Ngày nghỉ: /, /, 31 /);
      // The return is set to the latest possible day.
      await page.getByText('30/09/2027').waitFor();
      await press(page, /^Ngày đi làm lại: /);
      await page.getByRole('dialog').getByRole('button', { name: 'Tháng sau' }).tap();
      await page.getByRole('dialog').getByRole('button', { name: /, 1 / }).tap();
      await page.getByText('Ngày đi làm lại phải nằm trong vòng 6 tháng kể từ ngày nghỉ!').waitFor();
      await shot('too-late');
      await press(page, 'ĐÓNG');
      await shoot(page, () => press(page, 'Chụp hình'));
      await page.getByRole('button', { name: 'Xoá hình' }).waitFor();
      await shot('filled-in');
      await press(page, 'Gửi yêu cầu');
      await answer(page, 'Ok');
      await page.getByText('Chờ duyệt').waitFor();
      await shot('sent');
      server.fail('employee/update/employeematernity', 'offline', 1);
      for (const isGone of [false, true]) {
        await press(page, 'Huỷ yêu cầu');
        await answer(page, 'Ok');
        if (isGone) continue;
        await page.getByRole('alert').getByText('Lỗi kết nối!').waitFor();
        await shot('still-there');
        await messagesClosed(page);
      }
      await page.getByRole('button', { name: 'Gửi yêu cầu' }).waitFor();
      equal(await page.getByRole('button', { name: 'Xoá hình' }).count(), 0);
      await shot('withdrawn');
    },
    '2027-03-10 09:00',
  ),
];
