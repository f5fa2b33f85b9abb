import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Lab } from '../../src/core/shell/lab.web.ts';
import type { SentRequest } from '../../src/trips/older/request.ts';
import { flow, type Stage } from '../flow.ts';
import { answer, press } from '../gallery.ts';
import { bodies, loseAnswer, signIn } from '../visit.ts';

declare const lab: Lab;

const choose = async (page: Page, field: RegExp, choice: string) => {
  await press(page, field);
  const sheet = page.getByRole('dialog');
  await sheet
    .getByRole('button', { name: choice })
    .or(sheet.getByRole('radio', { name: choice }))
    .tap();
  await sheet.waitFor({ state: 'detached' });
};
const chooseDay = async (page: Page, field: RegExp, day: string) => {
  await press(page, field);
  const chosen = page.getByRole('radiogroup', { name: 'Ngày' }).getByRole('radio', { name: day, exact: true });
  await chosen.tap();
  await page.getByRole('radio', { name: day, exact: true, checked: true }).waitFor();
  await press(page, 'XONG');
};

/** Enters a trip from the 11th to the 12th. */
async function enter(page: Page) {
  await choose(page, /^Từ nơi công tác/, 'Hồ Chí Minh');
  await choose(page, /^Đến nơi công tác/, 'Đồng Nai');
  for (const [index, end] of ['Nơi đi', 'Nơi đến'].entries()) {
    await page.getByLabel(end, { exact: true }).fill('125 Lê Lợi, Quận 1, Thành phố Hồ Chí Minh');
    await page.getByRole('button', { name: 'Tìm kiếm' }).nth(index).tap();
    await page.getByRole('button', { name: `${end}: bản đồ` }).waitFor();
  }
  await chooseDay(page, /^Đến ngày/, '12');
  await chooseDay(page, /^Từ ngày/, '11');
  await choose(page, /^Số km của chuyến đi/, 'Từ 100km');
  await page.getByLabel('Số km thứ năm').fill('120');
}

/** The requested amounts for the hotel, meals and transport, and their sum. */
const amounts = (stage: Stage) => {
  const [sent] = JSON.parse(bodies(stage, 'workingschedule/upload').at(-1)?.Details ?? '[]') as SentRequest[];
  return sent && [sent.supportNight, sent.supportLunch, sent.supportKM, sent.totalSupport];
};

export default [
  flow(
    'the costs of a trip are requested only once although an answer is lost',
    async (stage) => {
      const { page, server, shot } = stage;
      const refused = async (text: string) => {
        await press(page, 'Tiếp tục');
        await page.getByRole('alertdialog').getByText(text).waitFor();
        await answer(page, 'Đóng');
      };
      await signIn(stage);
      // The screen also opens if its map fails to load.
      await page.route('**/LeafletMap-*.js', (route) => route.abort(), { times: 1 });
      await press(page, /^Đề xuất công tác phí/);
      await page.getByRole('tab', { name: '(1) Chờ duyệt' }).waitFor();
      await shot('history');
      server.fail('workingplan/bydate', 'offline', 1);
      await press(page, 'Đăng kí ngay');
      await answer(page, 'Đóng');
      await press(page, 'Thử lại');
      await refused('Vui lòng nhập địa chỉ đi ít nhất 10 ký tự');
      await enter(page);
      await press(page, 'Nơi đi: bản đồ');
      await shot('no-map');
      await press(page, 'Thử lại');
      await page.locator('.leaflet-container').waitFor();
      await press(page, 'Công tác phí');
      await refused('Chưa nhập chi phí di chuyển dự kiến');
      await page.getByLabel('Chi phí di chuyển dự kiến').last().fill('500000');
      await refused('Chưa chọn số lượng người/phòng');
      await choose(page, /^Số lượng người/, '1 người');
      await refused('Bạn chưa nhập km cho ngày: 20270312');
      await shot('missing');
      await page.getByLabel('Số km thứ sáu').fill('0');
      await press(page, 'Tiếp tục');
      await page.getByText('1,230,000 VNĐ').first().waitFor();
      await shot('costs');
      await press(page, 'Chi tiết công tác phí');
      equal(await page.getByLabel('Số km thứ năm').inputValue(), '120');
      await press(page, 'Tiếp tục');

      server.fail('workingschedule/upload', 'refuse', 1);
      await press(page, 'Gửi đề xuất');
      await answer(page, 'Đóng');
      await loseAnswer(page, 'workingschedule/upload');
      await press(page, 'Gửi đề xuất');
      await answer(page, 'Đóng');
      await press(page, 'Gửi đề xuất');
      await page.getByText(/Hệ thống đã có:\nTừ 11\/03\/27 - Đến 12\/03\/27 \(1,230,000 VNĐ\) - Chờ duyệt\n/).waitFor();
      await shot('asked');
      await answer(page, 'Đã có, không gửi lại');
      await page.getByRole('tab', { name: '(2) Chờ duyệt' }).waitFor();
      await shot('sent');
      equal(bodies(stage, 'workingschedule/upload').length, 2);
      deepEqual(amounts(stage), [430_000, 300_000, 500_000, 1_230_000]);
    },
    '2027-03-10 09:00',
  ),

  flow(
    'one edition pays a trip by its distance, and leaving asks before it drops the entries',
    async (stage) => {
      const { page, open, shot } = stage;
      await signIn({ ...stage, open: () => open('rosk') });
      await page.evaluate(() => lab.open('BussinessTrip'));
      await press(page, 'Đăng kí ngay');
      await enter(page);
      await page.getByLabel('Số km thứ sáu').fill('80');
      for (const way of ['Chi tiết công tác phí', 'Quay lại']) {
        await press(page, way);
        await answer(page, 'Nhập tiếp');
      }
      await press(page, 'Tiếp tục');
      await page.getByText('900,000 VNĐ').first().waitFor();
      await shot('costs');
      await press(page, 'Gửi đề xuất');
      await answer(page, 'Đóng');
      await page.getByRole('tab', { name: '(2) Chờ duyệt' }).waitFor();
      deepEqual(amounts(stage), [300_000, 200_000, 400_000, 900_000]);
      await press(page, 'Quay lại');
      await page.getByText('Đăng kí ngay').waitFor({ state: 'detached' });
    },
    '2027-03-10 09:00',
  ),
];
