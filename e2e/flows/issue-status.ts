import { deepEqual, equal, match } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { recordOf } from '../../src/reports/issueStatus/sheet/entry.ts';
import { flow, type Stage } from '../flow.ts';
import { answer, hold, press } from '../gallery.ts';
import { bodies, openReport, shoot, signIn } from '../visit.ts';

/** The last issue that the server was sent, with the number of photos beside it. */
function lastSent(stage: Stage) {
  const [{ jsonData = '', jsonPhoto = '' } = {}] = bodies(stage, 'upload/uploadraw').slice(-1);
  const issue = JSON.parse(jsonData) as ReturnType<typeof recordOf>;
  return { issue, photos: (JSON.parse(jsonPhoto) as object[]).length };
}

const takePhoto = (page: Page) => shoot(page, () => press(page, 'Chụp hình'));

/** Sends what the sheet holds; the question comes before. */
async function send(page: Page, name: string) {
  await page.getByRole('dialog').getByRole('button', { name, exact: true }).tap();
  await answer(page, 'Có');
}

export default [
  flow('an employee raises an issue of a store, and its manager updates it and asks for more', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    await openReport(page, 471);
    await press(page, 'Tạo vấn đề');
    const sheet = page.getByRole('dialog');
    await sheet.getByRole('button', { name: 'Hàng hư hỏng' }).waitFor();
    await sheet.getByRole('button', { name: 'Tạo vấn đề' }).tap();
    await page.getByText(/^- Chưa chọn loại vấn đề\n- Chưa nhập nội dung vấn đề\n- Chưa thêm hình ảnh/).waitFor();
    await answer(page, 'Đóng');
    await takePhoto(page);
    await page.getByText('Hình ảnh (1 Tấm)').waitFor();

    // The application ends; another issue is updated before the new one is sent.
    await page.reload();
    await openReport(page, 471);
    await page.getByRole('tab', { name: 'Chờ xử lý (1)' }).waitFor();
    await shot('list');
    await page.getByText('Kệ trưng bày bị gãy chân').tap();
    await press(page, 'Đang xử lý');
    await takePhoto(page);
    await page.getByText('Hình ảnh (2 Tấm)').waitFor();
    await shot('update');
    await send(page, 'Cập nhật');
    await page.getByRole('tab', { name: 'Đang xử lý (2)' }).waitFor();
    equal(lastSent(stage).photos, 1);
    equal(lastSent(stage).issue.imageIssueLength, 2);

    await press(page, 'Tạo vấn đề');
    await page.getByText('Hình ảnh (1 Tấm)').waitFor();
    await press(page, 'Hàng hư hỏng');
    await press(page, /^Sản phẩm: Chọn/);
    await page.getByPlaceholder('Tìm kiếm sản phẩm').fill('tu lanh');
    const products = page.getByRole('dialog').last();
    const product = products.getByRole('button', { name: /^Tủ lạnh/ }).first();
    const name = await product.innerText();
    await product.tap();
    await page.getByPlaceholder('Nhập tình trạng').fill('Không lạnh');
    await shot('products');
    await products.getByRole('button', { name: 'Đóng' }).tap();
    await page.getByLabel('Số điện thoại cửa hàng').fill('0500 123 456');
    await page.getByLabel('Nội dung').fill('Tủ mẫu không chạy');
    await shot('form');
    server.fail('upload/uploadraw', 'offline', 1);
    await send(page, 'Tạo vấn đề');
    await page.getByRole('alert').waitFor();
    await shot('offline');
    server.fail('upload/uploadraw', 'refuse', 1);
    await send(page, 'Tạo vấn đề');
    await page.getByText('Máy chủ từ chối yêu cầu').waitFor();
    await send(page, 'Tạo vấn đề');
    await page.getByText('Hình ảnh (0 Tấm)').waitFor();
    const { issue, photos } = lastSent(stage);
    deepEqual([issue.issueNote, issue.groupIssueName, photos], ['Tủ mẫu không chạy', 'Hàng hư hỏng', 1]);
    const [chosen, phone] = JSON.parse(String(issue.issueByGroup));
    equal(phone.value, '0500123456');
    const [{ ProductName, Fault }] = JSON.parse(chosen.dataSelect);
    deepEqual([ProductName, Fault], [name, 'Không lạnh']);
    await shot('sent');
    await press(page, 'Đóng');
    await page.getByRole('tab', { name: 'Chờ xử lý (1)' }).tap();
    await page.getByText('Tủ mẫu không chạy').waitFor();

    const manager = await stage.another();
    await signIn(manager, 'manager');
    await press(manager.page, /^Vấn đề của các cửa hàng/);
    await manager.page.getByPlaceholder('Tìm kiếm').fill('tu mau');
    await manager.page.getByText('Tủ mẫu không chạy').tap();
    await press(manager.page, 'Đã xử lý');
    await manager.page.getByLabel('Ghi chú (Nếu có)').fill('Đã đổi tủ khác');
    await manager.shot('manager');
    await send(manager.page, 'Cập nhật');
    await manager.page.getByRole('tab', { name: 'Đã xử lý (1)' }).waitFor();
    await hold(manager.page, /Tủ mẫu không chạy/);
    await manager.shot('marked');
    server.fail('issue/reupdate', 'refuse', 1);
    await press(manager.page, 'Gửi 1 yêu cầu');
    await manager.page.getByText('Máy chủ từ chối yêu cầu').waitFor();
    await press(manager.page, 'Gửi 1 yêu cầu');
    await manager.page.getByText('Đã gửi yêu cầu cập nhật').waitFor();
    const [asked] = bodies(stage, 'issue/reupdate').slice(-1);
    equal(asked?.employeeList, '101,0');
    match(String(asked?.messager), /^Quản lý yêu cầu cập nhật lại vấn đề của cửa hàng: .+, {2}Vui lòng kiểm tra lại $/);
    await manager.shot('asked');
  }),
];
