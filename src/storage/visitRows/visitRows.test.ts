import { ToastError } from '@/core/overlay/toasts';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { products, stockHistory, stockout } from '../tables';
import { changeRows, noteRows, type SaveRule, saveValue } from './saveValue';
import { seedVisit, type VisitSeed } from './seedVisit';

jest.mock('@/core/overlay/toasts');

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
});

const rows = (order = 'productId') =>
  query(`SELECT workId, productId, quanity, displayComment, upload FROM stockout ORDER BY workId, ${order}`);
const row = (workId: number, productId: number, quanity: unknown, displayComment: unknown, upload: unknown) => ({
  workId,
  productId,
  quanity,
  displayComment,
  upload,
});

const seed: VisitSeed<typeof stockout> = {
  visit: { workId: 7 },
  item: ['productId'],
  columns: { productId: 'products.productId', quanity: 'stock', upload: '0' },
  from: 'products LEFT JOIN stockHistory AS last ON last.productId = products.productId AND shopId = ?1 WHERE report = ?2',
  values: [5, 1],
};

test('a visit gets the rows that it lacks, once, with the last history', async () => {
  await Insert(products, [
    { productId: 1, report: 1 },
    { productId: 2, report: 1 },
    { productId: 3, report: 0 },
  ]);
  // The history knows a product twice.
  await Insert(
    stockHistory,
    [5, 5, 6].map((shopId) => ({ shopId, productId: 1, stock: 4 })),
  );
  await Insert(stockout, [{ workId: 8, productId: 1 }, { workId: 7 }]);
  await Promise.all([seedVisit(stockout, seed), seedVisit(stockout, seed)]);
  const first = [row(7, 1, 4, null, 0), row(7, 2, null, null, 0), row(8, 1, null, null, null)];
  expect((await rows()).filter(({ productId }) => productId)).toEqual(first);

  await Insert(products, [{ productId: 4, report: 1 }]);
  expect(await seedVisit(stockout, { ...seed, once: true })).toEqual({ res: 0 });
  expect(await seedVisit(stockout, seed)).toEqual({ res: 1 });
});

const key = ['workId', 'productId'] as const;
const rule: SaveRule<typeof stockout> = { key, set: ['quanity'] };
const entry = { workId: 7, productId: 1, quanity: 2, displayComment: 'new', upload: 0, productName: 'no column' };

test.each<[string, object, Partial<typeof rule>, object]>([
  ['a new row has all columns', { productId: 9 }, {}, row(7, 9, 2, 'new', 0)],
  ['a row that is there takes the value only', {}, {}, row(7, 1, 2, 'old', 0)],
  ['the same value again leaves a sent row sent', { quanity: 1 }, {}, row(7, 1, 1, 'old', 1)],
  ['an empty value', { quanity: null }, {}, row(7, 1, null, 'old', 0)],
  ['an empty value as text', { quanity: null }, { nullText: 'changed' }, row(7, 1, 'null', 'old', 0)],
  ['that of a new row', { productId: 9, quanity: null }, { nullText: 'new' }, row(7, 9, 'null', 'new', 0)],
])('%s', async (_, change, more, expected) => {
  await Insert(stockout, [row(7, 1, 1, 'old', 1), row(8, 1, 1, 'old', 1)]);
  expect(await saveValue(stockout, { ...entry, ...change }, { ...rule, ...more })).toBe(true);
  const all = await rows();
  expect(all).toContainEqual(expected);
  expect(all).toContainEqual(row(8, 1, 1, 'old', 1));
});

test('a changed value makes a sent row unsent, a note does not, and the user is told of a failed write', async () => {
  await Insert(stockout, [row(7, 1, 1, 'old', 1), row(7, 2, 2, 'old', 1), row(7, 3, 1, 'old', 1)]);
  expect(await noteRows(stockout, { workId: 7 }, { displayComment: '12' })).toBe(true);
  const which = { workId: '7', productId: [1, 2], displayComment: 12 };
  expect(await changeRows(stockout, which, { quanity: 2 })).toBe(true);
  await changeRows(stockout, { workId: undefined }, { quanity: 5 });
  expect(await rows()).toEqual([row(7, 1, 2, '12', 0), row(7, 2, 2, '12', 1), row(7, 3, 1, '12', 1)]);
  await query('DROP TABLE stockout');
  expect(await saveValue(stockout, entry, rule)).toBe(false);
  expect(ToastError).toHaveBeenCalledWith('Lỗi dữ liệu trong máy');
});
