import { firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import { getListUpload_MarketPrice, type MarketPriceItem } from '@/storage/prices/marketPrices';
import { priceFields } from './amounts';
import { checksOfOthers, checksOfSome } from './checks';
import { showProgress } from './ProgressSheet';

jest.mock('@/core/overlay/dialogs');
jest.mock('./ProgressSheet');
jest.mock('@/storage/prices/marketPrices', () => ({
  ...jest.requireActual('@/storage/prices/marketPrices'),
  getListUpload_MarketPrice: jest.fn(),
}));
jest.mocked(confirm).mockResolvedValue(true);

const notEntered = 'Bạn chưa nhập giá của đối thủ. Vui lòng nhập giá của đối thủ trước khi gửi báo cáo.';

test.each<[Partial<MarketPriceItem>, string | undefined]>([
  [{}, notEntered],
  [{ netValue: 12_000 }, undefined],
  [{ priceValue: 12_000 }, undefined],
])('prices of 0 are complete, but other brands need one above 0: %j', async (prices, text) => {
  const zero = { competitorId: 9, priceValue: 0, netValue: 0, fsmValue: 0 };
  const items = [zero, { ...zero, ...prices }] as MarketPriceItem[];
  const brands = [{ competitorId: 9, competitorName: 'B', isSelect: 0 as const }];
  const stop = await firstStop(checksOfOthers, { brands, items, unfinished: [], fields: priceFields, visit: {} });
  expect(stop?.text).toBe(text);
});

test('incomplete prices can be sent if the other report has a price of the own brand', async () => {
  jest.mocked(showProgress).mockImplementation(async ({ maySend }) => maySend?.());
  jest
    .mocked(getListUpload_MarketPrice)
    .mockResolvedValue([{ productId: 1, priceValue: 0, netValue: 12_000, fsmValue: 0 }]);
  const facts = { brands: [], items: [], unfinished: [], fields: priceFields, visit: {} };
  expect(await firstStop(checksOfSome, facts)).toBeUndefined();
});
