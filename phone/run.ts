// Starts the release bundles of Android and the iPhone without a phone, and checks in at a store: `npm run phone`.
import { execFile, spawnSync } from 'node:child_process';
import { globSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { promisify } from 'node:util';
import { minuteOf, timeText } from '../fieldserver/clock.ts';
import { startFieldServer } from '../fieldserver/server.ts';

const root = join(import.meta.dirname, '..');
const release = join(root, 'dist-release');
const platforms = ['android', 'ios'];

function exportBundles() {
  const args = [...platforms.flatMap((name) => ['--platform', name]), '--no-bytecode', '--no-minify'];
  // These settings replace those of `.env.local`. Without a server, the bundles name that of the demonstration.
  const settings = { EXPO_PUBLIC_EDITION: 'demo', EXPO_PUBLIC_SERVER: '', EXPO_NO_TELEMETRY: '1' };
  const { status, stderr } = spawnSync(
    process.execPath,
    ['node_modules/expo/bin/cli', 'export', ...args, '--output-dir', release],
    { cwd: root, env: { ...process.env, ...settings }, stdio: ['ignore', 'ignore', 'pipe'] },
  );
  if (status === 0) return;
  console.log(`${stderr}`);
  process.exit(1);
}

/** Waits until midnight in Vietnam if it is near, because a visit ends with its day. */
async function passMidnight() {
  const minutes = 24 * 60 - minuteOf(timeText().slice(11));
  if (minutes <= 3) await wait(minutes * 60_000);
}

/** Runs a program. Returns what went wrong; an empty text after a success. */
const faultOf = (program: string, args: string[]) =>
  promisify(execFile)(program, args, { cwd: root, timeout: 120_000, killSignal: 'SIGKILL' }).then(
    () => '',
    ({ killed, stderr, message }) => (killed ? `It did not end within two minutes.\n${stderr}` : stderr || message),
  );

/** Compiles a bundle as a release build does, because the engine of phones knows less syntax than Node. */
function compile(bundle: string) {
  const system = { darwin: 'osx', win32: 'win64' }[process.platform as string] ?? 'linux64';
  const compiler = join(root, `node_modules/hermes-compiler/hermesc/${system}-bin/hermesc`);
  return faultOf(compiler, ['-O0', '-w', '-emit-binary', '-out', `${bundle}.hbc`, bundle]);
}

async function play(platform: string, bundle: string) {
  const server = await startFieldServer({ port: 0 });
  const fault = await faultOf(process.execPath, ['phone/play.ts', platform, bundle, server.url]);
  await server.close();
  return fault;
}

exportBundles();
await passMidnight();
let failed = 0;
await Promise.all(
  platforms.map(async (platform) => {
    const [bundle = ''] = globSync(join(release, '_expo/static/js', platform, '*.js'));
    const fault = (await Promise.all([compile(bundle), play(platform, bundle)])).join('');
    if (fault) failed++;
    console.log(fault ? `FAILED  ${platform}\n${fault}` : `ok      ${platform}`);
  }),
);
console.log(`${platforms.length - failed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
