import { equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { beginTrip, findAddress } from '../trips.ts';

const [start, end] = ['472', '125'].map((house) => `${house} Lê Lợi, Quận 1, Thành phố Hồ Chí Minh, Việt Nam`) as [
  string,
  string,
];

const pickProvince = async (page: Page, field: string, name: string) => {
  await press(page, field);
  await page.getByRole('dialog').getByRole('button', { name, exact: true }).tap();
};
const costs = (page: Page) => page.getByRole('heading', { name: /^(Chi phí|Hạn mức)/ }).waitFor();

export default [
  flow('the first step of a trip between two provinces must be complete, and keeps its entries', async (stage) => {
    const { page, server, shot } = stage;
    server.fail('shops/province', 'offline', 2);
    await beginTrip(stage, 'demo');

    // The provinces are loaded when the user opens the field again.
    await press(page, 'Tỉnh đi: -- Chọn --');
    await page
      .getByText(/^Kết nối với hệ thống thất bại/)
      .first()
      .waitFor();
    await answer(page, 'Đóng');
    await pickProvince(page, 'Tỉnh đi: -- Chọn --', 'Đồng Nai');

    await press(page, 'Tiếp');
    await page.getByText('dữ liệu: Tỉnh đến, Địa chỉ điểm đi, Địa chỉ điểm đến').waitFor();
    await answer(page, 'Đóng');
    await shot('missing');
    await pickProvince(page, 'Tỉnh đến: -- Chọn --', 'Hà Nội');
    await findAddress(page, 'Địa chỉ điểm đi', 0, start);
    await findAddress(page, 'Địa chỉ điểm đến', 0, end);
    await shot('complete');
    await press(page, 'Tiếp');
    await costs(page);

    await press(page, 'Quay lại');
    await pickProvince(page, 'Tỉnh đi: Đồng Nai', 'Bình Dương');
    await press(page, 'Đóng');
    await answer(page, 'Nhập tiếp');
    await page.getByRole('button', { name: 'Tỉnh đi: Bình Dương' }).waitFor();
    equal(await page.getByLabel('Địa chỉ điểm đến').inputValue(), end);
  }),

  flow(
    'a trip through several provinces has its nights in each, and can replace another trip',
    async (stage) => {
      const { page, server, shot } = stage;
      const nights = page.getByPlaceholder('Lưu trú');
      server.fail('shops/province', 'refuse', 1);
      await beginTrip(stage, 'gln');
      await shot('refused');
      await press(page, 'Thử lại');
      await press(page, 'Đồng Nai');
      await press(page, 'Hà Nội');
      await nights.first().fill('1');
      await press(page, 'Tiếp');
      await page.getByText('dữ liệu: Chưa nhập lưu trú Hà Nội, Địa chỉ điểm đi').waitFor();
      await answer(page, 'Đóng');
      await shot('missing');

      // A trip can only replace another one of the same month, and the next month has none.
      equal(await page.getByText('Thay thế chuyến đã có').count(), 0);
      await press(page, /^Ngày đi công tác/);
      await press(page, 'Tháng trước');
      await press(page, /, 24 Tháng/);
      await press(page, /, 25 Tháng/);
      await press(page, 'Áp dụng');
      await page.getByText('Ngày đi công tác (2 Ngày 1 Đêm)').waitFor();
      await press(page, /^Thay thế chuyến đã có/);
      await page.getByRole('radio', { name: /Từ 13\/03\/27/ }).tap();

      await press(page, 'Bỏ Hà Nội');
      await findAddress(page, 'Địa chỉ điểm đi', 0, start);
      await findAddress(page, 'Địa chỉ điểm đến', 0, end);
      await page.getByLabel('Ghi chú').fill('Khai trương');
      await shot('complete');
      await press(page, 'Tiếp');
      await costs(page);
      await press(page, 'Quay lại');
      await page.getByText('1. Đồng Nai').waitFor();
      equal(await nights.inputValue(), '1');
      await press(page, /^Thay thế chuyến đã có: .* Từ 13/);
      await page.getByRole('radio', { name: /Từ 13/ }).tap();
      await page.getByText('chọn chuyến cần thay thế').waitFor();
    },
    '2027-03-10 09:00',
  ),
];
