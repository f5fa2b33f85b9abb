// Builds the web bundle, then plays every flow in Chromium: `npm run e2e [-- words of a title]`.
import { spawnSync } from 'node:child_process';
import { globSync, mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { startFieldServer } from '../fieldserver/server.ts';
import type { Flow } from './flow.ts';
import { pageHost, placeholders, serveBuild } from './web.ts';

const root = join(import.meta.dirname, '..');
const shots = join(root, 'dist-shots');
const words = process.argv.slice(2);
const browserPath = process.env.CHROMIUM ?? '/usr/bin/chromium';
const atOnce = 3;

const build = mkdtempSync(join(root, 'dist-e2e-'));
const env = {
  ...process.env,
  EXPO_PUBLIC_EDITION: placeholders.edition,
  EXPO_PUBLIC_SERVER: placeholders.server,
  EXPO_PUBLIC_LAB: '1',
  EXPO_NO_TELEMETRY: '1',
};
const args = ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', build];
const { status } = spawnSync(process.execPath, args, { cwd: root, env, stdio: ['ignore', 'ignore', 'inherit'] });
if (status !== 0) process.exit(1);

const flows: Flow[] = [];
for (const file of globSync('flows/*.ts', { cwd: import.meta.dirname }).sort()) {
  flows.push(...((await import(`./${file}`)) as { default: Flow[] }).default);
}
const chosen = flows.filter(({ title }) => words.every((word) => title.includes(word)));

mkdirSync(shots, { recursive: true });
const web = await serveBuild(build);
const browser = await chromium.launch({
  executablePath: browserPath,
  args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
});

let failed = 0;
const waiting = [...chosen];
await Promise.all(
  Array.from({ length: atOnce }, async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) await play(browser, next);
  }),
);
await browser.close();
web.close();
rmSync(build, { recursive: true });
console.log(`${chosen.length - failed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);

async function play(browser: Browser, { title, run }: Flow) {
  const started = Date.now();
  const server = await startFieldServer({ port: 0 });
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    locale: 'vi-VN',
    timezoneId: 'Asia/Ho_Chi_Minh',
    geolocation: server.centre,
    permissions: ['geolocation', 'camera', 'notifications'],
  });
  context.setDefaultTimeout(15_000);
  const page = await context.newPage();
  const log: string[] = [];
  page.on('console', (message) => log.push(`${message.type()}: ${message.text()}`));
  page.on('pageerror', (error) => log.push(`page error: ${error.stack ?? error.message}`));
  const name = title.replaceAll(/[^\p{L}\d]+/gu, '-');
  const shot = async (what: string) => {
    await page.screenshot({ path: join(shots, `${name}-${what}.png`) });
  };
  const open = async (edition = 'demo') => {
    await page.goto(`http://${pageHost(edition, server.port)}:${web.port}/`);
  };
  try {
    await run({ page, context, server, open, shot });
    console.log(`ok      ${title} (${Date.now() - started} ms)`);
  } catch (error) {
    failed++;
    await shot('failed').catch(() => undefined);
    console.log(`FAILED  ${title}\n${error instanceof Error ? error.stack : error}\n  ${log.slice(-15).join('\n  ')}`);
  }
  await context.close();
  await server.close();
}
