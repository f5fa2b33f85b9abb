/*
 * Plays a supervisor's work with advertising material from start to end, on two sets of screens,
 * and compares what the page shows with what the server was sent. Each flow is one chain: an order
 * has to be sent before goods can be received, and the stock left by one step limits the next.
 * Failures are planted on the server or the connection just before a press, so a step often runs
 * twice, first to fail and then to pass. The request bodies are read last, once a visible message
 * shows that the request is finished.
 */
import { deepEqual, equal } from 'node:assert/strict';
import { flow, type Stage } from '../flow.ts';
import { answer, press, tapBeside } from '../gallery.ts';
import { bodies, loseAnswer, openReport, signIn, until } from '../visit.ts';

/** The lines of an order, from one member of the last request to a path. */
const linesOf = (stage: Stage, path: string, member: string) =>
  JSON.parse(bodies(stage, path).at(-1)?.[member] ?? '[]') as Record<string, unknown>[];

export default [
  flow('a supervisor orders material, receives what the warehouse has sent, and gives it to a store', async (stage) => {
    const { page, server, shot } = stage;
    // The locator is looked up afresh at each use, so the same index means another field once a
    // group has been opened or another screen shown. It serves the order form first and the
    // received goods later.
    const quantity = (index: number) => page.getByLabel('SL').nth(index);
    await signIn(stage, 'supervisor');
    await press(page, /^Vật liệu quảng cáo/);
    await press(page, 'Đặt hàng');
    // 41 brings up a message that has to be closed, and 4 is then taken. The order checked below
    // holds 4, so nothing of the first entry may remain.
    await quantity(0).fill('41');
    await answer(page, 'Đóng');
    await quantity(0).fill('4');
    await press(page, /^Tờ rơi và/);
    await quantity(1).fill('100');
    await press(page, 'Đơn hàng');
    const note = page.getByRole('textbox', { name: 'Ghi chú' });
    await note.fill('Giao buổi sáng');
    // The refusal is set without a count, unlike the later ones that end after 1 request. The
    // second pass therefore hands over null before it expects the order to go through.
    for (const [how, told] of [
      ['refuse', 'Máy chủ từ chối yêu cầu'],
      [null, 'Đã gửi đơn hàng'],
    ] as const) {
      server.fail('pop/save', how);
      // In the second pass this runs after the refused send, and so shows that the note outlived
      // it.
      equal(await note.inputValue(), 'Giao buổi sáng');
      await press(page, 'Gửi');
      await answer(page, 'Ok');
      await page.getByText(told).waitFor();
      await shot(`order-${how}`);
    }
    equal(bodies(stage, 'pop/save/order').at(-1)?.Note, 'Giao buổi sáng');
    // The comparison is strict about types: this order carries its quantities as numbers, while
    // the older screens below send text.
    deepEqual(
      linesOf(stage, 'pop/save/order', 'Content').map(({ POPId, UserInput }) => [POPId, UserInput]),
      [
        [100, 4],
        [201, 100],
      ],
    );

    // Has to come before the list of orders is opened, which is expected to show both orders on
    // their way.
    server.ship();
    await press(page, 'Quay lại');
    // The number on the button includes the new order.
    await press(page, /^2 .*Theo dõi đơn hàng$/);
    await page.getByRole('tab', { name: 'Đang giao (2)' }).tap();
    await shot('orders');
    await press(page, /^00002/);
    // Pressed with the counts still empty: the screen must name the material whose damaged number
    // is missing.
    await press(page, 'Đã nhận hàng');
    await page.getByText('Standee tivi QLED 75 inch - Số lượng hư hỏng không được để trống').waitFor();
    await shot('not counted');
    // The fields come in pairs, damaged before received. Fields 0 and 1 give the line [1, 4],
    // fields 2 and 3 give [0, 98], so 98 is accepted although 100 were ordered.
    for (const [index, count] of ['1', '4', '0', '98'].entries()) await quantity(index).fill(count);
    await press(page, 'Đã nhận hàng');
    await answer(page, 'Ok');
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
    // The limit lies between the two entries: 7 is more than the stock and brings the message, 6
    // is taken.
    await damaged.fill('7');
    await page.getByText('Số lượng hư hỏng không được lớn hơn số lượng trong kho đang có').waitFor();
    await damaged.fill('6');
    await tapBeside(page);
    // Only one request is refused. Leaving then has to ask first, and after choosing to go on, the
    // same entry is sent with no retyping.
    server.fail('pop/update', 'refuse', 1);
    await press(page, 'Gửi');
    await page.getByText('Máy chủ từ chối yêu cầu').waitFor();
    await press(page, 'Quay lại');
    await answer(page, 'Nhập tiếp');
    await press(page, 'Gửi');
    await page.getByText('Đã lưu số lượng hư hỏng').waitFor();

    await openReport(page, 376);
    const given = page.getByLabel('Số lượng Kệ loa thanh');
    // Too high a number is not just reported, the field is emptied as well. That is why 2 is
    // filled in afresh before the missing reason is tested.
    await given.fill('3');
    await page.getByText('Số lượng triển khai phải nhỏ hơn').waitFor();
    equal(await given.inputValue(), '');
    await given.fill('2');
    await press(page, /^Tờ rơi/);
    await press(page, 'Gửi');
    await page.getByText('Bạn đã nhập số lượng nhưng chưa chọn lí do').waitFor();
    await press(page, /^Lý do Kệ loa thanh/);
    await press(page, 'Cửa hàng yêu cầu thêm');
    await shot('reason');
    await tapBeside(page);
    // The request gets to the server but its answer never reaches the page, so the application
    // can't know whether the material was saved.
    await loseAnswer(page, 'pop/installpop');
    // The two sends must end in different messages, in this order. After the second the user is
    // asked, and answers that the system already has it, which has to clear the field without
    // another send.
    for (const told of ['Lỗi dữ liệu trong máy', 'Chưa rõ hệ thống đã nhận hay chưa']) {
      await press(page, 'Gửi');
      await answer(page, 'Ok');
      await page.getByText(told).waitFor();
    }
    await answer(page, 'Đã có, không gửi lại');
    await page.getByText('Tồn kho cá nhân : 0').nth(1).waitFor();
    equal(await given.inputValue(), '');
    // The body of this request is itself a list, not an object with a list in one member, so
    // `linesOf` can't read it and the type has to be forced.
    const [deployed] = bodies(stage, 'pop/installpop').at(-1) as unknown as Record<string, unknown>[];
    deepEqual([deployed?.popId, deployed?.quantity, deployed?.reasonId], [301, '2', 4]);
  }),

  flow('in the older screens, material is installed, ordered and received with photos of the damage', async (stage) => {
    const { page, server, shot } = stage;
    const quantity = page.getByLabel('Số lượng Standee tivi QLED 75 inch');
    await signIn(stage, 'supervisor');
    await openReport(page, 377);
    // One material gets a quantity without a status, the next a status without a quantity. Only
    // the first is sent, with a null reason, and the message counts 1 material.
    await quantity.fill('2');
    await press(page, /^Lý do Standee máy giặt AI/);
    await press(page, 'Lắp đặt lần đầu');
    await press(page, 'Gửi');
    await page.getByText('Standee tivi QLED 75 inch: Bạn đã nhập số lượng nhưng chưa chọn trạng thái').waitFor();
    await shot('installed');
    await answer(page, 'Đóng');
    await answer(page, 'Đồng ý');
    await page.getByText('Đã lắp đặt 1 vật liệu').waitFor();
    await answer(page, 'Đóng');
    await page.getByText('Tồn kho cá nhân: 1').nth(1).waitFor();
    equal(await quantity.inputValue(), '');
    // Whole lines are compared here, so an added or renamed member fails the check too.
    deepEqual(linesOf(stage, 'pop/insertshop', 'Details'), [
      { wareHouseId: 2, popId: 100, reason: null, installValue: 2 },
    ]);

    await press(page, 'Quay lại');
    await press(page, /^Quản lý POP/);
    await press(page, /Đề xuất vật liệu/);
    await press(page, 'Thêm');
    // 13 is turned down with a message that must be closed before the field can be used again. 12
    // is accepted, and arrives as the text '12'.
    for (const count of ['13', '12']) {
      await page.getByLabel('Số lượng đề xuất').fill(count);
      await press(page, 'Thêm');
      if (count === '13') await answer(page, 'Đóng');
    }
    await press(page, 'Đơn hàng');
    await press(page, 'Upload');
    await page.getByText('Vui lòng nhập địa chỉ nhận hàng.').waitFor();
    await answer(page, 'Đóng');
    await page.getByRole('textbox', { name: 'Địa chỉ nhận' }).fill('12 Nguyễn Huệ');
    await shot('cart');
    await press(page, 'Upload');
    await page.getByText('Đã gửi đề xuất').waitFor();
    await answer(page, 'Đóng');
    equal(bodies(stage, 'pop/upload').at(-1)?.Address, '12 Nguyễn Huệ');
    deepEqual(
      linesOf(stage, 'pop/upload', 'Details').map(({ POPId, UserInput }) => [POPId, UserInput]),
      [[102, '12']],
    );

    await press(page, 'Quay lại');
    await press(page, /Theo dõi đơn hàng/);
    await press(page, /^Mã đơn hàng: 00001/);
    await press(page, 'Xác nhận');
    await page.getByText('Nhập số lượng nhận.').waitFor();
    await answer(page, 'Đóng');
    const counts = page.getByLabel('SL');
    // The 1 in the first field reports damage, and that alone makes the screen ask for a photo at
    // the next press.
    for (const [index, count] of ['1', '4', '0', '50'].entries()) await counts.nth(index).fill(count);
    await press(page, 'Xác nhận');
    await page.getByText('Bạn đã nhập số lượng hư hỏng vui lòng chụp hình.').waitFor();
    await answer(page, 'Đóng');
    // Written before the photo is taken, because this text is expected as the photo's description
    // at the end.
    await page.getByRole('textbox', { name: 'Ghi chú' }).fill('Gãy chân đế');
    await shot('note');
    await press(page, 'chụp hình');
    // A video has a width of 0 until the camera has delivered its format. A picture taken sooner
    // would have no size.
    await page.waitForFunction(() => document.querySelector('video')?.videoWidth);
    await press(page, 'Chụp');
    await press(page, 'Lưu');
    // The button goes away once the photo is saved. Leaving before that could lose it.
    await page.getByRole('button', { name: 'Lưu' }).waitFor({ state: 'detached' });
    await press(page, 'Quay lại');
    await press(page, 'Album');
    await shot('album');
    await press(page, 'Quay lại');
    await press(page, 'Quay lại');
    // The first confirmation fails for lack of a connection. The second must succeed with the
    // counts, the note and the photo still in place.
    server.fail('pop/confirmorders', 'offline', 1);
    await press(page, 'Xác nhận');
    await answer(page, 'Đóng');
    await press(page, 'Xác nhận');
    await page.getByText('Đã xác nhận nhận hàng').waitFor();
    await answer(page, 'Đóng');
    await page.getByRole('tab', { name: 'Thành công' }).waitFor();
    // The photo is polled for, since the message about the order doesn't say that the picture has
    // reached the server.
    await until(() => server.photos().length === 1);
    const [photo] = linesOf(stage, 'pop/confirmorders', 'Photos');
    deepEqual([photo?.photoType, photo?.photoDesc], ['1', 'Gãy chân đế']);
  }),
];
