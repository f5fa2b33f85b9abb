/*
 * Covers display reports that differ in what they ask for: prices, positions, tags, labels,
 * targets or just two counts. The flows for the two-page reports are built from the table
 * `inPages`; the others are written out, and the export at the end joins the groups. Some flows
 * change the page's own database through `lab` to reach a state that they do not produce by
 * tapping. Most of them provoke the refusals in the order in which the report makes its checks.
 */
import { deepEqual, equal, match } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { clear, field, note, photographCategory, refused, sent } from '../display.ts';
import { flow } from '../flow.ts';
import { answer, press, tapBeside } from '../gallery.ts';
import { bodies, openReport, shoot, signIn, until } from '../visit.ts';

/**
 * `lab` exists only inside the page, where the functions given to `page.evaluate` run. This
 * declaration gives it a type and creates no value in the test process.
 */
declare const lab: Lab;

/**
 * Takes one photo per entry of `groups`, so `[0, 0, 1]` means two in the first group and one in
 * the second. The final wait counts photos on the page, here until the third is there. The page is
 * left on the photo tab.
 */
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

/**
 * `photos` is what `photograph` needs to complete the report, and `short` is the message expected
 * until then. Report 221 wants one photo for the whole report, so `[0]` is enough.
 */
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

const byCategory = [
  flow('display report with prices and positions', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 222);
    await clear(page, 'Xóa tất cả dữ liệu đã nhập');
    await refused(stage, 'Vui lòng làm báo cáo');
    await field(page, 'Số lượng').fill('3');
    // Price and photo are both missing here, and the message names the price. The photo is asked
    // for only after the price is filled in.
    await refused(stage, 'Bạn nhập số lượng nhưng chưa nhập giá. - Ngành hàng : Tivi');
    await field(page, 'Giá').fill('12000');
    await press(page, 'Ghi chú');
    await shot('note');
    await page.getByPlaceholder('Nhập ghi chú ở đây.').fill('Kệ mới');
    await press(page, 'Lưu');
    await page.getByRole('button', { name: 'Chọn vị trí' }).first().tap();
    await page.getByRole('radio', { name: 'Mặt tiền' }).tap();
    await refused(stage, 'Tivi: Vui lòng chụp 1 tấm hình cho Kệ trưng bày, ');
    await shot('entered');
    await photographCategory(page);
    // The position is split off because it is matched as part of a text, while the remaining
    // columns must be exactly equal, with numbers as numbers.
    const [[area, ...row] = []] = await sent(stage, 'displayArea', 'quanity', 'price', 'displayComment');
    deepEqual(row, [3, 12000, 'Kệ mới']);
    match(String(area), /Mặt tiền/);
    await shot('sent');
  }),

  flow('display report with prices by brand', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    // The change has to be made before the report is opened, so that the report starts with no
    // Tovrin product to be reported.
    await page.evaluate(async () =>
      (await lab.storage.Store()).run("UPDATE products SET report = 0 WHERE division = 'Tovrin'"),
    );
    await openReport(page, 223);
    await clear(page, 'Xoá tất cả dữ liệu', 'Đồng ý');
    // No product of the own brand has to be reported.
    equal(await page.getByText('Tovrin').count(), 0);
    await press(page, 'Jotha');
    await field(page, 'Mockup').fill('4');
    await field(page, 'Số lượng').fill('2');
    await note(page, 'Kệ mới');
    await shot('entered');
    await refused(stage, 'hãng Jotha chưa nhập');
    await answer(page, 'Đóng');
    await field(page, 'Giá').fill('15000');
    const rows = await sent(stage, 'division', 'quanity', 'price', 'displayComment', 'mockupValue');
    // Rows with a count of 0 or null are filtered out, so the comparison also proves that just one
    // product has a count.
    deepEqual(
      rows.filter(([, count]) => count),
      [['Jotha', 2, 15000, 'Kệ mới', 4]],
    );
    await shot('sent');
  }),

  flow('display report with prices and tags', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 224);
    await clear(page, 'Xoá tất cả dữ liệu', 'Đồng ý');
    await refused(stage, 'Hoàn thành báo cáo trước khi gửi dữ liệu lên hệ thống');
    // A count alone brings up the photo check, and the missing price is reported only once the
    // photo exists. Filling in the price earlier would hide that last refusal.
    await field(page, 'Số lượng').fill('2');
    await refused(stage, 'Chưa chụp đầy đủ hình Shelf ngành hàng Tivi (0/1 tấm)');
    await photographCategory(page);
    await refused(stage, 'ngành hàng Tivi chưa nhập');
    await field(page, 'Giá').fill('15000');
    await note(page, 'Kệ mới');
    await press(page, 'POP');
    await page.getByRole('radio', { name: 'Thiếu vật liệu' }).tap();
    await shot('tags');
    await tapBeside(page);
    await shot('entered');
    const rows = await sent(stage, 'quanity', 'price', 'tagPOPId', 'displayComment');
    deepEqual([rows.length > 50, ...rows.filter(([count]) => count)], [true, [2, 15000, 2, 'Kệ mới']]);
  }),
];

