/*
 * Opens the payslips, leaves them while locked, and comes back to a refused request, which is
 * retried after unlocking. An older payslip among the messages then needs an unlocking of its own,
 * and is shared as a picture.
 */
import { match } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { press } from '../gallery.ts';
import { signIn } from '../visit.ts';

export default [
  flow('payslips open only after the user unlocks them, also the older ones among the messages', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    await press(page, 'Menu');
    await press(page, 'Lương');

    // The first request for a fingerprint is not answered, and the user can still go back.
    await page.getByText('Ấn vào biểu tượng vân tay => Sử dụng vân tay để mở khoá').waitFor();
    await shot('locked');
    await press(page, 'Quay lại');
    server.fail('employee/listpayslip', 'refuse', 1);
    await press(page, /^Phiếu lương/);

    const unlock = async () => {
      // The handler must be in place before the tap that raises the question, because Playwright
      // dismisses a dialog that has no listener. It serves one dialog, so each unlocking registers
      // its own.
      page.once('dialog', (question) => question.accept());
      await press(page, 'Mở khoá');
    };
    // The refusal shows while the screen is still locked, so the list is requested before the
    // unlocking.
    await page.getByText('Máy chủ từ chối yêu cầu').waitFor();
    await unlock();
    await page.getByText('Chưa tải được dữ liệu').waitFor();
    await shot('refused');
    await press(page, 'Thử lại');
    await page.getByText('Lương thực nhận:').first().waitFor();
    await shot('list');

    await page
      .getByText(/^Lương tháng/)
      .first()
      .tap();
    await page.getByText('Ngày công thực tế').waitFor();
    await shot('details');
    await press(page, 'Quay lại');

    await press(page, 'Lịch sử');
    await unlock();
    await shot('messages');
    await page.getByText('Phiếu lương tháng trước').tap();
    await page.getByText('8,360,000').waitFor();
    await shot('message');
    // Starts listening before the tap, or a quick download could be missed.
    const picture = page.waitForEvent('download');
    await press(page, 'Chia sẻ');
    match((await picture).suggestedFilename(), /\.jpe?g$/);
    await press(page, 'Đi đến');
    await page.frameLocator('iframe').getByText('Nguyễn Thị Thu Hà').waitFor();
  }),
];
