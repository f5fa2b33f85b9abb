// What a user does with a report on displayed products.
import { equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Stage } from './flow.ts';
import { answer, press } from './gallery.ts';
import { bodies, shoot } from './visit.ts';

export const clear = async (page: Page, title = 'Xóa dữ liệu đã nhập', yes = 'Ok') => {
  await press(page, 'Công cụ');
  await press(page, title);
  await answer(page, yes);
  await page.getByRole('heading', { name: 'Công cụ' }).waitFor({ state: 'detached' });
};

/** The first field whose label begins with the given name. */
export const field = (page: Page, name: string) => page.getByLabel(new RegExp(`^${name} `)).first();

/** Tries to send the report, and waits for the text of the refusal. */
export async function refused({ page, server }: Stage, text: string) {
  await press(page, 'Gửi');
  await page.getByText(text).first().waitFor();
  equal(server.received('upload/uploadraw').length, 0);
}

/** Sends the report, and returns the rows that the server received, with the given columns. */
export async function sent(stage: Stage, ...columns: string[]): Promise<unknown[][]> {
  const { page } = stage;
  await press(page, 'Gửi');
  await answer(page, 'Ok');
  await page.getByText('Đã gửi báo cáo').waitFor();
  const [rows, ...more] = bodies(stage, 'upload/uploadraw').map(({ jsonData }) => JSON.parse(jsonData ?? ''));
  equal(more.length, 0);
  return rows.map((row: Record<string, unknown>) => columns.map((name) => row[name]));
}

/** Writes a note on its sheet. */
export async function note(page: Page, text: string, save = 'Xác nhận') {
  await press(page, 'Ghi chú');
  await page
    .getByPlaceholder(/^Nhập ghi chú/)
    .last()
    .fill(text);
  await press(page, save);
}

/** Takes a photo of the category in view, on its own screen. */
export async function photographCategory(page: Page) {
  await press(page, 'Chụp hình (0)');
  await shoot(page, () => press(page, 'Chụp hình'));
  await page.getByRole('button', { name: 'Kệ trưng bày' }).waitFor();
  await press(page, 'Quay lại');
  await page.getByRole('button', { name: 'Chụp hình (1)' }).waitFor();
}
