// `npm run bench` prints a line for each measurement, usually its name, our time, the time of the bare driver or a
// limit, and the ratio.
//
// A measurement for Node is a test in a file `x.bench.ts` beside `x.ts`, one for the browser is a flow in a file of
// `bench/browser`. Both call `compare` of `bench/compare.ts`.
import { spawnSync } from 'node:child_process';
import { join } from 'node:path';
import { loadFlows, playFlows } from '../e2e/stage.ts';

const jest = ['node_modules/jest/bin/jest.js', '--config', 'bench/jest.config.js', '--runInBand'];
const { status, stderr } = spawnSync(process.execPath, jest, {
  cwd: join(import.meta.dirname, '..'),
  stdio: ['ignore', 'inherit', 'pipe'],
});
// Jest prints its results to stderr. They only matter when something failed.
if (status !== 0) process.stderr.write(stderr);

let failed = status !== 0;
await playFlows(await loadFlows(join(import.meta.dirname, 'browser')), 1, ({ title, fault }) => {
  if (!fault) return;
  failed = true;
  console.error(`FAILED  ${title}\n${fault}`);
});
process.exit(failed ? 1 : 0);
