import { equal } from 'node:assert/strict';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import type { Trip } from '../../src/trips/model/trip.ts';
import type { Phone } from '../flow.ts';
import { flow } from '../flow.ts';
import { answer, press, type } from '../gallery.ts';
import { beginTrip } from '../trips.ts';

declare const lab: Lab;

const province = {
  provinceFrom: 'Hồ Chí Minh',
  provinceCodeFrom: '79',
  provinceTo: 'Hồ Chí Minh',
  provinceCodeTo: '79',
};
const places: Trip = {
  ...province,
  addressFrom: '12 Lê Lợi, Quận 1, Hồ Chí Minh, Việt Nam',
  locationStart: '10.77,106.70',
  addressTo: '30 Nguyễn Trãi, Quận 5, Hồ Chí Minh, Việt Nam',
  locationEnd: '10.75,106.67',
  note: 'Hỗ trợ cửa hàng mới',
};

/** Begins a trip of three days whose first step is complete, and goes on to its costs. */
async function planCosts(phone: Phone, edition: string, more: Trip = {}) {
  await beginTrip(phone, edition);
  await phone.page.evaluate((itemTrips) => lab.dispatch({ type: 'BUSINESSTRIPS', itemTrips }), { ...places, ...more });
  await press(phone.page, 'Tiếp');
}

const reader = ({ page }: Phone) => ({
  title: (name: string) => page.getByRole('heading', { name, exact: true }).waitFor(),
  costs: async (...names: string[]) => {
    const fields = names.map((name) => page.getByRole('textbox', { name }).inputValue());
    return (await Promise.all(fields)).join(' ');
  },
});

export default [
  flow('the costs of a trip stay within what is left for it', async (phone) => {
    const { page, shot } = phone;
    const { title, costs } = reader(phone);
    await planCosts(phone, 'nolwen', { moneyLimit: 1_800_000 });
    await title('Hạn mức 1,350,000 VNĐ');
    await press(page, 'Tiếp');
    await page.getByText('Vui lòng nhập đầy đủ dữ liệu: Số kilomet, ').waitFor();
    await answer(page, 'Đóng');
    await shot('no-distance');

    await press(page, 'Từ 100km');
    await press(page, '2 người');
    equal(await costs('Chi phí khách sạn', 'Chi phí ăn uống'), '1,000,000 450,000');
    const moving = page.getByRole('textbox', { name: /^Chi phí di chuyển/ });
    await moving.fill('450001');
    await page.getByText('Bạn nhập quá hạn mức cho phép: 450,000 VNĐ').waitFor();
    equal(await moving.inputValue(), '0');
    await type(moving, '450000');
    await title('Hạn mức -100,000 VNĐ');
    await shot('above-limit');
    await press(page, 'Tiếp');
    await page.getByText('Quá hạn mức vui lòng cân đối lại chi phí').waitFor();
    await answer(page, 'Đóng');

    // Within a province only one way of moving is paid.
    await type(page.getByRole('textbox', { name: 'Phương tiện khác' }), '50000');
    await title('Hạn mức 300,000 VNĐ');
    equal(await moving.inputValue(), '0');
    await press(page, 'Quay lại');
    await answer(page, 'Nhập tiếp');
    await press(page, 'Tiếp');
    await title('Tóm tắt chuyến đi');
    await press(page, 'Quay lại');
    await title('Hạn mức 300,000 VNĐ');
    equal(await costs('Phương tiện khác', 'Chi phí khách sạn'), '50,000 1,000,000');
    await page.getByText('Tổng tiền khách sạn - Hạn mức: 500,000 VNĐ/Đêm').waitFor();
  }),

  flow('what a trip is paid follows its days, and what was typed stays', async (phone) => {
    const { page, shot } = phone;
    const { title, costs } = reader(phone);
    const paid = ['Chi phí di chuyển', 'Chi phí khách sạn', 'Chi phí thuê xe'];
    await planCosts(phone, 'halbrin');
    equal(await costs(...paid), '600,000 1,200,000 750,000');
    await page.getByRole('textbox', { name: 'Chi phí thuê xe' }).fill('100000');
    await press(page, 'Tiếp');
    await title('Tóm tắt chuyến đi');
    await press(page, 'Quay lại');
    await press(page, 'Quay lại');
    await press(page, /^Ngày đi công tác/);
    await press(page, /, 10 Tháng/);
    await press(page, /, 11 Tháng/);
    await press(page, 'Áp dụng');
    await press(page, 'Tiếp');
    await page.getByText('(2 Ngày - 1 Đêm)').waitFor();
    equal(await costs(...paid), '400,000 600,000 100,000');
    await shot('shorter');
  }),
];
