/*
 * Checks two reports that send their rows and photos together to `upload/uploadraw`: a list of
 * display problems, and a survey with questions and groups of photos. Both flows run into the
 * messages for missing entries, complete the report and finish through the local `sent`. They then
 * reload and open the report again, to show that a sent report stays closed to changes.
 */
import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow, type Stage } from '../flow.ts';
import { answer, press, pressSwiped } from '../gallery.ts';
import { bodies, openReport, shoot, signIn, until } from '../visit.ts';

/** Sends the report, and returns the rows and the photo records that the server received. */
async function sent(stage: Stage) {
  const { page } = stage;
  await press(page, 'Gửi');
  await answer(page, 'Ok');
  await page.getByText('Đã gửi báo cáo').waitFor();
  // Both fields hold JSON as text inside the request body. The last request is the one that
  // counts, since an earlier attempt may have been refused.
  const [{ jsonData = '', jsonPhoto = '' } = {}] = bodies(stage, 'upload/uploadraw').slice(-1);
  return { rows: JSON.parse(jsonData) as Record<string, unknown>[], photos: JSON.parse(jsonPhoto) as object[] };
}

async function swipeAway(page: Page, text: string) {
  await pressSwiped(page, page.getByText(text), 'Xóa');
  // Waiting until the text is gone keeps the following steps from acting on a list that still
  // holds the deleted entry.
  await page.getByText(text).waitFor({ state: 'detached' });
}

