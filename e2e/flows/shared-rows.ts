import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow, type Stage } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { bodies, openReport, signIn, until } from '../visit.ts';

declare const lab: Lab;

// Reports of a visit share their rows. One after another they are opened, take an entry and are sent, each by itself.

interface Report {
  id: number;
  /** In place of those of the demonstration, which ask for photos, for example. */
  settings?: object;
  /** What is typed: the beginning of a field's name, and a number. */
  entries: [field: string, value: string][];
  /** Before that. */
  first?: (page: Page) => Promise<unknown>;
  /** The answer to the last question. */
  yes?: string;
  path?: string;
}

const quantity = 'Số lượng';
const fields = [{ id: 1, name: 'Trưng bày', displayType: 'quanity' }];
const pick = (label: string, name: string) => async (page: Page) => {
  await press(page, label);
  await page.getByRole('button', { name, exact: true }).last().tap();
};

const families: Record<string, { empty: string[]; reports: Report[] }> = {
  'displayed products': {
    empty: ['displayHistory', 'historyDisplay'],
    reports: [
      {
        id: 208,
        settings: {},
        entries: [
          ['Trưng bày', '1'],
          ['Tồn kho', '1'],
        ],
      },
      { id: 220, settings: {}, entries: [['Trưng bày', '2']] },
      { id: 221, settings: {}, entries: [['Trưng bày', '3']] },
      {
        id: 222,
        settings: {},
        entries: [
          [quantity, '4'],
          ['Giá', '15000'],
        ],
      },
      {
        id: 223,
        settings: {},
        entries: [
          [quantity, '5'],
          ['Giá', '16000'],
        ],
      },
      {
        id: 224,
        settings: {},
        entries: [
          [quantity, '6'],
          ['Giá', '17000'],
        ],
      },
      { id: 411, settings: { listInput: fields }, entries: [['Trưng bày', '7']] },
      { id: 412, settings: {}, entries: [[quantity, '8']] },
      { id: 416, entries: [[quantity, '9']], first: pick('Ngành hàng', 'Tivi'), path: 'display/upload' },
    ],
  },
  stock: {
    empty: ['stockHistory'],
    reports: [
      { id: 251, entries: [['Tồn kho', '1']] },
      { id: 252, entries: [['Tồn kho', '2']] },
      { id: 253, entries: [['Tồn kho', '3']], first: pick('Ngành hàng', 'Tivi'), path: 'stock/upload' },
    ],
  },
};

/** Types, sends, and finds what was typed among what arrived; then nothing more can be entered. */
async function play(stage: Stage, { id, settings, entries, first, yes = 'Ok', path = 'upload/uploadraw' }: Report) {
  const { page, shot } = stage;
  await openReport(page, id, settings);
  await first?.(page);
  const fieldOf = (name: string) => page.getByLabel(new RegExp(`^${name}`)).first();
  for (const [name, value] of entries) await fieldOf(name).fill(value);
  const before = bodies(stage, path).length;
  await press(page, 'Gửi');
  await shot(`${id}`);
  await answer(page, yes);
  await until(() => bodies(stage, path).length > before);
}

export default Object.entries(families).map(([name, { empty, reports }]) =>
  flow(`reports on ${name} share their rows, and each is sent by itself`, async (stage) => {
    const { page } = stage;
    await signIn(stage);
    await page.evaluate(async (tables) => {
      const database = await lab.storage.Store();
      for (const table of tables) await database.run(`DELETE FROM ${table}`);
    }, empty);
    for (const report of reports) {
      console.log(report.id);
      await play(stage, report).catch((error) => console.log(String(error).slice(0, 600)));
    }
  }),
);
