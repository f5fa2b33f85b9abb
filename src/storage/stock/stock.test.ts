/*
 * Checks the stock counts of a visit from the first opening of the list to the upload. Each test
 * starts with an empty fake database, seven products, the last stock of two stores and one open
 * task. Rows are made from that history, changed or cleared through `entries` and `earlier`, then
 * sent by `uploadStockoutData` to a `fetch` whose reply comes from `answer`. Several tests start
 * two operations at once or change a row during a send, because what the user typed has to survive
 * both.
 */
import { today } from '@/core/format/dates';
import { ToastError } from '@/core/overlay/toasts';
import { _competitorId } from '@/editions/config';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { products, stockHistory, stockout, taskList } from '../tables';
import { typeFast } from '../visitRows/typeFast';
import * as earlier from './earlier';
import * as entries from './entries';
import * as lists from './products';
import { uploadStockoutData } from './uploadStockoutData';

jest.mock('@/core/overlay/toasts');

const visit = { workId: 7, shopId: 5, workDate: 20270101, reportId: 12 };
const own = _competitorId;
const product = (productId: number, type: number, categoryId: number, more?: object) => ({
  productId,
  type,
  categoryId,
  categoryName: `C${categoryId}`,
  subCatId: 9 - productId,
  division: type === own ? 'Own' : 'Other',
  productName: `Tivi ${productId}`,
  productCode: `P${productId}`,
  report: 1,
  ...more,
});

const answer = jest.fn();
let sent: { Details: string }[];

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  // Products 5, 6 and 7 are the exceptions: one has no name, one has the code 'OOS' and one has
  // `report` 0. Product 4 belongs to another brand but shares category 1.
  await Insert(products, [
    product(1, own, 1),
    product(2, own, 1),
    product(3, own, 2, { marketName: 'M' }),
    product(4, 900, 1),
    product(5, own, 1, { productName: null }),
    product(6, own, 1, { productCode: 'OOS' }),
    product(7, own, 3, { report: 0 }),
  ]);
  // The stock of 8 belongs to store 6, so in store 5 product 2 must start empty.
  await Insert(stockHistory, [
    { shopId: 5, productId: 1, stock: 4, haveBusiness: 1 },
    { shopId: 5, productId: 4, stock: 0, haveBusiness: 0 },
    { shopId: 6, productId: 2, stock: 8 },
  ]);
  await Insert(taskList, [{ shopId: 5, reportId: 12, taskDone: 0 }]);
  sent = [];
  // `clearAllMocks` keeps implementations, so `mockReset` is needed to drop the one that a
  // previous test gave to `answer`.
  answer.mockReset().mockResolvedValue({ statusId: 200, messeger: 'Đã gửi' });
  globalThis.fetch = async (_, options) => {
    // The body is recorded before `answer` runs, so a change made inside `answer` comes too late
    // for this send.
    sent.push(JSON.parse(String(options?.body)));
    return new Response(JSON.stringify(await answer()));
  };
});

const ids = (rows: { productId: number | null }[]) => rows.map(({ productId }) => productId);
/**
 * Maps product to count for one visit. `Object.values` yields pairs in the order of the selected
 * columns, so `productId` must stay first.
 */
const counts = async (workId = 7) =>
  Object.fromEntries(
    (await query('SELECT productId, quanity FROM stockout WHERE workId = ?', [workId])).map((row) =>
      Object.values(row),
    ),
  );
/**
 * Looks at the rows of all visits, so a mark on the wrong visit would show up as well.
 */
const markedRows = async () => ids(await query('SELECT productId FROM stockout WHERE upload = 1'));

test('a visit starts from the last stock of its store, and keeps what was entered', async () => {
  // The list is opened twice at once, and the second result must be complete and without
  // duplicates.
  const [, first] = await Promise.all([entries.getStockProduct(visit), entries.getStockProduct(visit)]);
  expect(first).toMatchObject([
    { productId: 2, quanity: null, haveBusiness: null },
    { productId: 1, quanity: 4, haveBusiness: 1, upload: 0, divisionId: own, categoryName: 'C1', division: 'Own' },
    { productId: 3 },
  ]);
  // An emptied count must stay empty and not fall back to the 4 of the history.
  await entries.updateStockItem({ productId: 1, quanity: null, haveBusiness: 0 }, visit);
  // Unlike the out-of-stock lines, this list picks up a product that arrives later; category 0
  // puts it first.
  await Insert(products, [product(8, own, 0)]);
  expect(await entries.getStockProduct(visit)).toMatchObject([
    { productId: 8, quanity: null },
    { productId: 2 },
    { productId: 1, quanity: null, haveBusiness: 0 },
    { productId: 3 },
  ]);
  // Without a second argument the list holds the own brand; 900 selects the other one. Its last
  // stock of 0 is kept as 0, not as empty.
  expect(await entries.getStockProduct(visit, 900)).toMatchObject([{ productId: 4, quanity: 0 }]);
});

