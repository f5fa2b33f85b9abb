/*
 * Walks one signed-in user through the document list, the training videos and the files of a
 * report, taking screenshots along the way. The steps share one page and one fake server, so their
 * order matters: faults are set just before the press that should meet them. The video part runs
 * twice, first unwatched with a failing log, then after the log has arrived.
 */
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { press, tapBeside } from '../gallery.ts';
import { bodies, leaveAndReturn, openReport, signIn, until } from '../visit.ts';

declare const lab: Lab;

export default [
  flow('documents are opened, and the server learns that a video was watched', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    // The fault is limited to one request, so "Thử lại" gets the real list.
    server.fail('document/getlist', 'offline', 1);
    await press(page, /^Tài liệu/);
    await page.getByText('Chưa tải được dữ liệu').waitFor();
    await shot('offline');
    await press(page, 'Thử lại');
    await press(page, 'Quy định');
    await page.getByText('1/ Ký hiệu chấm công').waitFor();
    await shot('documents');
    await press(page, 'Xem .msg');
    await page.getByText('Chưa hỗ trợ').waitFor();
    await shot('unsupported');
    await press(page, 'Xem .html');
    await page.frameLocator('iframe').getByRole('heading').first().waitFor();
    await shot('file');
    await press(page, 'Đóng');
    await press(page, 'Quay lại');

    await press(page, 'Video đào tạo');
    await page.getByText('Xem thêm').waitFor();
    await shot('videos');
    await press(page, 'Tuỳ chọn');
    await press(page, 'Ngang');
    await shot('choice');
    await tapBeside(page);
    await shot('side-by-side');
    await press(page, 'Xem thêm');
    await page.getByPlaceholder('Tìm kiếm...').waitFor();
    await shot('section');

    await press(page, /^0\. /);
    await press(page, 'Phát');
    await shot('playing');
    await press(page, 'Đóng');
    await page.getByText('Bạn chưa xem hết video').waitFor();
    await shot('question');
    await press(page, 'Không');
    // Set before the video ends and without a limit, so the log of this viewing keeps failing
    // until the fault is cleared below. Playing at four times the speed shortens the wait for the
    // end.
    server.fail('log/logs', 'error');
    await page.locator('video').evaluate((video: HTMLVideoElement) => {
      video.playbackRate = 4;
    });
    await page.getByRole('slider').waitFor();
    await shot('viewed');
    await press(page, 'Đóng');
    await page.getByPlaceholder('Tìm kiếm...').waitFor();

    // The log that failed is sent again. Then the server lists the video as watched, so the user can skip parts of it.
    const logs = () => bodies(stage, 'log/logs').filter(({ logMess }) => logMess === 'LOG_VIEW');
    // Counted before the fault is cleared: a log that arrives at any moment after that raises the
    // count above this number.
    const before = logs().length;
    server.fail('log/logs', null);
    await leaveAndReturn(page);
    await until(() => logs().length > before);
    await page.evaluate(() => lab.open('HomePageMain'));
    await press(page, /^Video đào tạo/);
    await press(page, /^Sắp xếp kệ tivi/);
    // The video was opened afresh and not played to its end here, so the slider must come from
    // what the server now knows.
    await page.getByRole('slider').waitFor();
    await press(page, 'Đóng');

    await openReport(page, 743);
    await press(page, 'Sơ đồ cửa hàng');
    await press(page, 'Xem .png');
    await page.getByAltText('Hình ảnh').waitFor();
    await shot('picture');
  }),
];
