import { deepEqual } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { answer, drag, press } from '../gallery.ts';
import { bodies, openReport, signIn } from '../visit.ts';

export default [
  flow("a store's monthly share is entered, sent again where it was refused, and deleted", async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    await openReport(page, 241);
    await page.getByText('Không có dữ liệu').waitFor();
    await press(page, 'Thêm');
    await press(page, 'Lưu');
    await answer(page, 'Đóng');
    await press(page, 'Chọn hãng');
    await press(page, 'Jotha');
    await press(page, 'Tivi');
    await press(page, 'Tủ lạnh');
    await page.getByLabel('Số lượng Tivi').fill('1234');
    await press(page, 'Lưu');
    await page.getByText('Các ngành hàng : Tủ lạnh, chưa nhâp số lượng').waitFor();
    await answer(page, 'Đóng');
    await shot('incomplete');
    await page.getByLabel('Số lượng Tủ lạnh').fill('7');

    server.fail('sellouts/sendinstoreshare', 'refuse', 1);
    await press(page, 'Lưu');
    await page.getByText(/gửi bị lỗi/).waitFor();
    await press(page, 'Lưu');
    await page.getByText('Đã gửi các sản phẩm').waitFor();
    await page
      .getByText(/^Hãng : /)
      .nth(1)
      .waitFor();
    await shot('list');
    const sent = bodies(stage, 'sellouts/sendinstoreshare').map(({ quantityValue }) => Number(quantityValue));
    deepEqual(sent.sort(), [1234, 1234, 7].sort());

    const row = await page
      .getByText(/^Hãng : /)
      .first()
      .boundingBox();
    const y = (row?.y ?? 0) + 10;
    await drag(page, [300, y], [120, y]);
    await page.getByRole('button', { name: 'Xóa' }).first().tap();
    await answer(page, 'Ok');
    await page.getByText('Đã xoá').waitFor();
  }),
];
