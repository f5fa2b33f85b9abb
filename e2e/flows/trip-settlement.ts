import { deepEqual, equal, match } from 'node:assert/strict';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { answer, messagesClosed, press } from '../gallery.ts';
import { bodies, shoot, signIn, until } from '../visit.ts';

declare const lab: Lab;

const pdf = (name: string) => ({ name, mimeType: 'application/pdf', buffer: Buffer.alloc(1_500_000, '%PDF') });

export default [
  flow(
    'the bills of a trip are entered and sent, and a part of its costs is carried over',
    async (stage) => {
      const { page, server, shot } = stage;
      const told = (text: string | RegExp) => page.getByText(text).first().waitFor();
      const field = (name: string) => page.getByLabel(name, { exact: true });
      /** Waits for a message, and closes it. */
      const read = async (text: string | RegExp) => {
        await page.getByRole('alertdialog').getByText(text).waitFor();
        await answer(page, 'Đóng');
      };
      const lastSent = () => bodies(stage, 'workingschedule/saveinvoice').at(-1) ?? {};
      await signIn(stage, 'supervisor');
      await page.evaluate(() => lab.open('HomeBusinessMenu'));
      await messagesClosed(page);

      // The bills of a listed trip are found in the settlement of its month.
      await page.getByRole('tab', { name: /^Đã duyệt/ }).tap();
      await press(page, 'Chứng từ');
      await told('Chi tiết chứng từ');
      await told('2026/03/12 - 2026/03/14');
      // The list is loaded again, because the settlement may have changed the trip.
      const listed = page.waitForRequest(/WorkingSchedule\/getlist/);
      await press(page, 'Quay lại');
      await listed;
      await press(page, 'Quyết toán');
      await told('Từ 04/03/2026 Đến 06/03/2026');
      await shot('month');
      await press(page, 'Xác nhận');
      await answer(page, 'Huỷ');
      await page.getByRole('tab', { name: /^Bị trả lại/ }).tap();
      // The number of bills that the trip has.
      await page.getByText('2', { exact: true }).waitFor();
      server.fail('workingschedule/tripbillsDetail', 'offline', 1);
      await press(page, 'Xác nhận');
      await read(/^Kết nối/);
      await press(page, 'Chứng từ');

      // Entries stay after a failed send, and when the user leaves the bills.
      await field('Chi phí').fill('500000');
      await field('Chi phí VAT').fill('500001');
      equal(await field('Chi phí VAT').inputValue(), '');
      await field('Chi phí VAT').fill('40000');
      await shoot(page, async () => {
        await press(page, 'Chụp hình');
        await press(page, 'Máy ảnh');
      });
      await told('Hình ảnh (3)');
      await press(page, /^Tệp PDF/);
      const choose = async () => {
        const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(page, 'Chọn tệp PDF')]);
        await chooser.setFiles([pdf('Hoá đơn khách sạn.pdf'), pdf('Phiếu thu.pdf')]);
      };
      server.fail('upload/uploadfile', 'refuse', 1);
      await choose();
      await read('Lỗi khi gửi tệp tin lên hệ thống, vui lòng thử lại sau!');
      await choose();
      await told('1.50MB, PDF tài liệu');
      await press(page, /^Liên kết/);
      await page.getByLabel('Đường dẫn hoá đơn').fill('hoadon.vn/trang');
      await press(page, 'Thêm');
      await read(/^Đường dẫn được gửi sai/);
      await page.getByLabel('Đường dẫn hoá đơn').fill('hoadon.vn/1.pdf');
      await press(page, 'Thêm');
      await told('Liên kết (1)');
      await press(page, 'Gửi Khách sạn');
      await read('Bạn chưa nhập ghi chú khi gửi Khách sạn!');
      await field('Ghi chú').fill('Chụp lại hoá đơn');
      server.fail('workingschedule/saveinvoice', 'offline', 1);
      await press(page, 'Gửi Khách sạn');
      await answer(page, 'Đồng ý');
      await read(/^Xảy ra lỗi khi cập nhật thông tin Khách sạn/);
      await told('Có thay đổi chưa gửi');
      await shot('unsent');
      await press(page, 'Quay lại');
      await press(page, 'Xác nhận');
      await told('Chứng từ có thay đổi chưa gửi: Khách sạn. Bạn có muốn tiếp tục?');
      await answer(page, 'Huỷ');
      await press(page, 'Chứng từ');
      await told('Hình ảnh (3)');
      equal(await field('Chi phí').inputValue(), '500,000');

      await press(page, 'Gửi Khách sạn');
      await answer(page, 'Đồng ý');
      await read('Cập nhật thông tin Khách sạn thành công');
      equal(await page.getByText('Có thay đổi chưa gửi').count(), 0);
      const { billFile = '', costs, costVAT, note, sendType } = lastSent();
      deepEqual([costs, costVAT, note, sendType], [500_000, 40_000, 'Chụp lại hoá đơn', 'save']);
      const files = JSON.parse(billFile) as { type: number; link: string; isSend: number }[];
      deepEqual(
        files.map(({ type, isSend }) => [type, isSend]),
        [2, 2, 0, 0, 1, 2].map((type) => [type, 1]),
      );
      // Each new file is on the server, under the path that the bill names.
      await until(() =>
        files.slice(2).every(({ link }) => server.photos().some(({ path }) => path === link.replace(/^\//, ''))),
      );
      await shot('sent');

      await press(page, 'Chuyển kỳ sau');
      await field('Chi phí chuyển kỳ sau').fill('500001');
      await read('Chi phí chuyển không được lớn hơn tổng chi phí!');
      await field('Chi phí chuyển kỳ sau').fill('200000');
      equal(await field('Chi phí tồn').inputValue(), '300,000');
      await field('Ghi chú').fill('Chờ hoá đơn');
      await press(page, 'Gửi thông tin chuyển');
      await answer(page, 'Đồng ý');
      await read('Cập nhật thông tin Khách sạn thành công');
      // After the next change, both amounts still add up to 500,000.
      await field('Chi phí tồn').fill('450000');
      equal(await field('Chi phí chuyển kỳ sau').inputValue(), '50,000');
      await shot('carried');
      const carried = bodies(stage, 'workingschedule/savenextbill').at(-1);
      deepEqual([carried?.costs, carried?.nextCosts, carried?.month, carried?.typeNext], [300_000, 200_000, 3, 'item']);

      // Costs that are dropped show the server's amount again, not the unsent one.
      await press(page, 'Quay lại');
      await field('Chi phí').fill('990000');
      await press(page, 'Bỏ quyết toán Khách sạn');
      await answer(page, 'Đồng ý');
      await read('Bỏ quyết toán thành công!');
      equal(await field('Chi phí').inputValue(), '300,000');

      // The settlement opens again at the same month and status.
      await press(page, 'Quay lại');
      await told('660,000');
      await field('Ghi chú').fill('Đủ rồi');
      await press(page, 'Xác nhận');
      await told('Bạn có chắc chắn muốn gửi xác nhận là đã gửi hết chứng từ?');
      await answer(page, 'Đồng ý');
      await read('Gửi xác nhận thành công!');
      deepEqual([lastSent().sendType, lastSent().note], ['submit', 'Đủ rồi']);

      // Actions that the list of the month does not offer are next to the bills of the trip.
      await page.getByRole('tab', { name: /^Chờ chứng từ/ }).tap();
      await page.getByRole('button', { name: 'Chứng từ' }).nth(1).tap();
      await press(page, 'Chỉnh sửa');
      await press(page, 'Chuyển kỳ sau cả chuyến');
      await read('Bạn chưa nhập ghi chú khi chuyển kỳ sau!');
      await field('Ghi chú').last().fill('Thiếu hoá đơn');
      await press(page, 'Chuyển kỳ sau cả chuyến');
      await answer(page, 'Đồng ý');
      await read('Cập nhật chuyển kỳ sau thành công!');
      await page.getByRole('tab', { name: 'Chuyển kỳ sau (1)' }).waitFor();
      match(String(bodies(stage, 'workingschedule/savenextbill').at(-1)?.note), /^Thiếu/);
    },
    '2026-03-16 09:00',
  ),
];
