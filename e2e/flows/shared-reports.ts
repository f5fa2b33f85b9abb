import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow, type Phone } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { bodies, openReport, signIn } from '../visit.ts';

const sharedDisplay = 128;

/** Presses a button of the sheet that lies over the page. */
const choose = async (page: Page, name: string) => {
  const button = page.getByRole('dialog').getByText(name, { exact: true });
  await button.tap();
  await button.waitFor({ state: 'detached' });
};

const counts = ({ page }: Phone) => page.getByLabel(/^Số lượng /);

export default [
  flow('employees of a store take turns at its display report, and no entry is lost', async (stage) => {
    const { page, server, shot } = stage;
    const other = await stage.another();
    await signIn(stage);
    await signIn(other, 'colleague');

    await openReport(page, sharedDisplay);
    await page.getByText('Bạn đang ở chế độ "Chỉ xem" nên không thể nhập liệu.').waitFor();
    await shot('viewing');
    await choose(page, 'Đã hiểu');
    equal(await counts(stage).first().isEditable(), false);
    await press(page, 'Chỉnh sửa');
    await choose(page, 'Bắt đầu');
    await page.getByText('Chế độ chỉnh sửa').waitFor();
    await counts(stage).first().fill('1');

    await openReport(other.page, sharedDisplay);
    await other.page.getByText('Nguyễn Thị Thu Hà đang chỉnh sửa báo cáo nên bạn không thể nhập liệu').waitFor();
    await other.shot('taken');
    await choose(other.page, 'Đã hiểu');

    // In a cellar the work goes on.
    server.fail('', 'offline');
    await press(page, 'Quay lại');
    await openReport(page, sharedDisplay);
    await choose(page, 'Có');
    equal(await counts(stage).first().inputValue(), '1');
    await counts(stage).nth(1).fill('3');
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await choose(page, 'Đầu kệ');
    await shot('editing');
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await answer(page, 'Có');
    await page.getByText('Lỗi dữ liệu').first().waitFor();
    server.fail('', null);
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await answer(page, 'Có');
    await choose(page, 'Đã hiểu');
    await page.getByText('Chế độ chỉ xem').waitFor();
    await shot('sent');

    await openReport(other.page, sharedDisplay);
    await choose(other.page, 'Đã hiểu');
    await press(other.page, 'Chỉnh sửa');
    await choose(other.page, 'Bắt đầu');
    await other.page.getByText('Chế độ chỉnh sửa').waitFor();
    await counts(other).nth(2).fill('1');
    await press(other.page, 'Gửi');
    await answer(other.page, 'Có');
    await answer(other.page, 'Có');
    await choose(other.page, 'Đã hiểu');
    const reports = bodies(stage, 'upload/uploadraw').map(({ jsonData }) => JSON.parse(jsonData ?? ''));
    const entered = (rows: Record<string, unknown>[]) =>
      rows.filter(({ Display }) => Display).map(({ Display, DisplayArea }) => [Display, DisplayArea]);
    deepEqual(reports.map(entered), [
      [
        ['1', undefined],
        ['3', 'Đầu kệ'],
      ],
      [
        ['1', undefined],
        ['3', 'Đầu kệ'],
        ['1', undefined],
      ],
    ]);
  }),
];
