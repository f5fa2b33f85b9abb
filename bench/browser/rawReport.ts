import { flow } from '../../e2e/flow.ts';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { compare } from '../compare.ts';
import { productRows } from '../products.ts';

declare const lab: Lab;
declare const rows: object[];

export default [
  flow('the rows of a report are kept', async ({ page, open }) => {
    await open();
    await page.waitForFunction(() => 'lab' in globalThis);
    await page.evaluate(`globalThis.rows = (${productRows})(5000)`);
    await page.evaluate(async () => {
      await lab.storage.UpGradeDB();
      await lab.storage.saveJsonData(5, 12, 20270101, rows);
    });
    const ours = () =>
      page.evaluate(async () => {
        const start = performance.now();
        await lab.storage.saveJsonData(5, 12, 20270101, rows);
        return performance.now() - start;
      });
    const bare = () =>
      page.evaluate(async () => {
        const database = await lab.storage.Store();
        const start = performance.now();
        await database.run('UPDATE mobileRaw SET jsonData = ? WHERE id = 1', [JSON.stringify(rows)]);
        return performance.now() - start;
      });
    await compare('a list of 5,000 rows kept, browser', ours, bare);
  }),
];
