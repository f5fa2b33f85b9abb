import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import type { Trip } from '../../src/trips/model/trip.ts';
import { flow, type Stage } from '../flow.ts';
import { answer, press, pressTwice, type } from '../gallery.ts';
import { beginTrip } from '../trips.ts';
import { bodies } from '../visit.ts';

declare const lab: Lab;

const places: Trip = {
  provinceFrom: 'Hồ Chí Minh',
  provinceCodeFrom: '79',
  provinceTo: 'Đồng Nai',
  provinceCodeTo: '75',
  addressFrom: '12 Lê Lợi, Quận 1, Hồ Chí Minh, Việt Nam',
  locationStart: '10.77,106.70',
  addressTo: '30 Đồng Khởi, Biên Hoà, Đồng Nai, Việt Nam',
  locationEnd: '10.95,106.82',
  note: 'Hỗ trợ cửa hàng mới',
};
const provinces: Trip = {
  provinceList: [
    { provinceCode: '79', itemName: 'Hồ Chí Minh', numberDay: 1, eatDay: 2 },
    { provinceCode: '75', itemName: 'Đồng Nai', numberDay: 1, eatDay: 1 },
  ],
};
const point = {
  id: 0,
  addressPoint: places.addressTo,
  locationPoint: places.locationEnd,
  arrivedDay: '20270410',
  numberDay: 2,
  eatDay: 3,
  nightRestValue: 700_000,
  foodCostPoint: 450_000,
  vehicalValue: 63_450,
};
const over = (more: object): Trip => ({
  provinceList: [{ ...point, ...more }],
  typeVehicle: 'DRIVING',
  typeAdvance: { code: 'INSIDEPROVINCE', itemName: 'Trong tỉnh' },
});

interface Case {
  edition: string;
  group?: string;
  /** More values for the first step. */
  trip?: Trip;
  chosen?: string;
  typed?: Record<string, string>;
  paid: Trip;
  /** What is paid once the trip is a day shorter. */
  shorter?: Trip;
}

/** Trips of three days. */
const cases: Case[] = [
  {
    edition: 'demo',
    typed: { 'Km/chuyến đi': '120', 'Chi phí ăn trưa': '90000' },
    paid: { kmValue: 120, supportKM: 144_000, totalKM: 144_000, totalSupport: 234_000 },
  },
  { edition: 'gln', group: 'SR', typed: { 'Km/chuyến đi': '120' }, paid: { kmValue: 120, totalSupport: 144_000 } },
  {
    edition: 'gln',
    trip: provinces,
    typed: { 'Số ngày di chuyển': '1', 'Chi phí lưu trú': '700000' },
    paid: { daysMove: 1, supportStay: 700_000, supportLunch: 360_000, totalSupport: 1_670_000 },
  },
  {
    edition: 'halbrin',
    group: 'SR',
    typed: { 'Chi phí thuê xe': '900000' },
    paid: { supportKM: 400_000, supportNight: 900_000, supportVehical: 750_000, totalSupport: 2_050_000 },
  },
  {
    edition: 'halbrin',
    typed: { 'Chi phí thuê xe': '100000', 'Ghi chú chi phí': 'Xe chung' },
    paid: { supportKM: 600_000, supportNight: 1_200_000, totalSupport: 1_900_000, costNote: 'Xe chung' },
    shorter: { supportKM: 400_000, supportNight: 600_000, totalSupport: 1_100_000, costNote: 'Xe chung' },
  },
  {
    edition: 'nolwen',
    chosen: '2 người',
    typed: { 'Chi phí di chuyển': '500000' },
    paid: { typePeople: '2 người', supportKM: 500_000, supportNight: 1_000_000, totalSupport: 1_950_000 },
  },
  {
    edition: 'tovrin',
    trip: provinces,
    typed: { 'Chi phí khác': '5000' },
    paid: { supportNight: 1_000_000, supportLunch: 330_000, totalSupport: 1_335_000 },
  },
  {
    edition: 'jorvek',
    trip: over({ distance: 42_300 }),
    paid: { kmValue: 42_300, totalKM: 63_450, totalSupport: 1_213_450 },
  },
  { edition: 'kwb', trip: over({ distance: 42 }), paid: { kmValue: 42, totalSupport: 1_213_450 } },
  { edition: 'plx', trip: over({ distance: 42, distanceText: '42' }), paid: { kmValue: 42, totalSupport: 1_213_450 } },
  {
    edition: 'bellun',
    trip: over({ distance: 42_300, numberStore: 2, numberDay: null, eatDay: null }),
    typed: { 'Chi phí di chuyển khác': '70000' },
    paid: { kmValue: 52_300, totalKM: 63_000, supportLunch: 150_000, totalSupport: 283_000 },
  },
  {
    edition: 'myrro',
    typed: { 'Chi phí thuê xe': '200000' },
    paid: { supportVehical: 200_000, totalSupport: 200_000 },
  },
  { edition: 'lumora', typed: { 'Chi phí ăn không chứng từ': '90000' }, paid: { totalSupport: 90_000 } },
  {
    edition: 'wendal',
    trip: { kmValue: 62_300 },
    typed: { 'Chi phí khách sạn': '900000' },
    paid: { kmValue: 62_300, supportKM: 300_000, supportLunch: 450_000, totalSupport: 2_250_000 },
  },
];

