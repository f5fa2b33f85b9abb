/*
 * Drives the report on products of other brands through both of its layouts: fields in a list
 * (reports 292 and 293) and a sheet with its own number keys (report 291). Each flow clears what
 * was entered, tries to send at several stages of an unfinished report, completes the numbers and
 * photos, and then compares the rows that the server received. `refused` expects that no upload
 * has arrived at all, so it can be used only before `sent`, which in turn expects exactly one.
 * Reloads in the middle of typing show that unsent entries are kept.
 */
import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow, type Stage } from '../flow.ts';
import { answer, press, tapBeside } from '../gallery.ts';
import { bodies, openReport, shoot, signIn, until } from '../visit.ts';

/** Tries to send the report, and waits for the text of the refusal. */
async function refused({ page, server }: Stage, text: string) {
  await press(page, 'Gửi');
  await page.getByText(text).first().waitFor();
  // Counts every upload that the server lists, not just one caused by this tap, so this fails
  // after a report has been sent.
  equal(server.received('upload/uploadraw').length, 0);
}

/** Sends the report, and returns the names and numbers of each model that the server received. */
async function sent(stage: Stage): Promise<unknown[][]> {
  const { page } = stage;
  await press(page, 'Gửi');
  await answer(page, 'Ok');
  await page.getByText('Đã gửi báo cáo').waitFor();
  // A body without `jsonData` becomes an empty text, which `JSON.parse` rejects, so the flow fails
  // here instead of comparing nothing. A second upload would land in `more`.
  const [rows, ...more] = bodies(stage, 'upload/uploadraw').map(({ jsonData }) => JSON.parse(jsonData ?? ''));
  equal(more.length, 0);
  // The order of these names is the order of the numbers in the expected rows. A name absent from
  // a row gives undefined, which the strict comparison does not accept for null.
  return rows.map((row: Record<string, unknown>) =>
    ['modelName', 'division', 'quantity', 'netValue', 'priceValue'].map((name) => row[name]),
  );
}

/**
 * Takes two photos with the first button and one with the second. That satisfies the refusal that
 * asks for 2 photos of "Khu vực tivi".
 */
const photograph = async (page: Page) => {
  for (const group of [0, 0, 1]) {
    await shoot(page, () => page.getByRole('button', { name: 'Chụp hình', exact: true }).nth(group).tap());
  }
  // The third photo has to be on the screen before the caller sends, or the report could go out
  // with too few.
  await page
    .getByRole('button', { name: /^Khu vực/ })
    .nth(2)
    .waitFor();
};

/** Selects a field on the sheet, and types a number with the sheet's own keys. */
async function type(page: Page, name: string, number: string) {
  const sheet = page.getByRole('dialog');
  // The name goes into the pattern unescaped, so it must not hold characters with a meaning there.
  // The space after it keeps a longer word with the same beginning from matching.
  await sheet.getByRole('radio', { name: new RegExp(`^${name} `) }).tap();
  // Taps one key per digit, so "15000" is five taps. The exact name keeps "1" from matching a key
  // whose name merely contains it.
  for (const digit of number) await sheet.getByRole('button', { name: digit, exact: true }).tap();
}

/** Closes the sheet by a tap above it. */
const closeSheet = async (page: Page) => {
  await tapBeside(page);
  await page.getByRole('dialog').waitFor({ state: 'detached' });
};

const nameModel = async (page: Page, name: string) => {
  await page.getByPlaceholder('Nhập tên sản phẩm').fill(name);
  await press(page, 'Tủ lạnh');
  await press(page, 'Tủ lạnh nhiều cửa');
};

/** The field of a model in the list. */
const field = (page: Page, name: string, model = 'JOTV00262') => page.getByLabel(`${name} ${model}`);

/**
 * Both reports run the same steps, but only 292 adds a model by hand, so 293 must send a single
 * row.
 */
