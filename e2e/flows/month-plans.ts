/*
 * Walks an employee through planning next month's visits: load the month, choose stores and a
 * shift for a day, take leave on another, and send everything. Loading and sending are each made
 * to fail first, to show that the month on screen and the entries survive. The days build on one
 * another, since the plan is refused until the stores have enough visits, and a new day starts
 * with the shift of the last one. At the end the request is checked, and the month is loaded again
 * to see that the server kept it.
 */
import { deepEqual, match } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { answer, press, pressTwice, tapBeside } from '../gallery.ts';
import { signIn } from '../visit.ts';

const months = 'workingplan/planbymonth';
const sending = 'workingplan/createPlanmonthly';

export default [
  flow('an employee plans a month, sees a day on the map, and sends the plan once it is complete', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    // Set before the press, because opening the screen already loads the month. It holds for one
    // request, so trying again succeeds.
    server.fail(months, 'error', 1);
    await press(page, /^Đăng ký lịch tháng/);
    await shot('not-loaded');
    await press(page, 'Thử lại');
    const title = page.getByRole('heading', { name: /^tháng/ });
    // This column heading appears only with the calendar, and so serves as the sign that a month
    // has loaded.
    const grid = page.getByText('CN', { exact: true });
    await grid.waitFor();
    await shot('now');
    const thisMonth = await title.textContent();

    // If the next month fails to load, the old one stays, with its own title.
    server.fail(months, 'offline', 1);
    await press(page, 'Tháng sau');
    await page.getByText(/^Kết nối với hệ thống thất bại/).waitFor();
    await grid.waitFor();
    deepEqual(await title.textContent(), thisMonth);
    await press(page, 'Tháng sau');
    await grid.waitFor();
    await shot('next');

    await press(page, /^10\//);
    // Typed in small letters, while the store is listed as HCM0003: the search must ignore case.
    await page.getByPlaceholder('Tìm kiếm cửa hàng...').fill('hcm0003');
    await press(page, /^1\) HCM0003/);
    await press(page, '(1)Xác nhận');
    await page.getByText('Bạn chưa chọn ca đi làm hoặc lý do nghỉ').waitFor();
    await press(page, /^HC/);
    await press(page, 'Bản đồ');
    await press(page, 'Tìm cửa hàng...');
    await page.getByPlaceholder('Tìm kiếm của hàng...').fill('hang a');
    await page.getByText('Không tìm thấy').waitFor();
    await page.getByPlaceholder('Tìm kiếm của hàng...').fill('HCM0003');
    await press(page, /^HCM0003/);
    await shot('map');
    // What was chosen before the map is still there.
    await pressTwice(page, 'Đóng');
    await pressTwice(page, '(1)Xác nhận (HC)');

    // One visit is too few for the store, so the plan is refused. Going to another month must then
    // ask first, as the day entered is still unsent.
    await press(page, 'Gửi');
    await page.getByText(/^Bạn chưa đăng kí đủ tần suất ghé thăm cửa hàng/).waitFor();
    await press(page, 'Tháng trước');
    await answer(page, 'Nhập tiếp');

    // The next day begins with the same shift. A tap beside the sheet asks before it drops the choices.
    await press(page, /^17\//);
    await press(page, /^3\) HCM0003/);
    await page.getByRole('button', { name: '(1)Xác nhận (HC)' }).waitFor();
    await page.waitForTimeout(450);
    // A tap aims at the middle of an element unless told otherwise, and there the sheet could lie
    // on top. The point given is near the upper edge.
    await page
      .getByRole('dialog')
      .getByLabel('Đóng')
      .tap({ position: { x: 195, y: 60 } });
    await answer(page, 'Nhập tiếp');
    await press(page, '(1)Xác nhận (HC)');
    await press(page, /^18\//);
    await page.getByRole('tab', { name: 'Nghỉ(Off)' }).tap();
    await page.getByPlaceholder('Ghi chú...').fill('Về quê');
    await page.getByRole('radio', { name: /^AL/ }).tap();
    await shot('leave');
    await press(page, 'Xác nhận (AL)');
    // A locked day shows no choices of the day before, and can't be confirmed.
    await press(page, /^20\//);
    await page.getByText('Ngày này đã khoá').waitFor();
    await tapBeside(page);

    for (const how of ['refuse', 'offline'] as const) {
      server.fail(sending, how, 1);
      await press(page, 'Gửi');
      await answer(page, 'Đồng ý');
      await page.getByText(how === 'refuse' ? 'Máy chủ từ chối yêu cầu' : /^Kết nối với hệ thống/).waitFor();
    }
    await press(page, 'Gửi');
    await shot('question');
    await answer(page, 'Đồng ý');
    await page.getByText('Đã đăng kí 9 ngày').waitFor();
    await shot('sent');
    const { body, headers } = server.received(sending).at(-1) ?? {};
    const items = body as { PlanDate: string; ShiftCode: string; Note: string | null }[];
    // Nine days are sent in all, and the last three are those entered here. The day is cut from
    // the date at position 8, so "2027-04-10" gives "10". The locked 20th must not be among them.
    deepEqual(
      items.slice(-3).map(({ PlanDate, ShiftCode, Note }) => [PlanDate.slice(8), ShiftCode, Note]),
      [
        ['10', 'HC', null],
        ['17', 'HC', null],
        ['18', 'AL', 'Về quê'],
      ],
    );
    match(headers?.notifymessager ?? '', /^Lịch làm việc tháng/);

    // Everything was sent, so leaving asks no question.
    await press(page, 'Quay lại');
    await press(page, /^Đăng ký lịch tháng/);
    await grid.waitFor();
    await press(page, 'Tháng sau');
    // The screen was left and opened again, so the leave on the 18th can only come from what was
    // saved.
    await page.getByRole('button', { name: /^18\/.*AL/ }).waitFor();
  }),
];
