/*
 * Covers the home screen and what surrounds it: menu, settings, pushed requests, the password
 * reminder and work without a network. Most flows act through the buttons and then look at the
 * screen; the one about a pushed request also prepares and reads the task table directly through
 * `sql`. Several reload the page, which stands for a restart of the application and shows what was
 * really stored.
 */
import { deepEqual } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { answer } from '../gallery.ts';
import { signIn, synced } from '../visit.ts';

declare const lab: Lab;

/**
 * A string name also matches as part of a longer one, so several buttons can qualify; the first is
 * tapped.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name }).first().tap();

/**
 * The function runs in the browser and cannot see variables of the test, so the statement is
 * handed over as an argument.
 */
const sql = (page: Page, text: string) =>
  page.evaluate(async (text) => (await lab.openDatabase('data_101.db')).all<Record<string, unknown>>(text), text);

export default [
  flow('the home shows the menu items of the server, and opens them', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await page.getByText('Kế hoạch tuần').waitFor();
    await shot('menu');

    await press(page, 'Kế hoạch tuần');
    await page.frameLocator('iframe').getByText('Nguyễn Thị Thu Hà').waitFor();
    await shot('page');
    await press(page, 'Đóng');
    await answer(page, 'Ok');

    // A screen that this build does not have.
    await page.evaluate(() => lab.open('fromanotherbuild'));
    await page.getByText('Chức năng này chưa có trong ứng dụng của bạn').waitFor();
    await shot('unknown');
    await answer(page, 'Đóng');

    await press(page, 'Menu');
    // Starts listening before the press and is awaited only afterwards, so a download that begins
    // at once is not missed.
    const download = page.waitForEvent('download');
    await press(page, 'IT Hỗ trợ');
    deepEqual((await download).suggestedFilename(), 'data_101.db');
  }),

  flow('the settings are kept after a restart', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await press(page, 'Menu');
    await shot('drawer');
    await press(page, 'Cài đặt');
    await page.getByRole('switch', { name: 'Chế độ nền sáng' }).tap();
    await page.getByRole('switch', { name: 'Xoá dữ liệu hình ảnh' }).tap();
    // Needs `exact`, since "3 Tuần" contains "Tuần" as well.
    await page.getByRole('radio', { name: 'Tuần', exact: true }).tap();
    await page.getByRole('radio', { name: '3 Tuần' }).tap();
    await shot('period');
    await page.reload();
    await press(page, 'Menu');
    await press(page, 'Cài đặt');
    // White letters show that the dark theme is applied after the reload, not merely that the
    // switch remembers its position.
    const letters = await page.getByText('Chế độ nền tối').evaluate((title) => getComputedStyle(title).color);
    deepEqual(letters, 'rgb(255, 255, 255)');
    await page.getByText('Đã bật xoá dữ liệu hình ảnh (3 Tuần)').waitFor();
    await shot('dark');
  }),

  flow('a manager asks for a report again', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    const [task] = await sql(page, 'SELECT shopId, reportId FROM taskList LIMIT 1');
    const where = `shopId = ${task?.shopId} AND reportId = ${task?.reportId}`;
    // Marks the task as done first, so that the values checked at the end can only come from the
    // message: `taskDone` goes from 1 to 0 and `fistTask` from 0 to 1.
    await sql(page, `UPDATE taskList SET taskDone = 1, fistTask = 0 WHERE ${where} RETURNING taskDone`);

    const notification = { title: 'Yêu cầu báo cáo', body: 'Vui lòng gửi lại hình ảnh trưng bày' };
    server.push({
      notification,
      data: { type: 'REQUEST', shopId: String(task?.shopId), reportId: String(task?.reportId) },
    });
    await page.getByRole('alertdialog').getByText(notification.body).waitFor();
    await answer(page, 'Đóng');
    await page.getByText(notification.title).waitFor();
    await shot('banner');
    deepEqual(await sql(page, `SELECT taskDone, fistTask, taskAlter FROM taskList WHERE ${where}`), [
      { taskDone: 0, fistTask: 1, taskAlter: 'Chưa hoàn thành' },
    ]);
  }),

  flow('a user whose password expires soon is asked once a day to change it', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage, 'office');
    await page.reload();
    // Accepts 4 or 5 days as the remaining time.
    await page.getByText(/Mật khẩu của bạn còn [45] ngày nữa/).waitFor();
    await shot('sheet');
    await press(page, 'Để sau');
    // Putting the change off restarts the application.
    await synced(page);
    // `count()` does not wait, so the sync has to be over first. Otherwise 0 could merely mean
    // that the question had not appeared yet.
    deepEqual(await page.getByText(/Mật khẩu của bạn còn/).count(), 0);
  }),

  flow('without a network the home shows the data on the phone', async (stage) => {
    const { page, context, server, shot } = stage;
    await signIn(stage);
    server.fail('', 'offline');
    await page.reload();
    await page.getByText('Kế hoạch tuần').waitFor();
    await page.getByText('Mạng không ổn định...').waitFor();
    // Two different states with their own banners: first the server fails while the phone has a
    // network, then the browser itself is offline. The reload comes before this, as the page has
    // to be fetched.
    await context.setOffline(true);
    await page.getByText('Không có kết nối mạng...').waitFor();
    await shot('banner');
    await page.getByText('Không có kết nối mạng...').tap();
    await press(page, 'Thông báo');
    await page.getByRole('heading', { name: 'Quản lý thông báo' }).waitFor();
    await page.getByRole('status').waitFor({ state: 'detached' });
    await press(page, 'Quay lại');
    await press(page, 'Menu');
    await press(page, 'Đăng xuất');
    // Signing out needs the network, so the user gets this message instead of the sign-in screen.
    await page.getByText(/Không có kết nối mạng, vui lòng kiểm tra lại/).waitFor();
  }),
];
