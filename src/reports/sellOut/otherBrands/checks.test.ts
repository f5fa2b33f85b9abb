import { firstStop } from '@/core/checks/checks';
import type { BrandSales } from '@/storage/sellOut/otherBrands';
import { checks } from './checks';

jest.mock('@/core/overlay/dialogs', () => ({ confirm: async () => true }));

type Numbers = [quantity: number | null, amount: number | null];
const where = '. Hãng: A - Ngành hàng : Tivi';

test.each<[string | undefined, ...Numbers[]]>([
  ['Vui lòng làm báo cáo'],
  [undefined, [0, null], [2, 10_000]],
  [`Vui lòng nhập giá đúng định dạng${where}`, [null, 20_000], [1, 12_500]],
  [`Bạn đã nhập tổng tiền nhưng chưa nhập số lượng${where}`, [0, 20_000], [null, 20_000]],
  [`Bạn đã nhập tổng tiền nhưng số lượng phải lớn hơn 0${where}`, [0, 20_000]],
])('%s', async (text, ...numbers) => {
  const rows = numbers.map(([quantity, amount]) => ({ quantity, amount, competitorName: 'A', categoryName: 'Tivi' }));
  expect((await firstStop(checks, { rows: rows as BrandSales[] }))?.text).toBe(text);
});
