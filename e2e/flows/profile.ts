import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from '../flow.ts';
import { answer, messagesClosed, press, type } from '../gallery.ts';
import { bodies, shoot, signIn, until } from '../visit.ts';

const openProfile = async (page: Page) => {
  await press(page, 'Menu');
  await press(page, 'Thông tin nhân viên');
  await page.getByRole('heading', { name: 'Nguyễn Thị Thu Hà' }).waitFor();
};

export default [
  flow(
    'an employee completes the profile with identity papers, also after a refusal and without a network',
    async (stage) => {
      const { page, server, shot } = stage;
      await signIn(stage);
      await openProfile(page);
      await shot('profile');

      await press(page, 'Giấy tờ tuỳ thân');
      await press(page, 'Chỉnh sửa');
      await press(page, 'Lưu dữ liệu');
      await page.getByText(/- Số CCCD\n- Ngày cấp\n- Hình CCCD/).waitFor();
      await shot('missing');
      await answer(page, 'Đóng');
      await page.getByLabel('Số CCCD', { exact: true }).last().fill('079198001234');
      await type(page.getByLabel('Ngày cấp: Ngày'), '15082021');
      await shoot(page, () => press(page, 'Chụp hình'));
      await page.getByRole('button', { name: 'Hình ảnh' }).waitFor();
      await shot('entered');

      for (const fault of ['refuse', 'offline'] as const) {
        server.fail('employee/info/save', fault, 1);
        await press(page, 'Lưu dữ liệu');
        await page.getByRole('alert').getByText('Lỗi dữ liệu').waitFor();
        await shot(fault);
        await messagesClosed(page);
      }
      // What is entered outlasts the page.
      await page.reload();
      await openProfile(page);
      await press(page, 'Lưu dữ liệu');
      await page.getByText('Đã lưu thông tin').waitFor();
      await shot('saved');
      await until(() => server.photos().length === 1);
      const record = bodies(stage, 'employee/info/save').at(-1) ?? {};
      deepEqual([record.identityCardNumber, record.identityCardDate], ['079198001234', '15/08/2021']);
      equal(JSON.parse(record.identityPhotos ?? '').length, 1);
    },
  ),
];
