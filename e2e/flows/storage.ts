import { playCases } from '../cases.ts';
import { flow } from '../flow.ts';

export default [
  flow('one tab of the browser keeps the databases', async ({ page, context, open }) => {
    await open();
    await playCases(page, 'sqlite');
    await page.getByPlaceholder('Tên đăng nhập').fill('promoter');
    await page.getByPlaceholder('Mật khẩu').fill('quellora1');
    await page.getByPlaceholder('Mật khẩu').press('Enter');
    const employee = page.getByText('Nguyễn Thị Thu Hà').first();
    await employee.waitFor();

    const second = await context.newPage();
    await second.goto(page.url());
    const notice = second.getByText('Ứng dụng đang mở ở một thẻ khác');
    await notice.waitFor();
    await playCases(page, 'sqlite');

    await page.close();
    await second.getByRole('button', { name: 'Thử lại' }).tap();
    await second.getByText('Nguyễn Thị Thu Hà').first().waitFor();
    await playCases(second, 'sqlite');
  }),
];
