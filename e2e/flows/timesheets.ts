import { equal } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { press } from '../gallery.ts';
import { signIn } from '../visit.ts';

export default [
  flow('an employee reads the own timesheet of a month, and keeps it when another one does not come', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    await press(page, /^Bảng công của tôi/);
    const heading = page.getByRole('heading', { name: /^Bảng công của tôi/ });
    await page.getByText('Ngày tính công').waitFor();
    await shot('month');
    const opened = (await heading.textContent()) ?? '';

    server.fail('attendants/reporttimesheet', 'offline', 1);
    await press(page, 'Tìm kiếm');
    await page.getByRole('radio', { name: 'Tháng 5' }).tap();
    await shot('choice');
    equal(await heading.textContent(), 'Bảng công của tôi  Tháng 5');
    await press(page, 'Áp dụng');
    await page.getByRole('heading', { name: opened }).waitFor();
    await page.getByText('Ngày tính công').waitFor();
  }),
];