export default [
  flow('problems with displays are reported with photos, and deleted ones are not sent', async (stage) => {
    const { page, server, shot } = stage;
    const field = (name: string) => page.getByLabel(name, { exact: true });
    const photo = (name: string) => page.getByRole('button', { name: `Hình ${name}` });
    // Tries to save an empty entry first, then fills it in and adds a photo, but leaves it
    // unsaved. The caller decides whether to save it or to leave the form.
    const write = async (issue: string) => {
      await press(page, 'Thêm');
      await press(page, 'Lưu');
      await page.getByText('Bạn chưa nhập thông tin / vấn đề trưng bày').waitFor();
      await answer(page, 'Đóng');
      await field('Thông tin / Vấn đề trưng bày').fill(issue);
      await field('Tên chương trình').fill('Kệ mùa hè');
      await field('Tình trạng').fill('Chờ thay');
      await shoot(page, () => press(page, 'Biên bản'));
      await photo('Biên bản').waitFor();
    };
    await signIn(stage);
    await openReport(page, 271);
    await shot('empty');
    await write('Kệ gãy');
    await shot('form');
    // The phone may end the application while its camera is open.
    await page.reload();
    await openReport(page, 271);
    // The entry had not been saved before the reload, so its text can only be back because a draft
    // was kept.
    equal(await field('Tình trạng').inputValue(), 'Chờ thay');
    await press(page, 'Lưu');
    await page.getByText('Lưu thành công!').waitFor();
    await write('Thiếu đèn');
    await press(page, 'Lưu');
    // The number in front is the position in the list, so `2.` shows that the new entry was added
    // to the first and did not replace it.
    await page.getByText(/^2\. .*Thiếu đèn/).waitFor();
    await write('Không lưu');
    await press(page, 'Đóng');
    await answer(page, 'Thoát');
    await page.getByText(/^2\. /).waitFor();
    await shot('list');
    await swipeAway(page, '2. Thông tin/Vấn đề trưng bày : Thiếu đèn');

    await page.getByText(/^1\. .*Kệ gãy/).tap();
    await field('Tình trạng').fill('Đã thay');
    await shoot(page, () => press(page, 'Biên bản'));
    await press(page, 'Lưu');
    await page.getByText('Tình trạng : Đã thay').waitFor();
    await shoot(page, () => press(page, 'Sản phẩm'));
    await photo('Sản phẩm').waitFor();

    server.fail('upload/uploadraw', 'refuse', 1);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByRole('alert').waitFor();
    const { rows, photos } = await sent(stage);
    // Three entries were written. One was abandoned and one swiped away, so a single row may
    // remain, with the status as edited later.
    deepEqual(
      rows.map(({ issueDisplay, displayItemName, note }) => [issueDisplay, displayItemName, note]),
      [['Kệ gãy', 'Kệ mùa hè', 'Đã thay']],
    );
    // Three photos were taken for the remaining entry, but the second `Biên bản` takes the place
    // of the first. That one and `Sản phẩm` make two.
    equal(photos.length, 2);
    await until(async () => !(await page.getByRole('button', { name: /^(Gửi|Thêm|Biên bản)$/ }).count()));
    await shot('sent');
    await page.reload();
    await openReport(page, 271);
    await page.getByText('Tình trạng : Đã thay').waitFor();
    equal(await page.getByRole('button', { name: /^(Gửi|Thêm|Biên bản)$/ }).count(), 0);
  }),

  flow('a display survey leads to what is missing, and is sent once it is complete', async (stage) => {
    const { page, server, shot } = stage;
    const inputs = (name: string) => page.getByRole('group', { name });
    const refused = async (text: string) => {
      await press(page, 'Gửi');
      await page.getByText(text).first().waitFor();
      // A message alone would not prove that the report was held back, so the server must also
      // have received nothing.
      equal(server.received('upload/uploadraw').length, 0);
    };
    const missing = 'Bạn phải hoàn thành các khảo sát có chấm đỏ trước khi gửi!!';
    await signIn(stage);
    await openReport(page, 272);
    await page.getByText('Số mẫu trên kệ').waitFor();
    await refused(missing);
    await shot('refused');
    await press(page, 'có');
    await page.getByLabel('Số mẫu trên kệ').fill('1500');
    equal(await page.getByLabel('Số mẫu trên kệ').inputValue(), '1,500');
    await press(page, 'Bảng giá');
    await press(page, 'Tờ rơi');
    await inputs('Ngày lắp kệ').getByRole('button').tap();
    await press(page, 'Áp dụng');
    // The date is confirmed without picking a day, so the test reads the day from the page and
    // later expects the same text in the row.
    const day = await page.getByText(/^\d{4}-\d\d-\d\d$/).innerText();
    await shot('first');
    await refused(missing);
    await page.getByLabel('Đề xuất').fill('Thêm đèn');
    await shot('second');
    await refused('Vui lòng chụp 2 tấm hình cho Khu vực tivi.');
    await answer(page, 'Đóng');
    // Group 0 needs two photos, as the refusal above says, and group 1 gets one. Indexes start at
    // 0, so `nth(2)` below waits for the third photo.
    for (const group of [0, 0, 1]) {
      await shoot(page, () => page.getByRole('button', { name: 'Chụp hình', exact: true }).nth(group).tap());
    }
    await page
      .getByRole('button', { name: /^Khu vực/ })
      .nth(2)
      .waitFor();
    const { rows, photos } = await sent(stage);
    // `??` falls back to `quanity` only when `posmValue` is null or undefined. The count question
    // has an empty text there, so its 1500 does not show in this list and is checked separately
    // below.
    deepEqual(
      rows.map(({ productName, posmValue, quanity }) => [productName, posmValue ?? quanity]),
      [
        ['Kệ đặt đúng vị trí', 'Yes'],
        ['Số mẫu trên kệ', ''],
        ['Ngày lắp kệ', day],
        ['Vật liệu hiện có', 'Bảng giá, Tờ rơi'],
        ['Ý kiến của cửa hàng', null],
        ['Đề xuất', 'Thêm đèn'],
      ],
    );
    equal(rows[1]?.quanity, 1500);
    equal(photos.length, 3);
    await page.reload();
    await openReport(page, 272);
    await until(async () => !(await page.getByLabel('Số mẫu trên kệ').isEditable()));
    equal(await page.getByRole('button', { name: 'Gửi' }).count(), 0);
    await shot('sent');
  }),
];
