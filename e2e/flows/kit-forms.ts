import { equal } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { drag, openGallery, press, type } from '../gallery.ts';

export default [
  flow('sheets open over each other and over a modal', async ({ page, open, shot }) => {
    const answer = page.getByText(/^Trả lời/).last();
    const left = async (count: number) => {
      await page.waitForFunction((count) => document.querySelectorAll('[role=dialog]').length === count, count);
    };
    await open();
    await openGallery(page, 'Sheets');

    await press(page, 'Danh sách');
    await page.waitForTimeout(400);
    const title = await page.getByText('Chọn cửa hàng').boundingBox();
    const grip = (title?.y ?? 0) - 12;
    await drag(page, [195, grip], [195, grip + 250]);
    await left(0);
    equal(await answer.innerText(), 'Trả lời: không chọn');

    await press(page, 'Chỉ đóng bằng nút');
    await page.getByLabel('Nhập lí do').fill('đi trễ');
    await press(page, 'Mở thêm danh sách');
    await press(page, 'Cửa hàng 2');
    await left(1);
    await page.touchscreen.tap(195, 60);
    await press(page, 'Hỏi trên tấm này');
    await shot('dialog');
    await press(page, 'Đóng');
    await press(page, 'Xong');
    await left(0);
    equal(await answer.innerText(), 'Trả lời: đi trễ');

    await press(page, 'Mở cửa sổ');
    await press(page, 'Danh sách');
    await page.getByText('Chọn cửa hàng').waitFor();
    await shot('in-modal');
    // The Escape key stands for the phone's back button, which closes first the sheet, then the modal.
    await page.keyboard.press('Escape');
    await left(1);
    equal(await answer.innerText(), 'Trả lời: không chọn');
    await page.keyboard.press('Escape');
    await left(0);
  }),

  flow('Enter leads to the number in the next row, and a wrong number is cleared', async ({ page, open, shot }) => {
    await open();
    await openGallery(page, 'Numbers');
    const counts = page.getByLabel('SL');
    await type(counts.first(), '12345');
    equal(await counts.first().inputValue(), '12,345');

    // Go on beyond the rows that were rendered at first.
    for (let row = 1; row < 20; row++) {
      await page.keyboard.press('Enter');
      await page.waitForTimeout(50);
    }
    await page.keyboard.type('777');
    const row = page.getByText(/^20\. Tivi/).locator('..');
    equal(await row.getByLabel('SL').inputValue(), '777');

    // The row with the focus leaves the screen. What is typed now must not get into another row.
    await page.mouse.move(195, 500);
    for (let n = 0; n < 12; n++) await page.mouse.wheel(0, 400);
    await page.waitForFunction(() => document.activeElement?.tagName !== 'INPUT');

    const price = page.getByLabel('Giá').nth(4);
    await type(price, '1250');
    await page.keyboard.press('Enter');
    await page.getByText('Nhập số tiền không được lẻ!').waitFor();
    await shot('refused');
    equal(await price.inputValue(), '');
  }),

  flow('a refused send leads to what is missing, in a long list and in a form', async ({ page, open, shot }) => {
    const hasCursor = (label: string) =>
      page.waitForFunction((label) => document.activeElement?.getAttribute('aria-label') === label, label);
    await open();
    await openGallery(page, 'Fault');
    await press(page, 'Gửi');
    await hasCursor('Giá Tivi 170');
    await shot('list');
    // When the row comes back into view, it must not get the focus again.
    await page.mouse.move(195, 260);
    await page.mouse.wheel(0, 3000);
    await page.getByLabel('Giá Tivi 170').waitFor({ state: 'detached' });
    await page.mouse.wheel(0, -3000);
    await page.getByLabel('Giá Tivi 170').waitFor();
    await page.waitForTimeout(300);
    equal(await page.evaluate(() => document.activeElement?.tagName), 'BODY');

    for (const missing of ['Giá Tivi 170', 'Giá Tivi 340', 'Ghi chú']) {
      await press(page, 'Gửi');
      await hasCursor(missing);
      await page.keyboard.type('77');
    }
    await press(page, 'Gửi');
    await page.getByText('Chưa chọn lượng khách').waitFor();
    await shot('form');
  }),

  flow('the error of a web page does not show who the user is, and can be closed', async ({ page, open, shot }) => {
    await open();
    await openGallery(page, 'Browser');
    await page.frameLocator('iframe').getByRole('button').tap();
    await page.getByText('Trang nói: xin chào').waitFor();
    await press(page, 'Máy chủ không trả lời');
    await page.getByText('http://127.0.0.1:9/form', { exact: true }).waitFor();
    await shot('error');
    await press(page, 'Đóng');
    await press(page, 'Ok');
    await press(page, 'Trang của máy chủ');
  }),
];
