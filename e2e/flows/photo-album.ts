/*
 * Checks the screens that show, send, share and delete stored photos, and the texts shared about a
 * store. The photos are seeded and their upload marks set by SQL, so no flow here needs the
 * camera; `lab` reaches the app's database, uploads and screens from inside the page. Sharing is
 * observed through a replacement for the browser's share function, which has to be installed
 * before the app is loaded. Faults are set on the server for a fixed number of requests, so the
 * attempt that follows can succeed.
 */
import { deepEqual, equal, match, notEqual } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow, type Stage } from '../flow.ts';
import { answer, drag, hold, messagesClosed, press } from '../gallery.ts';
import { seedPhotos } from '../photos.ts';
import { signIn, until } from '../visit.ts';

/**
 * Exists only in the page, so it can be used only inside functions handed to `page.evaluate` and
 * its like.
 */
declare const lab: Lab;
/** What the page has shared with other applications: the text, and the size of each file in bytes. */
declare const shared: { text: string; files: number[] }[];

/** Stands in for a phone's share sheet, and records what is shared. */
const noteShares = ({ page }: Stage) =>
  page.addInitScript(() => {
    // The script runs again on each page load, so a reload starts with an empty list.
    const shared: object[] = [];
    const share = async ({ text, files = [] }: ShareData) => {
      // Notes sizes because a File object does not survive the trip from the page to the flow.
      shared.push({ text, files: files.map(({ size }) => size) });
    };
    Object.assign(globalThis, { shared });
    // Answers that anything can be shared, so the app's own check does not stop it in a browser
    // without a share sheet.
    Object.assign(navigator, { canShare: () => true, share });
  });
/**
 * Gives undefined while nothing has been shared, so the callers first wait for the expected
 * length.
 */
const lastShared = (page: Page) => page.evaluate(() => shared.at(-1));

/**
 * The statement is passed as an argument because the inner function runs in the page and cannot
 * see variables of this file.
 */
const sql = (page: Page, text: string) =>
  page.evaluate(async (text) => (await lab.openDatabase('data_101.db')).all<Record<string, unknown>>(text), text);

/** Takes a screenshot after everything has slid in. */
async function settledShot({ page, shot }: Stage, name: string) {
  await page.waitForTimeout(400);
  await shot(name);
}

/** Creates photos of the day's first store, and sends them. */
async function send({ page, server }: Stage, count: number) {
  const { shopId, day } = await seedPhotos(page, { reportId: 201, count });
  await page.evaluate(
    async ({ shopId, day }) => {
      // The data of the photos goes first and the files follow.
      await lab.photos.UploadController.DataPhoto({ shopId, workDate: day, reportId: 201 });
      await lab.photos.UploadController.PostFile();
    },
    { shopId, day },
  );
  // Compares with the total on the server, so this ends only if no other photos were sent before
  // in the same flow.
  await until(() => server.photos().length === count);
}

