/*
 * Three flows drive the attendance screens in a browser page and check both what the user sees and
 * what the field server received. The first opens the camera through the page's `lab` object and
 * collects its callbacks in an array inside the page. The other two go through the menus, with
 * planned network failures to show how the screens recover. A failure has to be arranged before
 * the tap that sends the request it should hit.
 */
import { deepEqual, equal } from 'node:assert/strict';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { answer, press, tapBeside } from '../gallery.ts';
import { showQrCode } from '../qrCode.ts';
import { loseAnswer, signIn, until } from '../visit.ts';

declare const lab: Lab;

export default [
  flow('the camera of a report takes one photo or a series, and reads QR codes', async (stage) => {
    const { page } = stage;
    await showQrCode(page);
    await signIn(stage);
    const open = (more: object) =>
      page.evaluate((more) => {
        // A new array for each opening, so counts start from zero again. It hangs on `globalThis`
        // because `told` reads it in a separate `evaluate`, which shares no variables with this
        // one.
        const told: unknown[] = [];
        Object.assign(globalThis, { told });
        const callBackReport = () => told.push('left');
        const callBack = (codes: { data: string }[]) => told.push(codes[0]?.data);
        return lab.open('Camera', { reportId: 201, shopId: 1001, photoType: 'TV', callBackReport, callBack, ...more });
      }, more);
    const told = () => page.evaluate(() => (globalThis as unknown as { told: unknown[] }).told);
    const shutter = page.getByRole('button', { name: 'Chụp', exact: true });
    const takeOne = async () => {
      await shutter.tap();
      await press(page, 'Lưu');
    };

    await open({});
    await takeOne();
    await takeOne();
    // Two photos are saved and neither callback has run: without `closeTakePhoto` the camera stays
    // open for a series.
    deepEqual(await told(), []);
    // Wait until the preview of the photo has closed.
    await shutter.tap({ trial: true });
    await press(page, 'Quay lại');
    await shutter.waitFor({ state: 'detached' });
    deepEqual(await told(), ['left']);

    await open({ closeTakePhoto: true, guiId: 'paper' });
    await takeOne();
    // One entry after one photo, with no tap on "Quay lại": here the camera reports by itself.
    await until(async () => (await told()).length === 1);
    const photos = await page.evaluate(() => lab.photos.photosOf({ reportId: 201, photoType: 'TV', unsent: 'both' }));
    deepEqual(
      photos.map(({ guid }) => guid),
      ['', '', 'paper'],
    );

    await open({ QRCode: 1 });
    await page.getByText('Kế hoạch tuần').waitFor();
    deepEqual(await told(), ['QUELLORA-VAO-CA']);
  }),

  flow('attendance by QR code is recorded once the user agrees', async (stage) => {
    const { page, server, shot } = stage;
    await showQrCode(page);
    await signIn(stage);
    await press(page, /^Chấm công bằng mã QR/);
    await page.getByText('Chưa có chấm công').waitFor();
    await press(page, 'Quét mã QR');
    await page.getByText(/Bạn có muốn gửi dự liệu QUELLORA-VAO-CA/).waitFor();
    await shot('question');
    // The server gets the attendance, but its answer is lost, and the list fails to load.
    await loseAnswer(page, 'upload/uploadraw');
    // Fails one request, so that "Thử lại" below can load the list.
    server.fail('download/reportbyshop/realtime', 'offline', 1);
    await answer(page, 'Có');
    await page.getByText('Chưa tải được dữ liệu').waitFor();
    // While it is unknown whether the attendance was recorded, the user must not be offered a
    // second scan.
    equal(await page.getByRole('button', { name: 'Quét mã QR' }).count(), 0);
    await shot('unknown');
    await press(page, 'Thử lại');
    await page.getByText('QUELLORA-VAO-CA').waitFor();
    await shot('recorded');
    await press(page, 'Quét mã QR');
    await answer(page, 'Có');
    await page.getByText('Đã ghi nhận giờ vào ca').waitFor();
    // One upload whose answer was lost and one from the second scan. The retry reloaded the list
    // without sending again.
    equal(server.received('upload/uploadraw').length, 2);
  }),

  flow('a supervisor reads the attendance of an earlier day by store and by employee', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage, 'supervisor');
    await press(page, /^Lịch sử chấm công/);
    await press(page, 'Tuần trước');
    await page.getByRole('button', { name: /^T4/ }).first().tap();
    await page.getByText('Giờ vào', { exact: true }).first().waitFor();
    await shot('by-store');
    await press(page, 'Chế độ xem');
    await press(page, 'Theo nhân viên');
    await tapBeside(page);
    await page
      .getByText(/^Nhân viên: /)
      .first()
      .waitFor();

    await press(page, /Lịch sử chấm công$/);
    await page.getByPlaceholder('Tìm kiếm ...').fill('mai');
    await page
      .getByText(/Lê Thị Ngọc Mai$/)
      .last()
      .tap();
    // Matches the row of an employee other than Mai, so it waits for the filter to take effect;
    // Mai's own row may have been there before.
    await page.getByText(/^Nhân viên: (?!Lê Thị Ngọc Mai)/).waitFor({ state: 'detached' });

    server.fail('attendants/history', 'offline', 1);
    await page.getByRole('button', { name: /^T5/ }).first().tap();
    await page.getByText('Chưa tải được dữ liệu').waitFor();
    await page.getByText('Nhân viên: Lê Thị Ngọc Mai').waitFor();
  }),
];
