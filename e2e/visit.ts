import type { Page } from 'playwright-core';
import type { Lab } from '../src/core/shell/lab.web.ts';
import type { Phone, Stage } from './flow.ts';
import { answer, press } from './gallery.ts';

declare const lab: Lab;

/** Waits until the home has synchronized the data. */
export const synced = (page: Page) => page.getByRole('status').getByText('Đã đồng bộ dữ liệu').last().waitFor();

/** Signs an employee in, and waits until the phone has its data. */
export async function signIn({ page, open }: Phone, login = 'promoter') {
  await open();
  await page.getByPlaceholder('Tên đăng nhập').fill(login);
  await page.getByPlaceholder('Mật khẩu').fill('quellora1');
  await page.getByPlaceholder('Mật khẩu').press('Enter');
  await synced(page);
  // The menu comes with a separate request.
  await page.waitForFunction(async () => (await (await lab.storage.Store()).all('SELECT id FROM menulist')).length);
}

/** Starts the working day of the user who has just signed in, and opens the page of a store. */
export async function startAtStore({ page }: Stage, code = 'HCM0001') {
  await press(page, /^Danh sách cửa hàng/);
  await press(page, 'Start');
  await answer(page, 'Ok');
  await page.getByText(`Mã CH:${code}`).tap();
  await page.getByRole('heading', { name: /^Báo cáo/ }).waitFor();
}

/** Opens a report at today's first store, as the menu does or with other settings. Returns the store and the day. */
export async function openReport(page: Page, reportId: number, settings?: object) {
  await page.waitForFunction(() => 'lab' in globalThis);
  return page.evaluate(
    async ([reportId, reportItem]) => {
      const database = await lab.storage.Store();
      const first = async (sql: string) => (await database.all<Record<string, unknown>>(sql))[0] ?? {};
      const shopinfo = await first("SELECT * FROM storeList WHERE shopCode LIKE 'HCM%' ORDER BY orderBy LIMIT 1");
      const menu = await first(`SELECT * FROM menulist WHERE id = ${reportId}`);
      const kpiinfo = { ...menu, reportItem: reportItem ?? menu.reportItem };
      await database.run(
        `INSERT INTO workResults (shopId, shopCode, shopName, address, workDate)
       SELECT shopId, shopCode, shopName, address, auditDate FROM storeList AS store
       WHERE shopId = ?1 AND NOT EXISTS (SELECT 1 FROM workResults WHERE shopId = ?1 AND workDate = store.auditDate)`,
        [Number(shopinfo.shopId)],
      );
      const workinfo = await first(
        `SELECT * FROM workResults WHERE shopId = ${shopinfo.shopId} ORDER BY workDate DESC`,
      );
      lab.dispatch({ type: 'SELECT_SHOP', shopinfo });
      lab.dispatch({ type: 'SET_WORKINFO', workinfo });
      lab.dispatch({ type: 'SET_KPIINFO', kpiinfo });
      await lab.open(String(menu.pageName), { menuitem: kpiinfo });
      return { shopId: Number(workinfo.shopId), workDate: Number(workinfo.workDate) };
    },
    [reportId, settings && JSON.stringify(settings)] as const,
  );
}

/** Sends the application to the background and back. */
export const leaveAndReturn = (page: Page) =>
  page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => state });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

/** Takes a photo with the camera that a button opens. */
export async function shoot(page: Page, open: () => Promise<void>) {
  await open();
  const shutter = page.getByRole('button', { name: 'Chụp', exact: true });
  await shutter.tap();
  await shutter.waitFor({ state: 'detached' });
}

/** The bodies of the requests whose path begins with `path`. */
export const bodies = ({ server }: Stage, path: string) =>
  server.received(path).map(({ body }) => body as Record<string, string>);

/** The server gets the next request to a path, but its answer is lost. */
export const loseAnswer = (page: Page, path: string) =>
  page.route(`**/${path}`, (route) => route.fetch().then(() => route.abort()), { times: 1 });

/** Waits for a condition that the page itself does not show. */
export async function until(done: () => Promise<boolean> | boolean) {
  for (const end = Date.now() + 30_000; !(await done()); ) {
    if (Date.now() > end) throw new Error('too late');
    await new Promise((later) => setTimeout(later, 50));
  }
}
