import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { flow } from '../../e2e/flow.ts';
import { serveBuild } from '../../e2e/web.ts';
import { compare } from '../compare.ts';

const project = join(import.meta.dirname, '../empty');

/** Builds an application that only shows a text. */
function buildEmpty(): string {
  const build = mkdtempSync(join(tmpdir(), 'quellora-empty-'));
  const args = ['../../node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', build];
  const env = { ...process.env, EXPO_NO_TELEMETRY: '1' };
  const { status } = spawnSync(process.execPath, args, { cwd: project, env, stdio: ['ignore', 'ignore', 'inherit'] });
  if (status !== 0) throw new Error('no empty application');
  return build;
}

/** The milliseconds until the page shows its text. */
async function startOf(page: Page, address: string, text: string) {
  await page.goto('about:blank');
  await page.goto(address, { waitUntil: 'commit' });
  return page.evaluate(
    (text) =>
      new Promise<number>((shown) => {
        const look = () =>
          document.querySelector(`[placeholder="${text}"]`) || document.body?.textContent?.includes(text)
            ? shown(performance.now())
            : requestAnimationFrame(look);
        look();
      }),
    text,
  );
}

export default [
  flow('the sign-in screen shows soon', async ({ page, open }) => {
    const build = buildEmpty();
    const empty = await serveBuild(build);
    await open();
    const address = page.url();
    await compare(
      'start, until the sign-in screen shows',
      () => startOf(page, address, 'Mật khẩu'),
      () => startOf(page, `http://localhost:${empty.port}/`, 'Mật khẩu'),
    );
    empty.close();
    rmSync(build, { recursive: true });
  }),
];
