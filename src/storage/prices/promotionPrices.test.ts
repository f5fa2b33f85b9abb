/*
 * Runs the promotion price functions against a fake database that is erased and rebuilt before
 * each test. Three products cover the cases: a normal one and a pseudo-product of the own brand,
 * and one of another brand. Reading the list is also what creates a visit's rows, so each test
 * calls getListPromotion before it changes or counts anything.
 */
import { _competitorId } from '@/editions/config';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '../database';
import { products } from '../tables';
import * as prices from './promotionPrices';

const visit = { workId: 7, shopId: 5, workDate: 20270101 };
const own = _competitorId;
const product = (productId: number, type: number, more?: object) => ({
  productId,
  type,
  categoryId: 1,
  productName: `Tivi ${productId}`,
  productCode: `P${productId}`,
  ...more,
});

beforeEach(async () => {
  eraseDatabases();
  await UpGradeDB();
  await Insert(products, [product(1, own), product(2, own, { productCode: 'OOS' }), product(3, 900)]);
});

const ids = (rows: { productId: number | null }[]) => rows.map(({ productId }) => productId);

test('a visit has each product once: of the own brand, or of all', async () => {
  expect(ids(await prices.getListPromotion(visit))).toEqual([1]);
  expect(ids(await prices.getListPromotion(visit))).toEqual([1]);
  expect(ids(await prices.getListPromotion(visit, 1))).toEqual([1, 3]);
  // Product 2 got its row in the first call, but its code OOS keeps it out of the lists. The raw
  // rows still include it.
  expect(ids(await prices.getPromotionResult(visit))).toEqual([1, 2, 3]);
});

test('an invalid price is marked, and a category is cleared only for its brand', async () => {
  const rows = await prices.getListPromotion(visit, 1);
  // 10500 leaves 500 when divided by 1000, so it is marked. 10000 leaves 0 and is above 9999, so
  // it is not.
  for (const { Id } of rows) await prices.updateItemPricePromotion({ Id, retailPrice: 10_500, discountPrice: 10_000 });
  const found = await prices.getListPromotion(visit, 1);
  expect(found.map(({ retailError, discountError }) => [retailError, discountError])).toEqual([
    [1, 0],
    [1, 0],
  ]);
  await prices.clearPromotionPriceByCat(visit, { categoryId: 1, divisionId: 900 });
  const left = await prices.getPromotionResult(visit);
  expect(left.map(({ productId, retailPrice }) => [productId, retailPrice])).toEqual([
    [1, 10_500],
    [2, null],
    [3, null],
  ]);
});
