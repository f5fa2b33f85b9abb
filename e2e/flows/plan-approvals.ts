/*
 * Plays requests and decisions about working plans between two people, each in a stage of their
 * own, against one server. `another` opens the second stage, and what one person sends has to show
 * up on the other's screen after it is opened again. The bodies received by the server are checked
 * too, because the screens alone do not show how a decision was encoded. Each flow passes a moment
 * as its last argument, and the days that it taps or expects lie in the weeks around that moment.
 */
import { deepEqual } from 'node:assert/strict';
import type { PgConfirmItem, SrConfirmItem, SrConfirmShopItem } from '../../src/storage/plans/shiftPlans.ts';
import { flow } from '../flow.ts';
import { answer, press, tapBeside } from '../gallery.ts';
import { loseAnswer, shoot, signIn } from '../visit.ts';

export default [
  flow(
    'a promoter asks for changes, the supervisor refuses one and approves the other, and the promoter sees it',
    async (stage) => {
      const { page, server, shot, another } = stage;
      await signIn(stage);
      await press(page, /^Lịch làm việc PG/);
      // Confirms the question and then closes the message that follows, which would otherwise stay
      // over the next step.
      const send = async (what: string) => {
        await press(page, what);
        await answer(page, 'Có');
        await answer(page, 'Đóng');
      };
      // The change of the shift is for Monday, the late arrival for Tuesday.
      await page
        .getByRole('button', { name: /^Đổi ca/ })
        .first()
        .tap();
      await press(page, /^Ca chiều/);
      await page.getByRole('radio', { name: /^Hành chính/ }).tap();
      await page.getByLabel('Lý do đổi ca').fill('Sáng đưa mẹ đi khám');
      await page.getByRole('button', { name: 'Hình ảnh xác minh' }).first().tap();
      await page.getByPlaceholder('Ghi chú', { exact: true }).fill('Giấy khám bệnh');
      await shoot(page, () => press(page, 'Chụp hình'));
      // The proof is sent on its own, before the request to change the shift, and its sheet is
      // closed in between.
      await send('Gửi hình ảnh');
      await tapBeside(page);
      await send('Gửi yêu cầu đổi ca');
      await page
        .getByRole('button', { name: /^Đổi ca/ })
        .first()
        .tap();
      await page
        .getByRole('button', { name: /^Đi trễ, về sớm/ })
        .nth(1)
        .tap();
      await page.getByLabel('Đi trễ', { exact: true }).fill('20');
      await page.getByLabel('Lý do đi trễ').fill('Xe buýt chạy trễ');
      await send('Gửi xin đi trễ');

      const office = await another();
      await signIn(office, 'supervisor');
      const { page: desk } = office;
      // Climbs from the text to the nearest enclosing element that holds a text area, which is the
      // whole card. A locator searches anew at each use, so `shift` still works after the list has
      // been redrawn.
      const card = (text: string) => desk.getByText(text).locator('xpath=ancestor::*[.//textarea][1]');
      const sendDecisions = async () => {
        await press(desk, 'Gửi');
        await answer(desk, 'Có');
      };
      await press(desk, /^Duyệt yêu cầu của PG/);
      await desk.getByText('Lý do : Sáng đưa mẹ đi khám').waitFor();
      await office.shot('asked');
      // Nothing has been decided yet, so this attempt must be refused.
      await sendDecisions();
      await desk.getByText(/^Bạn chưa thực hiện phê duyệt/).waitFor();
      await answer(desk, 'Đóng');

      const shift = card('Lý do : Sáng đưa mẹ đi khám');
      await shift.getByRole('button', { name: 'Từ chối' }).tap();
      // The approval needs no reason, while the refusal of the shift does. The next attempt
      // therefore complains only about the shift.
      await card('Xe buýt chạy trễ').getByRole('button', { name: 'Phê duyệt' }).tap();
      await sendDecisions();
      await desk.getByText(/^Vui lòng nhập lí do không xác nhận chuyển ca/).waitFor();
      await answer(desk, 'Đóng');
      await office.shot('fault');
      await shift.getByRole('textbox').fill('Sáng thiếu người');
      // Each fault hits one request. Nothing is entered again between the attempts, so the
      // decisions and the typed reason must survive both failures.
      for (const fault of ['offline', 'refuse'] as const) {
        server.fail('workingplan/pg/supconfirm', fault, 1);
        await sendDecisions();
        await desk.getByRole('alertdialog').getByText('Lỗi').waitFor();
        await answer(desk, 'Đóng');
      }
      await office.shot('refused');
      await press(desk, 'Quay lại');
      // Going back with unsent decisions raises a question, and this answer stays on the screen so
      // that they can still be sent.
      await answer(desk, 'Nhập tiếp');
      // The answer is lost, but the reloaded list shows that the decisions have arrived.
      await loseAnswer(desk, 'workingplan/pg/supconfirm');
      await sendDecisions();
      await desk.getByRole('alertdialog').getByText('Lỗi').waitFor();
      await answer(desk, 'Đóng');
      await desk.getByText('Ghi chú: Sáng thiếu người').waitFor();
      await office.shot('decided');
      // Takes the last request, since the failed attempts may have left bodies of their own.
      const decided = server.received('workingplan/pg/supconfirm').at(-1)?.body as PgConfirmItem[];
      // The refusal of the shift is the -1 in `Confirm`, and the approval of the late arrival is
      // the 1 in `ConfirmLate`. The second row also has -1 in `Confirm`, with a note not typed in
      // this flow, so the two decisions on one row are independent.
      deepEqual(
        decided.map(({ Confirm, SupNote, ConfirmLate }) => [Confirm, SupNote, ConfirmLate]),
        [
          [-1, 'Sáng thiếu người', 0],
          [-1, 'Cửa hàng thiếu người trong ngày này', 1],
        ],
      );
      await press(desk, 'Quay lại');
      await press(desk, /^Lịch sử xác nhận lịch/);
      await desk.getByRole('radio', { name: 'Đi trễ' }).tap();
      await desk.getByText('Xe buýt chạy trễ').waitFor();
      await office.shot('history');

      // Leaves the plan and opens it again, so that the promoter's screen loads the decisions.
      await press(page, 'Quay lại');
      await press(page, /^Lịch làm việc PG/);
      await page
        .getByRole('button', { name: /^Đổi ca.*Từ chối/ })
        .first()
        .waitFor();
      await page.getByRole('button', { name: /20 phút: Đã duyệt/ }).waitFor();
      await shot('seen');
    },
    '2027-03-31 09:00',
  ),

  flow(
    'a supervisor decides on leave and stores of the sales staff, and looks through their weeks',
    async (stage) => {
      const { page, server, shot, another } = stage;
      await signIn(stage, 'supervisor');
      await press(page, /^Duyệt lịch của SR/);
      await page.getByText('Nhân viên: Nguyễn Thị Thu Hà').waitFor();
      await page.getByRole('button', { name: 'CN, 3' }).tap();
      await page.getByText('Chủ nhật, 03/01/2027').first().waitFor();
      await press(page, /^Duyệt lịch của SR/);
      await page.getByRole('dialog').getByRole('button', { name: 'Võ Thanh Mai' }).tap();
      await press(page, 'Danh sách cửa hàng');
      await page.getByRole('switch').first().tap();
      await shot('employee');
      await press(page, 'T6, 1');
      await page.getByText('Không có yêu cầu thay đổi lịch làm việc').waitFor();
      // Before the question, the screen shows everything that will be sent.
      await press(page, 'Gửi');
      // This name was out of view while the other employee was chosen. Its return shows that the
      // filter no longer hides part of what will be sent.
      await page.getByText('Nhân viên: Nguyễn Thị Thu Hà').waitFor();
      // Declines, so nothing is sent and the decisions can still be changed below.
      await answer(page, 'Không');

      // Refusing a store requires a note, so the first attempt to send after this must fail and
      // name the store.
      await page.getByRole('button', { name: 'Từ chối' }).first().tap();
      await press(page, 'Gửi');
      await answer(page, 'Có');
      await page.getByText(/^Vui lòng nhập lí do không đồng ý cửa hàng Điện máy Vankora/).waitFor();
      await answer(page, 'Đóng');
      await shot('store');
      await page.getByPlaceholder('Quản lý ghi chú').first().fill('Cửa hàng cần người');
      await press(page, 'Gửi');
      await answer(page, 'Có');
      await page.getByText('Đã ghi nhận 2 yêu cầu').waitFor();
      await answer(page, 'Đóng');
      const decided = server.received('workingplan/sr/supconfirm').at(-1)?.body as SrConfirmItem[];
      // `ShopList` is a JSON text inside each item and has to be parsed separately. The refused
      // store has -1 and its note, while both stores of the other item keep 0 and an empty note.
      deepEqual(
        decided.map(({ ShopList }) =>
          JSON.parse(ShopList).map((shop: SrConfirmShopItem) => [shop.Status, shop.Confirm, shop.SupNoteShop]),
        ),
        [
          [[0, -1, 'Cửa hàng cần người']],
          [
            [0, 0, ''],
            [1, 0, ''],
          ],
        ],
      );
      // Signs in as the employee on a second phone, to see the supervisor's note from the other
      // side.
      const phone = await another();
      await signIn(phone);
      await press(phone.page, /^Lịch làm việc SR/);
      await press(phone.page, 'CN, 3');
      await phone.page.getByText('Quản lý ghi chú: Cửa hàng cần người').waitFor();
      await phone.shot('seen');
      await press(page, 'Quay lại');

      await press(page, /^Lịch tuần của nhân viên/);
      await page.getByText('Nguyễn Thị Thu Hà').waitFor();
      await shot('week');
      server.fail('workingplan/managerplan', 'offline', 1);
      await press(page, 'Tuần sau');
      await page.getByText('Chưa tải được dữ liệu').waitFor();
      // The request for the next week failed, so the week that starts on 28/12 must still be
      // shown.
      await page.getByText('28/12', { exact: true }).first().waitFor();
      await press(page, 'Tuần sau');
      // The second tap leads to 04/01, one week after 28/12. Had the failed tap counted as a step,
      // the screen would now be a week further.
      await page.getByText('04/01', { exact: true }).first().waitFor();
      await shot('next-week');
    },
    '2027-01-02 09:00',
  ),
];
