/*
 * Sends three kinds of report on advertising material, one after the other in a single session,
 * and compares what the server received with what was entered. Each report is first sent
 * incomplete, to see the message that stops it, and then completed step by step. The checks read
 * the latest upload, so they have to come after a report is sent and before the next one goes out.
 */
import { deepEqual, equal } from 'node:assert/strict';
import { flow, type Stage } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { bodies, openReport, shoot, signIn } from '../visit.ts';

/** The rows and photo records of the last report that the server received. */
function lastReport(stage: Stage) {
  // Rows and photo records travel as JSON texts inside the body, so they are parsed here a second
  // time. The result keeps the order rows, then photos.
  const { jsonData = '', jsonPhoto = '' } = bodies(stage, 'upload/uploadraw').at(-1) ?? {};
  return [jsonData, jsonPhoto].map((json): Record<string, unknown>[] => JSON.parse(json));
}

export default [
  flow('advertising material is installed in a store, counted on its products, and measured', async (stage) => {
    const { page, server, shot } = stage;
    /** Opens the results from the header, and sends the report there. */
    const send = async () => {
      await press(page, 'Gửi');
      await press(page, 'Gửi báo cáo');
    };
    await signIn(stage);

    await openReport(page, 371);
    // The first attempt has a note but no quantities, and is stopped. The note stays and is found
    // in the rows at the end.
    await press(page, 'Gửi');
    await page.getByLabel('Ghi chú thêm thông tin').fill('Thiếu thang');
    await press(page, 'Gửi báo cáo');
    await page.getByText('Bạn chưa nhập dữ liệu 0').waitFor();
    const count = (name: string) => page.getByLabel(`Số lượng lắp đặt ${name}`);
    await count('Kệ trưng bày').fill('1234');
    await page.getByRole('tab', { name: 'Vật liệu nhỏ' }).tap();
    await count('Thẻ giá').fill('6');
    await send();
    await page.getByText('Bạn chưa chụp hình 0').waitFor();
    await shoot(page, () => page.getByRole('button', { name: 'Chụp hình', exact: true }).first().tap());
    await press(page, 'Gửi');
    // The total covers both tabs: 1234 shelves and 6 price tags make 1240.
    await page.getByText('1240 đã lắp').waitFor();
    await page.getByText('(1/2)').waitFor();
    await shot('installed');
    await press(page, 'Gửi báo cáo');
    await press(page, 'Kết quả');
    await page.getByText('Báo cáo đã gửi lên hệ thống').waitFor();
    // A report that has been sent can be looked at again, but offers no button to send it twice.
    equal(await page.getByRole('button', { name: 'Gửi báo cáo' }).count(), 0);
    await press(page, 'Đóng');
    const [installed = [], photos = []] = lastReport(stage);
    // Item 1 was never counted and is still sent, with null instead of 0. The one note is repeated
    // in all three rows.
    deepEqual(
      installed.map(({ itemId, posmValue, posmNote }) => [itemId, posmValue, posmNote]),
      [
        [1, null, 'Thiếu thang'],
        [3, 1234, 'Thiếu thang'],
        [2, 6, 'Thiếu thang'],
      ],
    );
    equal(photos.length, 1);

    await openReport(page, 372);
    await press(page, 'POSM trên sản phẩm');
    // A product from outside the list counts as off target, so the send below is stopped until it
    // has a note.
    await page.getByPlaceholder('Nhập mã sản phẩm ngoài danh sách').fill('TOTV00521');
    await page.getByRole('button', { name: /TOTV00521/ }).tap();
    await press(page, '(1) Áp dụng');
    await page.getByRole('button', { name: 'Bỏ sản phẩm' }).waitFor();
    await send();
    await page.getByText('Cần ghi chú các sản phẩm không đúng chỉ tiêu trưng bày').waitFor();
    await shot('off target');
    await press(page, 'OK');
    // The cursor is already in the note field of that product, so the field is found by its focus.
    await page.locator('textarea:focus').fill('Đang đổi mẫu');
    await press(page, 'Gửi');
    await page.getByLabel('Nhập ghi chú', { exact: true }).fill('Chờ hàng mới');
    await press(page, 'Gửi báo cáo');
    await page.getByText('Lỗi Sản phẩm trưng bày chưa nhập POSM 1').waitFor();
    await answer(page, 'Đóng');
    // The filter keeps buttons that show the word as text, and leaves out those that merely carry
    // it as an accessible name.
    await page.getByRole('button', { name: 'Thêm' }).filter({ hasText: 'Thêm' }).tap();
    // The locator looks for the first open dialog at each use, so it serves the next report as
    // well.
    const sheet = page.getByRole('dialog').first();
    await sheet.getByRole('button', { name: 'Thêm' }).first().tap();
    await sheet.getByRole('button', { name: 'Đóng' }).last().tap();
    await shot('labels');
    await send();
    await answer(page, 'Có');
    await press(page, 'Kết quả');
    await press(page, 'Đóng');
    const [displayed = []] = lastReport(stage);
    // The added product carries the note from the results, 'Chờ hàng mới', and not the one typed
    // on the product itself.
    deepEqual(
      displayed.filter(({ addMore }) => addMore).map(({ displayValue, posmNote }) => [displayValue, posmNote]),
      [[1, 'Chờ hàng mới']],
    );
    // The list of materials is a JSON text within the row. The single tap on 'Thêm' has to appear
    // as quantity 1 in exactly one row.
    equal(displayed.filter(({ posmList }) => String(posmList).includes('"posmValue":1')).length, 1);

    await openReport(page, 373);
    await press(page, 'Gửi');
    await page.getByText('Bạn chưa nhập bất kì kích thước quầy kệ hay decor nào!!').waitFor();
    await page.getByRole('tab', { name: 'Quầy kệ' }).tap();
    await page.getByRole('button', { name: 'Thêm kích thước' }).first().tap();
    await sheet.getByPlaceholder('Tên kệ').fill('Kệ góc');
    await sheet.getByLabel('Dài').fill('120');
    await sheet.getByLabel('Rộng').fill('40');
    const add = sheet.getByRole('button', { name: 'Thêm', exact: true });
    // The sheet is complete except for the photo, so this tap is refused with 0 of 1 photos. The
    // entries stay, and the same button works after the photo.
    await add.tap();
    await page.getByText('Số lượng hình ảnh phải lớn hơn hoặc bằng 1 tấm !(0/1)').waitFor();
    await shot('refused');
    await shoot(page, async () => {
      await press(page, 'Chụp hình');
      await press(page, 'Máy ảnh');
    });
    // The second tap must not add another entry.
    await add.dblclick();
    await page.getByText('Dài 120 Rộng 40 Cao 0 cm').waitFor();
    for (const [how, told] of [
      ['offline', 'Lỗi gửi'],
      [null, 'Đã gửi'],
    ] as const) {
      // The fault is set without a count, so the second round sets it to null to let the report
      // through.
      server.fail('upload/uploadraw', how);
      await press(page, 'Gửi');
      await answer(page, 'Ok');
      await page.getByText(told, { exact: true }).waitFor();
    }
    await shot('sent');
    const [[shelf, ...others] = [], [photo] = []] = lastReport(stage);
    // The template is again a JSON text. It begins with the empty pattern, whose guiId is null,
    // and the entries made by the user follow.
    const [pattern, ...entries] = JSON.parse(String(shelf?.template));
    deepEqual([others, pattern.guiId], [[], null]);
    // One entry is expected, so the double tap added it once. The height was left empty and is
    // sent as null, although the page shows 0. The guiId equals the guid of the photo record,
    // which ties the photo to this shelf.
    deepEqual(
      entries.map(({ newName, value, guiId }: Record<string, unknown>) => [newName, value, guiId]),
      [['Kệ góc', [120, 40, null], photo?.guid]],
    );
  }),
];
