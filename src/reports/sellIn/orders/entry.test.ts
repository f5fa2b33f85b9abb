import { firstStop } from '@/core/checks/checks';
import { _competitorId } from '@/editions/config';
import { choiceOf, chosen, type Level, type Lists, levelAfter } from './cascade';
import { type Entry, entryChecks, lineOf } from './entry';

const own = _competitorId;
const visit = { shopId: 5, workDate: 20270101, reportId: 12 };
const whole: Entry = { dealerId: 1, competitorId: own, categoryId: 2, productId: 3, quantityValue: 4 };

test.each<[Entry, string | undefined]>([
  [{}, undefined],
  [{ isUploaded: 1 }, 'isUploaded'],
  [{ dealerId: undefined }, 'dealerId'],
  [{ competitorId: 0 }, 'competitorId'],
  [{ categoryId: null }, 'categoryId'],
  [{ productId: 0 }, 'productId'],
  [{ productId: 0, competitorId: 900 }, undefined],
  [{ priceNPP: 999 }, 'priceNPP'],
  [{ priceNPP: 1000, priceValue: 9999 }, 'priceValue'],
  [{ priceNPP: 0, priceValue: 10_000 }, undefined],
  [{ quantityValue: 0 }, 'quantityValue'],
])('the refused field of a line with %j: %s', async (values, field) => {
  const stop = await firstStop(entryChecks, { entry: { ...whole, ...values }, visit });
  expect(stop?.at?.field ?? (stop && 'isUploaded')).toBe(field);
});

const product = (id: number, categoryId: number) => ({ id, name: `P${id}`, categoryId, competitorId: own });
const lists = {
  dealer: [{ id: 1, name: 'Sài Gòn' }],
  competitor: [
    { id: own, name: 'Own' },
    { id: 900, name: 'Other' },
  ],
  category: [
    { id: 1, name: 'Tivi' },
    { id: 2, name: 'Tủ lạnh' },
  ],
  product: [product(1, 1), product(2, 2)],
} as Lists;

/** Returns the line after these choices, and the level that follows the last one. */
function choose(...choices: [Level, id: number][]) {
  let entry: Entry = {};
  let next: Level | undefined;
  for (const [level, id] of choices) {
    const item = lists[level].find((one) => one.id === id);
    entry = { ...entry, ...(item && chosen(lists, level, item, entry)) };
    next = levelAfter(level, entry);
  }
  return { entry, next };
}

test('the list shows the products of the chosen category, and a search finds all', () => {
  const { entry, next } = choose(['dealer', 1], ['competitor', own], ['category', 1]);
  expect(next).toBe('product');
  const { rows, whole: searched } = choiceOf(lists, 'product', entry);
  expect([rows, searched].map((found) => found?.map(({ id }) => id))).toEqual([[1], [1, 2]]);
  expect(choose(['category', 1], ['product', 2]).entry).toMatchObject({ categoryId: 2, categoryName: 'Tủ lạnh' });
});

test('choosing another category or brand clears the product, choosing the same one does not', () => {
  const after = (...choices: [Level, id: number][]) => choose(['category', 1], ['product', 1], ...choices);
  expect(after(['category', 1]).entry.productId).toBe(1);
  expect(after(['category', 2]).entry.productId).toBe(0);
  const other = after(['competitor', 900], ['category', 1]);
  expect([other.entry.productId, other.next]).toEqual([0, undefined]);
  expect(lineOf({ ...whole, competitorId: 900 }, visit)).toMatchObject({ productId: 0, priceNPP: 0, notes: '' });
});
