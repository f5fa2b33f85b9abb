import type { Page } from 'playwright-core';
import { flow } from '../../e2e/flow.ts';
import { synced } from '../../e2e/visit.ts';
import { startFieldServer } from '../../fieldserver/server.ts';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { compare } from '../compare.ts';
import { frame, longestWork } from '../longestWork.ts';

declare const lab: Lab;

/** Deletes a product first, because the download only writes products again if their number differs. */
const ours = (page: Page) =>
  page.evaluate(async () => {
    const database = await lab.openDatabase('data_102.db');
    await database.run('DELETE FROM products WHERE productId = 1');
    const start = performance.now();
    if ((await lab.storage.downloadMasterData()) !== 'done') throw new Error('no download');
    return performance.now() - start;
  });

/** Only fetches and inserts the same rows. */
const bare = (page: Page, address: string) =>
  page.evaluate(async (address) => {
    const database = await lab.openDatabase('data_102.db');
    const token = await lab.platform.secrets.get('SESSION-TOKEN');
    const start = performance.now();
    const response = await fetch(address, { headers: { Authorization: `Bearer ${token}` } });
    const lists: Record<string, object[]> = await response.json();
    for (const [list, { tableName, columns }] of Object.entries(lab.storage.tables)) {
      const rows = lists[list];
      if (!rows) continue;
      const inserts = lab.storage.insertRows(tableName, Object.keys(columns), rows);
      await database.write([{ sql: `DELETE FROM ${tableName}` }, ...inserts]);
    }
    return performance.now() - start;
  }, address);

export default [
  flow('30,000 products and 1,200 stores are downloaded', async ({ page, server, open }) => {
    const large = await startFieldServer({ port: 0, scale: 20 });
    await open();
    await page.goto(page.url().replace(`-${server.port}.`, `-${large.port}.`));
    await page.getByPlaceholder('Tên đăng nhập').fill('supervisor');
    await page.getByPlaceholder('Mật khẩu').fill('quellora1');
    await page.getByPlaceholder('Mật khẩu').press('Enter');
    await synced(page);
    await compare(
      'master download, 30,000 products',
      () => ours(page),
      () => bare(page, `${large.url}download/masterdata`),
    );
    await compare('longest frame: master download', () => longestWork(page, () => ours(page)), frame);
    await large.close();
  }),
];
