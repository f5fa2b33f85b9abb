import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from '../flow.ts';
import { press } from '../gallery.ts';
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
];
