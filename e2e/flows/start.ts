import type { Lab } from '../../src/core/shell/lab.web.ts';
import { editions } from '../../src/editions/config/editions.ts';
import { flow } from '../flow.ts';
import { answer, openGallery, press } from '../gallery.ts';
import { signIn } from '../visit.ts';

declare const lab: Lab;

export default [
  flow('every edition starts', async ({ page, open }) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    for (const { code } of Object.values(editions)) {
      await open(code);
      await page.locator('#root > *').first().waitFor();
      if (errors.length) throw new Error(`${code}: ${errors.join('\n')}`);
    }
  }),

  flow('screens that did not come with the first one are fetched again', async (stage) => {
    const { page } = stage;
    await page.route('**/routes-*.js', (route) => route.abort(), { times: 1 });
    await signIn(stage);
    await page.evaluate(() => lab.open('supportinfo'));
    await page.getByRole('heading', { name: 'Thông tin liên hệ' }).waitFor();
  }),

  flow("the browser's Back is the phone's, and stays in the application", async (stage) => {
    const { page } = stage;
    await signIn(stage);
    const sheets = (count: number) =>
      page.waitForFunction((count) => document.querySelectorAll('[role=dialog]').length === count, count);
    const home = page.getByRole('heading', { name: 'Trang chủ' });
    await press(page, 'Menu');
    await page.getByRole('button', { name: 'Đăng xuất' }).tap({ trial: true });
    await page.goBack();
    await press(page, 'Menu');
    await press(page, 'Thông tin nhân viên');
    await press(page, 'Giấy tờ tuỳ thân');
    await press(page, 'Chỉnh sửa');
    await page.getByLabel('Số CCCD', { exact: true }).last().fill('079');
    await page.goBack();
    await page.getByText('Thông tin chưa lưu sẽ mất.').waitFor();
    await answer(page, 'Thoát');
    await home.tap({ trial: true });

    await openGallery(page, 'Sheets');
    await press(page, 'Mở cửa sổ');
    await press(page, 'Danh sách');
    await sheets(2);
    await page.goBack();
    await sheets(1);
    await page.goBack();
    await sheets(0);
    await page.goBack();
    await page.goBack();
    await page.goBack();
    await home.tap({ trial: true });
  }),
];
