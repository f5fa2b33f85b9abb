import { flow } from '../flow.ts';
import { press, tapBeside } from '../gallery.ts';
import { signIn, until } from '../visit.ts';

export default [
  flow(
    'the home shows the figures of the employee, and opens their details',
    async (stage) => {
      const { page, server, shot } = stage;
      await signIn(stage);
      await page.getByText('Chấm công tuần này').waitFor();
      await shot('attendance');
      await press(page, 'Sell Out');
      await page.getByText('Số bán tháng này').waitFor();
      await shot('sales');

      // The sync at the start loads the menu and the first card again.
      await until(() => server.received('dashboard/summary').length >= 5);
      // If the server refuses the figures, the card shows none until the next press.
      server.fail('dashboard/summary', 'refuse', 1);
      await press(page, 'Sell In');
      await page.getByText('Số bán (SellIn)').waitFor();
      await press(page, 'Sell In');
      await page.getByText('Số nhập theo tháng').waitFor();
      await shot('bars');

      await press(page, 'Routing');
      await press(page, /^19\/01\/2027/);
      await page.getByText('Điểm đến').first().waitFor();
      await shot('day');
      await page.getByRole('tab', { name: 'Chi tiết' }).tap();
      await page
        .getByText(/^Cửa hàng HCM/)
        .first()
        .waitFor();
      await press(page, 'Đóng');

      await press(page, 'Xem tất cả');
      await page.getByText('Đã đi 17 ngày trong tháng').waitFor();
      await shot('month');
      await press(page, 'Tìm kiếm');
      await page.getByRole('radio', { name: 'Tháng 2', exact: true }).tap();
      await page.getByRole('heading', { name: 'Routing Tháng 2 Năm 2027' }).waitFor();
      // Without "Áp dụng" the title shows the loaded month again.
      await tapBeside(page);
      await page.getByRole('heading', { name: 'Routing Tháng 1 Năm 2027' }).waitFor();
      await press(page, 'Quay lại');

      // The menu can be used while figures are still loading.
      server.fail('dashboard/summary', 'slow');
      await press(page, 'KPI5');
      await press(page, /^Thống kê/);
      await page.getByText('Thống kê Display & Stock').waitFor();
      await press(page, 'Thống kê bán hàng');
      await page.getByText('Số bán hàng cao cấp').waitFor();
      await shot('statistics');
    },
    '2027-01-20 10:00',
  ),
];
