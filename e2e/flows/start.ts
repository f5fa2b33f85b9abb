import { editions } from '../../src/editions/config/editions.ts';
import { flow } from '../flow.ts';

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
];
