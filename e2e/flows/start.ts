import type { Lab } from '../../src/core/shell/lab.web.ts';
import { editions } from '../../src/editions/config/editions.ts';
import { flow } from '../flow.ts';
import { signIn } from '../visit.ts';

declare const lab: Lab;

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

  flow('screens that did not come with the first one are fetched again', async (stage) => {
    const { page } = stage;
    await page.route('**/routes-*.js', (route) => route.abort(), { times: 1 });
    await signIn(stage);
    await page.evaluate(() => lab.open('supportinfo'));
    await page.getByRole('heading', { name: 'Thông tin liên hệ' }).waitFor();
  }),
];
