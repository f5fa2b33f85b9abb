// Plays every flow in Chromium: `npm run e2e [-- words of a title]`.
import { join } from 'node:path';
import { loadFlows, playFlows } from './stage.ts';

const words = process.argv.slice(2);
const flows = await loadFlows(join(import.meta.dirname, 'flows'));
const chosen = flows.filter(({ title }) => words.every((word) => title.includes(word)));

let failed = 0;
await playFlows(chosen, 5, ({ title, milliseconds, fault }) => {
  if (fault) failed++;
  console.log(fault ? `FAILED  ${title}\n${fault}` : `ok      ${title} (${milliseconds} ms)`);
});
console.log(`${chosen.length - failed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