const others = [
  flow('display report by model', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 225);
    // Label and code together pick one field of one product; it is the product that arrives with
    // `productId` 1.
    const model = (name: string) => page.getByLabel(new RegExp(`^${name} .*00001$`));
    await model('Tồn kho').fill('5');
    await clear(page);
    equal(await model('Tồn kho').inputValue(), '');
    await refused(stage, 'Vui lòng làm báo cáo');
    // A stock of 0 is enough for the report to count as begun: the message moves on from the empty
    // report to the missing display count.
    await model('Tồn kho').fill('0');
    await refused(stage, 'Bạn chưa nhập số lượng trưng bày.');
    await model('Trưng bày').fill('2');
    await refused(stage, 'Bạn chưa chọn loại nhãn POSM.');
    await page.getByRole('button', { name: 'Thêm' }).nth(2).tap();
    const sheet = page.getByRole('dialog');
    // The two taps inside the dialog raise the number of labels to 2, which is then found as
    // `"posmValue":2` in the text of `posmList`.
    await sheet.getByRole('button', { name: 'Thêm' }).tap();
    await sheet.getByRole('button', { name: 'Thêm' }).tap();
    await shot('labels');
    await press(page, 'Đóng');
    await refused(stage, 'Vui lòng chụp 2 tấm hình cho Khu vực tivi.');
    await photograph(page, [0, 0, 1]);
    const [[labels, ...row] = []] = await sent(stage, 'posmList', 'displayValue', 'quantityStock', 'productId');
    deepEqual(row, [2, 0, 1]);
    match(String(labels), /"posmValue":2/);
    // `photograph` left the page on the photo tab, so the fields have to be brought back before
    // their state can be checked.
    await page.getByRole('tab', { name: 'Nhập Liệu' }).tap();
    await until(async () => !(await model('Trưng bày').isEditable()));
    await shot('sent');
  }),

  flow('display report by target', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 226);
    await field(page, 'Số lượng').fill('3');
    // The amount 1250 is turned down when the field is left, and the row with the count of 3 is
    // later sent with a `netValue` of null.
    await field(page, 'Thực bán').fill('1250');
    await field(page, 'Thực bán').blur();
    await page.getByText('Số tiền không được lẻ, vui lòng nhập lại!').waitFor();
    await page.getByRole('radio', { name: 'Thiếu' }).first().tap();
    await shot('entered');
    await press(page, 'Gửi');
    await page.getByText('Bạn chưa hoàn thành các mục màu đỏ bên dưới').waitFor();
    await shot('checklist');
    await press(page, 'Đã hiểu');

    await press(page, 'Trưng bày theo chỉ tiêu');
    await page.getByPlaceholder('Nhập mã sản phẩm ngoài danh sách').fill('TOTV00521');
    await page.getByRole('button', { name: /TOTV00521/ }).tap();
    await press(page, '(1) Áp dụng');
    await page.getByRole('button', { name: 'Bỏ sản phẩm' }).waitFor();
    await shot('added');

    // Gives a count of 1 to the rows that have none, instead of typing into their fields one by
    // one. The condition on NULL leaves the typed 3 as it is, which is how that row is found again
    // below.
    await page.evaluate(async () => {
      const database = await lab.openDatabase('data_101.db');
      await database.run('UPDATE displayByShop SET displayValue = 1 WHERE displayValue IS NULL');
    });
    await photograph(page, [0, 0, 1]);
    await press(page, 'Gửi');
    await page.getByText('Đã gửi báo cáo').waitFor();
    const [{ jsonData } = {}] = bodies(stage, 'upload/uploadraw');
    const rows: Record<string, unknown>[] = JSON.parse(jsonData ?? '');
    deepEqual(
      rows.filter(({ displayValue }) => displayValue === 3).map(({ netValue, popValue }) => [netValue, popValue]),
      [[null, 0]],
    );
    // One row alone carries `addMore`: the product that was added by its code from outside the
    // list.
    equal(rows.filter(({ addMore }) => addMore).length, 1);
    await shot('sent');
  }),

  flow('a display report without a send button saves its numbers', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 227);
    await field(page, 'Trưng bày').fill('7');
    await field(page, 'Giá').fill('150000');
    await shot('entered');
    await page.reload();
    await openReport(page, 227);
    deepEqual([await field(page, 'Trưng bày').inputValue(), await field(page, 'Giá').inputValue()], ['7', '150,000']);
    // Another report has sent the rows.
    await page.evaluate(async () => (await lab.storage.Store()).run('UPDATE display SET upload = 1'));
    // Leaving the report and opening it again makes the page read the changed rows, after which
    // the field must be locked.
    await press(page, 'Quay lại');
    await openReport(page, 227);
    equal(await field(page, 'Trưng bày').isEditable(), false);
  }),
];

