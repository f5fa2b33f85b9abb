// What a user does with buttons, fields, lists, sheets and messages.
import type { Locator, Page } from 'playwright-core';
import type { Lab } from '../src/core/shell/lab.web.ts';

declare const lab: Lab;

type Point = [x: number, y: number];

/** Opens a page of the component gallery. */
export async function openGallery(page: Page, name: string) {
  await page.waitForFunction(() => 'lab' in globalThis);
  await page.evaluate((name) => lab.open('Gallery', { page: name }), name);
}

/** Taps the button with the given name, the last one if there are several. */
export async function press(page: Page, name: string | RegExp) {
  const button = page.getByRole('button', { name, exact: true }).last();
  const isFree = () =>
    button.tap({ trial: true, timeout: 3_000 }).then(
      () => true,
      () => false,
    );
  // While a screen opens, the last button may belong to the screen below. The next attempt finds the right one.
  for (let looks = 0; looks < 5 && !(await isFree()); looks++);
  await button.tap();
}

/** Taps a button twice, like an impatient user. The second tap hits whatever is at the same place by then. */
export async function pressTwice(page: Page, name: string | RegExp) {
  const box = await page.getByRole('button', { name, exact: true }).last().boundingBox();
  if (!box) throw new Error(`"${name}" is not in view`);
  await press(page, name);
  await page.waitForTimeout(150);
  await page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2);
}

/** Types key by key. A number field selects its content after it gets the focus, so earlier keys would be lost. */
export async function type(field: Locator, text: string) {
  await field.focus();
  await field.evaluate(() => new Promise((later) => setTimeout(later)));
  await field.page().keyboard.type(text);
}

/** Presses a button of the open dialog. */
export const answer = (page: Page, name: string) => page.getByRole('alertdialog').getByRole('button', { name }).tap();

/**
 * Moves a finger from one point to another. It rests before it lifts: a view that keeps scrolling would ignore the next
 * tap.
 */
export async function drag(page: Page, from: Point, to: Point, rest = 150) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  const at = (part: number) => ({ x: from[0] + (to[0] - from[0]) * part, y: from[1] + (to[1] - from[1]) * part });
  await touch('touchStart', at(0));
  for (let step = 1; step <= 10; step++) {
    await touch('touchMove', at(step / 10));
    await page.waitForTimeout(16);
  }
  await page.waitForTimeout(rest);
  await touch('touchEnd');
}

/** Closes a message with a tap, and waits until it has gone: while it closes, taps have no effect. */
export async function messagesClosed(page: Page) {
  const message = page.locator('[role=alert], [role=status]').first();
  if (await message.isVisible()) await message.tap({ timeout: 1_000 }).catch(() => undefined);
  await message.waitFor({ state: 'detached' });
  await page.waitForTimeout(300);
}

/** Holds a finger on the button with the given name, the first one if there are several. */
export async function hold(page: Page, name: string | RegExp) {
  await messagesClosed(page);
  const box = await page.getByRole('button', { name, exact: true }).first().boundingBox();
  if (!box) throw new Error(`"${name}" is not in view`);
  const point: [number, number] = [box.x + 30, box.y + 30];
  await drag(page, point, point, 2000);
}

/** Swipes a row aside and presses the button under it. Swipes again if a moving message has caught the swipe. */
export async function pressSwiped(page: Page, row: Locator, name: string) {
  /** Every row has such a button under it, so look for one that can be tapped. */
  const uncovered = async () => {
    for (const button of await page.getByRole('button', { name }).all()) {
      const isFree = await button.tap({ trial: true, timeout: 500 }).then(
        () => true,
        () => false,
      );
      if (isFree) return button;
    }
  };
  let button = await uncovered();
  for (let swipes = 0; swipes < 5 && !button; swipes++) {
    const { y = 0 } = (await row.boundingBox()) ?? {};
    await drag(page, [300, y + 10], [120, y + 10]);
    // Wait until the row has stopped moving.
    await page.waitForTimeout(500);
    button = await uncovered();
  }
  if (!button) throw new Error(`no swipe has uncovered "${name}"`);
  await button.tap();
}

/** Closes the top sheet by a tap beside it. A sheet that has just opened ignores taps, so this waits first. */
export async function tapBeside(page: Page) {
  const sheets = page.getByRole('dialog');
  const open = await sheets.count();
  for (;;) {
    await page.waitForTimeout(450);
    if ((await sheets.count()) < open) return;
    const beside = sheets.last().getByLabel('Đóng');
    // The sheet may close before the tap reaches it.
    await beside.tap({ position: { x: 195, y: 60 }, timeout: 1_000 }).catch(() => undefined);
  }
}
