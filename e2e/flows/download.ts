/*
 * Checks the product download from both sides: one that succeeds when the user pulls the catalogue
 * down, and one that the server refuses during a reload. The first flow reads the result from the
 * screen, the second from the database in the page.
 */
import { deepEqual } from 'node:assert/strict';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { drag, messagesClosed } from '../gallery.ts';
import { signIn } from '../visit.ts';

declare const lab: Lab;

export default [
  flow('the products are downloaded again, and those of a category are searched', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await page.getByRole('button', { name: 'Menu' }).tap();
    await page.getByText('Danh sách sản phẩm').tap();
    const tile = page.getByRole('button', { name: 'Tủ lạnh' }).first();
    await tile.waitFor();
    await shot('catalogue');
    await messagesClosed(page);
    // A downward pull of 200 pixels starts the download.
    await drag(page, [200, 300], [200, 500]);
    await page.getByText('Đã đồng bộ dữ liệu sản phẩm').waitFor();
    await tile.tap();
    await page.getByText(/^1\. Tủ lạnh/).waitFor();
    await shot('category');
    // Typed without accents, "nhieu cua" must still find "nhiều cửa".
    await page.getByPlaceholder('Tìm kiếm sản phẩm').fill('nhieu cua');
    await page.getByText(/^1\. Tủ lạnh nhiều cửa/).waitFor();
    await shot('search');
    await page.getByPlaceholder('Tìm kiếm sản phẩm').fill('xyz');
    await page.getByText('Không tìm thấy sản phẩm').waitFor();
    await page.getByRole('button', { name: 'Đóng' }).last().tap();
    await tile.waitFor();
  }),

  flow('a failed download shows a message, and the phone keeps its data', async (stage) => {
    const { page, server } = stage;
    await signIn(stage);
    // Opens the database on each call, inside the page, so it also works after a reload has
    // replaced that page.
    const stores = () =>
      page.evaluate(async () => {
        const database = await lab.openDatabase('data_101.db');
        return (await database.all('SELECT shopId FROM storeList')).length;
      });
    const before = await stores();
    // Makes the comparison at the end meaningful: an empty table before and after would be equal
    // too.
    deepEqual(before > 2, true);
    server.fail('download/masterdata', 'refuse');
    await page.reload();
    await page.getByText('Lỗi đồng bộ dữ liệu').waitFor();
    deepEqual(await stores(), before);
  }),
];
