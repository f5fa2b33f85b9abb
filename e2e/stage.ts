import { spawnSync } from 'node:child_process';
import { globSync, mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { now, timeText, withClock } from '../fieldserver/clock.ts';
import { type FieldServer, startFieldServer } from '../fieldserver/server.ts';
import type { Flow, Phone } from './flow.ts';
import { pageHost, placeholders, serveBuild } from './web.ts';

const root = join(import.meta.dirname, '..');
const shots = join(root, 'dist-shots');

/** The flows that the files of a folder export. */
export async function loadFlows(folder: string): Promise<Flow[]> {
  const flows: Flow[] = [];
  for (const file of globSync('*.ts', { cwd: folder }).sort()) {
    flows.push(...((await import(join(folder, file))) as { default: Flow[] }).default);
  }
  return flows;
}

export interface Outcome {
  title: string;
  milliseconds: number;
  /** What went wrong, with the end of the page's log. */
  fault?: string;
}

/** Builds the web bundle and plays flows in Chromium, `atOnce` at a time. */
export async function playFlows(flows: Flow[], atOnce: number, ended: (outcome: Outcome) => void) {
  const build = buildWeb();
  mkdirSync(shots, { recursive: true });
  const web = await serveBuild(build);
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: [
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      // Two pages behind each address bar and a software graphics card would take a fifth of the time. No flow needs
      // them. Some versions of Chromium don't pass touches on to a frame that has a process of its own.
      '--disable-features=WebUIOmniboxPopup,WebUIOmniboxAimPopup,IsolateSandboxedIframes',
      '--disable-site-isolation-trials',
      '--disable-gpu',
    ],
  });
  const waiting = [...flows];
  const playSome = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) ended(await play(browser, web.port, next));
  };
  await Promise.all(Array.from({ length: atOnce }, playSome));
  await browser.close();
  web.close();
  rmSync(build, { recursive: true });
}

function buildWeb(): string {
  const build = mkdtempSync(join(tmpdir(), 'quellora-e2e-'));
  const env = {
    ...process.env,
    EXPO_PUBLIC_EDITION: placeholders.edition,
    EXPO_PUBLIC_SERVER: placeholders.server,
    EXPO_PUBLIC_LAB: '1',
    EXPO_PUBLIC_WELCOME_TIME: '1',
    EXPO_NO_TELEMETRY: '1',
  };
  const args = ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', build];
  const { status } = spawnSync(process.execPath, args, { cwd: root, env, stdio: ['ignore', 'ignore', 'inherit'] });
  if (status !== 0) process.exit(1);
  return build;
}

/** A flow that lasts longer, in milliseconds, has failed. */
const longest = 300_000;
const tooLong = () =>
  new Promise<never>((_, fail) => setTimeout(() => fail(new Error('no end after five minutes')), longest).unref());

/**
 * The time at which a flow begins. A visit ends with its day, so a flow that might not end before midnight begins after
 * it.
 */
function beginOf({ begin }: Flow) {
  if (begin) return Date.parse(`${begin}+07:00`);
  const lastDay = timeText(Date.now() + longest).slice(0, 10);
  return Math.max(Date.now(), Date.parse(`${lastDay} 00:00+07:00`));
}

/** Plays a flow by its own clock. */
const play = (browser: Browser, webPort: number, flow: Flow) =>
  withClock(beginOf(flow) - Date.now(), () => perform(browser, webPort, flow));

async function perform(browser: Browser, webPort: number, { title, run }: Flow): Promise<Outcome> {
  const started = Date.now();
  const server = await startFieldServer({ port: 0 });
  const name = title.replaceAll(/[^\p{L}\d]+/gu, '-');
  const phones: (Phone & { log: string[] })[] = [];
  const another = async () => {
    const phone = await makePhone(browser, webPort, server, name);
    phones.push(phone);
    return phone;
  };
  let fault: string | undefined;
  try {
    await Promise.race([run({ ...(await another()), server, another }), tooLong()]);
  } catch (error) {
    for (const [index, { shot }] of phones.entries()) await shot(`failed${index || ''}`).catch(() => undefined);
    const logs = phones.flatMap(({ log }) => log.slice(-15)).join('\n  ');
    fault = `${error instanceof Error ? error.stack : error}\n  ${logs}`;
  }
  for (const { context } of phones) await context.close();
  await server.close();
  return { title, milliseconds: Date.now() - started, fault };
}

/** Sets a page's clock ahead of the machine's. */
function setClock(ahead: number) {
  const { now } = Date;
  Date.now = () => now() + ahead;
  globalThis.Date = new Proxy(Date, {
    construct: (date, values, by) => Reflect.construct(date, values.length ? values : [date.now()], by),
  });
}

async function makePhone(browser: Browser, webPort: number, server: FieldServer, name: string) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    locale: 'vi-VN',
    timezoneId: 'Asia/Ho_Chi_Minh',
    geolocation: server.centre,
    permissions: ['geolocation', 'camera'],
  });
  context.setDefaultTimeout(30_000);
  await context.addInitScript(setClock, now() - Date.now());
  const page = await context.newPage();
  const log: string[] = [];
  page.on('console', (message) => log.push(`${message.type()}: ${message.text()}`));
  page.on('pageerror', (error) => log.push(`page error: ${error.stack ?? error.message}`));
  const shot = async (what: string) => {
    await page.screenshot({ path: join(shots, `${name}-${what}.png`) });
  };
  const open = async (edition = 'demo') => {
    await page.goto(`http://${pageHost(edition, server.port)}:${webPort}/`);
  };
  return { page, context, open, shot, log };
}
