import { deepEqual, equal } from 'node:assert/strict';
import { flow, type Stage } from '../flow.ts';
import { answer, press, tapBeside } from '../gallery.ts';
import { bodies, signIn, until } from '../visit.ts';

/** What the server has of the lines of an order. */
const linesOf = (stage: Stage, path: string, member: string) =>
  JSON.parse(bodies(stage, path).at(-1)?.[member] ?? '[]') as Record<string, unknown>[];

export default [
  flow('a supervisor orders material, and receives what the warehouse has sent', async (stage) => {
    const { page, server, shot } = stage;
    const quantity = (place: number) => page.getByLabel('SL').nth(place);
    await signIn(stage, 'supervisor');
    await press(page, /^Vật liệu quảng cáo/);
    await press(page, 'Đặt hàng');
    await quantity(0).fill('41');
    await answer(page, 'Đóng');
    await quantity(0).fill('4');
    await press(page, /^Tờ rơi và/);
    await quantity(1).fill('100');
    await press(page, 'Đơn hàng');
    const note = page.getByRole('textbox', { name: 'Ghi chú' });
    await note.fill('Giao buổi sáng');

    for (const [how, told] of [
      ['offline', 'Lỗi dữ liệu trong máy'],
      ['refuse', 'Máy chủ từ chối yêu cầu'],
      [null, 'Đã gửi đơn hàng'],
    ] as const) {
      server.fail('pop/save', how, 1);
      await press(page, 'Gửi');
      await answer(page, 'Ok');
      await page.getByText(told).waitFor();
      if (how) equal(await note.inputValue(), 'Giao buổi sáng');
      await shot(`order-${how}`);
    }
    equal(bodies(stage, 'pop/save/order').at(-1)?.Note, 'Giao buổi sáng');
    deepEqual(
      linesOf(stage, 'pop/save/order', 'Content').map(({ POPId, UserInput }) => [POPId, UserInput]),
      [
        [100, 4],
        [201, 100],
      ],
    );

    server.ship();
    await press(page, 'Quay lại');
    // The manager has counted the new order.
    await press(page, /^2 .*Theo dõi đơn hàng$/);
    await page.getByRole('tab', { name: 'Đang giao (2)' }).tap();
    await shot('orders');
    await press(page, /^00002/);
    await page.getByText('Giao hàng').waitFor();
    await shot('stages');
    await press(page, 'Đã nhận hàng');
    await page.getByText('Standee tivi QLED 75 inch - Số lượng hư hỏng không được để trống').waitFor();
    await shot('not-counted');
    for (const [place, count] of ['1', '4', '0', '98'].entries()) await quantity(place).fill(count);
    await press(page, 'Đã nhận hàng');
    await answer(page, 'Ok');
    await page.getByText('Đã xác nhận nhận hàng').waitFor();
    await page.getByRole('tab', { name: 'Đã nhận (1)' }).waitFor();
    deepEqual(
      linesOf(stage, 'pop/update', 'content').map((line) => [line.QuantityDamaged, line.QuantityPickup]),
      [
        [1, 4],
        [0, 98],
      ],
    );

    await press(page, 'Quay lại');
    await press(page, 'Kho cá nhân');
    await press(page, /1. Standee/);
    const damaged = page.getByLabel('Số lượng hư hỏng khi nhập kho');
    await damaged.fill('7');
    await page.getByText('Số lượng hư hỏng không được lớn hơn số lượng trong kho đang có').waitFor();
    await damaged.fill('6');
    await tapBeside(page);
    await press(page, 'Gửi');
    await page.getByText('Đã lưu số lượng hư hỏng').waitFor();
    await shot('damage');
  }),

  flow('what came damaged is photographed before an order of the older manager is received', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage, 'supervisor');
    await press(page, /^Quản lý POP/);
    await shot('menu');
    await press(page, /Theo dõi đơn hàng/);
    await press(page, /^Mã đơn hàng: 00001/);
    await shot('stages');
    await press(page, 'Xác nhận');
    await page.getByText('Nhập số lượng nhận.').waitFor();
    await answer(page, 'Đóng');
    const counts = page.getByLabel('SL');
    for (const [place, count] of ['1', '4', '0', '50'].entries()) await counts.nth(place).fill(count);
    await shot('counted');
    await press(page, 'Xác nhận');
    await page.getByText('Bạn đã nhập số lượng hư hỏng vui lòng chụp hình.').waitFor();
    await answer(page, 'Đóng');
    await page.getByRole('textbox', { name: 'Ghi chú' }).fill('Gãy chân đế');
    await shot('note');
    await press(page, 'chụp hình');
    await page.waitForFunction(() => document.querySelector('video')?.videoWidth);
    await press(page, 'Chụp');
    await press(page, 'Lưu');
    await press(page, 'Quay lại');
    await press(page, 'Album');
    await shot('album');
    await press(page, 'Quay lại');
    await press(page, 'Quay lại');
    server.fail('pop/confirmorders', 'offline', 1);
    await press(page, 'Xác nhận');
    await shot('offline');
    await answer(page, 'Đóng');
    await press(page, 'Xác nhận');
    await page.getByText('Đã xác nhận nhận hàng').waitFor();
    await answer(page, 'Đóng');
    await page.getByRole('tab', { name: 'Thành công' }).waitFor();
    await shot('received');
    await until(() => server.photos().length === 1);
    const [photo] = linesOf(stage, 'pop/confirmorders', 'Photos');
    deepEqual([photo?.photoType, photo?.photoDesc], ['1', 'Gãy chân đế']);
  }),
];
