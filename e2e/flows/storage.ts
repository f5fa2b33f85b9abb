import { playCases } from '../cases.ts';
import { flow } from '../flow.ts';

export default [
  flow('the browser keeps databases', async ({ page, open }) => {
    await open();
    await playCases(page, 'sqlite');
  }),
];
