import { deepEqual, equal } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { bodies, openReport, signIn } from '../visit.ts';

export default [
  flow('audit items keep their answers through a refusal and a sign-out, and are sent once', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    server.fail('download/audititem', 'offline', 1);
    await openReport(page, 231);
    await press(page, 'Thử lại');
    await page.getByLabel('Tên quản lý cửa hàng').fill('Chị Lan');
    await page.getByLabel('Lượt khách trong ngày').fill('1200');
    equal(await page.getByLabel('Lượt khách trong ngày').inputValue(), '1,200');
    await press(page, 'Mặt tiền');
    await press(page, 'Lối đi chính');
    await press(page, 'Có');
    await press(page, 'Có');
    await shot('open');

    server.fail('upload/uploadraw', 'refuse', 1);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByRole('alert').waitFor();
    await shot('refused');

    await press(page, 'Quay lại');
    await press(page, 'Menu');
    await press(page, 'Đăng xuất');
    await answer(page, 'Có');
    await page.getByPlaceholder('Mật khẩu').waitFor();
    await signIn(stage);
    await openReport(page, 231);
    equal(await page.getByLabel('Tên quản lý cửa hàng').inputValue(), 'Chị Lan');
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByRole('button', { name: 'Gửi', exact: true }).waitFor({ state: 'detached' });
    const [sent] = bodies(stage, 'upload/uploadraw').slice(-1);
    deepEqual(
      JSON.parse(sent?.jsonData ?? '').map(({ posmValue }: { posmValue: unknown }) => posmValue),
      ['Chị Lan', 1200, 'AISLE', null, null],
    );
    equal(await page.getByLabel('Tên quản lý cửa hàng').isEditable(), false);
    await shot('sent');
  }),
];