test('counts are cleared by category or all together, and the last stock does not return by itself', async () => {
  const other = { workId: 8, shopId: 5 };
  // Both visits are in store 5 and start with the same counts, so clearing visit 7 can be checked
  // against visit 8.
  for (const one of [visit, other]) await entries.getStockProduct(one);
  await entries.updateStockItem({ productId: 3, quanity: 7, haveBusiness: 1 }, visit);
  await entries.clearStockByCategory(visit, { categoryId: 1, competitorId: own });
  // Product 4 is in category 1 too, but of brand 900, so its 0 stays. Product 3 is in category 2
  // and keeps 7.
  expect(await counts()).toMatchObject({ 1: null, 3: 7, 4: 0 });
  await earlier.updateStockByHistory(visit);
  // Going back to the history overwrites what was entered: product 1 gets its 4 again, while the 7
  // of product 3 becomes null because the store has no last stock for it.
  expect(await counts()).toMatchObject({ 1: 4, 2: null, 3: null, 4: 0 });
  await entries.clearAllDataStock(visit);
  // Opening the list again after clearing must not refill it; the rows still exist, just without
  // counts.
  await entries.getStockProduct(visit);
  expect(await entries.getStockUpload(7)).toEqual([]);
  expect(ids(await entries.getStockUpload(8))).toEqual([1, 4]);
});

test('the last stock is only filled in for products without a row, and returns after the rows are deleted', async () => {
  // Product 99 is not in the product table, so its history must not create a row.
  await Insert(stockHistory, [{ shopId: 5, productId: 99, stock: 3 }]);
  // The typed 9 has to win over the last stock of 4, although both writes start together.
  await Promise.all([entries.insertStockout({ workId: 7, productId: 1, quanity: 9 }), entries.insertHistory(visit)]);
  expect(await counts()).toEqual({ 1: 9, 4: 0 });
  // With the rows gone, the history applies again and product 1 returns to 4.
  await entries.deleteAllStockResult(7);
  await entries.insertHistory(visit);
  expect(await counts()).toEqual({ 1: 4, 4: 0 });
});

test('a count of 0 and an emptied field count as entered', async () => {
  // The text 'null' means not entered, so product 2 is left out, whereas '' for product 3 is an
  // emptied field and counts. Product 1 counts through `haveBusiness` 0 alone.
  await Insert(stockout, [
    { workId: 7, productId: 4, quanity: 0, division: 'Market' },
    { workId: 7, productId: 1, haveBusiness: 0 },
    { workId: 7, productId: 2, quanity: 'null' },
    { workId: 7, productId: 3, quanity: '' },
    { workId: 7, productId: 99, quanity: 2 },
    { workId: 8, productId: 3, quanity: 2 },
  ]);
  // The division comes from the product, so 'Market' gives way to 'Other'. A row whose product is
  // unknown is still listed, with a null name.
  expect(await entries.getStockoutResult(visit)).toMatchObject([
    { productId: 4, productName: 'Tivi 4', division: 'Other' },
    { productId: 1, productName: 'Tivi 1', division: 'Own' },
    { productId: 3, quanity: '' },
    { productId: 99, productName: null },
  ]);
  expect(ids(await entries.getStockUpload(7))).toEqual([4, 1, 3, 99]);
  // Reading a row by its product does not filter on what was entered.
  expect(ids(await earlier.getStockRes(7, 2))).toEqual([2]);
});

const change = (quanity: number) => entries.updateStockItem({ productId: 1, quanity, haveBusiness: 1 }, visit);
// `insertStockout` starts without a row and has to create it, while `updateStockItem` gets one
// beforehand.
test.each([
  ['insertStockout', [], (quanity: number) => entries.insertStockout({ workId: 7, productId: 1, quanity })],
  ['updateStockItem', [{ workId: 7, productId: 1 }], change],
])('%s keeps the last of fast keystrokes', async (name, present, type) => {
  await Insert(stockout, present);
  expect(await typeFast([name, type, 'stockout.quanity'])).toEqual(['19']);
});

