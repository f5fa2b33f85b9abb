/*
 * Drives the price, promotion and market reports in a real page, from sign-in to the sent report,
 * and checks both the messages on screen and the bodies that were posted. Each flow signs in,
 * opens one or more reports by number, provokes refusals with missing or wrong entries, then
 * completes the entries and sends. Posted bodies are read after the message that confirms sending,
 * because before that there may be nothing to parse. Amounts are typed through enter, and rows
 * sent as a raw upload are parsed by sentRows; two flows post elsewhere and unpack their bodies
 * themselves.
 */
import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow, type Stage } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { pick, shelves } from '../photos.ts';
import { bodies, openReport, shoot, signIn, until } from '../visit.ts';

/**
 * Reads only the first raw upload of the stage, so a flow that uploads twice would not see its
 * second body here. The parsed value is untyped, which is why callers state the shape of the rows
 * themselves.
 */
const sentRows = (stage: Stage) => JSON.parse(bodies(stage, 'upload/uploadraw')[0]?.jsonData ?? '');

/** Types into a field and leaves it. */
async function enter(page: Page, label: RegExp, text: string) {
  // Many products share the start of a label. Playwright refuses to fill a locator that matches
  // several fields, so the first one is taken.
  const field = page.getByLabel(label).first();
  await field.fill(text);
  // Filling leaves the focus in the field. Leaving it marks the entry as finished, and callers
  // wait for the complaint about an amount right after this call.
  await field.blur();
  return field;
}

