/*
 * Fills in the counting reports of a store and compares the rows that reach the test server with
 * what was typed. Most flows share one path: open a report by its number, try to send it too
 * early, complete it, then send it and read the rows back. The two helpers for sending rely on the
 * upload count of the whole flow, so a refusal can be checked just before the first upload, and a
 * successful sending once. Flows with a failed upload or a changed clock handle those steps
 * themselves.
 */
import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow, type Stage } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { bodies, openReport, shoot, signIn, until } from '../visit.ts';

declare const lab: Lab;

/**
 * The name goes into the pattern unescaped, so a caller can pass alternatives such as
 * '(Dưới|Từ|TOTAL)'. An empty name matches each label that begins with 'Số lượng', so callers pick
 * one with first or nth.
 */
const count = (page: Page, name = '') => page.getByLabel(new RegExp(`^Số lượng ${name}`));
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).tap();

/** Tries to send the report, and waits for the text of the refusal. */
async function refused({ page, server }: Stage, text: string, close?: string) {
  await press(page, 'Gửi');
  await page.getByText(text).first().waitFor();
  // Some refusals are dialogs that cover the report and must be closed before it can be used
  // again. Others need no answer, and then close is left out.
  if (close) await answer(page, close);
  equal(server.received('upload/uploadraw').length, 0);
}

/** Sends the report, and returns the rows that the server received, with the given columns. */
async function sent(stage: Stage, yes: string, ...columns: string[]): Promise<unknown[][]> {
  const { page, shot } = stage;
  await press(page, 'Gửi');
  await answer(page, yes);
  await page.getByText('Đã gửi báo cáo').waitFor();
  await shot('sent');
  // The rows are a JSON string inside the body. A second upload would end up in more and fail the
  // check.
  const [rows, ...more] = bodies(stage, 'upload/uploadraw').map(({ jsonData }) => JSON.parse(jsonData ?? ''));
  equal(more.length, 0);
  // Values come in the order of the asked columns: 'competitorId', 'category', 'display' gives [1,
  // 'Tivi', 3] for one row.
  return rows.map((row: Record<string, unknown>) => columns.map((name) => row[name]));
}

