import { deepEqual, equal } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { answer, press, pressSwiped } from '../gallery.ts';
import { bodies, openReport, signIn } from '../visit.ts';

export default [
  flow(
    'accessories of a store are entered by type, corrected and sent, and later ones are sent separately',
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
      // What is not saved yet stays in the form.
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

      // A wrong correction stays in its field, and is not sent.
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

  flow('the information of a store is filled in, refused, kept offline, sent and read back', async (stage) => {
    const { page, context, server, shot } = stage;
    const field = (name: string) => page.getByLabel(name, { exact: true });
    const tab = (name: string) => page.getByRole('tab', { name }).tap();
    const sent = () => bodies(stage, 'shops/update/trackingstore').at(-1) as unknown as Record<string, unknown>;
    await signIn(stage, 'supervisor');
    server.fail('shops/trackingstore', 'offline', 1);
    await openReport(page, 206);
    await press(page, 'Thử lại');
    await field('Người liên hệ').fill('Lê Thị Hoà');
    await field('Số điện thoại').fill('0901');
    await shot('contact');
    await tab('Mặt bằng');
    await field('Diện tích (m²)').fill('1,250');
    await field('Mặt tiền (m)').fill('4,5');
    await press(page, /--chọn--/);
    await press(page, 'Một lầu');
    await press(page, 'Quận 1');
    await press(page, 'Phường 2');
    await shot('premises');
    await press(page, 'Gửi');
    await page.getByText('Số điện thoại sai định dạng').waitFor();
    await page.locator('input:focus').waitFor();
    await shot('refused');
    await field('Số điện thoại').fill('0901234567');
    server.fail('shops/update/trackingstore', 'offline', 1);
    await press(page, 'Gửi');
    await page.getByRole('alertdialog').waitFor();
    await shot('offline');
    await answer(page, 'Đóng');
    equal(await field('Số điện thoại').inputValue(), '0901234567');
    await press(page, 'Gửi');
    await page.getByText('Đã cập nhật thông tin cửa hàng').waitFor();
    await tab('Mặt bằng');
    equal(await field('Mặt tiền (m)').inputValue(), '4.5');
    await shot('sent');
    const { contactNameVN, contactName, storeSize, frontage, floors, regionID, phone } = sent();
    deepEqual(
      [contactNameVN, contactName, storeSize, frontage, floors, regionID, phone],
      ['Lê Thị Hoà', 'Le Thi Hoa', 1250, '4.5', 2, 2, '0901234567'],
    );

    // The same store in the form for those in charge of it, without a visit.
    const { shopName } = sent();
    await press(page, 'Quay lại');
    await press(page, /^Thông tin cửa hàng phụ trách/);
    // After scrolling far down, the user still sees the first result of a search.
    const search = page.getByPlaceholder('Tìm kiếm sản phẩm');
    const first = page.getByText('HCM0001', { exact: true });
    await first.waitFor();
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 20_000);
    await first.waitFor({ state: 'detached' });
    await search.fill('điện máy');
    await first.waitFor();
    await search.fill(String(shopName).toLowerCase());
    await shot('stores');
    await press(page, new RegExp(`^${shopName}`));
    equal(await field('Tên cửa hàng').isEditable(), false);
    equal(await field('Số điện thoại').inputValue(), '0901234567');
    await tab('Mặt bằng');
    equal(await field('Diện tích (m²)').inputValue(), '1,250');
    await page.getByRole('radio', { name: 'Có' }).tap();
    await press(page, 'Một lầu');
    await page.getByRole('dialog').getByRole('button', { name: 'Một lầu' }).tap();
    await page.getByRole('button', { name: /--chọn--/ }).waitFor();
    await shot('managed');
    await context.setOffline(true);
    await press(page, 'Gửi');
    await page.getByText(/^Không có kết nối mạng, vui lòng/).waitFor();
    await context.setOffline(false);
    await press(page, 'Gửi');
    await page.getByText('Đã cập nhật thông tin cửa hàng').waitFor();
    deepEqual([sent().shopName, sent().hasParking, sent().floors, sent().frontage], [shopName, 1, 0, '4.5']);
    await press(page, 'Quay lại');
    await page.getByText(String(shopName)).waitFor();
  }),
];