const title = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, exact: true }).waitFor();
const field = (page: Page, name: string) => page.getByRole('textbox', { name: new RegExp(`^${name}( \\(|$)`) });

/** Begins a trip whose first step is complete, and goes on to its costs. */
async function planCosts(stage: Stage, { edition, group, trip }: Pick<Case, 'edition' | 'group' | 'trip'>) {
  await beginTrip(stage, edition, group);
  await stage.page.evaluate((itemTrips) => lab.dispatch({ type: 'BUSINESSTRIPS', itemTrips }), { ...places, ...trip });
  await pressTwice(stage.page, 'Tiếp');
  await title(stage.page, /^(Chi phí|Hạn mức .*)$/);
}

/** Continues from the costs, sends the trip, and returns what the server received. */
async function send(stage: Stage): Promise<Record<string, unknown>> {
  const { page } = stage;
  await press(page, 'Tiếp');
  await title(page, 'Tóm tắt chuyến đi');
  await press(page, 'Gửi');
  await answer(page, 'Xác nhận');
  await page.getByText(/thành công$/).waitFor();
  await answer(page, 'Đóng');
  return bodies(stage, 'workingschedule/uploadtrips').at(-1) ?? {};
}

const inNames = (of: Trip, sent: Record<string, unknown>) =>
  Object.fromEntries(Object.keys(of).map((name) => [name, sent[name]]));

/** The day on which the editions' flows begin. It is fixed because the trips have points with fixed days of arrival. */
const begin = '2027-03-10 09:00';

const wizards = cases.map((trip) => {
  const { edition, group = '', chosen, typed = {}, paid, shorter } = trip;
  return flow(
    `each edition pays a trip by its own rules, also after a change: ${edition} ${group}`,
    async (stage) => {
      const { page, shot } = stage;
      await planCosts(stage, trip);
      if (chosen) await press(page, chosen);
      for (const [name, text] of Object.entries(typed)) await field(page, name).fill(text);
      await shot('costs');
      deepEqual(inNames(paid, await send(stage)), paid);

      await press(page, 'Cập nhật');
      await title(page, 'Địa điểm công tác');
      if (shorter) {
        await press(page, /^Ngày đi công tác/);
        await press(page, /, 10 Tháng/);
        await press(page, /, 11 Tháng/);
        await press(page, 'Áp dụng');
      }
      await press(page, 'Tiếp');
      await title(page, /^(Chi phí|Hạn mức .*)$/);
      const left = shorter ?? paid;
      deepEqual(inNames(left, await send(stage)), left);
    },
    begin,
  );
});

export default [
  ...wizards,
  flow('the costs of a trip must stay within the money that is left for it', async (stage) => {
    const { page, shot } = stage;
    const trip = { provinceCodeTo: places.provinceCodeFrom, moneyLimit: 1_800_000 };
    await planCosts(stage, { edition: 'nolwen', trip });
    await title(page, 'Hạn mức 1,350,000 VNĐ');
    await press(page, 'Tiếp');
    await page.getByText('Vui lòng nhập đầy đủ dữ liệu: Số kilomet, ').waitFor();
    await answer(page, 'Đóng');
    await shot('no-distance');

    await press(page, 'Từ 100km');
    await press(page, '2 người');
    equal(await field(page, 'Chi phí khách sạn').inputValue(), '1,000,000');
    const moving = field(page, 'Chi phí di chuyển');
    await moving.fill('450001');
    await page.getByText('Bạn nhập quá hạn mức cho phép: 450,000 VNĐ').waitFor();
    equal(await moving.inputValue(), '0');
    await type(moving, '450000');
    await title(page, 'Hạn mức -100,000 VNĐ');
    await shot('above-limit');
    await press(page, 'Tiếp');
    await page.getByText('Quá hạn mức vui lòng cân đối lại chi phí').waitFor();
    await answer(page, 'Đóng');

    // Within a province only one means of transport is paid. All the money that is left may be spent.
    await type(field(page, 'Phương tiện khác'), '350000');
    await title(page, 'Hạn mức 0 VNĐ');
    equal(await moving.inputValue(), '0');
    await press(page, 'Quay lại');
    await answer(page, 'Nhập tiếp');
    await press(page, 'Tiếp');
    await title(page, 'Tóm tắt chuyến đi');
    await press(page, 'Quay lại');
    await title(page, 'Hạn mức 0 VNĐ');
    await page.getByText('Tổng tiền khách sạn - Hạn mức: 500,000 VNĐ/Đêm').waitFor();
  }),
];
