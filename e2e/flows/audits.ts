import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { showQrCode } from '../qrCode.ts';
import { bodies, openReport, shoot, signIn, until } from '../visit.ts';

const card = (page: Page, name: string) => page.getByRole('heading', { name, exact: true }).locator('../..');
const choose = (page: Page, item: string, name: string) =>
  card(page, item).getByRole('radio', { name, exact: true }).tap();
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).tap();

/** The answers that a request carries, with their values. */
const details = (body: Record<string, string> | undefined) =>
  JSON.parse(body?.Details ?? '[]').map((row: { displayComment: string }) => ({
    ...row,
    displayComment: row.displayComment.startsWith('{') ? JSON.parse(row.displayComment) : row.displayComment,
  }));

export default [
  flow('a programme is audited by groups, refused without its photos, and locked once it arrived', async (stage) => {
    const { page, server, shot } = stage;
    const open = async () => {
      await openReport(page, 271);
      await press(page, /^Trưng bày mùa lễ hội/);
    };
    await signIn(stage);
    await openReport(page, 271);
    await shot('programmes');
    await press(page, /^Trưng bày mùa lễ hội/);
    await choose(page, 'Tivi đặt giữa kệ', 'CÓ');
    await page.getByLabel('Tivi đặt giữa kệ: Vui lòng nhập số lượng').fill('3');
    await page.getByLabel('Vị trí của kệ: Nhập vị trí').fill('Lối vào');
    await shot('open');
    await tab(page, 'POSM');
    await press(page, 'Chọn ngày');
    await press(page, 'Áp dụng');
    await shot('posm');

    await press(page, 'Gửi');
    await page.getByText(/chụp đủ số lượng hình cho: Toàn cảnh \(1 tấm \)/).waitFor();
    await page.getByText(/Bạn chưa chọn câu trả lời/).waitFor();
    await shot('refused');
    await answer(page, 'Đóng');
    await shoot(page, () => page.getByRole('button', { name: 'Chụp hình' }).first().tap());
    await shot('photos');
    await page.getByRole('radio', { name: 'Không', exact: true }).tap();
    await page.getByPlaceholder('Nhập ghi chú ở đây').fill('Kệ đang được sửa chữa');

    server.fail('display/uploadaudit', 'refuse', 1);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Máy chủ từ chối yêu cầu').waitFor();
    await answer(page, 'Đóng');
    server.fail('display/uploadaudit', 'offline', 1);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Chưa gửi được dữ liệu').waitFor();
    await answer(page, 'Đóng');
    equal(await page.getByPlaceholder('Nhập ghi chú ở đây').inputValue(), 'Kệ đang được sửa chữa');
    // The answers arrive, the picture does not.
    server.fail('upload/photos', 'offline', 1);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Đã gửi báo cáo').waitFor();
    await shot('sent');
    await answer(page, 'Đóng');

    const [sent] = bodies(stage, 'display/uploadaudit').slice(-1);
    deepEqual([sent?.DisplayId, sent?.DisplayResult, sent?.Comment], [1, 'YES', 'Kệ đang được sửa chữa']);
    deepEqual(
      JSON.parse(sent?.Photos ?? '').map(({ photoType }: { photoType: string }) => photoType),
      ['1_OVERVIEW'],
    );
    deepEqual(
      details(sent).map(({ itemId, displayComment: { kpi1, kpi2, kpi3 } }: never) => [itemId, kpi1, kpi2, kpi3]),
      [
        [103, null, null, null],
        [102, 'Lối vào', null, null],
        [100, null, 3, 1],
      ],
    );

    await page.reload();
    await openReport(page, 271);
    await page.getByText('Đã gửi', { exact: true }).waitFor();
    await open();
    equal(await page.getByRole('radio', { name: 'Không', exact: true }).isChecked(), true);
    equal(await page.getByLabel('Vị trí của kệ: Nhập vị trí').isEditable(), false);
    await shot('again');
  }),

  flow('a programme is audited by category, with notes and photos of its parts', async (stage) => {
    const { page, shot } = stage;
    const item = (name: string) => page.getByRole('group', { name, exact: true });
    await signIn(stage);
    await openReport(page, 272);
    await press(page, /^Kệ theo ngành hàng/);
    await press(page, 'Gửi');
    await page.getByText('Bạn chưa làm báo cáo.').waitFor();
    await answer(page, 'Đóng');
    await press(page, 'Ghi chú');
    await page.getByPlaceholder('Nhập ghi chú ở đây.').fill('Thiếu một mẫu');
    await press(page, 'Lưu');
    await shot('open');
  }),
];
