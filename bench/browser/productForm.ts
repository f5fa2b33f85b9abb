import type { Page } from 'playwright-core';
import { flow } from '../../e2e/flow.ts';
import { press } from '../../e2e/gallery.ts';
import { openReport, signIn } from '../../e2e/visit.ts';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { compare } from '../compare.ts';
import { frame, longestWork } from '../longestWork.ts';

declare const lab: Lab;

const report = 208;

/** Adds about `count` products to the own brand by copying those that it has. */
const multiply = (page: Page, count: number) =>
  page.evaluate(async (count) => {
    const database = await lab.openDatabase('data_101.db');
    const own = 'SELECT * FROM products WHERE type = (SELECT type FROM products ORDER BY type LIMIT 1)';
    const names = Object.keys(lab.storage.tables.products.columns).filter((name) => name !== 'productId');
    const [{ own: known = 1 } = {}] = await database.all<{ own: number }>(`SELECT COUNT(*) AS own FROM (${own})`);
    await database.run(
      `WITH RECURSIVE copy(turn) AS (SELECT 1 UNION ALL SELECT turn + 1 FROM copy WHERE turn < ${count / known})
       INSERT INTO products (productId, ${names}) SELECT productId + 100000 * turn, ${names} FROM (${own}), copy`,
    );
  }, count);

/** Measures the time until the first product shows, and the time until a typed number is in the database. */
export default [
  flow('a report of 1,500 products', async (stage) => {
    const { page } = stage;
    await signIn(stage);
    await multiply(page, 1500);
    await openReport(page, report);
    const field = page.getByLabel(/^Trưng bày/).first();
    await field.waitFor();

    const opening = async () => {
      await press(page, 'Quay lại');
      await field.waitFor({ state: 'detached' });
      return page.evaluate(async () => {
        const start = performance.now();
        await lab.open('displaystock');
        while (!document.querySelector('[aria-label^="Trưng bày"]')) await new Promise(requestAnimationFrame);
        return performance.now() - start;
      });
    };
    await compare('opening a report of 1,500 products', opening, async () => 300);

    const type = async () => {
      await field.fill('');
      await field.pressSequentially('1234567', { delay: 60 });
    };
    await compare('longest frame: typing in 1,500 products', () => longestWork(page, type), frame);
    const keeping = () =>
      page.evaluate(async () => {
        const input = document.querySelector<HTMLInputElement>('[aria-label^="Trưng bày"]');
        input?.focus();
        input?.select();
        const start = performance.now();
        document.execCommand('insertText', false, String(Math.round(start)));
        const wanted = input?.value.replaceAll(',', '');
        const database = await lab.openDatabase('data_101.db');
        while (!(await database.all('SELECT 1 FROM display WHERE quanity = ?', [Number(wanted)])).length);
        return performance.now() - start;
      });
    await compare('saving a keystroke in 1,500 products', keeping, async () => 16);
  }),
];
