import { join } from 'node:path';
import { flow } from '../../e2e/flow.ts';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { compare } from '../compare.ts';
import { productRows } from '../products.ts';

declare const lab: Lab;
declare const rows: object[];
declare const bare: Worker;

const sqlite = join(import.meta.dirname, '../../node_modules/@sqlite.org/sqlite-wasm/dist');

export default [
  flow('Insert', async ({ page, context, open }) => {
    await context.route('**/bare/*', (route) => route.fulfill({ path: join(import.meta.dirname, 'bare/insert.js') }));
    await context.route('**/bare/sqlite/*', (route) =>
      route.fulfill({ path: join(sqlite, new URL(route.request().url()).pathname.split('/').pop() ?? '') }),
    );
    await open();
    await page.waitForFunction(() => 'lab' in globalThis);
    await page.evaluate(`globalThis.rows = (${productRows})(50_000)`);
    await page.evaluate(async () => {
      const bare = new Worker('/bare/insert.js', { type: 'module' });
      await new Promise((resolve) => bare.addEventListener('message', resolve, { once: true }));
      Object.assign(globalThis, { bare });
      await lab.storage.UpGradeDB();
    });

    const ours = () =>
      page.evaluate(async () => {
        const { DeleteAll, Insert, tables } = lab.storage;
        await DeleteAll(tables.products);
        const start = performance.now();
        if ((await Insert(tables.products, rows)) !== rows.length) throw new Error('not all rows arrived');
        return performance.now() - start;
      });
    const alone = () =>
      page.evaluate(async () => {
        const answer = new Promise<number>((resolve) => {
          bare.addEventListener('message', ({ data }) => resolve(data), { once: true });
        });
        bare.postMessage({ table: lab.storage.tables.products, rows });
        return answer;
      });
    await compare('Insert of 50,000 products, browser', ours, alone);
  }),
];
