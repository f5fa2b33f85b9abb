import { deepEqual } from 'node:assert/strict';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import { flow } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { bodies, openReport, signIn, until } from '../visit.ts';

declare const lab: Lab;

export default [
  flow('what other brands sold goes with its quantities, and is closed then', async (stage) => {
    const { page, shot } = stage;
    await signIn(stage);
    await openReport(page, 213);
    const [count, amount] = ['Số lượng', 'Tổng tiền'].map((name) => page.getByLabel(`${name} Jotha`, { exact: true }));
    await amount?.fill('12500');
    await page.keyboard.press('Enter');
    await page.getByText('nhập số tiền không được lẻ!!').waitFor();
    await shot('refused');
    await amount?.fill('25000000');
    await press(page, 'Gửi');
    await page.getByText('Bạn đã nhập tổng tiền nhưng chưa nhập số lượng. Hãng: Jotha - Ngành hàng : Tivi').waitFor();
    await count?.fill('3');
    await press(page, 'Gửi');
    await answer(page, 'Ok');
    await page.getByText('Đã gửi báo cáo').waitFor();
    await page.waitForFunction(() => document.querySelectorAll('input[readonly], input[disabled]').length > 2);
    await shot('closed');
    const rows = bodies(stage, 'upload/uploadraw').map(({ jsonData }) => JSON.parse(jsonData ?? ''));
    deepEqual(
      rows.flat().map(({ competitorName, quantity, amount }) => [competitorName, quantity, amount]),
      [['Jotha', 3, 25_000_000]],
    );
  }),

  flow('an online sale remembers its customer, and the one after a correction is new', async (stage) => {
    const { page, server, shot } = stage;
    const details = () =>
      bodies(stage, 'sellouts/upload').map(({ Details, Photos }) => [
        JSON.parse(Details ?? '')[0],
        JSON.parse(Photos ?? '').length,
      ]);
    const input = (name: string) => page.getByRole('textbox', { name, exact: true });
    const open = (id?: number) =>
      page.evaluate(
        (id) =>
          lab.open('selloutlumoinput', { onLoad: () => {}, ItemSaved: id && { id, contactName: 'Trần Thị Bình' } }),
        id,
      );
    await signIn(stage);
    await openReport(page, 213);
    await open();
    await press(page, /^Ngành hàng: /);
    for (const _ of ['category', 'segment', 'product']) {
      await press(page, /^1\) /);
      await page.waitForTimeout(500);
    }
    await press(page, 'Gửi');
    await page.getByText('Bạn chưa chọn hết thông tin mua hàng').waitFor();
    await press(page, 'Đã hỏi nhu cầu');
    await input('Tên khách hàng').fill('Nguyễn Văn An');
    await page.getByRole('switch').tap();
    await shot('entry');
    server.fail('sellouts/upload', 'offline', 1);
    await press(page, 'Gửi');
    await page.getByText('Lỗi kết nối api').waitFor();
    await press(page, 'Gửi');
    await page.getByText('Đã lưu số bán').waitFor();
    await press(page, 'Quay lại');

    await open();
    await page.waitForFunction(() => document.querySelector<HTMLInputElement>('input[value="Nguyễn Văn An"]'));
    await press(page, 'Quay lại');
    await open(1);
    await press(page, /^Sản phẩm: /);
    await press(page, /^1\) /);
    await press(page, 'Đã cho xem sản phẩm');
    await page.getByRole('switch').tap();
    for (const times of [2, 3]) {
      await press(page, 'Gửi');
      await until(() => details().length === times);
      await page.waitForTimeout(500);
    }
    deepEqual(
      details().map(([{ Id, Quantity, CustName }, answers]) => [Id, Quantity, CustName, answers]),
      [
        [0, 1, 'Nguyễn Văn An', 1],
        [1, 1, 'Trần Thị Bình', 1],
        [0, 1, 'Trần Thị Bình', 1],
      ],
    );
  }),
];
