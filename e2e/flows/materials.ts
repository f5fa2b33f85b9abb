import { deepEqual, equal } from 'node:assert/strict';
import { flow, type Stage } from '../flow.ts';
import { answer, press, tapBeside } from '../gallery.ts';
import { bodies, openReport, signIn, until } from '../visit.ts';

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

  flow("a store gets material of one's own, and the warehouse is asked for more", async (stage) => {
    const { page, context, shot } = stage;
    const quantity = (name: string) => page.getByLabel(`Số lượng ${name}`);
    const reason = (name: string) => page.getByRole('button', { name: `Lý do ${name}` });
    const noNetwork = page.getByText('Không có kết nối mạng, vui lòng');
    await signIn(stage, 'supervisor');
    await openReport(page, 376);
    await quantity('Kệ loa thanh').fill('3');
    await page.getByText('Số lượng triển khai phải nhỏ hơn').waitFor();
    equal(await quantity('Kệ loa thanh').inputValue(), '');
    await quantity('Kệ loa thanh').fill('2');
    await press(page, /^Tờ rơi/);
    await press(page, 'Gửi');
    await page.getByText('Bạn đã nhập số lượng nhưng chưa chọn lí do').waitFor();
    await reason('Kệ loa thanh').tap();
    await press(page, 'Chưa có vị trí');
    await shot('reason');
    await tapBeside(page);
    await context.setOffline(true);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await noNetwork.waitFor();
    await context.setOffline(false);
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Đã triển khai 1 vật liệu').waitFor();
    await page.getByText('Tồn kho cá nhân : 0').nth(1).waitFor();
    equal(await quantity('Kệ loa thanh').inputValue(), '');
    const [deployed] = bodies(stage, 'pop/installpop').at(-1) as unknown as Record<string, unknown>[];
    deepEqual([deployed?.popId, deployed?.quantity, deployed?.reasonId], [301, '2', 4]);

    await openReport(page, 377);
    await quantity('Standee tivi QLED 75 inch').fill('2');
    await reason('Standee máy giặt AI').tap();
    await press(page, 'Hết vật liệu');
    await page.reload();
    await openReport(page, 377);
    await page.getByRole('tab', { name: 'Standee(1)' }).waitFor();
    await shot('kept');
    await press(page, 'Gửi');
    await page.getByText('Standee tivi QLED 75 inch: Bạn đã nhập số lượng nhưng chưa chọn trạng thái').waitFor();
    await answer(page, 'Đóng');
    await answer(page, 'Đồng ý');
    await page.getByText('Đã lắp đặt 1 vật liệu').waitFor();
    await answer(page, 'Đóng');
    await page.getByText('Tồn kho cá nhân: 1').nth(1).waitFor();
    equal(await quantity('Standee tivi QLED 75 inch').inputValue(), '');
    deepEqual(linesOf(stage, 'pop/insertshop', 'Details'), [
      { wareHouseId: 2, popId: 100, reason: null, installValue: 2 },
    ]);

    await press(page, 'Quay lại');
    await press(page, /^Quản lý POP/);
    await press(page, /Đề xuất vật liệu/);
    const propose = async (count: string) => {
      await page.getByLabel('Số lượng đề xuất').fill(count);
      await press(page, 'Thêm');
    };
    await press(page, 'Thêm');
    await propose('13');
    await page.getByText('Số lượng đề xuất không được lớn hơn tồn kho tổng.12').waitFor();
    await answer(page, 'Đóng');
    await propose('12');
    await press(page, 'Đơn hàng');
    await press(page, 'Upload');
    await page.getByText('Vui lòng nhập địa chỉ nhận hàng.').waitFor();
    await answer(page, 'Đóng');
    await page.getByRole('textbox', { name: 'Địa chỉ nhận' }).fill('12 Nguyễn Huệ');
    await shot('cart');
    await context.setOffline(true);
    await press(page, 'Upload');
    await noNetwork.waitFor();
    await answer(page, 'Đóng');
    await context.setOffline(false);
    await press(page, 'Upload');
    await page.getByText('Đã gửi đề xuất').waitFor();
    await answer(page, 'Đóng');
    await shot('ordered');
    equal(bodies(stage, 'pop/upload').at(-1)?.Address, '12 Nguyễn Huệ');
    deepEqual(
      linesOf(stage, 'pop/upload', 'Details').map(({ POPId, UserInput }) => [POPId, UserInput]),
      [[102, '12']],
    );
  }),
];
