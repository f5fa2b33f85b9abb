/*
 * Follows a supervisor through the dashboards, with single requests made to fail on the way to see
 * that each screen recovers or keeps what it had. The first flow uses two signed-in stages at
 * once, because a request made by the supervisor has to appear on the page of the employee. The
 * second runs on a fixed date and moves through monthly sales, progress and country charts,
 * returning to the home in between.
 */
import { deepEqual, equal } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { answer, press, tapBeside } from '../gallery.ts';
import { bodies, signIn, until } from '../visit.ts';

export default [
  flow('a supervisor asks an employee for the display report of a store', async (stage) => {
    const { page, server, shot } = stage;
    // The employee is signed in first, so that a page is open to receive the request made later.
    const employee = await stage.another();
    await signIn(employee);
    await signIn(stage, 'supervisor');

    server.fail('dashboard/displaystatus', 'offline', 1);
    await press(page, /^Tình trạng báo cáo/);
    await press(page, 'Thử lại');
    // The search ignores case and diacritics: plain letters find the one matching store out of 60.
    await page.getByPlaceholder('Tìm kiếm cửa hàng').fill('138 nguyen hue');
    await page.getByText('(1/60)').waitFor();
    await shot('stores');

    await press(page, 'Yêu cầu làm báo cáo');
    const ask = page.getByRole('dialog').getByRole('button', { name: 'Yêu cầu' }).first();
    server.fail('notify/requestreport', 'refuse', 1);
    await ask.tap();
    await page.getByText('Máy chủ từ chối yêu cầu').waitFor();
    // A refused request must not be marked as sent, so the same button can be used again.
    equal(await page.getByText('Đã gửi', { exact: true }).count(), 0);
    await ask.tap();
    await page.getByText('Đã gửi', { exact: true }).waitFor();
    await shot('asked');
    // The message closed here is on the page of the employee, which proves that the request
    // arrived there.
    await answer(employee.page, 'Đóng');
    // The first body belongs to the refused attempt, so it is skipped and the second one is
    // compared.
    const [, sent] = bodies(stage, 'notify/requestreport');
    deepEqual([sent?.employeeId, sent?.shopId, sent?.isSended], [101, 1001, 1]);

    await tapBeside(page);
    await page.getByText(/^Cửa hàng: /).tap();
    await page.getByRole('heading', { name: /138 Nguyễn Huệ/ }).waitFor();
    // Two steps back lead from the store through the list to the home. The names only say which
    // screen is left.
    for (const _ of ['store', 'stores']) await press(page, 'Quay lại');
    await press(page, /^Doanh số chi tiết/);
    await until(() => server.received('dashboard/detail/bymonth').length === 1);
    // Opened from the home, the screen covers all stores, whichever store was seen before.
    equal(server.received('dashboard/detail/bymonth')[0]?.headers.shopid, '0');
  }),

  flow(
    'the sales of a month, the progress of employees, and charts of the whole country',
    async (stage) => {
      const { page, server, shot } = stage;
      // Waits until the dialog is gone, so that the checks that follow see the page and not the
      // list of months.
      const choose = async (month: string) => {
        await press(page, 'Chọn ngày');
        await page.getByRole('radio', { name: month, exact: true }).tap();
        await press(page, 'Áp dụng');
        await page.getByRole('dialog').waitFor({ state: 'detached' });
      };
      const heading = (name: string | RegExp) => page.getByRole('heading', { name }).waitFor();
      await signIn(stage, 'supervisor');
      await press(page, /^Doanh số chi tiết/);
      await press(page, '15/03/2027');
      server.fail('dashboard/detail/bymonth', 'refuse', 1);
      await choose('Tháng 2');
      await page.getByText('Chưa tải được dữ liệu').waitFor();
      // The heading still names March after the failed request for February: a month that did not
      // load must not label the data of another. The second try then switches it.
      await heading('Doanh số chi tiết Tháng 3 Năm 2027');
      await choose('Tháng 2');
      await heading('Doanh số chi tiết Tháng 2 Năm 2027');
      await page.getByPlaceholder('Tìm kiếm nhân viên').fill('may giat');
      await page
        .getByRole('button', { name: /02\/2027$/ })
        .first()
        .tap();
      await page
        .getByText(/^Sản phẩm: Máy giặt/)
        .first()
        .waitFor();
      await shot('sales');
      await press(page, 'Quay lại');

      server.fail('dashboard/progressattendant', 'offline', 1);
      await press(page, /^Tiến độ nhân viên/);
      await page.getByText('Ngành hàng', { exact: true }).first().waitFor();
      // The failed request costs only its own part. The categories are shown, while the part on
      // working days stays away until an employee is chosen and loaded.
      equal(await page.getByText(/^Ngày công/).count(), 0);
      await press(page, 'Tìm kiếm');
      await press(page, /^QL01003 /);
      await press(page, 'Áp dụng');
      await page.getByText(/^Ngày công/).waitFor();
      equal(await page.getByText('Ngành hàng', { exact: true }).count(), 2);
      // Opens the first collapsed section, since its total is not shown before.
      await page.getByRole('button', { expanded: false }).first().tap();
      await page.getByText('Total (Số lượng)').waitFor();
      await shot('progress');
      // If nobody has data in a month, the chosen employee can still be deselected.
      await press(page, 'Tìm kiếm');
      await page.getByRole('radio', { name: 'Tháng 4', exact: true }).tap();
      await press(page, 'Áp dụng');
      await page.getByText('Không có dữ liệu').waitFor();
      await press(page, 'Tìm kiếm');
      // Matching on the pressed state proves that the employee is still listed and chosen, and the
      // next line that the tap released the choice.
      await page.getByRole('button', { name: /^QL01003 /, pressed: true }).tap();
      await page.getByRole('button', { name: /^QL01003 /, pressed: false }).waitFor();
      await shot('nobody');
      await press(page, 'Áp dụng');
      await press(page, 'Quay lại');

      server.fail('dashboard/glnmanagerbydealer', 'refuse', 1);
      await press(page, /^Số bán toàn quốc/);
      await answer(page, 'Đóng');
      await heading('Sellout top 10 SKU');
      // Only the chart whose request was refused is missing; the others are still drawn.
      equal(await page.getByText('SellOut By Dealer').count(), 0);
      await shot('charts');
    },
    '2027-03-15 09:00',
  ),
];
