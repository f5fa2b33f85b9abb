/*
 * Drives the app's two store lists in a browser page and checks what the user sees against what
 * the test server received. Each flow signs in through the shared stage and moves by visible
 * Vietnamese texts, so a step waits for a text before the next one acts. The first flow is one
 * long day whose steps build on each other: failed starts, search, refresh, scrolling, offline use
 * and the end. Its last comparison covers the start and end requests of that whole day, so an
 * added or removed attempt changes the expected rows. The second flow opens the other list
 * directly by screen name.
 */
import { deepEqual, equal } from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { answer, drag, messagesClosed, press } from '../gallery.ts';
import { bodies, loseAnswer, signIn, until } from '../visit.ts';

/**
 * Exists in the browser page, not in this process, so it can be used just inside callbacks given
 * to page.evaluate.
 */
declare const lab: Lab;

const here = '10.7769,106.7009';

export default [
  flow('a day without attendance starts and ends in the store list, which also works offline', async (stage) => {
    const { page, context, server, shot } = stage;
    await signIn(stage);
    await press(page, /^Danh sách cửa hàng/);
    await page.getByText('Ví trí hiện tại: 138 Nguyễn Huệ').waitFor();
    await shot('start');
    await press(page, 'Trở về');
    await press(page, /^Danh sách cửa hàng/);
    // The list is opened before the network goes away, so the refusal below comes from the start
    // itself. This attempt never reaches the server and has no row in the final comparison.
    await context.setOffline(true);
    await press(page, 'Start');
    await page
      .getByRole('alertdialog')
      .getByText(/^Không có kết nối mạng/)
      .waitFor();
    await answer(page, 'Đóng');
    await context.setOffline(false);
    server.fail('attendants/starttopwork', 'error', 1);
    await press(page, 'Start');
    await answer(page, 'Ok');
    await page.getByText('Lỗi chưa thực hiện được').waitFor();
    // The server gets the start, but its answer is lost. The downloaded stores show that the day has started.
    await loseAnswer(page, 'attendants/starttopwork');
    await press(page, 'Start');
    await answer(page, 'Ok');
    // Playwright folds runs of whitespace when it matches text, so the number of spaces here does
    // not matter.
    await page.getByText('Khoảng cách ~ 0    Km').waitFor();
    await shot('list');
    const search = page.getByPlaceholder('Tìm kiếm cửa hàng');
    await search.fill('không có');
    await page.getByText('Chưa có danh sách cửa hàng').waitFor();
    await search.fill('');
    await page.getByText('Mã CH:HCM0001').waitFor();
    await messagesClosed(page);

    // A function, because the count has to be read again after the drag. Signing in and starting
    // may already have downloaded data, so the check compares with the count before the drag
    // instead of a fixed number.
    const downloads = () => server.received('download/masterdata').length;
    const before = downloads();
    await drag(page, [200, 300], [200, 450]);
    await page.getByText('Đã đồng bộ dữ liệu').waitFor();
    equal(downloads(), before + 1);

    const card = page.getByText('Mã CH:HCM0005');
    const yOf = async (what: Locator) => (await what.boundingBox())?.y ?? 0;
    // Measured from the search field, so a shift of the whole screen does not count as scrolling.
    // Rounding lets positions that differ by a fraction of a pixel still be equal: 812.4 - 120.2
    // gives 692.
    const place = async () => Math.round((await yOf(card)) - (await yOf(search)));
    const top = await place();
    await messagesClosed(page);
    await drag(page, [200, 700], [200, 300]);
    await until(async () => (await place()) < top);
    // Wait until the list has stopped scrolling.
    await page.waitForTimeout(1000);
    const left = await place();
    await card.tap();
    await page.getByRole('heading', { name: /^Báo cáo/ }).waitFor();
    await press(page, 'Quay lại');
    // Coming back from a store must show the list where it was left. A list that was built anew
    // would stand at its top position, which is greater than this one.
    await until(async () => (await place()) === left);
    await drag(page, [200, 300], [200, 700]);

    await context.setOffline(true);
    await drag(page, [200, 300], [200, 450]);
    await press(page, 'Ngày làm việc');
    await page.getByText('Thông tin điểm bắt đầu').waitFor();
    await shot('day');
    await press(page, 'Trở về');
    await context.setOffline(false);

    await press(page, 'Ngày làm việc');
    await press(page, 'End');
    await press(page, 'Xác nhận');
    // An end without any store visit needs a reason. The refused confirmation sends nothing, as
    // the single 'Z' row below shows.
    await page.getByText('Bạn chưa nhập lí do không check In/Out cửa hàng').waitFor();
    await answer(page, 'Đóng');
    await page.getByPlaceholder('Nhập ghi chú ở đây').fill('Họp tại văn phòng');
    await shot('reason');
    await press(page, 'Xác nhận');
    await answer(page, 'Ok');
    await page.getByText('Hôm nay, bạn đã hoàn thành công việc của mình').waitFor();
    await press(page, 'Ngày làm việc');
    await page.getByText('Thông tin điểm kết thúc ngày làm việc').waitFor();
    equal(await page.getByRole('button', { name: 'End' }).count(), 0);
    // Start was pressed three times, but two rows carry shop code '1': the one answered with an
    // error and the one whose answer was lost. The third row is the end of the day, and it alone
    // has a note.
    deepEqual(
      bodies(stage, 'attendants/starttopwork').map(({ shopCode, latlong, note }) => [shopCode, latlong, note]),
      [
        ['1', here, null],
        ['1', here, null],
        ['Z', here, 'Họp tại văn phòng'],
      ],
    );
  }),

  flow('the second store list asks by itself to start the day', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await page.evaluate(() => lab.open('ScreenShops'));
    await page.getByText('Ví trí hiện tại: 138 Nguyễn Huệ').waitFor();
    await shot('start');
    await press(page, 'Bắt đầu');
    await answer(page, 'Ok');
    await page.getByText('Mã CH: HCM0001').waitFor();
    await page.getByPlaceholder('Tìm kiếm cửa hàng').fill('ba trung');
    await page.getByText('Mã CH: HCM0001').waitFor({ state: 'detached' });
    await press(page, 'Tải lại');
    // HCM0001 does not match the search, so a reload that ignored the field would bring it back.
    equal(await page.getByText('Mã CH: HCM0001').count(), 0, 'the list follows its search field');
    await press(page, 'Kết thúc làm việc');
    await press(page, 'Kết thúc');
    await page.getByText('Vui lòng nhập lí do "Chưa hoàn thành chấm công"').waitFor();
    await answer(page, 'Đóng');
    await page.getByPlaceholder('Ghi chú "Chưa hoàn thành chấm công"').fill('Họp');
    await press(page, 'Quay lại');
    await press(page, 'Kết thúc làm việc');
    // The note field does not outlive the form that was left: opened again, the form shows none.
    equal(await page.getByPlaceholder('Ghi chú "Chưa hoàn thành chấm công"').count(), 0);
    await shot('end');
  }),
];
