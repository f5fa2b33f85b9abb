import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow, type Stage } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { bodies, openReport, signIn } from '../visit.ts';

const offline = 'Không có kết nối mạng, vui lòng kiểm tra lại kết nối sau đó thử lại.';

const clear = async (page: Page, title: string, yes: string) => {
  await press(page, 'Công cụ');
  await press(page, title);
  await answer(page, yes);
  await page.getByRole('heading', { name: 'Công cụ' }).waitFor({ state: 'detached' });
};

const count = (page: Page) => page.getByLabel(/^Tồn kho /).first();

async function refused(page: Page, text: string) {
  await press(page, 'Gửi');
  await page.getByText(text).first().waitFor();
}

/** Sends the report, first without a network, which must not lose anything. */
async function send({ page, context }: Stage, told: string) {
  await context.setOffline(true);
  await press(page, 'Gửi');
  await answer(page, 'Ok');
  await page.getByText(offline).waitFor();
  await context.setOffline(false);
  await press(page, 'Gửi');
  await answer(page, 'Ok');
  await page.getByText(told).waitFor();
}

const sentRows = (stage: Stage) => JSON.parse(bodies(stage, 'upload/uploadraw')[0]?.jsonData ?? '');

export default [
  flow('stock report of the own brand', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 251);
    const known = page.getByLabel(/TOTV00001$/);
    equal(await known.inputValue(), '5');
    await shot('opened');

    await clear(page, 'Xóa dữ liệu đã nhập', 'Ok');
    equal(await known.inputValue(), '');
    await refused(page, 'Vui lòng làm báo cáo');
    await count(page).fill('1234');
    const note = page.getByPlaceholder('Nhập ghi chú...');
    await note.fill('Kho');
    await note.blur();
    await page.getByText('Vui lòng nhập ghi chú ít nhất 5 ký tự!!').waitFor();
    equal(await note.inputValue(), '');
    await note.fill('Kho đầy');
    await note.blur();
    await page.getByText('Đã lưu ghi chú.').waitFor();
    await shot('entered');

    await page.reload();
    await openReport(page, 251);
    equal(await count(page).inputValue(), '1,234');
    equal(await note.inputValue(), 'Kho đầy');
    await send(stage, 'Đã gửi báo cáo');
    deepEqual(
      sentRows(stage).map(({ quanity, displayComment }: Record<string, unknown>) => [quanity, displayComment]),
      [[1234, 'Kho đầy']],
    );
    await page.getByRole('button', { name: 'Gửi' }).waitFor({ state: 'detached' });
    equal(await count(page).isEditable(), false);
    await shot('sent');
  }),

  flow('stock report of all brands', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 252);
    equal(await count(page).inputValue(), '5');
    await shot('opened');
    await clear(page, 'Xoá tất cả dữ liệu', 'Đồng ý');
    equal(await count(page).count(), 0);
    await refused(page, 'Vui lòng làm báo cáo');

    const carried = page.getByRole('checkbox', { name: 'Có kinh doanh', exact: true }).first();
    await carried.tap();
    await page.getByRole('button', { name: 'Zeph' }).tap();
    await carried.tap();
    await shot('other-brand');
    await refused(page, 'có kinh doanh nhưng chưa nhập số lượng');
    await count(page).fill('7');
    await shot('entered');
    await send(stage, 'Đã gửi báo cáo');
    deepEqual(
      sentRows(stage).map(({ division, haveBusiness, quanity }: Record<string, unknown>) => [
        division,
        haveBusiness,
        quanity,
      ]),
      [
        ['Zeph', 1, null],
        ['Tovrin', 1, 7],
      ],
    );
    await shot('sent');
  }),

  flow('stock report of a warehouse', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 117);
    const choose = async () => {
      await press(page, /^Kho( Tân Bình)?$/);
      await shot('warehouses');
      await page.getByText('2. Kho Tân Bình').tap();
    };
    await choose();
    await refused(page, 'Bạn chưa nhập thông tin tình trạng kho!');
    await page.getByRole('checkbox', { name: 'Có kinh doanh', exact: true }).first().tap();
    await refused(page, 'có kinh doanh nhưng chưa nhập số lượng');
    await count(page).fill('0');
    await shot('entered');
    await send(stage, 'Đã gửi tồn kho');
    await page.getByRole('tab').first().waitFor({ state: 'detached' });
    await choose();
    await count(page).waitFor();
    equal(await count(page).inputValue(), '0');
    equal(await count(page).isEditable(), false);
    await shot('sent');
  }),

  flow('stock report of picked products', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 253);
    const known = page.getByLabel(/TOTV00001$/);
    const pick = async (label: string, name: string) => {
      await press(page, label);
      await page.getByRole('button', { name, exact: true }).last().tap();
    };
    await pick('Hãng', 'Tovrin');
    await pick('Ngành hàng', 'Tivi');
    equal(await known.inputValue(), '5');
    await shot('opened');
    await press(page, 'Clear');
    await page.waitForFunction(() => !document.querySelector('input[value="5"]'));
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Bạn chưa làm báo cáo.').waitFor();
    await answer(page, 'Đóng');

    await known.fill('12');
    await press(page, 'Đã nhập');
    await shot('entered');
    equal(await count(page).count(), 1);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await press(page, 'Xong');
    await page.getByText('Báo cáo đã khóa').waitFor();
    await answer(page, 'Đóng');
    equal(await known.isEditable(), false);
    const [sent] = bodies(stage, 'stock/upload');
    deepEqual(JSON.parse(sent?.Details ?? ''), [{ productId: 1, quantity: 12, noteStock: '' }]);
    await shot('sent');
  }),
];
