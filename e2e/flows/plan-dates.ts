import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { answer, press, pressTwice } from '../gallery.ts';
import { bodies, loseAnswer, signIn } from '../visit.ts';

declare const lab: Lab;

const lost = /^Kết nối với hệ thống thất bại/;
const taken = 'Đã gửi yêu cầu thay đổi lịch làm việc';

const stores = (page: Page) => page.getByRole('switch');

export default [
  flow(
    'sales staff change the stores of a day, and replace an approved day off by another',
    async (stage) => {
      const { page, server, shot } = stage;
      /** The stores of the latest request, each with the requested change. */
      const asked = () => {
        const [, ...items] = JSON.parse(bodies(stage, 'workingplan/sraction').at(-1)?.dataPlan ?? '[]');
        return items.map(({ ShopId, LastStatus }: Record<string, unknown>) => [ShopId, LastStatus]);
      };
      const send = async () => {
        await press(page, 'Gửi');
        await answer(page, 'Có');
      };
      const tell = async (text: string | RegExp) => {
        await page.getByText(text).waitFor();
        await answer(page, 'Đóng');
      };
      await signIn(stage);
      await press(page, /^Lịch làm việc SR/);

      // Removing a store needs a reason, and the change is kept until the server has it.
      await stores(page).first().tap();
      await press(page, 'Gửi');
      await page.getByText(/^Vui lòng nhập lí do thay đổi cửa hàng/).waitFor();
      // The cursor is in the field for the missing reason.
      await page.locator('input:focus').waitFor();
      await shot('no-reason');
      await page.locator('input:focus').fill('Cửa hàng kiểm kê');
      await shot('reason');
      server.fail('workingplan/sraction', 'refuse', 1);
      await send();
      await tell('Máy chủ từ chối yêu cầu');
      await press(page, 'T6, 31');
      await answer(page, 'Nhập tiếp');
      await shot('kept');
      await loseAnswer(page, 'workingplan/sraction');
      await send();
      await tell(lost);
      await send();
      await tell(taken);
      await page.getByText('Chờ duyệt bỏ cửa hàng').waitFor();
      deepEqual(asked(), [[1001, 'DEL']]);
      await shot('waiting');

      // If another date fails to load, the old one stays.
      server.fail('workingplan/plansr', 'offline', 1);
      await press(page, 'T6, 31');
      await page.getByText(/^Kết nối với hệ thống thất bại/).waitFor();
      await page.getByText('Chờ duyệt bỏ cửa hàng').waitFor();
      await shot('other-date-failed');

      // The switch withdraws a change that waits for approval. The note of an unchanged store stays.
      await press(page, 'T6, 31');
      const note = page.getByPlaceholder('Ghi chú...').nth(1);
      await note.fill('Hỏi quản lý sau');
      await page.getByPlaceholder('Tìm kiếm cửa hàng').fill('hcm0003');
      await stores(page).tap();
      await shot('found');
      await send();
      await answer(page, 'Đóng');
      await page.getByText('Chờ duyệt bỏ cửa hàng').waitFor({ state: 'detached' });
      deepEqual(asked(), [[1003, 'ADD']]);
      equal(await note.inputValue(), 'Hỏi quản lý sau');
      await press(page, 'Quay lại');
      await answer(page, 'Thoát');

      // In the next year a day off is approved. The user withdraws it and asks for another.
      await press(page, /^Lịch ghé thăm cửa hàng/);
      await press(page, 'T7, 1');
      await page.getByText('Đã duyệt nghỉ phép').waitFor();
      await shot('day-off');
      await page.evaluate(() => lab.dispatch({ type: 'MODE', mode: true }));
      await shot('day-off-dark');
      equal(await stores(page).count(), 0);
      await loseAnswer(page, 'workingplan/sraction');
      for (const text of [lost, 'Đã gỡ phép']) {
        await press(page, 'Gỡ phép');
        await answer(page, 'Có');
        await tell(text);
      }
      await stores(page).first().waitFor();
      await shot('dark');
      await press(page, 'CN, 2');
      // The second tap must not choose anything in the sheet that has just opened.
      await pressTwice(page, 'Chọn loại nghỉ phép');
      await shot('leaves');
      await pressTwice(page, /Nghỉ phép năm/);
      await page.getByText('1. Việc gia đình').waitFor();
      await shot('reasons');
      await press(page, /Việc gia đình/);
      await page.getByPlaceholder('Tìm kiếm ...').waitFor({ state: 'detached' });
      equal(await stores(page).count(), 0);
      // A note is only sent with a reason in the user's own words.
      equal(await page.getByPlaceholder('Ghi chú...').first().isEditable(), false);
      await shot('asked-off');
      await loseAnswer(page, 'workingplan/sraction');
      await send();
      await tell(lost);
      server.fail('download/masterdata', 'slow', 1);
      await send();
      await page.getByText('Đang cập nhật danh sách cửa hàng làm việc').waitFor();
      await shot('cover');
      await tell(taken);
      await page.getByText('Chờ duyệt nghỉ phép').waitFor();
      await shot('off');
    },
    '2027-12-30 09:00',
  ),
];
