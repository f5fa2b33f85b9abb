import { deepEqual } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { answer, messagesClosed, press } from '../gallery.ts';
import { beginTrip, findAddress, findNoAddress } from '../trips.ts';
import { bodies } from '../visit.ts';

const [start, near, far] = ['472', '125', '344'].map((house) => `${house} Lê Lợi, Quận 1, Thành phố Hồ Chí Minh`) as [
  string,
  string,
  string,
];

export default [
  flow('a trip goes to several places in the order of their days, and each has its costs', async (stage) => {
    const { page, server, shot } = stage;
    const told = (text: string | RegExp) => page.getByText(text).first().waitFor();
    await beginTrip(stage, 'jorvek');
    await press(page, 'Tiếp');
    await told('Chưa nhập số điểm đến của chuyến, Địa chỉ điểm đi, Vui lòng nhập ghi chú');
    await answer(page, 'Đóng');
    server.fail('public/geoaddress', 'offline', 1);
    await page.getByLabel('Địa chỉ điểm đi').fill(start);
    await press(page, 'Tìm kiếm');
    await told(/^Kết nối với hệ thống thất bại/);
    await findAddress(page, 'Địa chỉ điểm đi', 0, start);
    await page.getByLabel('Số điểm đến').fill('2');
    await press(page, 'Xong');
    await press(page, /^Thông tin chặng đường/);

    for (const [index, address, day] of [
      [0, far, 12],
      [1, near, 10],
    ] as const) {
      await findAddress(page, 'Địa chỉ điểm đến', index, address);
      await page.getByRole('button', { name: 'Ngày đến địa điểm công tác' }).nth(index).tap();
      await press(page, /, 13 Tháng/);
      await answer(page, 'Đóng');
      await press(page, new RegExp(`, ${day} Tháng`));
      await page.getByLabel('Đêm lưu trú').nth(index).fill('1');
      await page.getByLabel('Ngày ăn').nth(index).fill('1');
      await page.getByLabel('Chi phí khách sạn').nth(index).fill('350000');
    }
    await page.getByLabel('Chi phí khách sạn').first().fill('400001');
    await told('Chi phí khách sạn phải nhỏ hơn hoặc bằng định mức hỗ trợ 400000');
    await answer(page, 'Đóng');
    await shot('points');

    server.fail('public/distanceaddress', 'offline', 1);
    await press(page, 'Tính quảng đường di chuyển');
    await told(/^Chưa tính được quãng đường/);
    await press(page, 'Tính quảng đường di chuyển');
    await told(/^Khoảng cách từ điểm Bắt đầu => điểm 2/);
    deepEqual(bodies(stage, 'public/distanceaddress').at(-1), {
      locationStart: '10.7654,106.7118',
      wayPoint: '10.7662,106.7106',
      locationEnd: '10.7873,106.7086',
      vehicle: 'DRIVING',
    });
    await shot('way');
    await messagesClosed(page);
    await press(page, 'ĐÓNG');
    await page.getByRole('button', { name: 'ĐÓNG', exact: true }).waitFor({ state: 'detached' });
    await shot('panel');

    // With another vehicle the distance has to be calculated again.
    const way = page.getByText(/^Khoảng cách ~\d/);
    await way.first().waitFor();
    await press(page, 'Xe khách');
    await way.first().waitFor({ state: 'detached' });
    await press(page, 'Xe cá nhân');
    await page.getByLabel('Ghi chú').first().fill('Khai trương');
    await press(page, 'Tiếp');
    await told(/Chưa chọn xác nhận lưu các điểm đến, của Thông tin chặng đường, $/);
    await answer(page, 'Đóng');
    await press(page, /^Thông tin chặng đường/);
    await press(page, 'Tính quảng đường di chuyển');
    await told(/^Khoảng cách từ điểm/);
    await press(page, 'ĐÓNG');
    await press(page, 'Tiếp');

    await page.getByRole('heading', { name: 'Chi phí' }).waitFor();
    const costs = await page.getByRole('textbox', { name: /^Chi phí/ }).all();
    deepEqual(await Promise.all(costs.map((cost) => cost.inputValue())), ['700,000', '300,000', '4,896']);
    await shot('costs');
    await press(page, 'Quay lại');
    await way.first().waitFor();
    await press(page, 'Đóng');
    await told('Thông tin chưa lưu sẽ mất.');
    await answer(page, 'Thoát');
    await page.getByRole('button', { name: 'Đăng kí' }).waitFor();
  }),
  flow('a trip begins and ends at stores on a map, and needs a new distance for another end', async (stage) => {
    const { page, server, shot } = stage;
    const told = (text: string | RegExp) => page.getByText(text).last().waitFor();
    const way = page.getByText(/^Khoảng cách : \d+km/);
    await beginTrip(stage, 'wendal');
    await press(page, /^Vị trí điểm đi/);
    await press(page, 'Thành phố Hồ Chí Minh');
    await press(page, /^Quận 1 \(/);
    await press(page, /^Sorami 472 Lê Lợi/);
    await told('Thông tin : Sorami 472 Lê Lợi');
    await press(page, 'Tính quãng đường di chuyển');
    await told('Vui lòng nhập đủ vị trí điểm đến trước khi xác nhận');
    await answer(page, 'Đóng');

    await press(page, 'Điểm đến');
    await told('Chưa có thông tin');
    const refused = async (text: RegExp) => {
      await press(page, 'Bình Dương');
      await told(text);
      await answer(page, 'Đóng');
    };
    server.fail('public/geoaddress', 'offline', 1);
    await refused(/^Kết nối với hệ thống thất bại/);
    await findNoAddress(page);
    await refused(/^Không tìm thấy địa chỉ/);
    await press(page, 'Đồng Nai');
    await told('Thông tin : Sorami Biên Hoà');
    await press(page, 'Tính quãng đường di chuyển');
    await way.last().waitFor();
    await shot('way');
    await press(page, 'Hà Nội');
    await told('Thông tin : Vankora Tràng Tiền');
    await way.first().waitFor({ state: 'detached' });
    await press(page, 'Quay lại');
    await press(page, 'Tiếp');
    await told(/Tính quãng đường di chuyển/);
    await shot('refused');
  }),
];
