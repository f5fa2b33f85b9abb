import { deepEqual, equal } from 'node:assert/strict';
import type { BrowserContext, Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow, type Stage } from '../flow.ts';
import { showQrCode } from '../qrCode.ts';
import { signIn, until } from '../visit.ts';

declare const lab: Lab;

const press = (page: Page, name: string) => page.getByRole('button', { name }).first().tap();
const answer = (page: Page, name: string) => page.getByRole('alertdialog').getByRole('button', { name }).tap();
const upload = 'attendants/upload';

/** The promoter stands at the first store of the day and has its page open. */
async function openStore(stage: Stage) {
  const { page } = stage;
  await signIn(stage);
  await press(page, 'Danh sách cửa hàng');
  await press(page, 'Start');
  await answer(page, 'Ok');
  await page.getByText('Mã CH:HCM0001').tap();
  await page.getByRole('button', { name: 'CheckIn' }).waitFor();
}

/** So many kilometres north of the store. */
const stand = (context: BrowserContext, north: number) =>
  context.setGeolocation({ latitude: 10.7769 + north / 111, longitude: 106.7009, accuracy: 8 });

/** The marks that the server was sent. */
const arrived = (server: Stage['server']) => server.received(upload).map(({ body }) => body as Record<string, unknown>);

/** Hours before Greenwich. */
const setZone = (page: Page, hours: number) =>
  page.evaluate((hours) => {
    Date.prototype.getTimezoneOffset = () => -60 * hours;
  }, hours);

export default [
  flow('a check-in is refused far away and at a wrong clock, and arrives once with its photo', async (stage) => {
    const { page, context, server, shot } = stage;
    await openStore(stage);
    await shot('next');
    await stand(context, 2);
    await press(page, 'CheckIn');
    await page.getByText(/Đang định lại vị trí/).waitFor();
    await shot('far');
    await press(page, 'Chụp');
    await page.getByText(/200\d Mét/).waitFor();
    await shot('refused');
    await answer(page, 'Đóng');

    await stand(context, 0.1);
    await page.getByText(/Đang định lại vị trí/).waitFor({ state: 'detached' });
    await setZone(page, 9);
    await press(page, 'Chụp');
    await page.getByText(/Sai múi giờ/).waitFor();
    await answer(page, 'Đóng');
    await setZone(page, 7);
    await shot('camera');
    await press(page, 'Chụp');
    await page.getByRole('button', { name: 'Lưu' }).waitFor();
    await page.waitForTimeout(500);
    await shot('review');
    equal(arrived(server).length, 0);
    await press(page, 'Lưu');
    await page.getByText('Chấm công thành công').waitFor();
    await page.getByRole('button', { name: 'Check out' }).waitFor();
    await page.waitForTimeout(500);
    await shot('taken');

    const [mark, ...more] = arrived(server);
    equal(more.length, 0);
    deepEqual(
      [mark?.ShopCode, mark?.PhotoType, Number(mark?.Latitude).toFixed(4), mark?.ReportId],
      ['HCM0001', '0', '10.7778', 1],
    );
    deepEqual(
      server.photos().map(({ path, times }) => [path, times]),
      [[`uploaded/${mark?.PhotoDate}/${mark?.PhotoName}`, 1]],
    );
  }),

  flow('a mark that does not arrive waits on its card, and the check-out asks for its reason', async (stage) => {
    const { page, context, server, shot } = stage;
    await openStore(stage);
    await page.evaluate(() => lab.dispatch({ type: 'MODE', mode: true }));
    const take = async (name: string) => {
      await press(page, name);
      await press(page, 'Chụp');
      await press(page, 'Lưu');
    };
    server.fail(upload, 'offline');
    await take('CheckIn');
    await page.getByRole('button', { name: 'Gửi lại' }).waitFor();
    await page.waitForTimeout(500);
    await shot('waiting');
    await context.setOffline(true);
    await press(page, 'Gửi lại');
    await page
      .getByRole('alertdialog')
      .getByText(/Không có kết nối/)
      .waitFor();
    await answer(page, 'Đóng');
    await context.setOffline(false);
    server.fail(upload, null);
    await press(page, 'Gửi lại');
    await page.getByRole('alertdialog').getByText('Chấm công thành công').waitFor();
    await answer(page, 'Đóng');
    await page.getByRole('button', { name: 'Gửi lại' }).waitFor({ state: 'detached' });

    await press(page, 'Check out');
    await page.getByText(/Lý do không làm báo cáo/).waitFor();
    await page.waitForTimeout(500);
    await shot('reason');
    await page.getByText('Cửa hàng đông khách').tap();
    await press(page, 'Xác nhận');
    await press(page, 'Chụp');
    await press(page, 'Lưu');
    await page.getByText('Chấm công thành công').waitFor();
    await page.getByRole('button', { name: 'Check out' }).waitFor({ state: 'detached' });
    await page.waitForTimeout(500);
    await shot('complete');
    deepEqual(
      arrived(server).map((body) => [body.PhotoType, body.photoDesc]),
      [
        ['0', null],
        ['1', 'Cửa hàng đông khách'],
      ],
    );
  }),

  flow('reports take photos with the same camera, one or a series, and read codes with it', async (stage) => {
    const { page } = stage;
    await showQrCode(page);
    await signIn(stage);
    const open = (more: object) =>
      page.evaluate((more) => {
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
    deepEqual(await told(), []);
    await press(page, 'Quay lại');
    await shutter.waitFor({ state: 'detached' });
    deepEqual(await told(), ['left']);

    await open({ closeTakePhoto: true, guiId: 'paper' });
    await takeOne();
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
    await press(page, 'Chấm công bằng mã QR');
    await page.getByText('Chưa có chấm công').waitFor();
    await press(page, 'Quét mã QR');
    await page.getByText(/Bạn có muốn gửi dự liệu QUELLORA-VAO-CA/).waitFor();
    await shot('question');
    await answer(page, 'Có');
    await page.getByText('Đã ghi nhận giờ vào ca').waitFor();
    await page.getByText('QUELLORA-VAO-CA').waitFor();
    await page.waitForTimeout(500);
    await shot('recorded');
    equal(server.received('upload/uploadraw').length, 1);
  }),
];
