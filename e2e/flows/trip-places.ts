import { equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow, type Stage } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { signIn } from '../visit.ts';

declare const lab: Lab;

const chooseDays = async (page: Page, from: number, to: number) => {
  for (const day of [from, to]) {
    await page
      .getByRole('dialog')
      .getByRole('button', { name: new RegExp(`\\b${day}\\b`) })
      .last()
      .tap();
  }
  await press(page, 'Áp dụng');
};
const pick = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name, exact: true }).tap();

async function findAddress(page: Page, field: string, words: string) {
  await page.getByLabel(field, { exact: true }).fill(words);
  await page.getByRole('group').filter({ hasText: field }).getByRole('button', { name: 'Tìm' }).tap();
  const found = page.getByRole('button', { name: new RegExp(words) }).first();
  const address = await found.textContent();
  await found.tap();
  return String(address);
}

export default [
  flow(
    'a trip between two provinces is complete before it goes on, and keeps what was entered',
    async (stage: Stage) => {
      const { page, server, shot } = stage;
      await signIn(stage);
      await press(page, /^Công tác/);
      server.fail('shops/province', 'offline', 2);
      await press(page, 'Đăng kí');
      await chooseDays(page, 24, 26);

      // The provinces come when they are asked for once more.
      await press(page, /^Tỉnh đi/);
      await page.getByText(/^Kết nối với hệ thống thất bại/).waitFor();
      await shot('no-provinces');
      await answer(page, 'Đóng');
      await press(page, /^Tỉnh đi/);
      await pick(page, 'Đồng Nai');

      await press(page, 'Tiếp');
      await page.getByText('dữ liệu: Tỉnh đến, Địa chỉ điểm đi, Địa chỉ điểm đến').waitFor();
      await answer(page, 'Đóng');
      await shot('missing');
      await press(page, /^Tỉnh đến/);
      await pick(page, 'Hà Nội');
      const start = await findAddress(page, 'Địa chỉ điểm đi', 'Nguyễn Huệ');
      await findAddress(page, 'Địa chỉ điểm đến', 'Lê Lợi');
      await press(page, 'Tiếp');
      await page.getByRole('heading', { name: /^(Chi phí|Hạn mức)/ }).waitFor();

      await press(page, 'Quay lại');
      await press(page, 'Tỉnh đi: Đồng Nai');
      await pick(page, 'Hà Nội');
      equal(await page.getByLabel('Địa chỉ điểm đi', { exact: true }).inputValue(), start);
      await shot('complete');
      await press(page, 'Đóng');
      await answer(page, 'Nhập tiếp');
      await page.getByRole('button', { name: 'Tỉnh đi: Hà Nội' }).waitFor();
    },
    '2027-03-10 09:00',
  ),
];
