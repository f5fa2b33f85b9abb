import { deepEqual, equal } from 'node:assert/strict';
import { flow } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { bodies, openReport, shoot, signIn } from '../visit.ts';

export default [
  flow('counts of other brands are typed, asked for their photos, kept over a reload, and sent', async (stage) => {
    const { page, server, shot } = stage;
    await signIn(stage);
    await openReport(page, 211);
    const count = (name: string) => page.getByLabel(`Số lượng ${name}`, { exact: true });
    await count('Dưới 43 inch').first().fill('1234');
    await press(page, 'Ghi chú');
    await page.getByPlaceholder('Nhập nội dung...').last().fill('Kệ mới');
    await page
      .getByRole('dialog')
      .getByLabel('Đóng')
      .tap({ position: { x: 195, y: 100 } });
    await press(page, 'Gửi');
    await page.getByText('Vui lòng chụp 2 tấm hình cho Khu vực tivi.(0/2)').waitFor();
    await shot('refused');
    equal(server.received('upload/uploadraw').length, 0);

    await page.reload();
    await openReport(page, 211);
    equal(await count('Dưới 43 inch').first().inputValue(), '1,234');
    await page.getByRole('tab', { name: 'Hình ảnh' }).tap();
    for (const group of [0, 0, 1]) {
      await shoot(page, () => page.getByRole('button', { name: 'Chụp hình', exact: true }).nth(group).tap());
    }
    await press(page, 'Gửi');
    await answer(page, 'Đồng ý');
    await page.getByText('Đã gửi báo cáo').waitFor();
    await shot('sent');
    const [sent, ...more] = bodies(stage, 'upload/uploadraw').map(({ jsonData }) => JSON.parse(jsonData ?? ''));
    equal(more.length, 0);
    deepEqual(
      sent.map(({ display, note }: Record<string, unknown>) => [display, note]),
      [[1234, 'Kệ mới']],
    );
  }),
];
