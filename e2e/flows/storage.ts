import { playCases } from '../cases.ts';
import { flow } from '../flow.ts';

export default [
  flow('only one tab of the browser can use the databases', async ({ page, context, open }) => {
    await open();
    await playCases(page, 'sqlite');
    await page.getByPlaceholder('Tên đăng nhập').fill('promoter');
    await page.getByPlaceholder('Mật khẩu').fill('quellora1');
    await page.getByPlaceholder('Mật khẩu').press('Enter');
    await page.getByRole('heading', { name: 'Trang chủ' }).waitFor();

    const second = await context.newPage();
    await second.goto(page.url());
    const notice = second.getByText('Ứng dụng đang mở ở một thẻ khác');
    await notice.waitFor();
    await playCases(page, 'sqlite');

    await page.close();
    await second.getByRole('button', { name: 'Thử lại' }).tap();
    await second.getByRole('heading', { name: 'Trang chủ' }).waitFor();
    await playCases(second, 'sqlite');
  }),
];
