/*
 * Follows photos from the camera to the server in three kinds of use: a report with groups of
 * photos, a fault that must be marked on its photo, and a scanned QR code. `kept` works out from
 * the phone's files what the server should hold, and the flows compare that with what arrived. The
 * first flow also covers refused files, a reload in the middle of sending, and the deletion of old
 * photos. Its steps build on each other, as the clean-up needs one report that has been sent and
 * one that has not.
 */
import { deepEqual, equal } from 'node:assert/strict';
import { createHash } from 'node:crypto';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { answer, drag, press, tapBeside } from '../gallery.ts';
import { showQrCode } from '../qrCode.ts';
import { openReport, shoot, signIn, until } from '../visit.ts';

declare const lab: Lab;

/** The path and the hash that the server must have for each photo of a report. */
const kept = async (page: Page, reportId: number) => {
  // The files are read in the page, where the app keeps them, and hashed outside it with Node.
  const photos = await page.evaluate(async (reportId) => {
    const rows = await lab.photos.photosOf({ reportId });
    const read = ({ photoPath }: (typeof rows)[number]) =>
      lab.platform.files.read(String(photoPath).replace('file://', ''));
    return Promise.all(rows.map(async (row) => ({ ...row, content: await read(row) })));
  }, reportId);
  return photos.map(({ photoDate, photoPath, content }) => ({
    path: `uploaded/${photoDate}/${photoPath?.split('/').at(-1)}`,
    hash: createHash('sha256').update(Buffer.from(content, 'base64')).digest('hex'),
  }));
};

const byPath = (one: { path: string }, other: { path: string }) => one.path.localeCompare(other.path);

