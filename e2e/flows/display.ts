import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow, type Stage } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { bodies, openReport, shoot, signIn } from '../visit.ts';

const clear = async (page: Page, title = 'Xóa dữ liệu đã nhập', yes = 'Ok') => {
  await press(page, 'Công cụ');
  await press(page, title);
  await answer(page, yes);
  await page.getByRole('heading', { name: 'Công cụ' }).waitFor({ state: 'detached' });
};

/** The first field of a name in view. */
const field = (page: Page, name: string) => page.getByLabel(new RegExp(`^${name} `)).first();

/** Sends, and reads why that is refused. */
async function refused({ page, server }: Stage, text: string) {
  await press(page, 'Gửi');
  await page.getByText(text).first().waitFor();
  equal(server.received('upload/uploadraw').length, 0);
}

/** Sends, and answers the rows that arrived, with the columns of a name. */
async function sent(stage: Stage, ...columns: string[]) {
  const { page } = stage;
  await press(page, 'Gửi');
  await answer(page, 'Ok');
  await page.getByText('Đã gửi báo cáo').waitFor();
  const [rows, ...more] = bodies(stage, 'upload/uploadraw').map(({ jsonData }) => JSON.parse(jsonData ?? ''));
  equal(more.length, 0);
  return rows.map((row: Record<string, unknown>) => columns.map((name) => row[name]));
}

const photograph = async (page: Page, groups: number[]) => {
  await page.getByRole('tab', { name: 'Hình Ảnh' }).tap();
  for (const group of groups) {
    await shoot(page, () => page.getByRole('button', { name: 'Chụp hình', exact: true }).nth(group).tap());
  }
  await page
    .getByRole('button', { name: /^Khu vực/ })
    .nth(groups.length - 1)
    .waitFor();
};

const inPages = [
  {
    report: 208,
    photos: [0, 0, 1],
    short: 'Vui lòng chụp 2 tấm hình cho Khu vực tivi.',
  },
  {
    report: 220,
    photos: [0, 0, 1],
    short: 'Vui lòng chụp 2 tấm hình cho Khu vực tivi.',
  },
  {
    report: 221,
    photos: [0],
    short: 'Vui lòng chụp 1 tấm hình cho báo cáo.',
  },
];

export default inPages.map(({ report, photos, short }) =>
  flow(`display and stock, report ${report}`, async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, report);
    await shot('opened');
    await clear(page);
    await refused(stage, 'Vui lòng làm báo cáo');

    await field(page, 'Tồn kho').fill('12');
    await refused(stage, report === 221 ? 'Chưa nhập số lượng' : 'Bạn chưa nhập số lượng trưng bày.');
    await field(page, 'Trưng bày').fill('1234');
    const note = page.getByPlaceholder(/^Nhập ghi chú/).first();
    await note.fill('Kệ mới');
    await note.blur();
    await page.getByText('Đã lưu ghi chú.').waitFor();
    await refused(stage, short);
    await shot('entered');

    await page.reload();
    await openReport(page, report);
    equal(await field(page, 'Trưng bày').inputValue(), '1,234');
    await photograph(page, photos);
    deepEqual(await sent(stage, 'quanity', 'quantityStock', 'displayComment'), [[1234, 12, 'Kệ mới']]);
    await shot('sent');
    equal(await page.getByRole('button', { name: 'Gửi' }).count(), 0);
  }),
);