/**
 * Sends report 221 once, then has the server push a request for the same shop and report. The
 * count typed before the first sending is not entered again, but the photo already sent no longer
 * satisfies the check.
 */
const again = flow('a display report that the manager asks for again needs new photos', async (stage) => {
  const { page, server, shot } = stage;
  await signIn(stage);
  const { shopId } = await openReport(page, 221);
  await field(page, 'Trưng bày').fill('5');
  await photograph(page, [0]);
  await sent(stage);
  const notification = { title: 'Yêu cầu báo cáo', body: 'Vui lòng gửi lại hình ảnh trưng bày' };
  // The shop number comes from `openReport`, so the request concerns the very report that was just
  // sent. Both ids travel as strings.
  server.push({ notification, data: { type: 'REQUEST', shopId: String(shopId), reportId: '221' } });
  await answer(page, 'Đóng');
  await press(page, 'Gửi');
  await page.getByText('Vui lòng chụp 1 tấm hình cho báo cáo.').first().waitFor();
  await shot('short');
  await photograph(page, [1]);
  // The wait inside `photograph` asks for one photo of any area, so the new photo is also awaited
  // by the name of its group.
  await page.getByRole('button', { name: /^Khu vực tủ lạnh/ }).waitFor();
  await shot('new');
  await press(page, 'Gửi');
  await answer(page, 'Ok');
  await until(() => bodies(stage, 'upload/uploadraw').length === 2);
  const photos = bodies(stage, 'upload/uploadraw').map(({ jsonPhoto }) => JSON.parse(jsonPhoto ?? '').length);
  // One photo in each of the two requests shows that the second sending holds the new photo
  // without repeating the old one.
  deepEqual(photos, [1, 1]);
});

const inTwoPages = inPages.map(({ report, photos, short }) =>
  flow(`display and stock, report ${report}`, async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, report);
    await shot('opened');
    await clear(page);
    await refused(stage, 'Vui lòng làm báo cáo');

    await field(page, 'Tồn kho').fill('12');
    // Stock alone is not enough in these reports. Report 221 words the refusal differently from
    // the other two.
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
    // The comparison covers the complete list, so these reports send a single row, for the product
    // that was filled in. The count is 1234 again, although the field showed `1,234` after the
    // reload.
    deepEqual(await sent(stage, 'quanity', 'quantityStock', 'displayComment'), [[1234, 12, 'Kệ mới']]);
    await shot('sent');
    equal(await page.getByRole('button', { name: 'Gửi' }).count(), 0);
  }),
);

export default [...inTwoPages, again, ...byCategory, ...others];
