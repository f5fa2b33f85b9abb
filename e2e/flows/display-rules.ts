/*
 * Drives display reports in a browser page and checks two things: the messages that hold back an
 * incomplete report, and the rows that finally go out. A typical flow signs in, opens a report by
 * number, leaves one thing out at a time, fills it in after the refusal and compares the sent rows
 * with what was typed. The order of steps matters, because a refusal depends on what has been
 * entered so far. The last three flows read the requests through `details`; the others use `sent`,
 * which gives back the named columns of the rows.
 */
import { deepEqual, equal } from 'node:assert/strict';
import { clear, field, note, photographCategory, refused, sent } from '../display.ts';
import { flow, type Stage } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { bodies, openReport, shoot, signIn } from '../visit.ts';

/** The rows of each request whose path begins with `display/upload`. */
const details = (stage: Stage) =>
  bodies(stage, 'display/upload').map(({ Details }): Record<string, unknown>[] => JSON.parse(Details ?? ''));

export default [
  flow('a display report follows the rules in its settings', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 411);
    await clear(page);
    // The missing photo is reported before the missing numbers. With the report cleared the
    // message asks for a photo, and once that is taken it changes to the one about the unfinished
    // report.
    await refused(stage, 'Tivi: Vui lòng chụp 1 tấm hình cho Kệ trưng bày, ');
    await photographCategory(page);
    await refused(stage, 'Hoàn thành báo cáo trước khi gửi dữ liệu lên hệ thống');

    await field(page, 'Trưng bày').fill('5');
    // A stock of 0 is an answer, not a gap: the next refusal asks for `Thực bán`, and the row sent
    // at the end holds 0.
    await field(page, 'Tồn kho').fill('0');
    await page.getByText('Số lượng trưng bày sản phẩm > 5').waitFor();
    await refused(stage, 'Chưa nhập Thực bán sản phẩm');
    await shot('refused');
    await field(page, 'Thực bán').fill('15000');
    await refused(stage, 'Chưa nhập Vị trí');
    await field(page, 'Vị trí').tap();
    await shot('choice');
    await page.getByRole('radio', { name: 'Mặt tiền' }).tap();
    await page.getByLabel('Tình trạng').first().fill('Còn mới');
    const ofCategory = page.getByPlaceholder('Nhập ghi chú...').first();
    await ofCategory.fill('Kệ mới');
    // Leaving the field comes before the wait for the message that the note was saved. Without
    // that wait, the reload further down could overtake the saving.
    await ofCategory.blur();
    await page.getByText('Đã lưu ghi chú.').waitFor();
    await page.getByRole('button', { name: /^Quầy kệ/ }).tap();
    await page.getByPlaceholder('Nhập số lượng quầy kệ').fill('3');
    await shot('entered');

    // The reload drops what lives only in the page's memory, so the values shown and sent from
    // here on must come from storage.
    await page.reload();
    await openReport(page, 411);
    // The field shows a thousands separator, while the row sent below holds the plain number
    // 15000.
    equal(await field(page, 'Thực bán').inputValue(), '15,000');
    const columns = ['quanity', 'quantityStock', 'price', 'productComment', 'posmComment', 'displayComment'];
    const rows = await sent(stage, ...columns, 'quantityShelves');
    // One product was filled in, yet more than 50 rows must arrive, so products without a count
    // are sent too. `find` skips rows whose count is 0 or null and stops at the first one with a
    // number, here the 5.
    deepEqual(
      [rows.length > 50, rows.find(([count]) => count)],
      [true, [5, 0, 15000, 'Mặt tiền', 'Còn mới', 'Kệ mới', 3]],
    );
    await shot('sent');
  }),

  flow('a display report also sends entries for products that the store no longer has', async (stage) => {
    const { page } = stage;
    // With `listInput` cut down to one input, the two counts are all this flow has to enter before
    // sending. Both openings get the same settings, so the product list is the only thing that
    // differs between them.
    const settings = { listInput: [{ id: 1, name: 'Trưng bày', displayType: 'quanity', min: 1 }], isProductByShop: 1 };
    const quantityOf = (code: string) => page.getByLabel(new RegExp(`^Trưng bày .*${code}$`)).last();
    await signIn(stage);
    await openReport(page, 411, settings);
    await quantityOf('TOTV00521').fill('41');
    await quantityOf('TOTV00781').fill('42');
    // The route is set after both counts are typed and before the reload: the first opening still
    // shows both products, the second is told of product 521 alone. The header lets the page read
    // the answer when the request goes to another origin.
    await page.route('**/reportbyshop/realtime', (route) =>
      route.fulfill({
        json: { statusId: 200, data: [{ details: [{ productId: 521 }] }] },
        headers: { 'Access-Control-Allow-Origin': '*' },
      }),
    );
    await page.reload();
    await openReport(page, 411, settings);
    // `count()` does not wait, and before the list is drawn it would be 0 for either code. Waiting
    // for the product that stays makes the 0 for the other one meaningful.
    await quantityOf('TOTV00521').waitFor();
    equal(await quantityOf('TOTV00781').count(), 0);
    const rows = await sent(stage, 'quanity');
    // The rows have one column, so flattening them gives a plain list of counts. The 42 belongs to
    // the product that is no longer shown, and it must still be sent.
    deepEqual(
      [41, 42].map((count) => rows.flat().includes(count)),
      [true, true],
    );
  }),

  flow('display report of all brands', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 412);
    await clear(page, 'Xóa dữ liệu Tivi đã nhập');
    await refused(stage, 'Tivi: Vui lòng chụp 1 tấm hình cho Kệ trưng bày, ');
    await press(page, 'Chụp hình');
    await shoot(page, () => answer(page, 'Máy ảnh'));
    await page.getByRole('button', { name: 'Xem hình (1)' }).waitFor();

    await press(page, 'Jotha');
    await clear(page, 'Xóa dữ liệu Tivi đã nhập');
    await field(page, 'Số lượng').fill('2');
    // The tap on "Gửi" also leaves the price field, which rejects a price that is too low.
    await field(page, 'Giá').fill('12000');
    await refused(stage, 'Đã nhập số lượng, chưa nhập giá.');
    await field(page, 'Giá').fill('15000');
    await field(page, 'Tồn kho').fill('4');
    // `Kệ mới` has 6 characters, fewer than the 10 that the message demands, so the note is filled
    // in again with a text of 16 characters and saved a second time.
    await note(page, 'Kệ mới', 'Lưu');
    await page.getByText('Vui lòng nhập ghi chú ít nhất 10 ký tự.').waitFor();
    await page.getByPlaceholder('Nhập ghi chú ở đây.').fill('Kệ mới ở lối vào');
    await press(page, 'Lưu');
    await shot('entered');
    const rows = await sent(stage, 'division', 'quanity', 'price', 'quantityStock', 'displayComment');
    deepEqual(
      rows.find(([brand]) => brand === 'Jotha'),
      ['Jotha', 2, 15000, 4, 'Kệ mới ở lối vào'],
    );
    await shot('sent');
  }),

  flow("display report of the products on the store's own list", async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 413);
    await field(page, 'Trưng bày').fill('9');
    await press(page, 'Công cụ');
    await press(page, 'Xoá tất cả dữ liệu');
    await answer(page, 'Xác nhận');
    await refused(stage, 'Hoàn thành báo cáo Jotha trước khi gửi dữ liệu lên hệ thống');
    // The loop ends on Tovrin, so the stock of 0 filled in after it belongs to that brand.
    for (const brand of ['Jotha', 'Tovrin']) {
      await page.getByRole('button', { name: brand }).first().tap();
      await field(page, 'Trưng bày').fill('1234');
    }
    await field(page, 'Tồn kho').fill('0');
    await shot('entered');
    await refused(stage, 'Chưa chụp đầy đủ hình Tivi của Jotha (0/1 tấm)');
    for (const brand of ['Tovrin', 'Jotha']) {
      await page.getByRole('button', { name: brand }).first().tap();
      // Four photos are taken, one for each pair of brand and category. Waiting for `Hình ảnh (1)`
      // keeps the next tab from being opened before the photo has arrived.
      for (const category of ['Tivi', 'Tủ lạnh']) {
        await page.getByRole('tab', { name: category }).tap();
        await shoot(page, () => press(page, 'Chụp hình'));
        await page.getByRole('button', { name: 'Hình ảnh (1)' }).last().waitFor();
      }
    }
    const rows = await sent(stage, 'ItemGroup', 'Display', 'QuanityStock');
    // Counts are strings in these rows, so `'0'` is truthy and its row passes the filter, while
    // rows with nothing but null drop out. A numeric 0 would be dropped as well.
    deepEqual(
      rows.filter(([, ...counts]) => counts.some(Boolean)),
      [
        ['Jotha', '1234', null],
        ['Tovrin', '1234', null],
        ['Tovrin', null, '0'],
      ],
    );
    await shot('sent');
  }),

  flow('display report of the own brand and of others', async (stage) => {
    const { page, server, shot } = stage;
    // `signIn` gets a copy of the stage whose `open` asks for `gln`; the later steps go on with
    // the original stage and the same page.
    await signIn({ ...stage, open: () => stage.open('gln') });
    await openReport(page, 414);
    await press(page, 'Đối thủ');
    // This 3 is entered before the own brand's data is cleared, and it must still arrive as 3 at
    // the end: clearing one side leaves the other alone.
    await field(page, 'Số lượng').fill('3');
    await shot('others');
    await press(page, 'GLN');
    await clear(page, 'Xóa tất cả dữ liệu');
    await press(page, 'Gửi');
    await page.getByText('Vui lòng làm đẩy đủ báo cáo GLN trước khi gửi báo cáo').waitFor();
    await answer(page, 'Đóng');
    await field(page, 'Số lượng').fill('2');
    await field(page, 'Giá').fill('150000');
    await note(page, 'Kệ mới', 'Lưu');
    await answer(page, 'Đóng');
    for (let count = 1; count <= 4; count++) {
      await shoot(page, () => press(page, 'Chụp hình'));
      await page.getByRole('button', { name: `Xem ảnh (${count})` }).waitFor();
    }
    await shot('entered');
    // One request for the other brands is refused, so a single sending ends with one part failed.
    server.fail('display/uploadcompetitor', 'refuse', 1);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Dữ liệu đối thủ: Máy chủ từ chối yêu cầu').waitFor();
    await press(page, 'Đóng');
    await press(page, 'Đóng');
    // One part was refused, so the whole report is sent again.
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Dữ liệu đối thủ: Đã gửi báo cáo').waitFor();
    await shot('sent');
    // The prefix in `details` matches both kinds of upload, and the first sending has left
    // requests too. The last two belong to the second sending: the own brand's rows, then those of
    // the others.
    const [[own, ...more] = [], [other] = []] = details(stage).slice(-2);
    deepEqual(
      [own?.quanityStock, own?.price, own?.displayComment, more.length, other?.quantity],
      [2, 150000, 'Kệ mới', 0, 3],
    );
  }),

  flow('the display report of the own brand includes the counts of other brands from another report', async (stage) => {
    const { page } = stage;
    await signIn(stage);
    await openReport(page, 316);
    await page
      .getByLabel(/^Số lượng Jotha Tivi/)
      .first()
      .fill('7');
    for (const id of [414, 415]) {
      await openReport(page, id);
      for (let count = 1; count <= 4; count++) {
        await shoot(page, () => press(page, 'Chụp hình'));
        await page.getByRole('button', { name: `Xem ảnh (${count})` }).waitFor();
      }
      await press(page, 'Gửi');
      await answer(page, 'Ok');
      await page.getByText('Dữ liệu đối thủ: Đã gửi báo cáo').waitFor();
      await press(page, 'Đóng');
      await press(page, 'Đóng');
    }
    // The two reports make two requests each, four in all. The second of each pair carries the 7
    // typed in report 316, which this flow never sends itself.
    deepEqual(
      details(stage).map((rows) => rows[0]?.quantity),
      [1, 7, 1, 7],
    );
  }),

  flow('display report by brand, category and sub-category', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 416);
    await press(page, 'Clear');
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Vui lòng làm báo cáo.').waitFor();
    await note(page, 'Kệ mới', 'Lưu');
    await field(page, 'Số lượng').fill('6');
    await shoot(page, () => page.getByRole('button', { name: 'Chụp hình' }).first().tap());
    await page.getByRole('button', { name: 'Xem hình (1)' }).waitFor();
    await press(page, 'Đã nhập');
    await shot('entered');
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Đã gửi báo cáo').waitFor();
    const [rows] = details(stage);
    // Two rows arrive, one with the typed 6 and one with 0, so a row is not left out just because
    // its count is 0.
    deepEqual(
      rows?.map(({ quanityStock }) => quanityStock),
      [0, 6],
    );
    await shot('sent');
  }),
];
