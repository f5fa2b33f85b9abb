/*
 * Three flows take a phone through a working day: start, check-in, reports, check-out and end. One
 * tests the distance limit, one the whole day with a working network, and one the same work with
 * the server out of reach. The last two end in `checkServer`, which requires the same four records
 * and six photos of both, each once. It reads the uploads the server has noted, so the order in
 * which the two reports are sent matters. The page's `lab` object serves to change state that the
 * screens do not offer here.
 */
import { deepEqual, equal } from 'node:assert/strict';
import type { BrowserContext, Page } from 'playwright-core';
import { makeWorld } from '../../fieldserver/data/world.ts';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow, type Stage } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { bodies, loseAnswer, shoot, signIn, startAtStore, until } from '../visit.ts';

declare const lab: Lab;

const form = /Báo cáo ghé thăm/;
const display = /Hình ảnh trưng bày/;

/** Moves the phone to a place `north` kilometres north of the first store. */
const stand = (context: BrowserContext, north: number) =>
  context.setGeolocation({ latitude: 10.7769 + north / 111, longitude: 106.7009, accuracy: 8 });

/** Sets the page's time zone, in hours ahead of UTC. */
const setZone = (page: Page, hours: number) =>
  page.evaluate((hours) => {
    // The method returns minutes and is negative ahead of UTC: 9 hours give -540, 7 hours give
    // -420. A reload of the page undoes the replacement.
    Date.prototype.getTimezoneOffset = () => -60 * hours;
  }, hours);

/** Takes the next attendance mark and saves it. */
async function takeMark(page: Page, name: 'CheckIn' | 'Check out') {
  // For "Check out" the camera must already be open, since the caller first has to get past the
  // question about missing reports.
  if (name === 'CheckIn') await press(page, name);
  await press(page, 'Chụp');
  await press(page, 'Lưu');
}

/** The marks and reports that the server was sent, each with the files that it names. */
const records = (stage: Stage) => [
  ...bodies(stage, 'attendants/upload').map(({ PhotoType, PhotoDate, PhotoName }) => ({
    record: `mark ${PhotoType}`,
    files: [`uploaded/${PhotoDate}/${PhotoName}`],
  })),
  ...bodies(stage, 'upload/uploadraw').map(({ reportId, jsonPhoto = '' }) => ({
    record: `report ${reportId}`,
    files: JSON.parse(jsonPhoto).map(({ photoPath }: { photoPath: string }) => photoPath.slice(1)) as string[],
  })),
];

/** Checks that the server has each record of the day once, and each of its photos once. */
async function checkServer(stage: Stage) {
  // Marks come first and reports second, whatever the order between them in time. Within each
  // group the order is that of arrival, so the flows must send report 202 before 201.
  const sent = records(stage);
  deepEqual(
    sent.map(({ record, files }) => [record, files.length]),
    [
      ['mark 0', 1],
      ['mark 1', 1],
      ['report 202', 1],
      ['report 201', 3],
    ],
  );
  // Six paths in a full day: one for each mark, one for report 202 and three for report 201.
  const named = sent.flatMap(({ files }) => files).sort();
  // Pictures may arrive after the records that name them. The wait ends at "at least as many", so
  // a surplus picture shows up as a difference in the comparison and not as a timeout.
  await until(() => stage.server.photos().length >= named.length);
  const photos = stage.server.photos();
  deepEqual(photos.map(({ path }) => path).sort(), named);
  // A black picture would be smaller than 4,000 bytes.
  equal(photos.filter(({ times, length }) => times > 1 || length < 4000).length, 0);
}

