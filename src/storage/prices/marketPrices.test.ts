/*
 * Checks the market prices of a visit, from loading the history through editing to sending,
 * against a fake SQLite and a replaced fetch. Every test starts with the same four products and
 * one open task, and adds the other rows it needs. What the mock reply returns becomes the body of
 * the server's answer, so a test steers acceptance and refusal with it and reads the sent body
 * from its calls.
 */
import { _competitorId } from '@/editions/config';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { historyMarketPrice, marketPriceResult, products, taskList } from '../tables';
import { typeFast } from '../visitRows/typeFast';
import * as earlier from './earlier';
import * as prices from './marketPrices';
import { uploadMarketPrice } from './uploadMarketPrice';

const visit = { workId: 7, shopId: 5, workDate: 20270101, reportId: 12 };
const own = _competitorId;
const product = (productId: number, type: number, more?: object) => ({
  productId,
  type,
  division: `B${type}`,
  categoryId: 1,
  subCatId: 1,
  productName: `Tivi ${productId}`,
  productCode: `P${productId}`,
  report: 1,
  ...more,
});
const past = { shopId: 5, workDate: 20270101, productId: 1, priceValue: 9000, netValue: 8000 };

const reply = jest.fn();

// The erase has to come before UpGradeDB, which prepares the tables for the inserts. The reset
// drops replies that an earlier test queued but did not use.
beforeEach(async () => {
  reply.mockReset();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  await Insert(products, [
    product(1, own),
    product(2, own, { productName: null }),
    product(3, 900),
    product(4, 900, { productCode: 'OOS' }),
  ]);
  await Insert(taskList, [{ shopId: 5, reportId: 12, taskDone: 0 }]);
  globalThis.fetch = async (_, options) => new Response(JSON.stringify(await reply(options)));
});

const amounts = (rows: prices.MarketPriceItem[]) =>
  rows.map(({ productId, priceValue, netValue, fsmValue }) => [productId, priceValue, netValue, fsmValue]);

// The history of store 6 must not reach store 5: product 3 ends at 0, not at 9000.
test('a visit starts from the prices of its store and day, each product once', async () => {
  await Insert(historyMarketPrice, [past, past, { ...past, shopId: 6, productId: 3 }]);
  expect(amounts(await prices.getListMarketPrice(visit, own))).toEqual([
    [1, 9000, 8000, 0],
    [2, null, null, null],
  ]);
  // The other report adds what is lacking, and leaves the rest.
  expect(amounts(await prices.getListPriceCompetitor(visit))).toEqual([
    [3, 0, 0, 0],
    [4, null, null, null],
  ]);
  expect(await query('SELECT * FROM marketPriceResult')).toHaveLength(3);
});

// Both equal rows are kept by the load, so it is the listing that shows each product once. The
// second answer is no list, and the table must end up empty.
test('if the history of a store can not be loaded, that of the previous store is deleted', async () => {
  reply.mockResolvedValueOnce([past, past]).mockResolvedValueOnce({ messager: 'Lỗi' });
  await prices.getHistoryMarketPrice(5);
  expect(await query('SELECT * FROM historyMarketPrice')).toHaveLength(2);
  await prices.getHistoryMarketPrice(6);
  expect(await query('SELECT * FROM historyMarketPrice')).toEqual([]);
});

test('rows with a missing or wrong amount prevent a send', async () => {
  // The index becomes the productId: product 0 has the price 0, product 4 has null.
  const values = [0, 2000, 500, 1500, null];
  await Insert(
    marketPriceResult,
    values.map((priceValue, productId) => ({ workId: 7, productId, priceValue, isUploaded: 0 })),
  );
  const ids = async (flags?: object) =>
    (await prices.getListUpload_MarketPrice(visit, flags)).map(({ productId }) => productId);
  // With the price asked for, 500, 1500 and null are returned, 0 and 2000 are not. Without flags,
  // each price that is not null is returned, even 0.
  expect(await ids({ priceValue: '1' })).toEqual([2, 3, 4]);
  expect(await ids()).toEqual([0, 1, 2, 3]);
  // The 1 is the id of the first row, that of product 0, not a productId. The row now has an
  // fsmValue that was not asked for, so product 0 joins the list.
  await prices.updateItemPrice(1, { fsmValue: 0 });
  expect(await ids({ priceValue: 1 })).toEqual([0, 2, 3, 4]);
});

test('the last keystroke stays', async () => {
  await Insert(marketPriceResult, [{ workId: 7, productId: 1 }]);
  const type = (netValue: number) => prices.updateItemPrice(1, { netValue });
  expect(await typeFast(['price', type, 'marketPriceResult.netValue'])).toEqual(['19']);
});

test('a send takes all prices of the visit, also those that the other report has sent', async () => {
  const told = jest.fn();
  await uploadMarketPrice(visit, told);
  expect(reply).not.toHaveBeenCalled();

  await prices.getListMarketPrice(visit);
  // The tables are joined without a condition, and DISTINCT leaves a single row only if all prices
  // share one mark.
  const marks = () => query('SELECT DISTINCT isUploaded, taskDone FROM marketPriceResult, taskList');
  reply.mockResolvedValueOnce({ statusId: 400, messager: 'Sai' });
  await uploadMarketPrice(visit, told);
  expect(told).toHaveBeenLastCalledWith('Sai', false);
  expect(await marks()).toEqual([{ isUploaded: 0, taskDone: 0 }]);

  // Report 13 sends both rows again although report 12 has marked them. taskList has no row for
  // 13, so the finished task comes from the first round.
  for (const reportId of [12, 13]) {
    reply.mockResolvedValueOnce({ statusId: 200, messager: 'Đã gửi' });
    await uploadMarketPrice({ ...visit, reportId }, told);
    expect(told).toHaveBeenLastCalledWith('Đã gửi', true);
    const { jsonData, jsonPhoto } = JSON.parse(reply.mock.lastCall[0].body);
    expect([JSON.parse(jsonData).length, jsonPhoto]).toEqual([2, '[]']);
  }
  expect(await marks()).toEqual([{ isUploaded: 1, taskDone: 1 }]);
});

test('products with a missing price are named', async () => {
  const row = (productId: number, priceValue: number | null, netValue: number | null, fsmValue: number | null) => {
    return { workId: 7, productId, priceValue, netValue, fsmValue };
  };
  // Product 1 lacks the listed price and product 3 both prices, so 3 is named twice. Product 4 has
  // both, and its empty fsmValue is not asked for.
  await Insert(marketPriceResult, [row(1, 0, 9000, null), row(3, null, null, 1000), row(4, 9000, 9000, null)]);
  expect(await earlier.checkDataUpload(7)).toBe(
    [
      'Vui lòng nhập tiền (lớn hơn 1000đ): ',
      `Giá niêm yết sản phẩm : Tivi 1\nHãng : B${own}`,
      'Giá niêm yết sản phẩm : Tivi 3\nHãng : B900',
      'Giá NET sản phẩm : Tivi 3\nHãng : B900\n',
    ].join('\n'),
  );
  expect(await earlier.checkDataUpload(8)).toBe('');
});
