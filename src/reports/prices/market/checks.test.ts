import { firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import type { MarketPriceItem } from '@/storage/prices/marketPrices';
import { priceFields } from './amounts';
import { checksOfOthers } from './checks';

jest.mock('@/core/overlay/dialogs');
jest.mocked(confirm).mockResolvedValue(true);

test.each<[string | undefined, netValue: number]>([
  ['Bạn chưa nhập giá của đối thủ. Vui lòng nhập giá của đối thủ trước khi gửi báo cáo.', 0],
  [undefined, 12_000],
])('complete prices of other brands, told: %s', async (text, netValue) => {
  const items = [0, netValue].map((value) => ({ competitorId: 9, priceValue: 0, netValue: value }) as MarketPriceItem);
  const brands = [{ competitorId: 9, competitorName: 'B', isSelect: 0 as const }];
  const stop = await firstStop(checksOfOthers(false), { brands, items, unfinished: [], fields: priceFields });
  expect(stop?.text).toBe(text);
});
