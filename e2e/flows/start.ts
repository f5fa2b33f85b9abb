import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { editions } from '../../src/editions/config/editions.ts';
import { flow } from '../flow.ts';
import { answer, openGallery, press } from '../gallery.ts';
import { signIn } from '../visit.ts';

declare const lab: Lab;

/**
 * Returns a function that presses the mouse's Back button. Like the browser's own button, it skips entries that
 * `page.goBack()` does not skip.
 */
async function backOf(page: Page) {
  const mouse = await page.context().newCDPSession(page);
  return () => mouse.send('Input.dispatchMouseEvent', { type: 'mouseReleased', button: 'back', x: 9, y: 9 });
}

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

  flow('a screen that is still loading shows a message, and opens later', async (stage) => {
    const { page } = stage;
    let arrive: () => void = () => undefined;
    const arrival = new Promise<void>((resolve) => {
      arrive = resolve;
    });
    await page.route('**/routes-*.js', (route) => arrival.then(() => route.continue()));
    await signIn(stage);
    await press(page, /^Danh sách cửa hàng/);
    await page.getByText('Đang tải dữ liệu, vui lòng thử lại sau').waitFor();
    await answer(page, 'Đóng');
    arrive();
    await page.waitForTimeout(2000);
    await press(page, /^Danh sách cửa hàng/);
    await page.getByRole('button', { name: 'Start' }).waitFor();
  }),

  flow('screens that failed to load are loaded again', async (stage) => {
    const { page } = stage;
    await page.route('**/routes-*.js', (route) => route.abort(), { times: 1 });
    await signIn(stage);
    await page.evaluate(() => lab.open('supportinfo'));
    await page.getByRole('heading', { name: 'Thông tin liên hệ' }).waitFor();
  }),

  flow("the browser's Back button works like that of a phone, and stays in the application", async (stage) => {
    const { page } = stage;
    await signIn(stage);
    const back = await backOf(page);
    const inFront = (title: string) => page.getByRole('heading', { name: title, exact: true }).tap({ trial: true });
    await press(page, 'Menu');
    await page.getByRole('button', { name: 'Đăng xuất' }).tap({ trial: true });
    await back();
    await press(page, 'Menu');
    await press(page, 'Thông tin nhân viên');
    await press(page, 'Giấy tờ tuỳ thân');
    await press(page, 'Chỉnh sửa');
    await page.getByLabel('Số CCCD', { exact: true }).last().fill('079');
    await back();
    await page.getByText('Thông tin chưa lưu sẽ mất.').waitFor();
    await answer(page, 'Thoát');
    await inFront('Trang chủ');

    await openGallery(page, 'Sheets');
    await press(page, 'Mở cửa sổ');
    await press(page, 'Danh sách');
    await inFront('Chọn cửa hàng');
    await back();
    await inFront('Cửa sổ');
    await back();
    await inFront('Sheets');
    for (let presses = 0; presses < 3; presses++) {
      await back();
      await page.waitForTimeout(200);
    }
    await inFront('Trang chủ');
  }),

  flow('on a wide window, Back goes back one screen in the frame, also after a reload', async (stage) => {
    const { page } = stage;
    await signIn(stage);
    await page.goto('about:blank');
    await page.setViewportSize({ width: 1200, height: 860 });
    await stage.open();
    const back = await backOf(page);
    const frame = page.frameLocator('iframe');
    const inFront = (title: string) => frame.getByRole('heading', { name: title, exact: true }).tap({ trial: true });
    const goOn = async () => {
      await frame.getByRole('button', { name: /^Lịch sử chấm công/ }).tap();
      await inFront('Lịch sử chấm công');
    };
    await goOn();
    await page.reload();
    await inFront('Trang chủ');
    await back();
    await goOn();
    for (let presses = 0; presses < 3; presses++) {
      await back();
      await page.waitForTimeout(200);
      await inFront('Trang chủ');
    }
  }),
];
