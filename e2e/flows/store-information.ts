import { deepEqual, equal } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { answer, press, pressSwiped } from '../gallery.ts';
import { bodies, openReport, signIn } from '../visit.ts';

export default [
  flow(
    'the accessories of a store are answered by type, corrected and sent, and later ones go alone',
    async (stage) => {
      const { page, server, shot } = stage;
      const field = (name: string) => page.getByLabel(name, { exact: true });
      const send = async () => {
        await press(page, 'Gửi');
        await answer(page, 'Ok');
      };
      const sent = () => {
        const [{ jsonData = '' } = {}] = bodies(stage, 'upload/uploadraw').slice(-1);
        return JSON.parse(jsonData).map(({ ItemValues, Note }: Record<string, unknown>) => [ItemValues, Note]);
      };
      await signIn(stage);
      await openReport(page, 207);
      await press(page, 'Gửi');
      await page.getByText('Vui lòng làm báo cáo sau đó thử lại.').waitFor();

      await press(page, 'Thêm');
      await press(page, 'Lưu');
      await page.getByText('Bạn chưa chọn ngành hàng!').waitFor();
      await press(page, 'Mặt tiền');
      await press(page, 'Bảng hiệu');
      await field('Chiều dài (m)').fill('2,5');
      await field('Tình trạng').fill('Mờ');
      await press(page, 'Lưu');
      await page.getByText(/^Ghi chú ngắn/).waitFor();
      await shot('refused');
      // What is not kept yet waits in the form.
      await press(page, 'Đóng');
      await page.reload();
      await openReport(page, 207);
      await press(page, 'Thêm');
      await field('Tình trạng').fill('Mờ chữ, cần sơn lại');
      await press(page, 'Lưu');
      await page.getByText('Đã lưu dữ liệu!').waitFor();
      await press(page, 'Trang thiết bị');
      await press(page, 'Kệ tivi');
      await field('Số kệ').fill('4');
      await press(page, 'Chọn ngày');
      await press(page, 'Áp dụng');
      await page.getByRole('button', { name: /^\d{4}-/ }).waitFor();
      await field('Ghi chú (Tối thiểu 5 ký tự)').fill('Kệ gỗ');
      await press(page, 'Lưu');
      await field('Số kệ').waitFor({ state: 'detached' });
      await press(page, 'Đóng');
      await page.getByRole('heading', { name: 'Trang thiết bị - Kệ tivi' }).waitFor();
      await shot('entered');

      // A correction that is wrong stays in its field, and does not travel.
      await field('Số kệ').fill('0');
      await page.getByText('* Nhập Số kệ không được bằng 0!').waitFor();
      await press(page, 'Gửi');
      await page.getByText('Nhập Số kệ không được bằng 0!').nth(1).waitFor();
      await page.locator('input:focus').waitFor();
      await shot('corrected');
      await field('Số kệ').fill('5');
      server.fail('upload/uploadraw', 'offline', 1);
      await send();
      await page.getByText('Lỗi kết nối api').waitFor();
      equal(await field('Số kệ').inputValue(), '5');
      await pressSwiped(page, page.getByRole('heading', { name: 'Mặt tiền - Bảng hiệu' }), 'Xóa');
      await field('Tình trạng').waitFor({ state: 'detached' });
      await send();
      await page.getByText('Đã gửi báo cáo').waitFor();
      equal(sent().length, 2);
      deepEqual(sent()[0], [5, 'Kệ gỗ']);
      equal(await field('Số kệ').isEditable(), false);
      await shot('sent');

      await press(page, 'Thêm');
      await press(page, 'Trang thiết bị');
      await press(page, 'Tủ kính');
      await press(page, /Chọn người bán/);
      await press(page, 'Cơ khí Tân Tiến');
      await press(page, /chọn năm/);
      await press(page, '2026');
      await shot('picked');
      await press(page, 'Lưu');
      await page.getByText('Đã lưu dữ liệu!').waitFor();
      await press(page, 'Đóng');
      await send();
      await page.getByText('Đã gửi báo cáo').waitFor();
      deepEqual(sent(), [
        ['Cơ khí Tân Tiến', null],
        [2026, null],
      ]);
      await shot('later');
    },
  ),
];
