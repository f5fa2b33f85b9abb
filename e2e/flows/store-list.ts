import { drag } from '../gallery.ts';
import { flow } from '../flow.ts';
import { signIn } from '../visit.ts';

export default [
  flow('the day in the store list', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await page.getByRole('button', { name: 'Danh sách cửa hàng' }).tap();
    await page.getByText('Nhấn "Start"').waitFor();
    await page.waitForTimeout(1200);
    await shot('start');
    await page.getByRole('button', { name: 'Start' }).tap();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Ok' }).tap();
    await page.getByText('Mã CH:HCM0001').waitFor();
    await page.waitForTimeout(1200);
    await shot('list');
    await page.getByRole('button', { name: 'Bản đồ' }).tap();
    await page.waitForTimeout(1200);
    await shot('map');
    await page.getByRole('button', { name: 'Danh sách' }).first().tap();
    await page.getByRole('button', { name: 'Ngày làm việc' }).tap();
    await page.waitForTimeout(1200);
    await shot('sheet');
  }),
];
