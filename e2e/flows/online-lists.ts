/*
 * Exercises three lists that live on the server: monthly shares, sales, and the proofs that go
 * with sales. Each flow enters something incomplete, is told what is missing, completes it and
 * sends it through a refusal or a lost answer. The requests received, and the list as it is shown
 * afterwards, tell whether an entry was saved once, shown on the right day or deleted. Entries for
 * the proofs also have to survive a reload of the page before they are sent.
 */
import { deepEqual, equal, notEqual } from 'node:assert/strict';
import type { EvidenceUpload } from '../../src/storage/sellOut/SelloutAPI.ts';
import { flow } from '../flow.ts';
import { answer, press, pressSwiped, tapBeside } from '../gallery.ts';
import { bodies, loseAnswer, openReport, shoot, signIn, until } from '../visit.ts';

export default [
  flow('the monthly share of a store is saved once although an answer is lost, and can be deleted', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 241);
    await page.getByText('Không có dữ liệu').waitFor();
    await press(page, 'Thêm');
    await press(page, 'Lưu');
    await answer(page, 'Đóng');
    await press(page, 'Chọn hãng');
    await press(page, 'Jotha');
    // Two categories are chosen but only the first gets a number, so the refusal must name the
    // other one.
    await press(page, 'Tivi');
    await press(page, 'Tủ lạnh');
    await page.getByLabel('Số lượng Tivi').fill('1234');
    await press(page, 'Lưu');
    await page.getByText('Các ngành hàng : Tủ lạnh, chưa nhâp số lượng').waitFor();
    await answer(page, 'Đóng');
    await shot('incomplete');
    await page.getByLabel('Số lượng Tủ lạnh').fill('7');

    await press(page, 'Quay lại');
    await answer(page, 'Nhập tiếp');
    // The server saves one of the two, but its answer is lost.
    await loseAnswer(page, 'sellouts/sendinstoreshare');
    await press(page, 'Lưu');
    await page.getByText(/gửi bị lỗi/).waitFor();
    // The same press again, now with one share already on the server. It must bring over only what
    // is missing.
    await press(page, 'Lưu');
    await answer(page, 'Không');
    await page.getByText('Đã gửi các sản phẩm').waitFor();
    await page
      .getByText(/^Hãng : /)
      .nth(1)
      .waitFor();
    await shot('list');
    // Covers all requests, not just the last. Saving a share twice would give three numbers and
    // fail. `sort` compares as text and puts 1234 before 7, which does no harm because both sides
    // are sorted alike.
    const sent = bodies(stage, 'sellouts/sendinstoreshare').map(({ quantityValue }) => Number(quantityValue));
    deepEqual(sent.sort(), [1234, 7].sort());

    await pressSwiped(page, page.getByText(/^Hãng : /).first(), 'Xóa');
    await answer(page, 'Ok');
    await page.getByText('Đã xoá').waitFor();
  }),

  flow('sales on the server are added, listed by day and deleted', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    await openReport(page, 242);
    await page.getByText('Không có dữ liệu').waitFor();
    await press(page, 'Thêm');
    await press(page, /^Ngành hàng: /);
    for (const _ of ['category', 'segment', 'product']) {
      await press(page, /^1\) /);
      // Each of the three lists starts with "1) ", so the name can't tell the next list from the
      // one just used. The pause keeps a press from hitting the old one.
      await page.waitForTimeout(500);
    }
    await press(page, 'Đã hỏi nhu cầu');
    await page.getByRole('textbox', { name: 'Tên khách hàng', exact: true }).fill('Nguyễn Văn An');
    await press(page, 'Gửi');
    await page.getByText('Đã lưu số bán').waitFor();
    await press(page, 'Quay lại');
    const sale = page.getByText('Khách hàng : Nguyễn Văn An');
    await sale.waitFor();
    await shot('sales');

    const heading = page.getByRole('heading', { name: /^Báo cáo số bán/ });
    // Keeps the heading with its day, to compare once another day is picked and again after the
    // search fails.
    const today = (await heading.textContent()) ?? '';
    await press(page, 'Lọc');
    await press(page, 'Tháng trước');
    await page.getByRole('button', { name: /, 15 Tháng/ }).tap();
    notEqual(await heading.textContent(), today);
    await shot('calendar');
    server.fail('sellouts/byshop', 'refuse', 1);
    await press(page, 'Tìm kiếm');
    const refusal = page.getByText('Máy chủ từ chối yêu cầu');
    await refusal.waitFor();
    // The refused search must go back to the day whose sales are still listed, or the heading
    // would not fit the list.
    await page.getByRole('heading', { name: today }).waitFor();
    await refusal.waitFor({ state: 'detached' });

    await pressSwiped(page, sale, 'Xóa');
    await answer(page, 'Đồng ý');
    await page.getByText('Xoá dữ liệu bán hàng thành công!!').waitFor();
    await page.getByText('Không có dữ liệu').waitFor();
  }),

  flow('the photos and codes that prove sales are kept until the server has them', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    await press(page, /^Chứng từ số bán/);
    await page.getByText('Trạng thái: Chưa có chứng từ').first().waitFor();
    await shot('sales');
    const add = async (name: 'Hoá đơn VAT *' | 'Biên nhận *') => {
      // Both fields have a button of the same name, told apart by order: 0 for the invoice, 1 for
      // the receipt. The invoice keeps its button after a photo, so the numbers hold.
      await page
        .getByRole('button', { name: 'Chụp hình', exact: true })
        .nth(name === 'Biên nhận *' ? 1 : 0)
        .tap();
      await shoot(page, () => press(page, 'Máy ảnh'));
      await tapBeside(page);
      // The next press would meet the dialog if it were still open.
      await page.getByRole('dialog').waitFor({ state: 'detached' });
    };
    await add('Hoá đơn VAT *');
    await press(page, 'Gửi');
    await page.getByText(/hình ảnh "Biên nhận" trước khi gửi báo cáo/).waitFor();
    // The list scrolls to the missing photo, which must not be behind the message.
    const receipt = page.getByRole('button', { name: 'Chụp hình', exact: true }).nth(1);
    // A button without a box counts as being at 844, which is too low, so the wait goes on until
    // it is really visible above 650.
    await until(async () => ((await receipt.boundingBox())?.y ?? 844) < 650);
    await shot('refused');
    await add('Biên nhận *');
    await press(page, 'Gửi');
    await page.getByText(/mã tra cứu trước khi gửi báo cáo/).waitFor();
    await page.getByRole('textbox', { name: 'Mã tra cứu' }).first().fill('TC-77');

    // Nothing has been sent yet, so the two photos and the code can only come back from what the
    // device has stored.
    await page.reload();
    await press(page, /^Chứng từ số bán/);
    server.fail('sellouts/uploadEvidentV2', 'refuse', 1);
    for (const answered of ['Máy chủ từ chối yêu cầu', 'Đã nhận chứng từ của 1 số bán']) {
      await press(page, 'Gửi');
      await answer(page, 'Có');
      await page.getByText(answered).waitFor();
    }
    await page.getByText('Trạng thái: Đã gửi').waitFor();
    await shot('sent');
    await until(() => server.photos().length === 2);
    // The refused request comes first and is skipped. Each body is a list of sales, of which there
    // is one here.
    const [, sent] = server.received('sellouts/uploadEvidentV2').map(({ body }) => (body as EvidenceUpload[])[0]);
    equal(sent?.billCodeFilter, 'TC-77');
    // The photos travel as JSON text inside the entry, one item for the invoice and one for the
    // receipt.
    equal(JSON.parse(sent?.itemPhoto ?? '').length, 2);
  }),
];
