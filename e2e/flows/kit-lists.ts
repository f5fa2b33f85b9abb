import { equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from '../flow.ts';
import { drag, openGallery, press } from '../gallery.ts';

const chosenTab = (page: Page) => page.locator('[role=tab][aria-selected=true]').innerText();
/** Waits until scrolling and animations have ended. */
const settled = (page: Page) => page.waitForTimeout(600);

export default [
  flow('tabs, rows and wheels follow the finger', async ({ page, open, shot }) => {
    await open();
    await openGallery(page, 'Tabs');
    await page.getByText('Điện máy Minh Anh 1', { exact: true }).waitFor();
    await drag(page, [330, 500], [60, 505]);
    await settled(page);
    equal(await chosenTab(page), 'Bình Dương (50)');
    const header = page.getByText('400 cửa hàng');
    await drag(page, [200, 700], [200, 300]);
    await settled(page);
    const folded = await header.boundingBox();
    equal((folded?.y ?? 0) < 60, true, 'the header has folded away');
    await shot('folded');
    await page.getByRole('tab', { name: 'TP. Hồ Chí Minh' }).tap();
    await page.getByText('Điện máy Minh Anh 351', { exact: true }).waitFor();
    equal(await chosenTab(page), 'TP. Hồ Chí Minh (50)');

    await openGallery(page, 'Swipe');
    const row = await page.getByText('Hình trưng bày 1').boundingBox();
    const y = row?.y ?? 0;
    await drag(page, [300, y], [270, y]);
    await settled(page);
    await drag(page, [300, y], [150, y]);
    await settled(page);
    await shot('swiped');
    await page.getByRole('button', { name: 'Xóa' }).first().tap();
    await page.getByText('Hình trưng bày 1').waitFor({ state: 'detached' });

    await openGallery(page, 'Calendar');
    const months = page.getByRole('radiogroup', { name: 'Tháng' });
    await months.scrollIntoViewIfNeeded();
    const box = await months.boundingBox();
    const x = (box?.x ?? 0) + 40;
    const middle = (box?.y ?? 0) + 110;
    const before = Number((await months.locator('[aria-checked=true]').innerText()).slice(6));
    await drag(page, [x, middle], [x, middle + (before > 6 ? 90 : -90)]);
    await settled(page);
    const after = Number((await months.locator('[aria-checked=true]').innerText()).slice(6));
    equal(after === before, false, 'the wheel has turned');
    await press(page, 'XONG');
    await page.getByText(new RegExp(`^\\d{4}-${String(after).padStart(2, '0')}-\\d\\d$`)).waitFor();
  }),

  flow('a search or a filter in a scrolled list shows its first result', async ({ page, open, shot }) => {
    await open();
    await openGallery(page, 'Products');
    const product = (code: string) => page.getByText(new RegExp(`^\\d+\\. Tivi ${code}$`));
    const seenBelowTabs = async (code: string) => {
      const tab = await page.getByRole('tab').first().boundingBox();
      const box = await product(code).boundingBox();
      equal((box?.y ?? 0) > (tab?.y ?? 0) + (tab?.height ?? 0), true, `${code} is hidden`);
    };
    const scroll = async () => {
      for (const _ of [1, 2, 3]) await drag(page, [200, 700], [200, 250]);
      await settled(page);
    };
    await product('SP00001').waitFor();
    await page.getByLabel(/^Trưng bày Tivi SP00002/).fill('3');
    await page.getByLabel(/^Trưng bày Tivi SP00001/).fill('2');
    await scroll();
    await page.getByPlaceholder('Tìm kiếm sản phẩm').fill('sp0000');
    await product('SP00009').waitFor();
    await settled(page);
    await seenBelowTabs('SP00001');
    await shot('searched');
    await page.getByPlaceholder('Tìm kiếm sản phẩm').fill('');
    await scroll();
    await press(page, 'Công cụ');
    await page.getByRole('checkbox', { name: 'Xem dữ liệu đã nhập' }).tap();
    await page.getByRole('tab', { name: 'Tivi(2)' }).waitFor();
    await settled(page);
    await seenBelowTabs('SP00001');
  }),

  flow('a field that is scrolled out of view does not pass the focus to another product', async ({ page, open }) => {
    await open();
    await openGallery(page, 'Products');
    const price = page.getByLabel('Thực bán Tivi SP00002');
    await price.tap();
    await page.mouse.move(200, 500);
    while (await price.count()) {
      await page.mouse.wheel(0, 250);
      await page.waitForTimeout(50);
    }
    await page.locator('input:focus').waitFor({ state: 'detached' });
  }),

  flow('sheets ask for a month, a period and one of thousands of stores', async ({ page, open, shot }) => {
    await open();
    await openGallery(page, 'Pick');
    const applied = page.getByText(/^.*đang xem Tháng/);
    const before = await applied.innerText();
    await press(page, /^Tháng \d+ - Năm/);
    await page.getByRole('radio', { name: 'Tháng 5' }).tap();
    await page.getByRole('button', { name: /^Tháng 5 - Năm/ }).waitFor();
    equal(await applied.innerText(), before, 'nothing is applied yet');
    await press(page, 'Áp dụng');
    await page.getByText('đang xem Tháng 5').waitFor();

    await press(page, 'Chọn thời gian');
    await press(page, 'Tháng sau');
    await press(page, /, 14 Tháng/);
    await press(page, /, 18 Tháng/);
    await shot('period');
    await press(page, 'Áp dụng');
    await page.getByText(/^\d{4}-\d\d-14 – \d{4}-\d\d-18$/).waitFor();

    await press(page, 'Chọn cửa hàng');
    await settled(page);
    await page.getByPlaceholder('Tìm kiếm').fill('dai viet 4030');
    await shot('store');
    await page.getByText('Điện máy Đại Việt 4030', { exact: true }).tap();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await press(page, 'Điện máy Đại Việt 4030');
  }),
];
