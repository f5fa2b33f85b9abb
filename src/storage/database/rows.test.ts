/*
 * Tests the functions that write rows by key, as a replacement of a table, or as a mark after
 * sending. Each test starts with empty tables, starts writes that may overlap or fail, and then
 * reads back which rows remain and what they hold.
 */
import { keyValue } from '@/platform/keyValue';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { marketPriceResult, type Row, stockHistory, stockout } from '../tables';
import { Insert, markSent, query, replaceTable, seedMissing, UpGradeDB, upsert } from '.';

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
});

const stock = () => query('SELECT workId, productId, quanity, upload FROM stockout ORDER BY productId');
const row = (productId: number | null, quanity: number | null, upload: number | null = null) => ({
  workId: 1,
  productId,
  quanity,
  upload,
});

test('fast keystrokes make one row, which holds the last of them', async () => {
  // Makes reads of `keyValue` take a random time, so that writes keep their order only if `Store`
  // makes each call wait for the one before.
  const late = jest.spyOn(keyValue, 'get').mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, Math.random() * 3));
    return null;
  });
  const typed = Array.from({ length: 40 }, (_, quanity) => quanity);
  const results = typed.map((quanity) => upsert(stockout, { workId: 1, productId: 5 }, { quanity }));
  // The key is matched with IS, so the second write finds the row whose product is null. With `=`
  // it would add another row.
  results.push(upsert(stockout, { workId: 1, productId: null }, { quanity: 7 }));
  results.push(upsert(stockout, { workId: 1, productId: null }, { quanity: 8 }));
  // Every call counts one row: the first for a key updates none and inserts one, and later ones
  // update one and insert none.
  expect(new Set((await Promise.all(results)).map(({ res }) => res))).toEqual(new Set([1]));
  late.mockRestore();
  expect(await stock()).toEqual([row(null, 8), row(5, 39)]);
});

test('seeding adds only what is missing', async () => {
  await Insert(stockout, [row(2, 9, 1), row(null, 4)]);
  const seeds = [1, 2, 3].map((productId) => row(productId, 0));
  // Product 2 and the null product exist already, so the first call adds products 1 and 3. The
  // second call finds all four.
  const twice = [1, 2].map(() => seedMissing(stockout, [...seeds, row(null, 0)], ['workId', 'productId']));
  expect(await Promise.all(twice)).toEqual([{ res: 2 }, { res: 0 }]);
  expect(await stock()).toEqual([row(null, 4), row(1, 0), row(2, 9, 1), row(3, 0)]);
});

test('only rows that were sent and have not changed since count as sent', async () => {
  await Insert(stockout, [row(1, 5, 0), row(2, 6), row(3, 7, 0)]);
  const sent = await query<Row<typeof stockout>>('SELECT * FROM stockout WHERE productId < 3');
  // Product 2 was read with the quantity 6 and now has 60, so it no longer equals its sent copy
  // and stays unmarked. Product 3 was not among the sent rows.
  await upsert(stockout, { workId: 1, productId: 2 }, { quanity: 60 });
  expect(await markSent(stockout, 'upload', sent)).toEqual({ res: 1 });
  expect(await stock()).toEqual([row(1, 5, 1), row(2, 60), row(3, 7, 0)]);
  expect(await markSent(stockout, 'upload', [])).toEqual({ res: 0 });
});

test('a replacement that fails leaves the old rows', async () => {
  const prices = () => query('SELECT id FROM marketPriceResult');
  expect(await replaceTable(marketPriceResult, [{ id: 1 }, { id: 2 }])).toEqual({ res: 2 });
  // The ids run from 0 to 2998, and the last record repeats 0. The failure therefore comes at the
  // very end, and the deletion must still be undone.
  const many = Array.from({ length: 3000 }, (_, id) => ({ id: id % 2999 }));
  expect((await replaceTable(marketPriceResult, many)).err).toBeInstanceOf(Error);
  expect(await prices()).toEqual([{ id: 1 }, { id: 2 }]);
  // An empty list still deletes the old rows; the result counts only inserted ones.
  expect(await replaceTable(marketPriceResult, [])).toEqual({ res: 0 });
  expect(await prices()).toEqual([]);
});

test('a replacement can be limited to the rows of one store', async () => {
  await replaceTable(stockHistory, [
    { shopId: 1, stock: 1 },
    { shopId: 2, stock: 2 },
  ]);
  await replaceTable(stockHistory, [{ shopId: 1, stock: 9 }], { shopId: 1 });
  expect(await query('SELECT stock FROM stockHistory ORDER BY shopId')).toEqual([{ stock: 9 }, { stock: 2 }]);
});

test('unknown columns are refused before anything is written', async () => {
  // Column names become part of the SQL, so `columnsOf` throws while the statements are being
  // built, before the database receives one.
  const odd = { 'quanity = 1 --': 1 } as object;
  for (const write of [
    upsert(stockout, { workId: 1 }, odd),
    upsert(stockout, odd, { quanity: 1 }),
    replaceTable(stockout, [], odd),
    markSent(stockout, 'upload = 1 --' as 'upload', [row(1, 1)]),
  ]) {
    expect((await write).err?.message).toContain('stockout has no column');
  }
});
