import { deepEqual, equal } from 'node:assert/strict';
import type { TripConfirmLine, TripConfirmRow } from '../../src/trips/managers/rows.ts';
import { flow } from '../flow.ts';
import { answer, messagesClosed, press } from '../gallery.ts';
import { loseAnswer, signIn } from '../visit.ts';

export default [
  flow('a manager rejects one trip and confirms another, each with a send of its own', async (stage) => {
    const { page, server, shot } = stage;
    /** The last request: for each trip the decisions on the plan and the result, and the reason for the first one. */
    const sent = () => {
      const rows = server.received('workingschedule/confirmtrips').at(-1)?.body as TripConfirmRow[];
      return rows.map(({ employeeName, jsonPlan, jsonActual }) => {
        const [plan, actual] = [jsonPlan, jsonActual].map((text) => (JSON.parse(text ?? '[]') as TripConfirmLine[])[0]);
        return [employeeName, plan?.ConfirmPlan, actual?.ConfirmPlan, plan?.ConfirmNote];
      });
    };
    const choose = async (employee: RegExp) => {
      await press(page, /^Duyệt công tác/);
      await page.getByRole('dialog').getByRole('button', { name: employee }).tap();
    };
    const send = async () => {
      await press(page, 'Gửi');
      await answer(page, 'Có');
    };
    const choice = (name: string) => page.getByRole('button', { name, exact: true });

    await signIn(stage, 'supervisor');
    server.fail('workingschedule/dataconfirm', 'offline', 1);
    await press(page, /^Duyệt công tác/);
    await answer(page, 'Đóng');
    await press(page, 'Thử lại');
    await page.getByText('1. QL00101 - Nguyễn Thị Thu Hà').waitFor();
    await shot('all');
    // The first button belongs to a trip that is only planned, the second to one that was made.
    await choice('Xác nhận').nth(1).tap();

    await choose(/Võ Thanh Mai/);
    await page.getByText('1. QL00105 - Võ Thanh Mai').waitFor();
    await choice('Từ chối').first().tap();
    await press(page, 'Gửi');
    await page.getByText(/^Vui lòng nhập lí do từ chối chuyến đi của nhân viên Võ Thanh Mai/).waitFor();
    await shot('no-reason');
    await messagesClosed(page);
    await page.getByPlaceholder('Nhập lý do').first().fill('Cửa hàng cần người');
    // Taking back one decision must not take back another.
    await choice('Xác nhận').nth(1).tap();
    await choice('Xác nhận').nth(1).tap();
    for (const fault of ['offline', 'refuse'] as const) {
      server.fail('workingschedule/confirmtrips', fault, 1);
      await send();
      await page.getByRole('alertdialog').getByText('Lỗi').waitFor();
      await answer(page, 'Đóng');
    }
    await shot('refused');
    await send();
    await page.getByText('Đã ghi nhận 1 chuyến công tác').waitFor();
    deepEqual(sent(), [['Võ Thanh Mai', 0, undefined, 'Cửa hàng cần người']]);

    await page.getByText('1. QL00101 - Nguyễn Thị Thu Hà').waitFor();
    equal(await choice('Xác nhận').nth(1).getAttribute('aria-pressed'), 'true');
    await press(page, 'Quay lại');
    await answer(page, 'Nhập tiếp');
    await messagesClosed(page);
    // The server accepts the decision, but its answer is lost. The reloaded list shows that it has arrived.
    await loseAnswer(page, 'confirmtrips');
    await send();
    await answer(page, 'Đóng');
    await page.getByText('Actual - Đã duyệt').waitFor();
    deepEqual(sent(), [['Nguyễn Thị Thu Hà', 1, 1, null]]);
    await choose(/Võ Thanh Mai/);
    await page.getByText('Plan - Từ chối Cửa hàng cần người').waitFor();
    await shot('decided');
    await press(page, 'Quay lại');
    await page.getByRole('heading', { name: 'Duyệt công tác' }).waitFor({ state: 'detached' });
  }),
];