export default [
  flow(
    'photos by group: too few are refused, one is drawn on, and each arrives once despite failures and a reload',
    async (stage) => {
      const { page, server, shot } = stage;
      const takeOf = (group: number) =>
        shoot(page, () => page.getByRole('button', { name: 'Chụp hình', exact: true }).nth(group).tap());
      await signIn(stage);
      const { shopId, workDate } = await openReport(page, 201);
      await takeOf(0);
      await press(page, 'Gửi');
      await page.getByText('Bạn chưa chụp đủ hình ảnh các hạng mục').waitFor();
      await page.getByText('1/2').waitFor();
      await shot('too-few');
      // The warning about missing photos must hold back the report too, not only its photos.
      equal(server.received('upload/uploadraw').length, 0);
      await tapBeside(page);

      // With the photo taken before, this makes two in the first group, one in the second and two
      // in the third.
      for (const group of [0, 1, 2, 2]) await takeOf(group);
      await page.evaluate(() => lab.open('photolibrary'));
      await press(page, 'Khu vực tivi');
      await press(page, 'Sửa');
      await page.getByLabel('Hình đang vẽ').locator('svg').waitFor();
      // No tool was chosen, and the drag draws an ellipse, which is looked for again after
      // returning to the drawing.
      await drag(page, [150, 380], [260, 450]);
      await shot('drawing');
      await press(page, 'Xong');
      await page.getByLabel('Hình đang vẽ').waitFor({ state: 'detached' });
      await shot('stamped');
      // Back at the drawing, what was drawn is still there.
      await press(page, 'Quay lại');
      await page.getByLabel('Hình đang vẽ').locator('svg ellipse').first().waitFor();
      await press(page, 'Xong');
      await press(page, 'Lưu');
      await answer(page, 'Ok');
      await page.getByText('Đã lưu chỉnh sửa').waitFor();
      await press(page, 'Đóng');
      await press(page, 'Quay lại');

      // Six files are to be sent. Three are refused and three accepted, and the reload below comes
      // in that state.
      server.fail('upload/photos', 'refuse', 3);
      await press(page, 'Gửi');
      // The report counts as sent although half of its photo files have not arrived.
      await page.getByText('Đã gửi báo cáo').waitFor();
      // The phone has marked the three files that the server accepted.
      await page.waitForFunction(() => document.querySelectorAll('[aria-label="Đã gửi"]').length === 3);
      equal(server.photos().length, 3);
      await shot('half-sent');
      await page.reload();
      await openReport(page, 201);
      equal(await page.getByRole('button', { name: 'Chụp hình', exact: true }).count(), 0);
      // Nothing is tapped after the reload: the three remaining files go out without the user,
      // which brings the total to 6.
      await until(() => server.photos().length === 6);

      const photos = await kept(page, 201);
      const arrived = server.photos().map(({ path, hash, times }) => ({ path, hash, times }));
      deepEqual(arrived.sort(byPath), photos.map((photo) => ({ ...photo, times: 1 })).sort(byPath));
      const [sent, ...more] = server.received('upload/uploadraw').map(({ body }) => body as Record<string, string>);
      // The reload sends only the missing files, so the report itself must not arrive a second
      // time.
      equal(more.length, 0);
      // The cast to texts above is only for the compiler. The strict comparison expects the number
      // 201.
      deepEqual([sent?.shopId, sent?.reportDate, sent?.reportId], [shopId, workDate, 201]);
      // The first character is dropped so that the paths begin with "uploaded/", like those built
      // by `kept`.
      const named = JSON.parse(sent?.jsonPhoto ?? '').map(({ photoPath }: { photoPath: string }) => photoPath.slice(1));
      deepEqual(named.sort(), photos.map(({ path }) => path).sort());

      // The clean-up deletes old photos that the server has, and keeps one that it does not have.
      await openReport(page, 204);
      await page.getByPlaceholder('Nhập nội dụng ở đây').fill('Kệ thiếu bảng giá');
      await shoot(page, () => press(page, 'Chụp hình'));
      await page.getByRole('button', { name: 'Kệ thiếu bảng giá' }).waitFor();
      await page.evaluate(async () => {
        const cleanDataPhoto = { isOpenClean: true, cleanFrom: 1, isWeek: true };
        await lab.platform.keyValue.set('SETTINGS', JSON.stringify({ cleanDataPhoto }));
        // Gives all photos the same old date, so the two reports differ in whether their photos
        // were sent and not in age.
        await (await lab.openDatabase('data_101.db')).run('UPDATE photos SET photoDate = 20260101');
      });
      // The clean-up runs when the app starts again, so the settings and dates must be stored
      // before this.
      await page.reload();
      const files = () => page.evaluate(() => lab.platform.files.list('Photo'));
      await page.waitForFunction(() => 'lab' in globalThis);
      await until(async () => (await files()).length === 1);
      // Checks the rows as well as the files: those of the sent report are gone, and the unsent
      // photo of report 204 remains.
      deepEqual([(await kept(page, 201)).length, (await kept(page, 204)).length], [0, 1]);
    },
  ),

  flow('a fault is sent once it is marked on its photo', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    await openReport(page, 205);
    await page.getByPlaceholder('Nhập nội dụng ở đây').fill('Kệ thiếu bảng giá');
    await press(page, 'Quay lại');
    // The fault has not been sent, so its text must be kept over the reload.
    await page.reload();
    await openReport(page, 205);
    await page.getByText('Kệ thiếu bảng giá').waitFor();
    await shoot(page, () => press(page, 'Chụp hình'));
    await page.getByText('Bấm vào hình để vẽ').waitFor();
    // A photo exists but nothing is drawn on it yet, so sending is refused.
    await press(page, 'Gửi');
    await page.getByText('Bạn chưa đánh dấu vị trí bị lỗi!').waitFor();

    await press(page, 'Kệ thiếu bảng giá');
    await page.getByLabel('Hình đang vẽ').locator('svg').waitFor();
    await press(page, 'Mũi tên');
    await drag(page, [60, 500], [150, 430]);
    // Escape must not discard the arrow at once. It raises a question, and the answer goes on with
    // the drawing.
    await page.keyboard.press('Escape');
    await answer(page, 'Vẽ tiếp');
    await press(page, 'Chữ');
    // The tap chooses the place of the text, and only then does the field for typing it appear.
    await page.touchscreen.tap(100, 360);
    await page.getByLabel('Chữ trên hình').fill('Thiếu giá');
    await press(page, 'Đóng');
    await page.getByText('Nét vẽ chưa lưu sẽ mất.').waitFor();
    await shot('leaving');
    await answer(page, 'Vẽ tiếp');
    await shot('drawing');
    await press(page, 'Xong');
    await answer(page, 'Ok');
    await page.getByText('Đã lưu chỉnh sửa').waitFor();
    await shot('marked');

    await press(page, 'Gửi');
    await answer(page, 'Có');
    await page.getByText('Đã gửi báo cáo').waitFor();
    await answer(page, 'Đóng');
    await page.getByLabel('Đã gửi hình').waitFor();
    // Compared without sorting, so the files must also arrive in the order in which the phone
    // lists them.
    deepEqual(
      server.photos().map(({ path, hash }) => ({ path, hash })),
      await kept(page, 205),
    );
  }),

  flow('a QR code in front of the camera is read once', async (stage) => {
    const { page, shot } = stage;
    await showQrCode(page);
    await signIn(stage);
    await page.evaluate(() => {
      // Kept on the page's global object because `onSuccess` runs there and the flow reads the
      // list later.
      const codes: string[] = [];
      Object.assign(globalThis, { codes });
      return lab.open('qrcode', {
        onSuccess: (code: string) => codes.push(code),
        typeCheck: 1,
        titleQR: 'Quét mã vào ca',
      });
    });
    await page.getByText('Quét mã vào ca').waitFor();
    await shot('scanner');
    await page.getByText('Quét mã vào ca').waitFor({ state: 'detached' });
    // Leaves time after the scanner has closed, so that a second reading of the same code would
    // show up in the list.
    await page.waitForTimeout(500);
    deepEqual(await page.evaluate(() => (globalThis as unknown as { codes: string[] }).codes), ['QUELLORA-VAO-CA']);
  }),
];