export default [
  flow('a store with a distance limit refuses a check-in from too far away', async (stage) => {
    const { page, context, server, shot } = stage;
    await signIn(stage);
    await startAtStore(stage, 'HCM0004');
    // About 20 km away, which in metres has the five digits that the refusal is matched against.
    await stand(context, 20);
    await press(page, 'CheckIn');
    await press(page, 'Xác nhận');
    await page.getByText(/Đang định lại vị trí/).waitFor();
    await shot('far');
    await press(page, 'Chụp');
    await page.getByText(/\d{5} Mét/).waitFor();
    await shot('refused');
    await answer(page, 'Đóng');
    // The store's coordinates come from the same generated data that the server package offers.
    // Index 3 is the fourth store, and the centre is the fallback if there is none.
    const { latitude, longitude } = makeWorld().stores[3] ?? server.centre;
    await context.setGeolocation({ latitude, longitude, accuracy: 8 });
    // The notice goes away once the new position is in use. A photo taken before that could still
    // be judged by the old one.
    await page.getByText(/Đang định lại vị trí/).waitFor({ state: 'detached' });
    await press(page, 'Chụp');
    await page.getByRole('button', { name: 'Lưu' }).waitFor();
  }),

  flow('a working day, from its start to its end', async (stage) => {
    const { page, context, shot } = stage;
    const stores = page.getByRole('button', { name: /Mã CH:HCM/ });
    await signIn(stage);
    await press(page, /^Danh sách cửa hàng/);
    // The start of the day reaches the server but its answer is lost. The count of requests at the
    // end shows that it was not recorded twice.
    await loseAnswer(page, 'attendants/starttopwork');
    await press(page, 'Start');
    await answer(page, 'Ok');
    // Typed without accents, and still expected to find "138 Nguyễn Huệ".
    await page.getByPlaceholder('Tìm kiếm cửa hàng').fill('138 nguyen hue');
    // `count` does not wait, so the flow first waits until another store has left the list.
    await page.getByText('Mã CH:HCM0002').waitFor({ state: 'detached' });
    equal(await stores.count(), 1);
    await shot('search');
    await press(page, 'Bản đồ');
    // The map ignores taps while it moves to its pins.
    await until(async () => {
      // A tap may have no effect, so each round waits one second for the store's card. The timeout
      // becomes `false`, which makes `until` tap again instead of failing the flow.
      await page.getByRole('button', { name: /138 Nguyễn Huệ/ }).tap();
      return stores.waitFor({ timeout: 1_000 }).then(
        () => true,
        () => false,
      );
    });
    await shot('map');
    await stores.tap();
    await press(page, form);
    await page.getByText('Vui lòng check in trước khi làm báo cáo.').waitFor();
    await shot('store');

    // 0.1 km north is 0.1 / 111 = 0.0009 degrees, so the latitude becomes 10.7778. The mark below
    // must carry this value and not that of the store.
    await stand(context, 0.1);
    await press(page, 'CheckIn');
    // The camera must be open before the zone changes, so that the check made at the shutter is
    // the one tested.
    await page.getByRole('button', { name: 'Chụp', exact: true }).waitFor();
    await setZone(page, 9);
    await press(page, 'Chụp');
    await page.getByText(/Sai múi giờ/).waitFor();
    await answer(page, 'Đóng');
    await setZone(page, 7);
    await press(page, 'Chụp');
    await page.getByRole('button', { name: 'Lưu' }).waitFor();
    await shot('review');
    // Taking the photo sends nothing; the mark goes out with "Lưu".
    equal(records(stage).length, 0);
    await press(page, 'Lưu');
    await page.getByText('Chấm công thành công').waitFor();
    const [mark] = bodies(stage, 'attendants/upload');
    deepEqual([mark?.ShopCode, Number(mark?.Latitude).toFixed(4)], ['HCM0001', '10.7778']);

    // With reports still undone, checking out requires a reason. The flow confirms without one, is
    // refused, and cancels to do the reports first.
    await press(page, 'Check out');
    await press(page, 'Xác nhận');
    await page.getByText('Vui lòng chọn lý do.').waitFor();
    await shot('tasks-open');
    await press(page, 'Huỷ');

    // Another screen may clear the current store while the page of a store is open.
    await page.evaluate(() => lab.dispatch({ type: 'SELECT_SHOP', shopinfo: null }));
    await press(page, form);
    // Fills a number field that is not the one for "Tivi", so the refusal must name the product
    // that is still missing.
    await page.getByPlaceholder('Nhập số lượng').first().fill('3');
    await press(page, 'Gửi');
    await page.getByText('Chưa nhập dữ liệu Số mẫu đang trưng bày - Tivi').waitFor();
    // The three fields are found by their label, and none may stay empty. Only then does the
    // refusal move on to the missing photo.
    for (const name of ['Tivi', 'Tủ lạnh', 'Máy giặt']) await page.getByLabel(name).fill('1200');
    await press(page, 'Đông khách');
    await press(page, 'Gửi');
    await page.getByText('Chưa chụp hình "của Số mẫu đang trưng bày" báo cáo (0/1)').waitFor();
    await answer(page, 'Đóng');
    await shoot(page, () => press(page, 'Chụp hình'));
    await press(page, 'Hình ảnh (1)');
    await page.getByText('Quản lý hình ảnh').waitFor();
    await press(page, 'Quay lại');
    await shot('form');
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await page.getByRole('button', { name: /gửi$/i }).waitFor({ state: 'detached' });
    await press(page, 'Quay lại');
    await page.getByRole('button', { name: form }).getByRole('img', { name: 'Đã hoàn thành' }).waitFor();

    await press(page, display);
    const groups = page.getByRole('button', { name: 'Chụp hình', exact: true });
    // Two photos in the first group and one in the second, which are the three files of report
    // 201.
    for (const group of [0, 0, 1]) await shoot(page, () => groups.nth(group).tap());
    await page.getByRole('button', { name: 'Khu vực tủ lạnh' }).waitFor();
    await press(page, 'Gửi');
    // The third mark has index 2, so this waits until the last of the three photos is sent.
    await page.getByRole('img', { name: 'Đã gửi' }).nth(2).waitFor();
    await shot('photos');
    await press(page, 'Quay lại');

    await press(page, 'Đăng ký tăng ca');
    await page.getByRole('radio', { name: '1.5 giờ' }).tap();
    await press(page, 'Xác nhận');
    await page.getByText('Bạn chưa nhập lý do!').waitFor();
    await page.getByPlaceholder('Nhập lý do ở đây').fill('Kiểm kê cuối tháng');
    await shot('overtime');
    await press(page, 'Xác nhận');
    await page.getByText('Đã đăng ký tăng ca').waitFor();
    // The attempt without a reason was stopped on the phone, so the first request is already the
    // complete one.
    equal(bodies(stage, 'attendants/overtime')[0]?.OTTime, 1.5);
    await press(page, 'Đăng ký tăng ca');
    await answer(page, 'Đóng');

    // The visit form and the photos are done, so the question now names a report that this flow
    // leaves out.
    await press(page, 'Check out');
    await page.getByText('Lý do không làm báo cáo Hình ảnh theo hạng mục').waitFor();
    // The part of a small phone's screen that the keyboard leaves free.
    await page.setViewportSize({ width: 360, height: 360 });
    await press(page, 'Xem tiếp');
    await page.getByText('Cửa hàng đông khách').tap();
    await press(page, 'Xác nhận');
    // Back to the full size before the camera is used; the small one was for the list of reasons.
    await page.setViewportSize({ width: 390, height: 844 });
    await takeMark(page, 'Check out');
    await page.getByText('Chấm công thành công').waitFor();
    await page.getByRole('button', { name: 'Check out' }).waitFor({ state: 'detached' });
    // The reason has no request of its own here: it travels with the second mark, as `photoDesc`.
    equal(bodies(stage, 'attendants/upload')[1]?.photoDesc, 'Cửa hàng đông khách');
    await shot('left');
    await press(page, 'Quay lại');
    await stores.getByRole('img', { name: 'Đã hoàn thành' }).waitFor();
    await shot('map-done');
    await press(page, 'Danh sách');
    await press(page, 'Ngày làm việc');
    await press(page, 'End');
    await answer(page, 'Ok');
    await page.getByText('Thông tin điểm kết thúc ngày làm việc').waitFor();
    await shot('over');
    // One request for "Start", with shop code "1", and one for "End", with "Z". A repeat after the
    // lost answer would add a third row.
    deepEqual(
      bodies(stage, 'attendants/starttopwork').map(({ shopCode, note }) => [shopCode, note]),
      [
        ['1', null],
        ['Z', null],
      ],
    );
    await checkServer(stage);
  }),

  flow('on a day without a network nothing that is entered is lost, and everything arrives once', async (stage) => {
    const { page, context, server, shot } = stage;
    // A session for Chromium's own protocol, because cutting off the whole context would also stop
    // the page from reloading, and this flow restarts it again and again.
    const browser = await context.newCDPSession(page);
    await browser.send('Network.enable');
    /** Only the field server is out of reach. The page still loads, as an installed application does. */
    const setOffline = async (offline: boolean) => {
      // Both halves are needed: the server stops answering, and the browser reports that it is
      // offline. `null` ends the failure, and -1 leaves the speed unlimited.
      server.fail('', offline ? 'offline' : null);
      const speed = { latency: 0, downloadThroughput: -1, uploadThroughput: -1 };
      await browser.send('Network.overrideNetworkState', { offline, ...speed });
    };
    /** Restarts the application, and opens a report of the store. */
    const startAgain = async (report: RegExp) => {
      // The reload throws away what is in memory, so whatever the report shows afterwards was
      // stored on the phone.
      await page.reload();
      await press(page, /^Danh sách cửa hàng/);
      await page.getByText('Mã CH:HCM0001').tap();
      await press(page, report);
    };

    await signIn(stage);
    // The whole day is in dark mode.
    await page.evaluate(() => lab.platform.keyValue.set('SETTINGS', '{"mode":true}'));
    // The setting was written straight to the storage, and the running application would not
    // notice it before a restart.
    await page.reload();
    await startAtStore(stage);
    // Without a count the failure lasts until it is lifted with `null`, so the check-in keeps
    // waiting on the phone for most of the flow.
    server.fail('attendants/upload', 'offline');
    await takeMark(page, 'CheckIn');
    await page.getByRole('button', { name: 'Gửi lại' }).waitFor();
    await shot('waiting');
    // The form comes from the server, so nothing can be sent before it has loaded.
    server.fail('download/reportbyshop', 'offline', 1);
    await press(page, form);
    await page.getByText('Chưa tải được báo cáo').waitFor();
    equal(await page.getByRole('button', { name: 'Gửi', exact: true }).count(), 0);
    await shot('no-form');
    await press(page, 'Thử lại');
    const numbers = page.getByPlaceholder('Nhập số lượng');
    // The form has to be loaded once while the server still answers. From here on the restarts
    // must do with the copy on the phone.
    await numbers.first().waitFor();
    await setOffline(true);

    await startAgain(form);
    // Enters 3, 4, 5 and 6, with a restart after each, so that each number has to be stored by
    // itself and not at the end of the form.
    for (let index = 0; index < 4; index++) {
      await numbers.nth(index).fill(String(index + 3));
      await startAgain(form);
    }
    await press(page, 'Đông khách');
    await startAgain(form);
    await shoot(page, () => press(page, 'Chụp hình'));
    await page.getByRole('button', { name: 'Hình ảnh (1)' }).waitFor();
    await startAgain(form);
    await page.getByRole('button', { name: 'Hình ảnh (1)' }).waitFor();
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await page.getByText(/^Kết nối với hệ thống thất bại/).waitFor();
    await shot('form');

    const photos = page.getByRole('button', { name: /^Khu vực/ });
    // `count` is the number of photos taken before, `group` the button to use. The rounds expect
    // 1, 2 and 3 photos, so those from before the restarts must still be there.
    for (const [count, group] of [0, 0, 1].entries()) {
      await startAgain(display);
      await shoot(page, () => page.getByRole('button', { name: 'Chụp hình', exact: true }).nth(group).tap());
      await until(async () => (await photos.count()) === count + 1);
    }
    await startAgain(display);
    await press(page, 'Gửi');
    await page.getByText('Lỗi kết nối api').waitFor();
    await shot('photos');
    // Both attempts to send have failed, and nothing of the day has reached the server so far.
    equal(records(stage).length, 0);

    await setOffline(false);
    // This failure was set for its own path and is lifted separately from the general one.
    server.fail('attendants/upload', null);
    await page.reload();
    await press(page, /^Danh sách cửa hàng/);
    await page.getByText('Mã CH:HCM0001').tap();
    // The waiting check-in goes out by itself after the restart, without a tap on "Gửi lại".
    await page.getByRole('img', { name: 'Đã gửi' }).waitFor();
    await press(page, form);
    await press(page, 'Gửi');
    await answer(page, 'Có');
    await page.getByRole('button', { name: /gửi$/i }).waitFor({ state: 'detached' });
    const [report] = bodies(stage, 'upload/uploadraw');
    // The number of the first question stands in its own row, the other three in a JSON string
    // within the second row. Read in this order they must be 3, 4, 5 and 6 again, as typed before
    // the restarts.
    const [staff, shown, traffic] = JSON.parse(report?.jsonData ?? '');
    deepEqual(
      [staff.ItemValue, ...JSON.parse(shown.FilterList).map(({ ItemValue }: typeof staff) => ItemValue)],
      ['3', '4', '5', '6'],
    );
    equal(traffic.ItemValue, 'Đông khách');
    await press(page, 'Quay lại');
    await press(page, display);
    await press(page, 'Gửi');
    await page.getByRole('img', { name: 'Đã gửi' }).nth(2).waitFor();
    await press(page, 'Quay lại');

    await press(page, 'Check out');
    await page.getByText('Cửa hàng đông khách').tap();
    // Confirming the reason needs the network. The refusal must keep the chosen reason, as the
    // second "Xác nhận" follows without choosing again.
    await setOffline(true);
    await press(page, 'Xác nhận');
    await page.getByText(/^Không có kết nối mạng, vui lòng/).waitFor();
    await shot('reason');
    await setOffline(false);
    await press(page, 'Xác nhận');
    // One upload fails, so the mark is kept and offered for sending again. The tap on "Gửi lại"
    // must deliver that same mark, with no new photo.
    server.fail('attendants/upload', 'offline', 1);
    await takeMark(page, 'Check out');
    await press(page, 'Gửi lại');
    await page.getByRole('alertdialog').getByText('Chấm công thành công').waitFor();
    await answer(page, 'Đóng');
    await page.getByRole('button', { name: 'Gửi lại' }).waitFor({ state: 'detached' });
    await shot('left');
    // The same check as after the day with a network: failed attempts and repeats must leave no
    // duplicate and no gap.
    await checkServer(stage);
  }),
];
