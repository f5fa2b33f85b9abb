import { deepEqual, equal } from 'node:assert/strict';
import type { IssueItem } from '../../src/storage/issues/issues.ts';
import { flow } from '../flow.ts';
import { answer, press, tapBeside } from '../gallery.ts';
import { openReport, shoot, signIn, until } from '../visit.ts';

const text = 'Tủ trưng bày điện thoại bị vỡ kính';

export default [
  flow('an issue of a store is raised with photos, answered by a manager, and solved', async (stage) => {
    const { page, context, server, shot, another } = stage;
    await signIn(stage);
    await openReport(page, 381);
    await page.getByRole('tab', { name: 'Mới (1)' }).waitFor();

    await press(page, 'Thêm');
    await press(page, 'Tạo');
    await page.getByText('Bạn chưa chụp đủ số hình cần thiết!').waitFor();
    await answer(page, 'Đóng');
    await shoot(page, () => press(page, 'Camera'));
    await page.getByPlaceholder('Vấn đề của bạn là gì?').fill(text);
    await page.getByPlaceholder('Đề xuất giải pháp xử lí').fill('Thay kính');
    await press(page, 'Hàng hoá');
    await press(page, 'Trưng bày');
    await shot('form');

    const send = async () => {
      await press(page, 'Tạo');
      await answer(page, 'Đồng ý');
    };
    await context.setOffline(true);
    await send();
    await page.getByText('Không có kết nối mạng, vui lòng').waitFor();
    await answer(page, 'Đóng');
    await context.setOffline(false);
    server.fail('shops/issue', 'refuse', 1);
    await send();
    await page.getByText('Xảy ra lỗi khi Tạo vấn đề!Máy chủ từ chối yêu cầu').waitFor();
    await answer(page, 'Đóng');
    await send();
    await page.getByText('Tạo thành công!').waitFor();
    await page.getByRole('tab', { name: 'Mới (2)' }).waitFor();
    await shot('raised');
    const [, raised] = server.received('shops/issue').map(({ body }) => (body as IssueItem[])[0]);
    deepEqual([raised?.noteIssue, raised?.issueType, raised?.typeSend], [text, 'Hàng hoá, Trưng bày', 'CREATE']);
    const [photo] = JSON.parse(raised?.imageIssues ?? '');
    await until(() => server.photos().length === 1);
    equal(photo.photoPath, `/${server.photos()[0]?.path}`);

    const manager = await another();
    await signIn(manager, 'manager');
    await press(manager.page, /^Vấn đề các cửa hàng/);
    const card = manager.page.getByText(`Vấn dề : ${text}`).locator('..');
    await card.getByRole('button', { name: 'Tuỳ chọn' }).tap();
    await press(manager.page, 'Chỉnh sửa vấn đề');
    await shoot(manager.page, () => press(manager.page, 'Camera'));
    await manager.page.getByRole('button', { name: 'Xoá hình' }).nth(1).waitFor();
    await manager.shot('changing');
    await press(manager.page, 'Sửa');
    await answer(manager.page, 'Đồng ý');
    await manager.page.getByText('Sửa thành công!').waitFor();
    await until(() => server.photos().length === 2);

    await card.getByRole('button', { name: 'Thông tin theo dõi' }).tap();
    const notes = (phone: typeof page) => phone.getByRole('dialog');
    await notes(manager.page).getByRole('button', { name: 'Cần bổ sung' }).tap();
    await press(manager.page, 'Gửi');
    await manager.page.getByText('Bạn chưa điền thông tin cập nhật mới!').waitFor();
    await answer(manager.page, 'Đóng');
    await manager.page.getByPlaceholder('Thông tin cập nhật mới').fill('Cho xem cả tủ');
    await press(manager.page, 'Gửi');
    await notes(manager.page).getByText('Cho xem cả tủ').first().waitFor();
    await until(async () => (await manager.page.getByPlaceholder('Thông tin cập nhật mới').inputValue()) === '');
    await tapBeside(manager.page);
    await manager.page.getByRole('button', { name: 'Cần bổ sung (1)' }).tap();
    await card.getByRole('button', { name: '1 Phản hồi' }).waitFor();
    await manager.shot('asked');

    await press(page, 'Quay lại');
    await openReport(page, 381);
    await page.getByRole('tab', { name: 'Cần bổ sung (1)' }).tap();
    await page.getByText(`Vấn dề : ${text}`).waitFor();
    await press(page, 'Ghi chú');
    await press(page, 'Phản hồi');
    await page.getByPlaceholder('Thông tin cập nhật mới').fill('Đây ạ');
    await shoot(page, () => notes(page).getByRole('button', { name: 'Chụp hình' }).tap());
    await press(page, 'Gửi');
    await until(async () => (await page.getByPlaceholder('Thông tin cập nhật mới').inputValue()) === '');
    await shot('answered');
    await tapBeside(page);
    await until(() => server.photos().length === 3);

    await press(page, 'Xong');
    await answer(page, 'Đồng ý');
    await page.getByText('Thay đổi trạng thái thành công!').waitFor();
    await page.getByRole('tab', { name: 'Đã giải quyết (2)' }).waitFor();
    await page.getByRole('tab', { name: 'Mới (1)' }).tap();
    await press(page, 'Tuỳ chọn');
    await press(page, 'Bỏ vấn đề');
    await answer(page, 'Đồng ý');
    await page.getByText('Huỷ bỏ vấn đề thành công!').waitFor();
  }),
];
