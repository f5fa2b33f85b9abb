import { deepEqual, notDeepEqual } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { signIn, synced } from '../visit.ts';

declare const lab: Lab;

const press = (page: Page, text: string) => page.getByText(text, { exact: true }).last().tap();

/** What a sign-in leaves on the phone. */
const session = (page: Page) =>
  page.evaluate(async () => {
    const { keyValue, secrets } = lab.platform;
    const database = await lab.openDatabase('data_101.db');
    const tables = await database.all(`SELECT name FROM sqlite_master WHERE name = 'menulist'`);
    return {
      token: !!(await secrets.get('SESSION-TOKEN')),
      employee: !!(await keyValue.get('Employee')),
      records: Object.keys(localStorage).filter((name) => name.startsWith('store:')).length > 0,
      tables: tables.length,
    };
  });

/** The stores in the database of an employee. */
const stores = (page: Page, employeeId: number) =>
  page.evaluate(async (employeeId) => {
    const database = await lab.openDatabase(`data_${employeeId}.db`);
    return database.all('SELECT shopCode, auditDate FROM storeList');
  }, employeeId);

/** Editions that together have every design of the sign-in screen. Each line is a flow. */
const looks = [
  'tovrin dunmaro ferrox plx',
  'wexla nolwen velmar kwb',
  'myrro halbrin jorvek wendal',
  'volna bellun ardwen office zeph',
].map((codes) => codes.split(' '));

export default [
  ...looks.map((codes) =>
    flow(`the sign-in of ${codes.join(', ')} leads to the home`, async ({ page, open, shot }) => {
      for (const code of codes) {
        await open(code);
        await page.getByRole('textbox').first().fill('promoter');
        await page.getByRole('textbox').nth(1).fill('quellora1');
        for (const terms of await page.getByRole('checkbox').all()) await terms.tap();
        await shot(code);
        await page.getByRole('button', { name: /^(Đăng nhập|Sign In)$/ }).tap();
        await page.getByText('Nguyễn Thị Thu Hà').first().waitFor();
      }
    }),
  ),

  flow('a user whose session is lost signs in again by fingerprint', async (stage) => {
    const { page } = stage;
    page.on('dialog', (question) => question.accept());
    await signIn(stage);
    await page.evaluate(() => lab.platform.keyValue.clear());
    await page.reload();
    await page.getByRole('button', { name: 'Đăng nhập bằng vân tay' }).tap();
    await page.getByText('Nguyễn Thị Thu Hà').first().waitFor();
  }),

  flow('an employee signs in, stays signed in and signs out; the next one has a separate database', async (stage) => {
    const { page, open, shot } = stage;
    const home = page.getByRole('heading', { name: 'Trang chủ' });
    await open();

    await page.getByPlaceholder('Tên đăng nhập').fill('promoter');
    await page.getByPlaceholder('Mật khẩu').fill('wrong');
    await shot('form');
    await press(page, 'Đăng nhập');
    await page.getByText('Tên đăng nhập hoặc mật khẩu không đúng').waitFor();
    await shot('refused');

    await page.getByPlaceholder('Mật khẩu').fill('quellora1');
    await page.getByPlaceholder('Mật khẩu').press('Enter');
    await home.waitFor();
    await page.getByText('Kế hoạch tuần').waitFor();
    await page.reload();
    await home.waitFor();
    await synced(page);
    const own = await stores(page, 101);
    deepEqual(await session(page), { token: true, employee: true, records: true, tables: 1 });

    await page.getByRole('button', { name: 'Menu' }).tap();
    await page.getByText('Nguyễn Thị Thu Hà').waitFor();
    await press(page, 'Đăng xuất');
    await press(page, 'Có');
    await page.getByPlaceholder('Mật khẩu').waitFor();
    deepEqual(await session(page), { token: false, employee: false, records: false, tables: 1 });

    await signIn(stage, 'supervisor');
    notDeepEqual(await stores(page, 102), own);
    deepEqual(await stores(page, 101), own);
  }),

  flow('a user who has forgotten the password gets instructions by mail', async ({ page, open, shot }) => {
    await open();
    await page.getByPlaceholder('Tên đăng nhập').fill('promoter');
    await press(page, 'Lấy lại mật khẩu ?');
    await press(page, 'Gửi yêu cầu');
    await page.getByText('Bạn chưa nhập email!').waitFor();
    await press(page, 'Đóng');
    await page.getByPlaceholder('Nhập địa chỉ email của bạn').fill('ha@mail.example');
    await shot('form');
    await press(page, 'Gửi yêu cầu');
    await page.getByText('Hướng dẫn đặt lại mật khẩu đã được gửi đến email của bạn').waitFor();
    await press(page, 'Đóng');
    await page.getByPlaceholder('Mật khẩu').waitFor();
  }),

  flow('after a password that expires soon is changed, only the new one is accepted', async ({ page, open, shot }) => {
    const signInWith = async (password: string) => {
      await page.getByPlaceholder('Tên đăng nhập').fill('office');
      await page.getByPlaceholder('Mật khẩu').fill(password);
      await press(page, 'Đăng nhập');
    };
    const home = page.getByRole('heading', { name: 'Trang chủ' });
    await open();
    await signInWith('quellora1');
    await home.waitFor();
    await page.reload();

    await page.getByText(/Mật khẩu của bạn còn [45] ngày nữa là hết hạn/).waitFor();
    // A field that gets the focus while the sheet slides in would scroll the page.
    await page.waitForTimeout(400);
    await page.getByLabel('Mật khẩu cũ').fill('quellora1');
    await page.getByLabel('Mật khẩu mới', { exact: true }).fill('Quellora-2');
    await page.getByLabel('Xác nhận mật khẩu mới').fill('Quellora-2');
    await shot('sheet');
    await press(page, 'Xác nhận');
    await press(page, 'Đồng ý');

    await signInWith('quellora1');
    await page.getByText('Tên đăng nhập hoặc mật khẩu không đúng').waitFor();
    await signInWith('Quellora-2');
    await home.waitFor();
  }),
];
