import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { bodies, openReport, shoot, signIn } from '../visit.ts';

/** Sends from the results, which the header shows. */
const send = async (page: Page) => {
  await press(page, 'Gửi');
  await press(page, 'Gửi báo cáo');
};

export default [
  flow('advertising material installed in a store', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    await openReport(page, 371);
    await press(page, 'Gửi');
    await page.getByLabel('Ghi chú thêm thông tin').fill('Thiếu thang');
    await press(page, 'Gửi báo cáo');
    await page.getByText('Bạn chưa nhập dữ liệu 0').waitFor();
    await shot('refused');
    const count = (name: string) => page.getByLabel(`Số lượng lắp đặt ${name}`);
    await count('Kệ trưng bày').fill('1234');
    await page.getByRole('tab', { name: 'Vật liệu nhỏ' }).tap();
    await count('Thẻ giá').fill('6');
    await send(page);
    await page.getByText('Bạn chưa chụp hình 0').waitFor();
    await shoot(page, () => page.getByRole('button', { name: 'Chụp hình', exact: true }).first().tap());
    await page.getByRole('button', { name: /^Khu vực/ }).waitFor();
    await shot('photos');

    await page.reload();
    await openReport(page, 371);
    equal(await count('Kệ trưng bày').inputValue(), '1,234');
    await press(page, 'Gửi');
    await page.getByText('1240 đã lắp').waitFor();
    equal(await page.getByLabel('Ghi chú thêm thông tin').inputValue(), 'Thiếu thang');
    await shot('results');
    server.fail('upload/uploadraw', 'offline', 1);
    await press(page, 'Gửi báo cáo');
    await page.getByText('Lỗi kết nối api').waitFor();
    await send(page);
    await page.getByText('Đã gửi báo cáo').waitFor();
    await press(page, 'Kết quả');
    await page.getByText('Báo cáo đã gửi lên hệ thống').waitFor();
    equal(await page.getByRole('button', { name: 'Gửi báo cáo' }).count(), 0);
    await shot('sent');
    const { jsonData = '', jsonPhoto = '' } = bodies(stage, 'upload/uploadraw').at(-1) ?? {};
    const rows: Record<string, unknown>[] = JSON.parse(jsonData);
    deepEqual(
      rows.map(({ itemId, posmValue, posmNote }) => [itemId, posmValue, posmNote]),
      [
        [1, null, 'Thiếu thang'],
        [3, 1234, 'Thiếu thang'],
        [2, 6, 'Thiếu thang'],
      ],
    );
    equal(JSON.parse(jsonPhoto).length, 1);
  }),

  flow('advertising material on products', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 372);
    await press(page, 'POSM trên sản phẩm');
    await page.getByPlaceholder('Nhập mã sản phẩm ngoài danh sách').fill('TOTV00521');
    await page.getByRole('button', { name: /TOTV00521/ }).tap();
    await press(page, '(1) Áp dụng');
    await page.getByRole('button', { name: 'Bỏ sản phẩm' }).waitFor();
    await shot('added');
    await send(page);
    await page.getByText('Cần ghi chú các sản phẩm không đúng chỉ tiêu trưng bày').waitFor();
    await shot('off-target');
    await press(page, 'OK');
    await page.locator('textarea:focus').fill('Đang đổi mẫu');

    await press(page, 'Gửi');
    await page.getByLabel('Nhập ghi chú', { exact: true }).fill('Chờ hàng mới');
    await shot('results');
    await press(page, 'Gửi báo cáo');
    await page.getByText('Lỗi Sản phẩm trưng bày chưa nhập POSM 1').waitFor();
    await answer(page, 'Đóng');
    await page.getByRole('button', { name: 'Thêm' }).filter({ hasText: 'Thêm' }).tap();
    const sheet = page.getByRole('dialog');
    await sheet.getByRole('button', { name: 'Thêm' }).first().tap();
    await shot('labels');
    await sheet.getByRole('button', { name: 'Đóng' }).last().tap();

    await send(page);
    await answer(page, 'Có');
    await page.getByText('Đã gửi báo cáo').waitFor();
    const [{ jsonData = '' } = {}] = bodies(stage, 'upload/uploadraw');
    const rows: Record<string, unknown>[] = JSON.parse(jsonData);
    deepEqual(
      rows.filter(({ addMore }) => addMore).map(({ displayValue, posmNote }) => [displayValue, posmNote]),
      [[1, 'Chờ hàng mới']],
    );
    equal(rows.filter(({ posmList }) => String(posmList).includes('"posmValue":1')).length, 1);
    await shot('sent');
  }),

  flow('shelves and decoration of a store', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    await openReport(page, 373);
    await page.getByText('Bảng hiệu').waitFor();
    await shot('opened');
    await press(page, 'Gửi');
    await page.getByText('Bạn chưa nhập bất kì kích thước quầy kệ hay decor nào!!').waitFor();
    await page.getByRole('tab', { name: 'Quầy kệ' }).tap();
    await page.getByRole('button', { name: 'Thêm kích thước' }).first().tap();
    const sheet = page.getByRole('dialog').first();
    const add = () => sheet.getByRole('button', { name: 'Thêm', exact: true }).tap();
    await sheet.getByLabel('Dài').fill('1200');
    await add();
    await page.getByText('Bạn chưa nhập tên!!').waitFor();
    await sheet.getByPlaceholder('Tên kệ').fill('Kệ góc');
    await sheet.getByLabel('Rộng').fill('40');
    await add();
    await page.getByText('Kích thước bạn nhập phải nhỏ hơn 500!!').waitFor();
    await shot('refused');
    await sheet.getByLabel('Dài').fill('120');
    await add();
    await page.getByText('Số lượng hình ảnh phải lớn hơn hoặc bằng 1 tấm !(0/1)').waitFor();
    await shoot(page, async () => {
      await press(page, 'Chụp hình');
      await press(page, 'Máy ảnh');
    });
    await shot('photo');
    await add();
    await sheet.waitFor({ state: 'detached' });
    await page.getByText('Kệ góc').waitFor();
    await shot('entered');

    server.fail('', 'offline');
    await page.reload();
    await openReport(page, 373);
    await page.getByRole('tab', { name: 'Quầy kệ' }).tap();
    await page.getByText('Dài 120 Rộng 40 Cao 0 cm').waitFor();
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Lỗi kết nối api').waitFor();
    server.fail('', null);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Đã gửi báo cáo').waitFor();
    await shot('sent');
    const [{ jsonData = '', jsonPhoto = '' } = {}, ...more] = bodies(stage, 'upload/uploadraw').slice(-1);
    const [shelf, ...others] = JSON.parse(jsonData);
    const [pattern, entry] = JSON.parse(shelf.template);
    const [photo] = JSON.parse(jsonPhoto);
    deepEqual([others.length, more.length, pattern.guiId], [0, 0, null]);
    deepEqual([entry.newName, entry.value, entry.guiId], ['Kệ góc', [120, 40, null], photo.guid]);
  }),
];
