import { ok } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Phone, Stage } from '../flow.ts';
import { flow } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { synced } from '../visit.ts';

interface Home {
  edition: string;
  /** The menu item that opens a web page: on a screen of its own with `hasScreen`, otherwise in the in-app browser. */
  page?: string;
  hasScreen?: true;
  /** The tab with the menu items, if the home begins with another one. */
  tab?: string;
  /** The application asks for a fingerprint when it starts. */
  isLocked?: true;
  /** The home does not open the link of a message that is tapped while the application runs. */
  ignoresMessages?: true;
}

const web = 'Trang của tôi';

/** Each flow goes through the homes of one line. */
const homes: Home[][] = [
  [{ edition: 'myrro' }, { edition: 'office' }, { edition: 'halbrin' }],
  [{ edition: 'jorvek' }, { edition: 'kwb' }, { edition: 'wendal', ignoresMessages: true }],
  [{ edition: 'gln', page: 'Trang của GLN', hasScreen: true }, { edition: 'velmar' }],
  [
    { edition: 'volna', page: web },
    { edition: 'bellun', page: web },
  ],
  [{ edition: 'nolwen' }, { edition: 'quira' }, { edition: 'ardwen' }],
  [
    { edition: 'ferrox', isLocked: true },
    { edition: 'plx', ignoresMessages: true },
  ],
  [{ edition: 'tovrin' }, { edition: 'brannoc' }, { edition: 'dunmaro', isLocked: true }],
  [{ edition: 'lumora' }, { edition: 'rosk' }, { edition: 'zeph', tab: 'Chức năng' }],
];

/** Finds the fields by their order, because each sign-in screen names them differently. */
async function signInTo({ page, open }: Phone, edition: string) {
  await open(edition);
  const password = page.locator('input[type=password]');
  await password.waitFor();
  // One of the editions asks the user to accept its terms.
  for (const terms of await page.getByRole('checkbox').all()) await terms.tap();
  await page.locator('input').first().fill('promoter');
  await password.fill('quellora1');
  await password.press('Enter');
}

const row = (page: Page, name: string) => page.getByRole('button', { name }).first();

/** The web page shows the login name, so the application has told it who the user is. */
const identity = (page: Page) => page.frameLocator('iframe').last().getByText('promoter').waitFor();

async function leavePage(page: Page, hasScreen?: true) {
  if (hasScreen) return press(page, 'Quay lại');
  await press(page, 'Đóng');
  await answer(page, 'Ok');
}

/** Sends a message while the application is in the background, and taps its notification. */
async function tapMessage({ page, server }: Pick<Stage, 'page' | 'server'>, hyperLinks: string) {
  await page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => 'hidden' });
    const shown: { onclick?: () => void }[] = [];
    class Notification {
      static permission = 'granted';
      onclick?: () => void;
      constructor() {
        shown.push(this);
      }
    }
    Object.assign(globalThis, { shown, Notification });
  });
  server.push({ notification: { title: 'Trang mới', body: 'Mời bạn xem' }, data: { hyperLinks } });
  await page.waitForFunction(() => (globalThis as unknown as { shown: unknown[] }).shown.length);
  await page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => 'visible' });
    (globalThis as unknown as { shown: { onclick: () => void }[] }).shown[0]?.onclick();
  });
}

async function walkThrough(
  phone: Phone,
  server: Stage['server'],
  { edition, page: title = 'Kế hoạch tuần', hasScreen, isLocked, ignoresMessages, tab }: Home,
) {
  const { page, shot } = phone;
  await signInTo(phone, edition);
  if (tab) await page.getByRole('tab', { name: tab }).tap();
  await row(page, 'Danh sách cửa hàng').waitFor();
  await shot(edition);

  await row(page, title).tap();
  await identity(page);
  await leavePage(page, hasScreen);
  await row(page, 'Hình trên máy').tap();
  await press(page, 'Quay lại');

  if (!ignoresMessages) {
    await tapMessage({ page, server }, `${server.url}web/page?from=`);
    await page.frameLocator('iframe').last().getByText('Trang của bạn').waitFor();
    await press(page, 'Quay lại');
  }

  server.fail('', 'offline');
  await page.reload();
  if (isLocked) {
    // After a rejected fingerprint, the home stays covered.
    for (const answers of ['dismiss', 'accept'] as const) {
      page.once('dialog', (question) => question[answers]());
      await press(page, 'Xác thực vân tay');
    }
  }
  if (tab) await page.getByRole('tab', { name: tab }).tap();
  await row(page, 'Danh sách cửa hàng').tap({ trial: true });
  server.fail('', null);
  await press(page, 'Menu');
  await press(page, 'Đăng xuất');
  await answer(page, 'Có');
  await page.locator('input[type=password]').waitFor();
}

/** The distance between a text and the top of the window. */
const topOf = async (page: Page, text: string) =>
  (await page.getByText(text, { exact: true }).boundingBox())?.y ?? Number.NaN;

export default [
  ...homes.map((line) =>
    flow(
      `the home opens its menu items and the links in messages: ${line.map(({ edition }) => edition).join(', ')}`,
      async (stage) => {
        for (const home of line) await walkThrough(await stage.another(), stage.server, home);
      },
    ),
  ),

  flow('a home that scrolls as a whole shows all figures above its menu, also on a small phone', async (stage) => {
    const { page, shot } = stage;
    await page.setViewportSize({ width: 320, height: 568 });
    await signInTo(stage, 'velmar');
    await synced(page);
    await page.getByText('Chấm công tuần này').waitFor();
    await press(page, 'Target');
    await page.getByText('Gia dụng').waitFor();
    await shot('targets');
    ok((await topOf(page, 'Gia dụng')) < (await topOf(page, 'Chức năng')));
  }),
];
