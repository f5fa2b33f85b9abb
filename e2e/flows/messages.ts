/*
 * Follows messages from the server to the user: an ordinary notice, in-app messages that cover the
 * window, and a survey that must be sent before work goes on. `tell` puts a message on the server
 * and `push` announces it to the open page; without a push, it is found when the user leaves and
 * returns. The flows then act inside the message's iframe and check the result in the page, in the
 * device's database or in the requests received. Waits for something to disappear matter as much
 * as the others, because a covering layer would catch the next tap.
 */
import { deepEqual, equal, match } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { press } from '../gallery.ts';
import { leaveAndReturn, signIn, until } from '../visit.ts';

/**
 * Exists only in the browser. The function given to `evaluate` runs there, so the name is resolved
 * in the page and not in the process that runs the flows.
 */
declare const lab: Lab;

/** The number of unread messages, as the home's bell counts them. */
const unread = (page: Page) =>
  page.evaluate(async () => {
    const database = await lab.openDatabase('data_101.db');
    // In SQL a comparison with NULL is not true, so a row without a `typeReport` is left out along
    // with the payslips.
    const rows = await database.all(`SELECT id FROM messenger WHERE seen IS NULL AND typeReport <> 'Payslip'`);
    return rows.length;
  });

/**
 * Taps a link in the message that covers the window, once the message has stopped moving. `tap` only waits for
 * movements inside the frame.
 */
async function follow(page: Page, text: string) {
  const link = page.frameLocator('iframe').getByText(text);
  // NaN is not equal even to itself, so the first reading can't pass as standing still, nor can a
  // link that has no box yet.
  let top = Number.NaN;
  await until(async () => {
    const before = top;
    top = (await link.boundingBox())?.y ?? Number.NaN;
    // Needs two equal readings in a row, near the top of the window. With 600, 150, 150 the third
    // one ends the wait; a message resting below 200 before it slides in does not.
    return top === before && top < 200;
  });
  await link.tap();
}