test('a count changes nothing else of its row', async () => {
  await entries.insertStockout({ workId: 7, productId: 1, quanity: 1, displayComment: 'cũ' });
  // The second call meets an existing row: it changes the count to 2, and its empty comment does
  // not replace 'cũ'.
  await entries.insertStockout({ workId: 7, productId: 1, quanity: 2, displayComment: '' });
  expect(await earlier.getStockRes(7, 1)).toMatchObject([{ quanity: 2, displayComment: 'cũ', upload: 0 }]);
  // The note goes the other way: it replaces the comment and leaves the count at 2.
  expect(await entries.updateStockNote('hết hàng', visit)).toBe(true);
  expect(await earlier.getStockRes(7, 1)).toMatchObject([{ quanity: 2, displayComment: 'hết hàng' }]);
});

test('the lists of brands, categories and products', async () => {
  expect(ids(await lists.getAllProductStock())).toEqual([2, 1, 3, 4]);
  // Category 1 appears once per brand. Category 3 is absent because its one product has `report`
  // 0.
  expect(await earlier.getAllCategoryByProduct()).toEqual([
    { categoryId: 1, categoryName: 'C1', competitorId: own, competitorName: 'Own' },
    { categoryId: 2, categoryName: 'C2', competitorId: own, competitorName: 'Own' },
    { categoryId: 1, categoryName: 'C1', competitorId: 900, competitorName: 'Other' },
  ]);
  expect((await earlier.getlistTabByCategory(own)).map(({ categoryId }) => categoryId)).toEqual([1, 2]);
  expect(await earlier.getCompetitorByProduct()).toEqual([
    { id: own, name: 'Own', itemName: 'Own' },
    { id: 900, name: 'Other', itemName: 'Other' },
  ]);
  // This list does include product 7, whose `report` is 0, but not product 4 of the other brand.
  // The dashed text selects all markets.
  expect(ids(await earlier.GetListInvetoryReport('-- Tất cả --', ''))).toEqual([2, 1, 3, 7]);
  // 'M' is matched with `marketName`, and 'p3' finds the code P3 regardless of case.
  expect(ids(await earlier.GetListInvetoryReport('M', 'p3'))).toEqual([3]);
});

test('an accepted send marks its rows as sent, except one that was changed meanwhile', async () => {
  await Insert(stockout, [
    { workId: 7, productId: 1, quanity: 4, displayComment: 'đủ' },
    { workId: 7, productId: 2, quanity: 1 },
    { workId: 7, productId: 3 },
  ]);
  // Simulates a user who types while the request is under way: 1 has been sent for product 2, and
  // the row now says 9.
  answer.mockImplementation(async () => {
    await entries.insertStockout({ workId: 7, productId: 2, quanity: 9 });
    return { statusId: 200, messeger: 'Đã gửi' };
  });
  const callback = jest.fn();
  await uploadStockoutData(await entries.getStockUpload(7), { ...visit, workDate: 20261231 }, callback);
  // The visit is dated 20261231, yet the body carries today's date, as text.
  expect(sent).toEqual([{ WorkDate: String(today()), ShopId: 5, Details: expect.any(String) }]);
  // Names change on the way out: `quanity` becomes `quantity` and `displayComment` becomes
  // `noteStock`. Product 3 has nothing entered and is not sent.
  expect(JSON.parse(sent[0]?.Details ?? '')).toEqual([
    { productId: 1, quantity: 4, noteStock: 'đủ' },
    { productId: 2, quantity: 1, noteStock: null },
  ]);
  // Product 2 stays unmarked, so its 9 can still be sent later.
  expect(await markedRows()).toEqual([1]);
  expect(await query('SELECT taskDone FROM taskList')).toEqual([{ taskDone: 1 }]);
  expect(callback).toHaveBeenCalledWith({ statusId: 200, messeger: 'Đã gửi' });
  expect(ToastError).not.toHaveBeenCalled();
});

// A rejected request never yields a server reply, so the 404 and its text are made on the device
// and take the same path as a refusal.
test.each([
  ['a refusal', async () => ({ statusId: 500, messeger: 'Quá hạn' }), { statusId: 500, messeger: 'Quá hạn' }],
  [
    'no network',
    () => Promise.reject(new Error('offline')),
    { statusId: 404, messeger: 'Lỗi kết nối dữ liệu với hệ thống' },
  ],
])('%s is shown as an error, is passed to the callback and marks nothing as sent', async (_, answered, reply) => {
  await entries.insertStockout({ workId: 7, productId: 1, quanity: 1 });
  answer.mockImplementation(answered);
  const callback = jest.fn();
  await uploadStockoutData(await entries.getStockUpload(7), visit, callback);
  expect(callback.mock.calls).toEqual([[reply]]);
  expect(ToastError).toHaveBeenCalledWith(reply.messeger);
  expect(await markedRows()).toEqual([]);
  // The task must stay open as well, since nothing was accepted.
  expect(await query('SELECT taskDone FROM taskList')).toEqual([{ taskDone: 0 }]);
});
