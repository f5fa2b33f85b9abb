/*
 * Takes office requests from the employee who asks to the manager who decides, with each of them
 * on a page of their own and one server between them. The first flow mixes in failed sends and
 * lost answers: after a failure the entries must stay, and after a lost answer the reloaded data
 * must show what the server already has. The second flow looks only at the manager's list, and at
 * whether it opens and stays at the right place. Messages are waited out before most screenshots
 * and measurements, because they lie over the page.
 */
import { deepEqual, equal } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { answer, messagesClosed, press } from '../gallery.ts';
import { bodies, loseAnswer, signIn } from '../visit.ts';

export default [
  flow('an office employee asks for overtime, the manager decides, and the employee sees it', async (stage) => {
    const { page, server, shot, another } = stage;
    await signIn(stage, 'office');
    await press(page, /^Lịch văn phòng/);
    await page.getByText('Phép còn lại', { exact: true }).waitFor();
    // Asked of the page and not of this process, since a flow can run with a date of its own.
    const today = await page.evaluate(() => new Date().getDate());
    const month = await page.getByRole('heading', { name: /^Tháng / }).textContent();

    // If the next month fails to load, the old one stays.
    server.fail('workingplan/office/data', 'offline', 1);
    await press(page, 'Tháng sau');
    await page.getByRole('alert').waitFor();
    await page.getByRole('heading', { name: month ?? '' }).waitFor();
    await messagesClosed(page);
    await shot('month');
    const openDay = async () => {
      // The lookahead keeps a short day from matching a longer one: for the 1st, "1" followed by
      // another digit, as in 10 or 15, is passed over.
      await page.getByRole('button', { name: new RegExp(`^${today}(?!\\d)`) }).tap();
      await press(page, 'Đăng kí');
    };
    await openDay();
    await press(page, /^Tăng ca/);
    await press(page, 'Gửi');
    await page.getByText('Vui lòng chọn loại tăng ca').waitFor();
    await answer(page, 'Đóng');
    await page.getByRole('radio', { name: 'Sau giờ làm' }).tap();
    // A tap lands in the middle of the slider, and the middle of each is what gives 18:15 and
    // 20:00 below.
    await page.getByRole('slider', { name: 'Từ' }).tap();
    await page.getByRole('slider', { name: 'Đến' }).tap();
    await page.getByText('Thời gian: Từ 18:15 - Đến 20:00').waitFor();
    const reason = page.getByLabel('Lý do tăng ca');
    await reason.fill('Kiểm kê kho');
    await shot('form');

    // What was typed stays after failed sends and an attempt to leave.
    for (const how of ['offline', 'refuse'] as const) {
      server.fail('workingplan/office/register', how, 1);
      await press(page, 'Gửi');
      await page.getByRole('alert').waitFor();
      await messagesClosed(page);
      equal(await reason.inputValue(), 'Kiểm kê kho');
    }
    await press(page, 'Quay lại');
    await answer(page, 'Nhập tiếp');
    await press(page, 'Gửi');
    await page.getByText('Đã gửi yêu cầu đến quản lí').waitFor();
    await page.getByText('Thời gian: 18:15 - 20:00').waitFor();
    await shot('asked');
    equal(bodies(stage, 'workingplan/office/register').at(-1)?.timeOTTo, '20:00');

    // The answer is lost, but the server has the request: it is shown instead of the form.
    await loseAnswer(page, 'office/register');
    await press(page, /^Về sớm/);
    await page.getByRole('slider', { name: 'Thời gian' }).tap();
    await page.getByLabel('Lý do về sớm').fill('Đón con');
    await press(page, 'Gửi');
    // The form's textarea holds the same words. It is excluded so that only the request itself, as
    // shown after reloading, ends the wait.
    await page.getByText('Đón con').and(page.locator(':not(textarea)')).waitFor();
    await messagesClosed(page);
    await shot('arrived');
    await press(page, 'Đóng');
    // The month shows the request, too.
    await page.getByRole('button', { name: new RegExp(`^${today}(?!\\d).*OT.*Về sớm`, 's') }).waitFor();
    await shot('marked');

    // A second visitor with a separate page. The employee's page stays open meanwhile and is used
    // again at the end.
    const manager = await another();
    await signIn(manager, 'manager');
    await press(manager.page, /^Xác nhận công văn phòng/);
    await manager.page.getByPlaceholder('Tìm kiếm ...').fill('18:15');
    await manager.page.getByText('Hồ Thu Trang').waitFor();
    await manager.shot('days');
    await manager.page.getByRole('button', { name: /Đỗ Hoàng Nam/ }).tap();
    // The two note fields follow the order of the requests: overtime first, leaving early second.
    // `decide` counts its buttons in the same way.
    const [overtimeNote, lateNote] = [0, 1].map((index) => manager.page.getByLabel('Ghi chú').nth(index));
    const decide = (name: string, index: number) => manager.page.getByRole('button', { name }).nth(index).tap();
    await decide('Đồng ý', 0);
    await decide('Từ chối', 1);
    // The rejection has no note yet, so nothing may be sent. A note on that one request is enough
    // afterwards, while the approved one keeps an empty note.
    await press(manager.page, 'Gửi');
    await manager.page.getByText(/^\* Vui lòng cập nhật đầy đủ/).waitFor();
    await manager.shot('unfinished');
    await lateNote?.fill('Đã trễ hai lần');
    server.fail('workingplan/office/confirm', 'offline', 1);
    await press(manager.page, 'Gửi');
    await answer(manager.page, 'Có');
    await manager.page.getByRole('alert').waitFor();
    await messagesClosed(manager.page);
    // The failed send must change neither note, including the one left empty.
    deepEqual([await overtimeNote?.inputValue(), await lateNote?.inputValue()], ['', 'Đã trễ hai lần']);
    await loseAnswer(manager.page, 'office/confirm');
    await press(manager.page, 'Gửi');
    await answer(manager.page, 'Có');
    await manager.page.getByRole('alert').waitFor();
    // The reloaded list shows that the requests are decided.
    await manager.page.getByText('QL ghi chú: Đã trễ hai lần').waitFor();
    await messagesClosed(manager.page);
    await manager.shot('kept');
    await press(manager.page, 'Đóng');

    // The button's name runs over several lines, and the `s` flag lets the dot match the breaks
    // between the employee and the time.
    await manager.page.getByRole('button', { name: /Phạm Ngọc Diệp.*18:15/s }).tap();
    await decide('Đồng ý', 0);
    await press(manager.page, 'Gửi');
    await answer(manager.page, 'Có');
    await manager.page.getByText('Đã xác nhận các yêu cầu').waitFor();

    // The calendar is left and opened again, so that it loads the request after the manager's
    // decision.
    await press(page, 'Quay lại');
    await press(page, /^Lịch văn phòng/);
    await openDay();
    await page.getByText('Thời gian: 18:15 - 20:00').waitFor();
    await shot('approved');
  }),

  flow(
    "the office manager's list opens at the first day with requests, and stays there after a decision",
    async (stage) => {
      const { page, shot } = stage;
      const chip = {
        TitleTypeChange: 'Nghỉ phép năm',
        ChangeValue: '18:15 - 20:00',
        ColorStatus: 'success',
        IconStatus: 'check',
      };
      // Four employees with 1, 4, 1 and 4 decided requests make cards of different heights. A list
      // that guesses its heights would then open at the wrong place.
      const done = [1, 4, 1, 4].map((count) => ({ EmployeeName: 'Lý Gia Bảo', DataConfirm: Array(count).fill(chip) }));
      // Has to be in place before the sign-in, so that no load gets past it. March goes on to the
      // real server; the other months are filled here with decided requests only.
      await page.route('**/office/dataconfirm', (route) => {
        const { month } = route.request().headers();
        if (month === '3') return route.continue();
        // 28 days exist in every month. The number of employees repeats from 1 to 4: day 1 has
        // one, day 4 has four, day 5 has one again. The single 0 in the date fits months of one
        // digit.
        const data = Array.from({ length: 28 }, (_, index) => ({
          date: `2027-0${month}-${String(index + 1).padStart(2, '0')}`,
          dateView: `${index + 1}/${month}`,
          dataEmployee: JSON.stringify(done.slice(0, 1 + (index % 4))),
        }));
        return route.fulfill({ json: { statusId: 200, data } });
      });
      await signIn(stage, 'manager');
      await press(page, /^Xác nhận công văn phòng/);
      const asked = page.getByRole('button', { name: /Đỗ Hoàng Nam/ });
      await asked.waitFor();
      await messagesClosed(page);
      await shot('opened');
      // Looks up which element lies at the middle of the card. If that point is under something
      // else, or outside the window, the result is not part of the card and it counts as covered.
      const isCovered = await asked.evaluate((card) => {
        const { x, y, width, height } = card.getBoundingClientRect();
        return !card.contains(document.elementFromPoint(x + width / 2, y + height / 2));
      });
      equal(isCovered, false);
      // The wheel acts on what is under the pointer, so the pointer goes over the list first.
      // Scrolling up a little moves the list away from where it opened, and a jump back to that
      // place would show.
      await page.mouse.move(200, 500);
      await page.mouse.wheel(0, -150);
      // The wheel call doesn't wait for the scrolling to end, and a position read too early would
      // be wrong.
      await page.waitForTimeout(300);
      const place = await asked.boundingBox();
      await asked.tap();
      await page.getByRole('button', { name: 'Đồng ý' }).first().tap();
      await press(page, 'Gửi');
      await answer(page, 'Có');
      await page.getByText('Đã xác nhận các yêu cầu').waitFor();
      await messagesClosed(page);
      // Position and size must both be the same as before the decision, although the list has new
      // data.
      deepEqual(await asked.boundingBox(), place);
      await shot('decided');
    },
    '2027-03-10 09:00',
  ),
];