export default [
  flow('a message arrives, is read and is shared', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    server.tell({
      title: 'Chương trình tháng mới',
      body: `Bảng giá mới đã có hiệu lực. Xem hình ${server.url}uploaded/demo/2.png và ${server.url}web/page nhé.`,
      hyperLinks: `${server.url}web/page`,
    });
    server.push({ notification: { title: 'Chương trình tháng mới', body: 'Bảng giá mới đã có hiệu lực.' } });
    await page.getByRole('alert').getByText('Bảng giá mới đã có hiệu lực.').waitFor();
    // The banner stops below the home's title and buttons.
    const bell = await page.getByRole('button', { name: 'Thông báo' }).boundingBox();
    // Both boxes are required, since a missing one has no position to compare. The banner is
    // measured repeatedly because it may still be moving.
    await until(async () => {
      const banner = await page.getByRole('alert').boundingBox();
      return !!bell && !!banner && banner.y >= bell.y + bell.height;
    });
    await shot('banner');
    await press(page, 'Đóng');
    await page.getByRole('alert').waitFor({ state: 'detached' });

    await press(page, 'Thông báo');
    await page.getByRole('tab', { name: 'Notice (2)' }).waitFor();
    await shot('list');
    // Counted before the message is opened, as opening marks it as read. The count must later be
    // lower by exactly one.
    const before = await unread(page);
    await page.getByText('Chương trình tháng mới').tap();
    await page.getByText('Chi tiết>>').waitFor();
    await shot('detail');
    // The wait starts before the press and is awaited after it, otherwise a quick download could
    // be missed.
    const picture = page.waitForEvent('download');
    await press(page, 'Chia sẻ');
    match((await picture).suggestedFilename(), /\.jpe?g$/);

    await page.getByText('Đi đến').tap();
    await page.frameLocator('iframe').getByText('Nguyễn Thị Thu Hà').waitFor();
    await press(page, 'Đóng');
    await press(page, 'Ok');
    await press(page, 'Quay lại');
    equal(await unread(page), before - 1);

    await press(page, 'Đánh dấu đã đọc tất cả');
    await press(page, 'Có');
    // Gives the database up to 50 times 100 ms, about 5 seconds. The check below then decides, and
    // reports the number left if it is not 0.
    for (let tries = 0; tries < 50 && (await unread(page)); tries++) await page.waitForTimeout(100);
    equal(await unread(page), 0);
    // The tab still says 2 with nothing unread, so its number counts messages and not unread ones.
    await page.getByRole('tab', { name: 'Notice (2)' }).waitFor();
    await shot('all-read');

    await press(page, 'Quay lại');
    // No push this time: the bell has to learn of the message from the return to the application.
    server.tell({ title: 'Lịch họp tuần', body: 'Thứ hai, 8 giờ' });
    await leaveAndReturn(page);
    await page.getByRole('button', { name: 'Thông báo' }).getByText('1', { exact: true }).waitFor();
    await shot('bell');
  }),

  flow('an in-app message is read and answered', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    const inAppId = server.tell({
      title: 'Hình trưng bày',
      body: '',
      typeReport: 'InApp',
      content: `<h3>Hình trưng bày</h3><p>Đứng cách kệ <b>2 mét</b>.</p><img src="${server.url}uploaded/demo/3.png">`,
      config: [
        { name: 'FeedBack', label: 'Ý kiến của bạn', noteLength: 5 },
        { name: 'SkipButton', label: 'Để sau', timer: 1 },
        { name: 'ReadButton', label: 'Tôi đã đọc', timer: 3 },
      ],
    });
    server.push({ data: { type: 'InApp', messengerId: String(inAppId) } });
    await page.frameLocator('iframe').getByText('2 mét').waitFor();
    // A button under countdown shows the seconds left as its name. Only the one with a timer of 3
    // passes through 2, and it must not react yet.
    equal(await page.getByRole('button', { name: '2', exact: true }).isDisabled(), true);
    await shot('waiting');

    await press(page, 'Tôi đã đọc');
    await page.getByText('Vui lòng nhập Ý kiến của bạn tối thiểu 5 kí tự (0/5)').waitFor();
    await press(page, 'Đóng');
    // The feedback has 0 of the 5 characters required, so the refusal has to come from the page,
    // before any request.
    equal(server.received('notify/loginapp').length, 0);

    await page.getByPlaceholder('Nhập Ý kiến của bạn').fill('Đã rõ, cảm ơn');
    await shot('answered');
    // A refused answer must leave the message open with its text, so that the next press can send
    // it again.
    server.fail('notify/loginapp', 'refuse', 1);
    await press(page, 'Tôi đã đọc');
    await page.getByText('Máy chủ từ chối yêu cầu').waitFor();
    await press(page, 'Tôi đã đọc');
    await page.frameLocator('iframe').getByText('2 mét').waitFor({ state: 'detached' });

    // The first request is the refused one and is skipped. The second holds a list with one entry
    // for this message.
    const [, sent] = server.received('notify/loginapp');
    const [log] = (sent?.body ?? []) as Record<string, unknown>[];
    deepEqual([log?.inAppId, log?.feedback], [inAppId, 'Đã rõ, cảm ơn']);
    // Both times are joined with a space and matched in one go. A missing one would read
    // "undefined" and fail.
    match(`${log?.opentime} ${log?.closetime}`, /^(\d{4}-\d\d-\d\d \d\d:\d\d:\d\d ?){2}$/);
    await leaveAndReturn(page);
    // That something does not come back can't be waited for, so a second is allowed to pass before
    // the iframes are counted.
    await page.waitForTimeout(1000);
    equal(await page.locator('iframe').count(), 0);
  }),

  flow('a link in an in-app message opens outside the application', async (stage) => {
    const { page, context, server } = stage;
    await signIn(stage);
    // One link has no scheme and a name under `.invalid`, which is reserved never to resolve. The
    // other leads to the server and carries a query.
    const content = `<a href="khong-co.invalid/x">Trang lạ</a> <a href="${server.url}web/page?a=1">Trang của tôi</a>`;
    const messengerId = String(server.tell({ title: '', body: '', typeReport: 'InApp', content }));
    server.push({ data: { type: 'InApp', messengerId } });
    await follow(page, 'Trang lạ');
    const refusal = page.getByText('Đường dẫn khong-co.invalid/x không đúng định dạng!');
    await refusal.waitFor();
    await press(page, 'Đóng');
    // Until the refusal has closed, it catches the taps on the message below.
    await refusal.waitFor({ state: 'detached' });
    // Listens before the tap, because the new page may open at once.
    const opened = context.waitForEvent('page');
    await follow(page, 'Trang của tôi');
    await (await opened).getByText('Nguyễn Thị Thu Hà').waitFor();
    await page.frameLocator('iframe').getByText('Trang của tôi').waitFor({ state: 'detached' });
  }),

  flow('a survey covers the application until it is sent', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    server.survey('Khảo sát hài lòng');
    await leaveAndReturn(page);
    await page.getByText('Khảo sát hài lòng').waitFor();
    await shot('introduction');
    await press(page, 'Bắt đầu thực hiện');
    // The navigation bar of an Android phone lies over the lower edge of the page.
    const bar = 48;
    const session = await page.context().newCDPSession(page);
    // Sets the inset that the page's styles read, through the browser's debugging protocol, as a
    // desktop browser reports none.
    await session.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: bar } });
    const end = page.getByRole('button', { name: 'Hoàn thành' });
    await until(async () => {
      const box = await end.boundingBox();
      // With 48 pixels taken from 844, the lower edge of the button has to be at 796 or higher.
      return !!box && box.y + box.height <= 844 - bar;
    });
    // Pressed too early on purpose: the survey inside the iframe has not been sent, so the
    // application must stay covered.
    await press(page, 'Hoàn thành');
    await page.getByText('Bạn chưa thực hiện khảo sát & gửi bản khảo sát').waitFor();
    await press(page, 'Đóng');
    await page.frameLocator('iframe').getByRole('button', { name: 'Gửi khảo sát' }).tap();
    await page.frameLocator('iframe').getByText('Khảo sát đã được gửi').waitFor();
    await shot('sent');
    await press(page, 'Hoàn thành');
    await page.getByText('Cám ơn bạn đã hoàn thành bài khảo sát').waitFor();
    // This text belongs to the screen underneath, and shows that the survey is out of the way.
    await page.getByText('Kế hoạch tuần').waitFor();
  }),
];