export default [
  flow('market prices of every brand', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 341);
    // A locator is looked up again at each use, so this one also serves after sending, when the
    // same field must have become read-only.
    const listed = page.getByLabel(/^Niêm yết /).first();
    await listed.waitFor();
    await shot('opened');

    // 1500 is refused as an odd amount, while the whole thousands below, 7123000 and 6000, are
    // accepted.
    await enter(page, /^Niêm yết /, '1500');
    await page.getByText(/Số tiền không được lẻ!/).waitFor();
    equal(await listed.inputValue(), '');
    await shot('refused');
    // No valid price is left at this point, so sending stops at the notice about the items marked
    // in red. The notice has to be closed before the next entry.
    await press(page, 'Gửi');
    await page.getByText('Bạn chưa hoàn thành các mục màu đỏ bên dưới').waitFor();
    await shot('missing');
    await press(page, 'Đã biết');

    await enter(page, /^Niêm yết /, '7123000');
    // Switching the brand must not lose the price typed before it: both amounts are looked for in
    // the same upload.
    await page.getByRole('button', { name: 'Zeph' }).tap();
    await enter(page, /^Thực bán /, '6000');
    await shot('other-brand');
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await page.getByText('Đã gửi báo cáo').waitFor();
    await answer(page, 'Đóng');
    const rows: Record<string, number>[] = sentRows(stage);
    // Each amount must arrive in exactly one row, 7123000 as priceValue and 6000 as netValue. A
    // count of 0 would mean a lost entry, 2 a duplicated one.
    equal(rows.filter(({ priceValue }) => priceValue === 7_123_000).length, 1);
    equal(rows.filter(({ netValue }) => netValue === 6000).length, 1);
    // A sent report is locked: the button for sending disappears and the price can still be read
    // but not edited.
    await page.getByRole('button', { name: 'Gửi' }).waitFor({ state: 'detached' });
    equal(await listed.isEditable(), false);
    await shot('sent');
  }),

  flow('prices of other brands can be sent with gaps', async (stage) => {
    const { page, context, shot } = stage;
    await signIn(stage);
    // Without a network, the last prices of the store are not loaded.
    await context.setOffline(true);
    // The report on market prices starts each price at 0, which does not count as entered.
    await openReport(page, 341);
    await page
      .getByLabel(/^Niêm yết /)
      .first()
      .waitFor();
    // The first report is opened only to let it store its zeros. The second one must then still be
    // treated as having no price.
    await press(page, 'Quay lại');
    await openReport(page, 342);
    const price = page.getByLabel(/^Thực bán /).first();
    await price.waitFor();
    await shot('opened');
    // The first press brings up the notice about gaps, and the second sends in spite of it. That
    // is refused too, since not a single price is entered. The two messages are then closed in
    // reverse order.
    await press(page, 'Gửi');
    await press(page, 'Gửi');
    await page.getByText(/^Bạn chưa nhập giá của đối thủ/).waitFor();
    await answer(page, 'Đóng');
    await press(page, 'Đã biết');
    await enter(page, /^Thực bán /, '12000');
    // The connection has to be back before the report is sent, because the flow goes on to read
    // the upload.
    await context.setOffline(false);
    // With one price entered, the same two presses now lead to the final question instead of a
    // refusal, although the other gaps remain.
    await press(page, 'Gửi');
    await shot('missing');
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await page.getByText('Đã gửi báo cáo').waitFor();
    // Rows without a price may be part of the upload. Dropping those with null or 0 leaves the one
    // price that was typed, 12000.
    const entered = sentRows(stage).filter(({ netValue }: Record<string, number | null>) => netValue);
    deepEqual(
      entered.map(({ netValue }: Record<string, number>) => netValue),
      [12_000],
    );
  }),

  flow('a promotion is sent with its period and photos from the library', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    // The same three files are picked twice, first for a promotion that is abandoned and later for
    // the one that is sent.
    const files = await shelves(page, 3);
    await openReport(page, 343);
    await press(page, 'Thêm');
    await pick(page, files, () => press(page, 'Chọn từ thư viện'));
    // The index starts at 0, so this waits for the third picture, which means that all three have
    // been added.
    await page.getByRole('img').nth(2).waitFor();
    // Leaving with 'Thoát' drops the promotion. The one added next starts from nothing, so saving
    // it asks for a brand first.
    await press(page, 'Quay lại');
    await answer(page, 'Thoát');
    await press(page, 'Thêm');
    await press(page, 'Lưu');
    await page.getByText('Bạn chưa chọn hãng').waitFor();
    await shot('refused');
    await page.getByRole('button', { name: 'Zeph' }).tap();
    await page.getByRole('button', { name: 'Tủ lạnh' }).tap();
    // The period is chosen in whichever month the calendar shows, so the flow does not depend on
    // the date it runs. The 10th and the 15th exist in every month.
    await press(page, /^Thời gian/);
    await press(page, /, 10 Tháng/);
    await press(page, /, 15 Tháng/);
    await shot('period');
    await press(page, 'Áp dụng');
    await page.getByText(/^10\/.* - 15\//).waitFor();
    await page.getByPlaceholder('Nhập tựa đề').fill('Giảm giá cuối tuần');
    // The phone may end the application while its camera or library is open.
    await page.reload();
    await openReport(page, 343);
    // Saving now complains about photos and no longer about the brand, so the choices made before
    // the reload were restored while the photos still have to be picked.
    await press(page, 'Lưu');
    await page.getByText('Vui lòng chụp hình ảnh chương trình, ít nhất 3 tấm hình').waitFor();
    await pick(page, files, () => press(page, 'Chọn từ thư viện'));
    await page.getByRole('img').nth(2).waitFor();
    await shot('entered');
    await press(page, 'Lưu');
    await page.getByText('Lưu thành công!').waitFor();
    await shot('listed');

    await press(page, 'Gửi');
    await answer(page, 'Có');
    await page.getByText('Đã gửi báo cáo').waitFor();
    const [promotion] = sentRows(stage);
    // The dates are numbers made of year, month and day. A fromDate of 20270310 gives the month
    // '202703', from which 20270310 and 20270315 are expected.
    const month = String(promotion.fromDate).slice(0, 6);
    deepEqual(
      [
        promotion.competitorName,
        promotion.categoryName,
        promotion.titlePromotion,
        promotion.fromDate,
        promotion.toDate,
      ],
      ['Zeph', 'Tủ lạnh', 'Giảm giá cuối tuần', Number(`${month}10`), Number(`${month}15`)],
    );
    // The photo list travels in the same body as the rows, as a separate JSON text. Each of its
    // three entries must carry the guiId of the promotion, which is what ties a photo to its row.
    const photos: Record<string, string>[] = JSON.parse(bodies(stage, 'upload/uploadraw')[0]?.jsonPhoto ?? '');
    deepEqual(
      photos.map(({ guid, photoType }) => [guid, photoType]),
      Array(3).fill([promotion.guiId, 'PROMOTION']),
    );
    // The picture files reach the server apart from the report, so their arrival is polled for and
    // not assumed from the message above.
    await until(() => server.photos().length === 3);
    await shot('sent');
    // With the report and its photos delivered, pressing again has nothing left to send and only
    // says so.
    await press(page, 'Gửi');
    await page.getByText('Đã gửi hết dữ liệu').waitFor();
  }),

  flow('issues of the market are sent with their photos', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 344);
    await press(page, 'Gửi');
    await page.getByText('Bạn phải chụp tối thiểu 2 tấm hình').waitFor();
    await press(page, 'Thêm');
    await press(page, 'Lưu');
    await page.getByText('Bạn chưa chọn ngành hàng').waitFor();
    for (const name of ['Tivi', 'Nhân sự', 'Other', 'Đông khách', 'Đã xử lý']) await press(page, name);
    await page.getByPlaceholder('nhập ghi chú').first().fill('Thêm hai người');
    await shot('entered');
    // Closing the form with unsaved entries asks first. 'Nhập tiếp' returns to the form with the
    // entries intact, so the save that follows still succeeds.
    await press(page, 'Đóng');
    await answer(page, 'Nhập tiếp');
    await press(page, 'Lưu');
    await page.getByText('Đã lưu', { exact: true }).waitFor();
    await press(page, 'Đóng');
    await page.getByText('Ghi chú: Thêm hai người').waitFor();
    // Two photos are exactly the minimum named by the refusal at the start of this flow. They
    // belong to the report as a whole and are taken outside the form of the issue.
    for (const _ of [1, 2]) await shoot(page, () => press(page, 'Chụp hình'));
    await shot('listed');
    await press(page, 'Gửi');
    await page.getByText('Đã gửi dữ liệu').waitFor();
    await page.getByText('OK', { exact: true }).waitFor();
    // Details and Photos are JSON texts inside the body, so each needs a parse of its own.
    const [{ Details = '', Photos = '' } = {}] = bodies(stage, 'pricereport/uploadmarket');
    const [issue] = JSON.parse(Details);
    deepEqual([issue.categoryId, issue.content, issue.status, issue.trafficId], [1, 'Thêm hai người', 1, 3]);
    equal(JSON.parse(Photos).length, 2);
  }),

  flow('prices of products on promotion, and their gifts', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 345);
    const listed = page.getByLabel(/^Niêm yết /).first();
    await listed.waitFor();
    await press(page, 'Gửi');
    await page.getByText('Vui lòng làm báo cáo').waitFor();

    await enter(page, /^Niêm yết /, '200000');
    // The promotion price may not exceed the listed price, and 250000 is above 200000. The refused
    // amount must not be sent either: the row below expects null for discountPrice.
    await enter(page, /^Khuyến mãi /, '250000');
    await page.getByText('Nhập giá Khuyến mãi không được lớn hơn giá niêm yết!').waitFor();
    await shot('too-high');
    await press(page, 'Gửi');
    await page.getByText(/^Bạn chưa chọn loại khuyến mãi!. - Ngành hàng : Tivi/).waitFor();
    await answer(page, 'Đóng');
    await page
      .getByRole('button', { name: /^Loại khuyến mãi/ })
      .first()
      .tap();
    await shot('kinds');
    // The field for the name of the gift is filled right after this choice, so the kind has to be
    // chosen first.
    await press(page, 'Tặng quà');
    await page.getByPlaceholder('Tên quà').fill('Loa bluetooth');
    await shot('entered');

    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Đã gửi báo cáo').waitFor();
    const rows: Record<string, unknown>[] = sentRows(stage);
    // The expected list holds a single row, so products without entries must be left out of the
    // upload.
    deepEqual(
      rows.map(({ retailPrice, discountPrice, promotionType, giftName }) => [
        retailPrice,
        discountPrice,
        promotionType,
        giftName,
      ]),
      [[200_000, null, 2, 'Loa bluetooth']],
    );
    await page.getByRole('button', { name: 'Gửi' }).waitFor({ state: 'detached' });
    equal(await listed.isEditable(), false);
  }),

  flow('prices at a chain of stores on another day', async (stage) => {
    const { page, context, shot } = stage;
    await signIn(stage);
    await openReport(page, 118);
    await page.getByText('Siêu thị Miền Nam').waitFor();
    await shot('chains');
    await press(page, /^Ngày báo cáo/);
    // A day of the previous month is always in the past, and every month has a 10th. Later checks
    // look only at the day, which keeps them valid in any month.
    await press(page, 'Tháng trước');
    await press(page, /, 10 Tháng/);
    await press(page, 'Tìm kiếm');
    // The chosen day stays although no chain is chosen yet.
    await page.getByRole('button', { name: 'Tìm kiếm' }).waitFor({ state: 'detached' });
    await page.keyboard.press('Escape');
    await press(page, 'Chọn chuỗi');
    await page.getByText(/^\d{4}-\d\d-10$/).waitFor();
    await press(page, 'Điện máy Sài Gòn');
    await press(page, 'Gửi');
    await page.getByText('Bạn chưa nhập bất kì dữ liệu nào!').waitFor();

    // A quantity of 0 counts as an entry: it gets past the complaint about an empty report, makes
    // the price mandatory, and is sent as 0.
    await enter(page, /^Số lượng /, '0');
    await press(page, 'Gửi');
    await page.getByText(/^Chưa nhập Giá bán sản phẩm/).waitFor();
    await enter(page, /^Giá bán /, '1500');
    await page.getByText('Nhập số tiền không được lẻ!').waitFor();
    await enter(page, /^Giá bán /, '15000');
    await page
      .getByRole('button', { name: /^Lý do/ })
      .first()
      .tap();
    await shot('reasons');
    await press(page, 'Khuyến mãi cuối tuần');
    await shot('entered');
    // Going back or choosing another chain asks before it drops what was typed.
    const isKept = async () => {
      await page.getByText('Thông tin chưa lưu sẽ mất.').waitFor();
      await answer(page, 'Nhập tiếp');
      equal(
        await page
          .getByLabel(/^Giá bán /)
          .first()
          .inputValue(),
        '15,000',
      );
    };
    await press(page, 'Quay lại');
    await isKept();
    await press(page, 'Điện máy Sài Gòn');
    await press(page, 'Siêu thị Miền Nam');
    await isKept();

    // Sending without a network is refused on the spot. The entries stay on the screen, so the
    // next press sends them without typing anything again.
    await context.setOffline(true);
    await press(page, 'Gửi');
    await page.getByText(/^Không có kết nối mạng, vui lòng/).waitFor();
    await context.setOffline(false);
    await press(page, 'Gửi');
    await page.getByText(/^Bạn chưa điền đủ thông tin các đối thủ, Có muốn/).waitFor();
    await answer(page, 'Đồng ý');
    await page.getByText('Đã gửi giá đối thủ').waitFor();
    await shot('sent');

    // This address receives a list as its body, while bodies describes plain records, hence the
    // cast. The pattern takes the first sheet of the first request.
    const [[sheet = {}] = []] = bodies(stage, 'pricereport/pricecompetitorsend') as unknown as Record<
      string,
      string
    >[][];
    const [brand] = JSON.parse(sheet.jsonData ?? '');
    // ListProduct is JSON text within jsonData, which is JSON text itself, so it takes a second
    // parse.
    const [first, second] = JSON.parse(brand.ListProduct);
    deepEqual(
      [brand.DealerCode, brand.WorkDate.slice(-2), first.price, first.quantity, first.ReasonPrice],
      ['CHUOI1', '10', 15_000, 0, 'Khuyến mãi cuối tuần'],
    );
    // A product without entries is still listed, but its price key is absent altogether instead of
    // being 0 or null.
    equal('price' in second, false);
    // Opening the chain again after sending must show its prices as read-only.
    await press(page, 'Điện máy Sài Gòn');
    await page
      .getByLabel(/^Giá bán /)
      .first()
      .waitFor();
    equal(
      await page
        .getByLabel(/^Giá bán /)
        .first()
        .isEditable(),
      false,
    );
  }),
];
