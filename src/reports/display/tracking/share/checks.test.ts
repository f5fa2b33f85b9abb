import { refusalOf } from '@/components/number/rules';
import { firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import type { ItemOfVisit } from '@/storage/tracking/items';
import { checksOf, formOf, rulesOf, type ShareSettings } from './checks';

jest.mock('@/core/overlay/dialogs');
jest.mocked(confirm).mockResolvedValue(true);

const row = (trackingId: number, display: number | null, price: number | null = null, more = {}) =>
  ({ trackingId, display, price, category_viVN: 'Tivi', competitorId: 1, categoryId: 1, ...more }) as ItemOfVisit;
const named = { title1: 'Trưng bày', title2: 'Bán ra' };

test.each<[string, ShareSettings, ItemOfVisit[], string | undefined, form: number | undefined]>([
  ['all is entered, 0 too', {}, [row(1, 0), row(4, 2, 15_000)], undefined, undefined],
  [
    'nothing',
    {},
    [row(1, null), row(4, null)],
    'Bạn chưa làm cả 2 báo cáo Display Share và báo cáo Instore Share',
    undefined,
  ],
  [
    'a price alone, before what is missing elsewhere',
    {},
    [row(1, null), row(4, null, 15_000)],
    'Báo cáo Instore share loại : Tivi bạn nhập giá nhưng không nhập số lượng!',
    1,
  ],
  [
    'the first form',
    named,
    [row(1, null), row(1, 2), row(4, 2)],
    'Bạn chưa hoàn thành báo cáo Trưng bày, vui lòng nhập tất cả thông tin!',
    0,
  ],
  [
    'the second form',
    named,
    [row(1, 2), row(4, 2), row(4, null)],
    'Bạn chưa hoàn thành báo cáo Bán ra, vui lòng nhập tất cả thông tin!',
    1,
  ],
])('before the shares are sent: %s', async (_, more, rows, text, form) => {
  const settings = { DisplayShare: '1', InstoreShare: '4', ...more };
  const stop = await firstStop(checksOf(settings), { rows, photos: [] });
  expect([stop?.text, stop?.at && formOf(settings)(stop.at)]).toEqual([text, form]);
});

test('a group with a total needs round prices, and the total at least the sum of its parts', () => {
  const total = row(4, null, null, { refName: 'TOTAL' });
  const parts = [row(4, 2), row(4, 3)];
  const other = row(4, 9, null, { competitorId: 2 });
  const rows = [...parts, total, other];
  const texts = (one: ItemOfVisit, field: 'display' | 'price', ...values: number[]) => {
    const rule = { display: undefined, ...rulesOf(one, rows) }[field];
    return values.map((value) => rule && refusalOf(value, rule)?.text);
  };
  expect(texts(other, 'price', 9000)).toEqual([undefined]);
  expect(texts(parts[0] as ItemOfVisit, 'price', 9000, 15_500, 15_000)).toEqual([
    'Nhập giá không được nhỏ 10.000',
    'Nhập giá không được lẻ!',
    undefined,
  ]);
  expect(texts(total, 'display', 4, 5)).toEqual(['Tổng số lượng không thể nhỏ hơn số lượng thành phần', undefined]);
});
