/*
 * Follows one issue through its life: a manager creates it at a store, updates it, asks for
 * another update from the overview of all stores, and finally marks it as solved. Each stage
 * relies on the issue left by the one before, found again by its note. Failures are placed before
 * the sends, and `lastSent` then unpacks what the server received at last.
 */
import { deepEqual, equal, match } from 'node:assert/strict';
import type { recordOf } from '../../src/reports/issues/status/sheet/entry.ts';
import { flow, type Stage } from '../flow.ts';
import { answer, hold, press } from '../gallery.ts';
import { bodies, openReport, shoot, signIn } from '../visit.ts';

/** The last issue that the server received, and the number of photos sent with it. */
function lastSent(stage: Stage) {
  // The issue and its photos travel as JSON texts. If nothing was sent, the empty defaults make
  // `JSON.parse` throw, so a missing upload fails the flow.
  const [{ jsonData = '', jsonPhoto = '' } = {}] = bodies(stage, 'upload/uploadraw').slice(-1);
  const issue = JSON.parse(jsonData) as ReturnType<typeof recordOf>;
  return { issue, photos: (JSON.parse(jsonPhoto) as object[]).length };
}

export default [
  flow('an issue is reported at a store and updated, and a manager asks for another update', async (stage) => {
    const { page, server, shot } = stage;
    // Matches every open dialog. While the product list lies over the form there are two, and
    // `last()` picks the upper one.
    const sheet = page.getByRole('dialog');
    const takePhoto = () => shoot(page, () => press(page, 'Chụp hình'));
    /** Sends the sheet and answers the question before the send. */
    const send = async (name: string) => {
      await sheet.getByRole('button', { name, exact: true }).tap();
      await answer(page, 'Có');
    };

    await signIn(stage, 'manager');
    await openReport(page, 471);
    await press(page, 'Tạo vấn đề');
    // Pressed directly and not through `send`: an empty form leads to the list of what is missing,
    // not to the question before a send.
    await sheet.getByRole('button', { name: 'Tạo vấn đề' }).tap();
    await page.getByText(/^- Chưa chọn loại vấn đề\n- Chưa nhập nội dung vấn đề\n- Chưa thêm hình ảnh/).waitFor();
    await answer(page, 'Đóng');
    await takePhoto();
    await press(page, 'Hàng hư hỏng');
    await press(page, /^Sản phẩm: Chọn/);
    await page.getByPlaceholder('Tìm kiếm sản phẩm').fill('tu lanh');
    const product = sheet
      .last()
      .getByRole('button', { name: /^Tủ lạnh/ })
      .first();
    // Read before the tap, to be compared with the product name in the sent data.
    const name = await product.innerText();
    await product.tap();
    await page.getByPlaceholder('Nhập tình trạng').fill('Không lạnh');
    await shot('products');
    await sheet.last().getByRole('button', { name: 'Đóng' }).tap();
    await page.getByLabel('Số điện thoại cửa hàng').fill('0500 123 456');
    await page.getByLabel('Nội dung').fill('Tủ mẫu không chạy');
    // Choosing the same type again must keep the answers to its questions.
    await press(page, 'Hàng hư hỏng');
    await shot('form');
    // Two faults in turn, each for one request: the first send loses the connection, the second is
    // refused, the third goes through. The form is not filled in again, so its content must
    // survive both.
    server.fail('upload/uploadraw', 'offline', 1);
    await send('Tạo vấn đề');
    await page.getByRole('alert').waitFor();
    server.fail('upload/uploadraw', 'refuse', 1);
    await send('Tạo vấn đề');
    await page.getByText('Máy chủ từ chối yêu cầu').waitFor();
    await send('Tạo vấn đề');
    // The count is back at 0 once the issue is sent.
    await page.getByText('Hình ảnh (0 Tấm)').waitFor();
    const { issue, photos } = lastSent(stage);
    deepEqual([issue.issueNote, issue.groupIssueName, photos], ['Tủ mẫu không chạy', 'Hàng hư hỏng', 1]);
    // JSON within JSON: the answers are a text inside the issue, and the chosen products are
    // another text inside the first answer. The phone number typed as "0500 123 456" is sent
    // without spaces.
    const [chosen, phone] = JSON.parse(String(issue.issueByGroup));
    equal(phone.value, '0500123456');
    const [{ ProductName, Fault }] = JSON.parse(chosen.dataSelect);
    deepEqual([ProductName, Fault], [name, 'Không lạnh']);

    await press(page, 'Đóng');
    await page.getByText('Tủ mẫu không chạy').tap();
    await press(page, 'Đang xử lý');
    await takePhoto();
    await page.getByText('Hình ảnh (2 Tấm)').waitFor();
    await shot('update');
    await send('Cập nhật');
    await page.getByRole('tab', { name: 'Đang xử lý (1)' }).waitFor();
    // Only the new photo is uploaded, while the issue counts both: 1 sent now, 2 in total.
    deepEqual([lastSent(stage).photos, lastSent(stage).issue.imageIssueLength], [1, 2]);

    await press(page, 'Quay lại');
    await press(page, /^Vấn đề của các cửa hàng/);
    await page.getByPlaceholder('Tìm kiếm').fill('tu mau');
    // A long press marks the issue, and the button below then names the number marked, here 1.
    await hold(page, /Tủ mẫu không chạy/);
    await shot('marked');
    server.fail('issue/reupdate', 'refuse', 1);
    await press(page, 'Gửi 1 yêu cầu');
    await page.getByText('Máy chủ từ chối yêu cầu').waitFor();
    await press(page, 'Gửi 1 yêu cầu');
    await page.getByText('Đã gửi yêu cầu cập nhật').waitFor();
    const [asked] = bodies(stage, 'issue/reupdate').slice(-1);
    equal(asked?.employeeList, '103,0');
    // Anchored at both ends, so even the two spaces after the comma and the one at the end belong
    // to the expected text.
    match(String(asked?.messager), /^Quản lý yêu cầu cập nhật lại vấn đề của cửa hàng: .+, {2}Vui lòng kiểm tra lại $/);
    await page.getByText('Tủ mẫu không chạy').last().tap();
    await press(page, 'Đã xử lý');
    await send('Cập nhật');
    await page.getByRole('tab', { name: 'Đã xử lý (1)' }).waitFor();
  }),
];
