import { deepEqual, equal } from 'node:assert/strict';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import type { IssueItem } from '../../src/storage/issues/ofStores/issues.ts';
import { flow } from '../flow.ts';
import { answer, press, tapBeside } from '../gallery.ts';
import { openReport, shoot, signIn, until } from '../visit.ts';

declare const lab: Lab;

const text = 'Tủ trưng bày điện thoại bị vỡ kính';

export default [
  flow('an issue is reported with a photo at a store, answered from outside the store, and solved', async (stage) => {
    const { page, context, server, shot } = stage;
    await signIn(stage, 'manager');
    await openReport(page, 381);
    await press(page, 'Thêm');
    await press(page, 'Tạo');
    await page.getByText('Bạn chưa chụp đủ số hình cần thiết!').waitFor();
    await answer(page, 'Đóng');
    await shoot(page, () => press(page, 'Camera'));
    await page.getByPlaceholder('Vấn đề của bạn là gì?').fill(text);
    await page.getByPlaceholder('Đề xuất giải pháp xử lí').fill('Thay kính');
    await press(page, 'Hàng hoá');
    await press(page, 'Trưng bày');
    // Tap beside the sheet.
    await page
      .getByRole('dialog')
      .getByLabel('Đóng')
      .tap({ position: { x: 195, y: 60 } });
    await answer(page, 'Nhập tiếp');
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
    await page.getByRole('tab', { name: 'Mới (2)' }).waitFor();
    const [, raised] = server.received('shops/issue').map(({ body }) => (body as IssueItem[])[0]);
    deepEqual([raised?.noteIssue, raised?.issueType, raised?.typeSend], [text, 'Hàng hoá, Trưng bày', 'CREATE']);
    const [photo] = JSON.parse(raised?.imageIssues ?? '');
    await until(() => server.photos().length === 1);
    equal(photo.photoPath, `/${server.photos()[0]?.path}`);

    // The visit has ended.
    await page.evaluate(() => lab.dispatch({ type: 'SET_WORKINFO', workinfo: {} }));
    await press(page, 'Quay lại');
    await press(page, /^Vấn đề các cửa hàng/);
    const card = page.getByText(`Vấn dề : ${text}`).last().locator('..');
    await card.getByRole('button', { name: 'Tuỳ chọn' }).tap();
    await press(page, 'Chỉnh sửa vấn đề');
    await page.getByPlaceholder('Đề xuất giải pháp xử lí').fill('Thay cả tủ');
    await press(page, 'Sửa');
    await answer(page, 'Đồng ý');
    await card.getByText('Giải pháp : Thay cả tủ').waitFor();
    await card.getByRole('button', { name: 'Thông tin theo dõi' }).tap();
    const note = page.getByPlaceholder('Thông tin cập nhật mới');
    await press(page, 'Cần bổ sung');
    await note.fill('Cho xem cả tủ');
    await shoot(page, () => press(page, 'Chụp hình'));
    await press(page, 'Gửi');
    await page.getByRole('dialog').getByText('vài giây trước').waitFor();
    await shot('noted');
    await tapBeside(page);
    await page.getByRole('button', { name: 'Cần bổ sung (1)' }).tap();
    await card.getByRole('button', { name: '1 Phản hồi' }).waitFor();
    await until(() => server.photos().length === 2);

    await openReport(page, 381);
    await page.getByRole('tab', { name: 'Cần bổ sung (1)' }).tap();
    await press(page, 'Ghi chú');
    await press(page, 'Phản hồi');
    await note.fill('Đây ạ');
    await press(page, 'Gửi');
    await until(async () => (await note.inputValue()) === '');
    await tapBeside(page);
    await press(page, 'Xong');
    await answer(page, 'Đồng ý');
    await page.getByRole('tab', { name: 'Đã giải quyết (2)' }).waitFor();
    await shot('solved');
    await page.getByRole('tab', { name: 'Mới (1)' }).tap();
    await press(page, 'Tuỳ chọn');
    await press(page, 'Bỏ vấn đề');
    await answer(page, 'Đồng ý');
    await page.getByText('Huỷ bỏ vấn đề thành công!').waitFor();
  }),
];