export default [
  flow('an album deletes photos that are neither sent nor being sent, and enlarges its photos', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    const { shopId, day } = await seedPhotos(page, { reportId: 201, count: 8 });
    // Marks photo 2 as completely sent, so 7 of the 8 photos can be deleted.
    await sql(page, 'UPDATE photos SET dataUpload = 1, fileUpload = 1 WHERE id = 2 RETURNING id');
    const album = { reportId: 201, shopId, photoType: 'TV', photoDate: day };
    await page.evaluate((album) => lab.open('AlbumPhoto', album), album);

    await hold(page, 'Kệ số 3');
    const crosses = page.getByRole('button', { name: 'Xoá hình' });
    await crosses.first().waitFor();
    equal(await crosses.count(), 7);
    await shot('deleting');
    await crosses.first().tap();
    await page.getByRole('button', { name: 'Kệ số 1', exact: true }).waitFor({ state: 'detached' });
    equal(await crosses.count(), 6);

    // The slow answer keeps the upload running long enough for the tap below to fall in the middle
    // of it.
    server.fail('upload/uploadraw', 'slow', 1);
    // Not awaited here, because the flow has to tap while the upload is still running. It is
    // awaited once the refusal to delete has been seen.
    const sending = page.evaluate(
      ({ shopId, day }) => lab.photos.UploadController.DataPhoto({ shopId, workDate: day, reportId: 201 }),
      { shopId, day },
    );
    // An earlier tap would count as the second half of a double tap.
    await page.waitForTimeout(400);
    await crosses.first().tap();
    await page.getByText('Đang gửi báo cáo, vui lòng đợi').waitFor();
    await sending;
    // Only the data was sent and no files, yet none of the photos can be deleted any more.
    await crosses.first().waitFor({ state: 'detached' });
    await press(page, 'Xong');

    await press(page, 'Kệ số 3');
    // One of the 8 photos is gone, which leaves 7, and without "Kệ số 1" the third shelf is in
    // second place.
    await page.getByText('2 / 7').waitFor();
    await messagesClosed(page);
    // A drag to the left goes on to the next photo, so 2 / 7 becomes 3 / 7.
    await drag(page, [330, 400], [60, 400]);
    await page.getByText('3 / 7').waitFor();
    await settledShot(stage, 'viewer');
    await press(page, 'Đóng');
    await press(page, 'Kệ số 2');
    await page.getByText('1 / 7').waitFor();
  }),

  flow('an album sends refused photo files again, and each file arrives once', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    const { shopId, day } = await seedPhotos(page, { reportId: 201, count: 4 });
    // In SQL the comparison gives 1 for photo 2 and 0 for the others. The data of all four counts
    // as sent, and three files are left to send.
    await sql(page, 'UPDATE photos SET dataUpload = 1, fileUpload = (id = 2) RETURNING id');
    await page.evaluate((album) => lab.open('AlbumPhoto', album), {
      reportId: 201,
      shopId,
      photoType: 'TV',
      photoDate: day,
    });
    server.fail('upload/photos', 'refuse', 1);
    await press(page, 'Gửi');
    await page.getByText('Chưa gửi được 1 hình').waitFor();
    await page.getByText('Máy chủ từ chối yêu cầu').waitFor();
    // Photo 2 was marked from the start, and two of the three files were accepted, which makes 3.
    equal(await page.getByLabel('Đã gửi', { exact: true }).count(), 3);
    await shot('refused');

    server.fail('upload/photos', 'slow', 1);
    await press(page, 'Gửi');
    await shot('sending');
    // Taps while the upload is running, and `force` skips Playwright's wait for a button that can
    // be tapped. This tap must not start a second upload.
    await page.getByRole('button', { name: 'Đang gửi' }).tap({ force: true });
    await page.getByText('Đã gửi hình ảnh').waitFor();
    // The pattern matches both "Gửi" and "Đang gửi", so neither form of the button may remain.
    equal(await page.getByRole('button', { name: /gửi$/i }).count(), 0);
    // Three entries, since photo 2 was not sent again, and each arrived once in spite of the
    // refusal and the extra tap.
    deepEqual(
      server.photos().map(({ times }) => times),
      [1, 1, 1],
    );
    await shot('sent');
  }),

  flow('photos of the library are found, shared, saved and deleted', async (stage) => {
    const { page, shot } = stage;
    await noteShares(stage);
    await signIn(stage);
    await seedPhotos(page, { reportId: 201, count: 9, days: 3 });
    await press(page, /^Thư viện hình ảnh/);
    await press(page, 'Đổi cách sắp xếp');
    // The words are typed without Vietnamese marks. Shelf 2 disappears from the result, while
    // shelves 4 and 7 stay and are chosen below.
    await page.getByPlaceholder('Tìm kiếm hình ảnh').fill('dien may');
    await page.getByRole('button', { name: 'Kệ số 2', exact: true }).waitFor({ state: 'detached' });
    await shot('found');

    // Holding a photo starts the selection and already selects that photo, so one more tick makes
    // 2.
    await hold(page, 'Kệ số 4');
    await page.getByRole('checkbox', { name: 'Kệ số 7' }).tap();
    await page.getByText('Đã chọn : 2').waitFor();
    await shot('selected');
    await press(page, 'Chia sẻ');
    await page.waitForFunction(() => shared.length === 1);
    const told = await lastShared(page);
    deepEqual([told?.text, told?.files.length], ['Nguyễn Thị Thu Hà chia sẻ hình ảnh', 2]);

    const saved: string[] = [];
    // Listens before saving starts, so that neither of the two downloads is missed.
    page.on('download', (download) => saved.push(download.suggestedFilename()));
    await press(page, 'lưu');
    await press(page, 'Lưu');
    await page.getByText('Lưu ảnh thành công!!').waitFor();
    // The message about the saving can come before both downloads are noted, so the count is
    // awaited separately.
    await until(() => saved.length === 2);

    // Removes shelf 4 from the selection, so the question that follows must speak of 1 photo and
    // not 2.
    await page.getByRole('checkbox', { name: 'Kệ số 4' }).tap();
    await press(page, 'Xoá');
    await page.getByText(/Xoá 1 mục đã chọn\?/).waitFor();
    await settledShot(stage, 'delete');
    await press(page, 'Xoá');
    await page.getByText('Đã xoá hình ảnh!').waitFor();
    // A deletion has to remove both the file and its row: 9 photos less 1 leaves 8 of each.
    const files = await page.evaluate(() => lab.platform.files.list('Photo'));
    deepEqual([files.length, (await sql(page, 'SELECT id FROM photos')).length], [8, 8]);
  }),

  flow('the photos of a month and a message about a store are shared', async (stage) => {
    const { page, context, shot } = stage;
    await noteShares(stage);
    // Without this permission the flow could not read back the copied text.
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    await signIn(stage);
    await send(stage, 6);

    await press(page, /^Hình ảnh báo cáo/);
    await hold(page, 'Kệ số 2');
    await press(page, 'Chia sẻ');
    await page.waitForFunction(() => shared.length === 1);
    equal((await lastShared(page))?.files.length, 1);
    await shot('month');
    await press(page, 'Thôi chọn');
    await press(page, 'Menu');
    await page.getByText('Tìm kiếm dữ liệu theo tháng').tap();
    // Chooses a year other than the selected one, for which there are no photos, to see the empty
    // month.
    await page.getByRole('radio', { name: /^Năm/, checked: false }).first().tap();
    await press(page, 'Áp dụng');
    await page.getByText('Chưa có dữ liệu hình ảnh').waitFor();
    await press(page, 'Quay lại');

    await press(page, /^Chia sẻ báo cáo/);
    await press(page, /^Cửa hàng: /);
    await press(page, 'Chọn hình');
    await page.getByRole('checkbox', { name: 'Chọn' }).nth(1).tap();
    await press(page, 'Trở về');
    await answer(page, 'Đóng');
    await press(page, /^Hình ảnh$/);
    await page.getByText('7 / 7').waitFor();
    await page.getByRole('checkbox', { name: 'Chọn' }).last().tap();
    await settledShot(stage, 'choose');
    await press(page, 'Đóng');
    await page.getByText('Đã chọn 2 ảnh').waitFor();
    await press(page, 'Trở về');
    await page.getByLabel('Nội dung báo cáo').last().fill('Hôm nay cửa hàng đông khách');
    await settledShot(stage, 'message');
    await press(page, 'Chia sẻ nội dung');
    await page.waitForFunction(() => shared.length === 2);
    const message = await lastShared(page);
    deepEqual([message?.text, message?.files.length], ['Hôm nay cửa hàng đông khách', 2]);
    // The text is shared and also copied, and both must be the same.
    equal(await page.evaluate(() => navigator.clipboard.readText()), message?.text);
    equal(await page.getByRole('button', { name: 'Hình ảnh', exact: true }).count(), 0);
  }),

  flow("a text typed on one store's card is not copied with another card", async (stage) => {
    const { page, context } = stage;
    await noteShares(stage);
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    await signIn(stage);
    await press(page, /^Chia sẻ thông tin/);
    const copied = async (card: number) => {
      // A message left from an earlier copy would satisfy the wait below before the new text is on
      // the clipboard.
      await messagesClosed(page);
      await page.getByRole('button', { name: 'Copy nội dung' }).nth(card).tap();
      await page.getByText('Đã sao chép').waitFor();
      return page.evaluate(() => navigator.clipboard.readText());
    };
    await page.getByLabel('Mã kho').first().fill('KHO-1');
    await page.getByLabel('Hàng thiếu').first().fill('Không thiếu');
    // The `s` flag lets the dot cross line ends, so any lines may stand between the two fields.
    // The final `$` demands that nothing follows the typed text.
    match(await copied(0), /Mã kho: KHO-1\n.*\nHàng thiếu: Không thiếu$/s);
    await press(page, 'Share nội dung');
    await page.waitForFunction(() => shared.length === 1);
    notEqual((await lastShared(page))?.files[0], 0);
    await drag(page, [330, 300], [60, 300]);
    await settledShot(stage, 'next');
    // The second card has an empty "Mã kho" and its own text for "Hàng thiếu", so nothing typed on
    // the first card has moved over.
    match(await copied(1), /Mã kho: \n.*\nHàng thiếu: Tivi:\n/s);
  }),
];
