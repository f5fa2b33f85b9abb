import { match } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { clear } from '../display.ts';
import { flow, type Stage } from '../flow.ts';
import { press } from '../gallery.ts';
import { bodies, openReport, signIn, until } from '../visit.ts';

declare const lab: Lab;

// Some reports of a visit share their rows. Each flow opens such reports one after another, enters something and sends
// it.

interface Report {
  id: number;
  /** Replaces the demonstration's settings, which ask for photos, for example. */
  settings?: object;
  /** Runs before anything is typed. */
  first?: (page: Page) => Promise<unknown>;
  /** The field that gets a number made from the report's id. */
  count: string;
  price?: string;
  /** The buttons that send the report, in their order. */
  presses?: string[];
  path?: string;
}

const pickBrand = async (page: Page) => {
  await press(page, 'Hãng');
  await page.getByRole('button', { name: 'Tovrin', exact: true }).last().tap();
};
const carry = (page: Page) => page.getByRole('checkbox', { name: 'Có kinh doanh', exact: true }).first().tap();
const label = async (page: Page) => {
  await page.getByLabel(/^SL/).first().fill('1');
  await page.getByRole('button', { name: 'Thêm' }).filter({ hasText: 'Thêm' }).first().tap();
  await page.getByRole('dialog').getByRole('button', { name: 'Thêm' }).first().tap();
  await press(page, 'Đóng');
};

/** If the report on other brands has a price of a product, the report on all brands also asks for its other amounts. */
const completePrices = async (page: Page) => {
  await press(page, 'Jotha');
  for (const name of [/^Niêm yết/, /^FSM/]) await page.getByLabel(name).first().fill('15000');
};

const byDialog = ['Gửi', 'Ok', 'Đóng'];
const agreed = ['Gửi', 'Đồng ý'];
const listInput = [{ id: 1, name: 'Trưng bày', displayType: 'quanity', min: 1 }];

const marketPrices: Report = { id: 341, count: 'Niêm yết', presses: ['Gửi', 'Có', 'Đóng'] };
const otherPrices: Report = {
  id: 342,
  settings: { netValue: 1, notCheckAll: 1 },
  count: 'Thực bán',
  presses: ['Gửi', 'Gửi', 'Có', 'Đóng'],
};

const families: Record<string, Report[]> = {
  'displayed products': [
    { id: 208, settings: {}, count: 'Trưng bày' },
    { id: 220, settings: {}, count: 'Trưng bày' },
    { id: 221, settings: {}, count: 'Trưng bày' },
    { id: 222, settings: {}, count: 'Số lượng', price: 'Giá' },
    { id: 223, settings: { inputPrice: true }, count: 'Số lượng', price: 'Giá' },
    { id: 224, settings: {}, count: 'Số lượng', price: 'Giá' },
    { id: 411, settings: { listInput }, count: 'Trưng bày' },
    { id: 412, settings: {}, count: 'Số lượng' },
    { id: 416, first: pickBrand, count: 'Số lượng', presses: byDialog, path: 'display/upload' },
  ],
  stock: [
    { id: 251, count: 'Tồn kho' },
    { id: 252, first: carry, count: 'Tồn kho' },
    { id: 253, first: pickBrand, count: 'Tồn kho', path: 'stock/upload' },
  ],
  'other brands': [
    { id: 318, count: 'Nhập số lượng' },
    { id: 292, settings: {}, first: clear, count: 'Trưng bày JOTV', price: 'thực bán JOTV' },
    { id: 293, settings: {}, count: 'Trưng bày JOTV', price: 'thực bán JOTV' },
  ],
  trackings: [
    { id: 311, count: 'Số lượng', presses: agreed },
    { id: 211, settings: { DisplayCompetitor: '3' }, count: 'Số lượng', presses: agreed },
    { id: 315, count: 'Số lượng', presses: agreed },
  ],
  prices: [marketPrices, otherPrices],
  'prices, the other way round,': [otherPrices, { ...marketPrices, first: completePrices }],
  'material on products': [
    { id: 225, settings: {}, count: 'Tồn kho', price: 'Trưng bày' },
    { id: 372, settings: {}, first: label, count: 'SL', presses: ['Gửi', 'Gửi báo cáo', 'Có'] },
  ],
};

async function play(stage: Stage, { id, settings, first, count, price, presses = ['Gửi', 'Ok'], ...report }: Report) {
  const { page } = stage;
  const sends = () => bodies(stage, report.path ?? 'upload/uploadraw');
  const field = (name: string) => page.getByLabel(new RegExp(`^${name}`)).first();
  const before = sends().length;
  await openReport(page, id, settings);
  await first?.(page);
  await field(count).fill(`${id}000`);
  if (price) await field(price).fill('15000');
  for (const name of presses) await press(page, name);
  await until(() => sends().length > before);
  match(JSON.stringify(sends().at(-1)), new RegExp(`:"?${id}000`));
  await until(async () => !(await field(count).isEditable()));
  await press(page, 'Quay lại');
}

export default Object.entries(families).map(([name, reports]) =>
  flow(`reports on ${name} share their rows, and each is sent by itself`, async (stage) => {
    const { page } = stage;
    await signIn(stage);
    await page.evaluate(async () => {
      const database = await lab.storage.Store();
      // With earlier numbers of the store, the reports would ask for more entries.
      for (const table of ['displayHistory', 'historyDisplay', 'stockHistory'])
        await database.run(`DELETE FROM ${table}`);
    });
    for (const report of reports) await play(stage, report);
  }),
);
