// Plays every flow in Chromium: `npm run e2e [-- words of a title]`.
import { join } from 'node:path';
import { loadFlows, type Outcome, playFlows } from './stage.ts';

const words = process.argv.slice(2);
const flows = await loadFlows(join(import.meta.dirname, 'flows'));
const chosen = flows.filter(({ title }) => words.every((word) => title.includes(word)));

const tell = ({ title, milliseconds, fault }: Outcome) =>
  console.log(fault ? `FAILED  ${title}\n${fault}` : `ok      ${title} (${milliseconds} ms)`);

const late = new Set<string>();
await playFlows(chosen, 5, (outcome) => {
  if (outcome.fault) late.add(outcome.title);
  tell(outcome);
});
// With five flows at once a long press may fail, so each failed flow is played once more, alone.
let failed = 0;
if (late.size) {
  const again = chosen.filter(({ title }) => late.has(title));
  await playFlows(again, 1, (outcome) => {
    if (outcome.fault) failed++;
    tell(outcome);
  });
}
console.log(`${chosen.length - failed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
