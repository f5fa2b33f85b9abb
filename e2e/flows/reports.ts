/*
 * Checks that counts and models of other brands are kept on the phone while a report is
 * unfinished, and that exactly these entries are sent. Both flows type something incomplete, meet
 * a refusal, reload the page, and then finish and send from what was restored. In the second flow
 * the reload has to wait until isKept finds the entry in the local database.
 */
import { deepEqual, equal } from 'node:assert/strict';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { answer, press, tapBeside } from '../gallery.ts';
import { bodies, openReport, shoot, signIn, until } from '../visit.ts';

/**
 * This global exists in the page, not in the process that runs the flows, so only code evaluated
 * in the page may use it.
 */
declare const lab: Lab;

/** Whether the latest entry is saved on the phone. */
async function isKept() {
  // Playwright sends the source of this function to the page, where nothing else from this module
  // can be reached.
  const drafts = await (await lab.openDatabase('data_101.db')).all('SELECT content FROM drafts');
  // The content of a draft is JSON text, and stringifying the rows escapes its quotes once more. A
  // quantity of 3 therefore appears as quantity\":3, with the backslash.
  return JSON.stringify(drafts).includes('quantity\\":3');
}

export default [
  flow('counts of other brands need photos, survive a reload, and are sent', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    await openReport(page, 211);
    const count = (name: string) => page.getByLabel(`Số lượng ${name}`, { exact: true });
    await count('Dưới 43 inch').first().fill('1234');
    await press(page, 'Ghi chú');
    await page.getByPlaceholder('Nhập nội dung...').last().fill('Kệ mới');
    await tapBeside(page);
    await press(page, 'Gửi');
    await page.getByText('Vui lòng chụp 2 tấm hình cho Khu vực tivi.(0/2)').waitFor();
    await shot('refused');
    // The refusal must come before any upload, not after one.
    equal(server.received('upload/uploadraw').length, 0);

    await page.reload();
    await openReport(page, 211);
    equal(await count('Dưới 43 inch').first().inputValue(), '1,234');
    await page.getByRole('tab', { name: 'Hình ảnh' }).tap();
    // Takes two photos for the first group and one for the second; the numbers are positions of
    // the camera buttons.
    for (const group of [0, 0, 1]) {
      await shoot(page, () => page.getByRole('button', { name: 'Chụp hình', exact: true }).nth(group).tap());
    }
    await press(page, 'Gửi');
    await answer(page, 'Đồng ý');
    await page.getByText('Đã gửi báo cáo').waitFor();
    await shot('sent');
    // The rest of the list must be empty, so the refused attempt and the reload did not cause a
    // second upload.
    const [sent, ...more] = bodies(stage, 'upload/uploadraw').map(({ jsonData }) => JSON.parse(jsonData ?? ''));
    equal(more.length, 0);
    deepEqual(
      sent.map(({ display, note }: Record<string, unknown>) => [display, note]),
      [[1234, 'Kệ mới']],
    );
  }),

  flow(
    'models of other brands are added one by one, are kept after a reload, and are sent from their summary',
    async (stage) => {
      const { page, shot } = stage;
      await signIn(stage);
      await openReport(page, 331);
      const count = page.getByLabel('số lượng Tovrin').first();
      // The name field and the button are found by their position around the count. On the
      // preceding axis, [1] is the nearest input before it.
      const model = count.locator('xpath=preceding::input[1]');
      const add = count.locator('xpath=following::button[1]');
      // Three characters are refused as an incomplete name, while the four of QX55 are accepted.
      await model.fill('QX5');
      await add.tap();
      await page.getByText('Vui lòng nhập đầy đủ tên sản phẩm').waitFor();
      await model.fill('QX55');
      await count.fill('3');
      // Drafts are written some time after typing. Reloading before the quantity is stored could
      // lose it.
      await until(() => page.evaluate(isKept));
      await page.reload();
      await openReport(page, 331);
      equal(await model.inputValue(), 'QX55');
      await add.tap();
      await page.getByText('QX55').waitFor();
      await shot('added');
      await press(page, 'Gửi');
      await shot('summary');
      await press(page, 'Gửi báo cáo lên hệ thống');
      await answer(page, 'Ok');
      await page.getByText('Đã gửi', { exact: true }).waitFor();
      const [sent] = bodies(stage, 'upload/uploadraw').map(({ jsonData }) => JSON.parse(jsonData ?? ''));
      deepEqual(
        sent.map(({ model, quantity }: Record<string, unknown>) => [model, quantity]),
        [['QX55', 3]],
      );
      // Once the report is sent, the field for another model must be gone.
      await model.waitFor({ state: 'detached' });
      await shot('sent');
    },
  ),
];