export default [
  flow('the products of each brand in the store are counted and sent', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 311);
    await refused(stage, 'Vui lòng làm báo cáo trước khi gửi dữ liệu');
    await count(page, 'Từ 43 inch').first().fill('1234');
    await tab(page, 'Tủ lạnh');
    // A typed 0 is an answer and not an empty field: it is sent as the row [0], beside the 1234
    // from the other tab. Products that were left empty send no row.
    await count(page, 'Nhận xét').first().fill('0');
    await shot('entered');
    deepEqual(await sent(stage, 'Đồng ý', 'display'), [[1234], [0]]);
    // The fields are locked some time after the report is sent, so this asks repeatedly.
    await until(async () => !(await count(page, 'Nhận xét').first().isEditable()));
  }),

  flow('questions in groups take one choice each, and the missing ones are named', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 312);
    await refused(stage, 'Chưa trả lời Khảo sát cửa hàng', 'Đóng');
    await press(page, '3');
    await refused(stage, 'Chưa trả lời Hỗ trợ bán hàng: Số nhân viên có mặt', 'Đóng');
    await shot('refused');
    const ones = page.getByRole('button', { name: '1', exact: true });
    // Several questions offer a 1. The second from the end belongs to the number of staff present,
    // which the refusal above named and which arrives below with '1'.
    await ones.nth((await ones.count()) - 2).tap();
    // Both taps go to the last question. The later choice replaces the earlier one, so '4' is sent
    // and '5' is not.
    await press(page, '5');
    await press(page, '4');
    deepEqual(await sent(stage, 'Ok', 'refName', 'textValue'), [
      ['Số quầy kệ sạch sẽ', ''],
      ['Số nhân viên có mặt', '1'],
      ['Số bảng giá đúng', '3'],
      ['Điểm hài lòng', '4'],
    ]);
  }),

  flow('the display share and the in-store share are sent as one report, once both are complete', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 313);
    await count(page).first().fill('7');
    await shot('first');
    await refused(stage, 'Bạn chưa hoàn thành báo cáo Instore share');
    // Narrows the counts to labels that go on with one of these words, which leaves out the
    // display share on the other tab.
    const inStore = count(page, '(Dưới|Từ|TOTAL)');
    const price = page.getByLabel('Số tiền Dưới 43 inch').first();
    await price.fill('15500');
    // Filling the next field takes the focus away from the price, and the message is awaited after
    // that. The refused 15500 is also cleared from its field, while 15000 is accepted below.
    await inStore.first().fill('1');
    await page.getByText('Nhập giá không được lẻ!').waitFor();
    equal(await price.inputValue(), '');
    await price.fill('15000');
    for (const [index, value] of [1, 2, 3, 4, 5, 9].entries()) await inStore.nth(index).fill(String(value));
    await shot('second');
    // Both shares arrive in one upload and are told apart by trackingId: 1 holds the 7 of the
    // display share, 4 the six in-store counts. The price was typed for the first size, so the
    // other five rows have null.
    const rows = await sent(stage, 'Đồng ý', 'trackingId', 'display', 'price');
    equal(rows.find(([tracking]) => tracking === 1)?.[1], 7);
    deepEqual(
      rows.filter(([tracking]) => tracking === 4).map(([, ...values]) => values),
      [
        [1, 15_000],
        [2, null],
        [3, null],
        [4, null],
        [5, null],
        [9, null],
      ],
    );
  }),

  flow('after its day the display share can still be edited, but the in-store share cannot', async (stage) => {
    const { page } = stage;
    await signIn(stage);
    // Moves the clock of the page one day ahead: 24 * 60 * 60 * 1000 = 86,400,000 milliseconds.
    // The old function is kept first, because the new one would otherwise call itself without end.
    // It has to happen before the report opens.
    await page.evaluate(() => {
      const { now } = Date;
      Date.now = () => now() + 86_400_000;
    });
    await openReport(page, 313);
    equal(await count(page).first().isEditable(), true);
    await tab(page, 'Instore Share');
    await page.getByLabel('Số tiền Dưới 43 inch').first().waitFor();
    equal(await page.getByLabel('Số tiền Dưới 43 inch').first().isEditable(), false);
  }),

  flow('the models of each brand are counted, and need a photo', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 314);
    // The count is asked for before the photo, so each refusal here names the next missing part.
    await refused(stage, 'Vui lòng làm báo cáo trước khi bấm gửi.');
    await count(page, 'Tivi').first().fill('3');
    await refused(stage, 'Bạn chưa chụp hình cho báo cáo.');
    await shoot(page, () => press(page, 'Chụp hình'));
    await shot('entered');
    deepEqual(await sent(stage, 'Đồng ý', 'competitorId', 'category', 'display'), [[1, 'Tivi', 3]]);
    const [{ jsonPhoto = '' } = {}] = bodies(stage, 'upload/uploadraw');
    // The photos travel in a list of their own beside the rows, again as a JSON string.
    equal(JSON.parse(jsonPhoto).length, 1);
  }),

  flow('in some editions, a visit without a count can be sent with a reason', async (stage) => {
    const { page, open, shot } = stage;
    // signIn gets a copy of the stage whose open passes 'rosk', which selects the edition. The
    // rest of the stage stays shared, so the helpers below still see the same page and server.
    await signIn({ ...stage, open: () => open('rosk') });
    await openReport(page, 314);
    await refused(stage, 'Chưa làm báo cáo.');
    await page.getByPlaceholder('Nhập ghi chú ở đây').fill('Cửa hàng đóng cửa');
    // The note must survive a restart of the app. The session does too, since the report opens
    // again without signing in.
    await page.reload();
    await openReport(page, 314);
    equal(await page.getByPlaceholder('Nhập ghi chú ở đây').inputValue(), 'Cửa hàng đóng cửa');
    await shoot(page, () => press(page, 'Chụp hình'));
    await shot('reason');
    // Without any count, a single row with display 0 carries the reason.
    deepEqual(await sent(stage, 'Đồng ý', 'competitorId', 'display', 'note'), [[10, 0, 'Cửa hàng đóng cửa']]);
    await until(async () => !(await count(page).first().isEditable()));
  }),

  flow('a count of the store can be changed, but not removed', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 315);
    await refused(stage, 'Vui lòng làm báo cáo trước khi bấm gửi.', 'Đóng');
    await count(page).first().fill('5');
    await count(page).first().fill('0');
    // Setting a stored count to 0 is refused with a message, and the field returns to 5, which is
    // also the value sent.
    await answer(page, 'Đóng');
    await count(page).nth(1).fill('12');
    await until(async () => (await count(page).first().inputValue()) === '5');
    await shot('entered');
    deepEqual(await sent(stage, 'Đồng ý', 'display'), [[5], [12]]);
    await press(page, 'Xong');
    await page.getByText('Dữ liệu đã được gửi.').waitFor();
  }),

  ...[
    { report: 316, name: 'Tivi', of: 'category' },
    { report: 317, name: '', of: 'sub-category' },
  ].map(({ report, name, of }) =>
    flow(`other brands are counted by ${of}, and a cleared count has to be entered again`, async (stage) => {
      // Runs once for report 316 and once for 317. The labels of 317 have no category in this
      // pattern, so its empty name matches the brand's first count whatever follows.
      const { page, shot } = stage;
      await signIn(stage);
      await openReport(page, report);
      await count(page, `Jotha ${name}`).first().fill('1250');
      await page.getByText('Jotha - Total: 1250').waitFor();
      await count(page).nth(1).fill('4');
      // Clearing a field is not the same as never filling it: the row stays with no quantity and
      // blocks the sending.
      await count(page).nth(1).fill('');
      await refused(stage, 'Vui lòng làm hết báo cáo, trước khi gửi.');
      await shot('refused');
      // Gives the cleared count a 0 directly in the database. The sending that follows succeeds,
      // so it reads the stored rows and accepts 0 where it refused NULL.
      await page.evaluate(async () => {
        const database = await lab.storage.Store();
        await database.run('UPDATE displayCompetitor SET quantity = 0 WHERE quantity IS NULL');
      });
      const rows = await sent(stage, 'Ok', 'quantity');
      // Rows with 0 are sent as well, so they are dropped before comparing, and 1250 must be what
      // remains.
      deepEqual(
        rows.flat().filter((quantity) => quantity !== 0),
        [1250],
      );
      await until(async () => !(await count(page).first().isEditable()));
    }),
  ),

  flow('each of the other brands has one number', async (stage) => {
    const { page, server, shot } = stage;
    // These labels begin with 'Nhập', so the shared count helper would not find them.
    const numbers = page.getByLabel(/^Nhập số lượng/);
    await signIn(stage);
    await openReport(page, 318);
    await refused(stage, 'Bạn chưa làm báo cáo.', 'Đóng');
    await numbers.nth(1).fill('12');
    server.fail('upload/uploadraw', 'refuse', 1);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Gửi báo cáo không thành công.').waitFor();
    await answer(page, 'Đóng');
    await shot('unsent');
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Đã gửi báo cáo').waitFor();
    // The refused upload was received too, so the last body is the one that counts. For the same
    // reason the helper for sending, which expects a single upload, does not fit here.
    const [arrived] = bodies(stage, 'upload/uploadraw').slice(-1);
    deepEqual(
      JSON.parse(arrived?.jsonData ?? '').map(({ quantity }: { quantity: unknown }) => quantity),
      [12],
    );
    // Pressing again after a successful upload brings a message that the report is complete,
    // without asking for confirmation.
    await press(page, 'Gửi');
    await page.getByText('Báo cáo này đã hoàn thành.').waitFor();
  }),
];