const inTheList = [
  { report: 292, addsByHand: true },
  { report: 293, addsByHand: false },
].map(({ report, addsByHand }) =>
  flow(`products of other brands, typed in the list, report ${report}`, async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, report);
    await field(page, 'Trưng bày').waitFor();
    await shot('opened');
    await press(page, 'Công cụ');
    await shot('tools');
    // Clearing first makes the next refusal independent of any numbers with which the report
    // opened.
    await press(page, 'Xóa dữ liệu đã nhập');
    await answer(page, 'Ok');
    await page.getByRole('heading', { name: 'Công cụ' }).waitFor({ state: 'detached' });
    await refused(stage, 'Vui lòng làm báo cáo');

    if (addsByHand) {
      const name = 'Tủ lạnh mini 90L';
      await nameModel(page, name);
      // 999 is the last whole number below the limit of 1000, and the field is left before the
      // message is awaited.
      await field(page, 'thực bán', name).fill('999');
      await field(page, 'thực bán', name).blur();
      await page.getByText('Nhập số tiền không được nhỏ hơn 1000!').waitFor();
      await field(page, 'thực bán', name).fill('20000');
      // The model has not been added yet, so its name and number must survive the reload as a
      // draft. The field then shows 20000 with a separator, as "20,000".
      await page.reload();
      await openReport(page, report);
      await until(async () => (await field(page, 'thực bán', name).inputValue()) === '20,000');
      await shot('adding');
      await press(page, 'Thêm');
      await answer(page, 'Ok');
      await page.getByText('Đã lưu sản phẩm!').waitFor();
      // Saving empties the form, so the next model does not start with the old name.
      equal(await page.getByPlaceholder('Nhập tên sản phẩm').inputValue(), '');
    }
    // Zero counts as an entered number: it must arrive as 0 and not as null.
    await field(page, 'Trưng bày').fill('0');
    await field(page, 'Niêm yết').fill('15000');
    await refused(stage, 'Bạn đã nhập Niêm yết nhưng chưa nhập Giá . Hãng: Jotha');
    await shot('refused');
    // With both prices present the price check passes, and the next refusal is about the photos.
    // This shows the order of the two checks.
    await field(page, 'thực bán').fill('12000');
    await refused(stage, 'Vui lòng chụp 2 tấm hình cho Khu vực tivi.');
    await page.getByRole('tab', { name: 'Hình Ảnh' }).tap();
    await photograph(page);
    // What is typed in "thực bán" arrives as `netValue`, and "Niêm yết" as `priceValue`. The model
    // added by hand gets a name in capitals without marks or spaces, a quantity of 1 although none
    // was typed, and null for the price left empty.
    deepEqual(await sent(stage), [
      ['JOTV00262', 'Jotha', 0, 12000, 15000],
      ...(addsByHand ? [['TULANHMINI90L', 'Jotha', 1, 20000, null]] : []),
    ]);
    await page.getByRole('tab', { name: 'Nhập Liệu' }).tap();
    // Once the report is sent, its fields can no longer be edited.
    await until(async () => !(await field(page, 'Trưng bày').isEditable()));
    await shot('sent');
  }),
);

export default [
  ...inTheList,
  flow('products of other brands, typed on a sheet', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 291);
    await page.getByRole('tab', { name: /^Jotha/ }).waitFor();
    await shot('opened');
    await press(page, 'Công cụ');
    await shot('menu');
    await press(page, 'Xóa tất cả dữ liệu');
    await answer(page, 'Ok');
    await refused(stage, 'Vui lòng làm báo cáo');

    await page
      .getByRole('button', { name: /^Chỉnh sửa/ })
      .first()
      .tap();
    await type(page, 'Niêm yết', '15000');
    await shot('typed');
    await closeSheet(page);
    await refused(stage, 'Bạn đã nhập Niêm yết nhưng chưa nhập Giá . Hãng: Jotha');
    await shot('refused');
    await page
      .getByRole('button', { name: /^Chỉnh sửa/ })
      .first()
      .tap();
    await type(page, 'Trưng bày', '1000');
    await type(page, 'thực bán', '12000');
    await closeSheet(page);

    await press(page, 'Công cụ');
    await press(page, 'Thêm sản phẩm');
    // The name is still empty here, so this first attempt to go on must be refused.
    await press(page, 'Tiếp');
    await page.getByText('Bạn chưa điền tên sản phẩm!').waitFor();
    await nameModel(page, 'Tủ lạnh mini 90L');
    // The reload comes between naming the model and typing its numbers. Going on below without
    // naming it again works only if the draft was kept.
    await page.reload();
    await openReport(page, 291);
    await press(page, 'Công cụ');
    await press(page, 'Thêm sản phẩm');
    await shot('named');
    await press(page, 'Tiếp');
    await type(page, 'Trưng bày', '3');
    await shot('numbers');
    await press(page, 'Lưu');
    await answer(page, 'Ok');
    await page.getByText('Đã lưu sản phẩm!').waitFor();
    await press(page, 'Công cụ');
    await press(page, 'Sản phẩm đã nhập');
    await page.getByText('TULANHMINI90L').waitFor();
    await shot('entered');

    await refused(stage, 'Vui lòng chụp 2 tấm hình cho Khu vực tivi.');
    await press(page, 'Sản phẩm đã nhập');
    await press(page, 'Chụp hình sản phẩm');
    await photograph(page);
    await press(page, 'Quay lại');
    const [first = [], ...others] = await sent(stage);
    // The model name is left out of the comparison. The 1000 typed for "Trưng bày" arrives as 100,
    // so the fourth digit has no effect.
    deepEqual(first.slice(1), ['Jotha', 100, 12000, 15000]);
    deepEqual(others, [['TULANHMINI90L', 'Jotha', 3, null, null]]);
    // After sending, the added model can no longer be deleted and there is no button to send
    // again, yet it can still be edited below.
    await page.getByRole('button', { name: 'Xoá TULANHMINI90L' }).waitFor({ state: 'detached' });
    equal(await page.getByRole('button', { name: 'Gửi' }).count(), 0);
    await shot('sent');

    await press(page, 'Chỉnh sửa TULANHMINI90L');
    await type(page, 'Trưng bày', '5');
    await closeSheet(page);
    await page.reload();
    await openReport(page, 291);
    await page.getByRole('tab', { name: /^Jotha/ }).waitFor();
    equal(await page.getByRole('button', { name: 'Gửi' }).count(), 0);
    await press(page, 'Công cụ');
    await press(page, 'Sản phẩm đã nhập');
    // The key adds a digit to the stored 3 instead of replacing it, so 3 followed by 5 gives 35,
    // and that number survives the reload.
    await page.getByText('35', { exact: true }).waitFor();
  }),
];
