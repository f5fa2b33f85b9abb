/*
 * Checks the pure functions for decorations: how they are sorted, how entries move through adding,
 * sending and clearing, and which entries the checks refuse. The cases build on small items and
 * one pattern, and read the result from the returned lists or from the text of the first refusal.
 */
import { firstStop } from '@/core/checks/checks';
import {
  allSent,
  type DecorItem,
  decorOf,
  type Entry,
  entriesOf,
  filledItems,
  withEntries,
  withEntry,
  withoutUnsent,
} from './entries';
import { entryChecks } from './entryChecks';

const item = (values: Partial<DecorItem>): DecorItem => ({ type: 'DC', itemCode: 1, itemName: 'Kệ', ...values });

// Higher groups come first, and within a group the categories rise as numbers, so 9 stands before
// 10. "Khác" is no number, compares as equal and keeps its place at the end. Category 9 occurs in
// both groups and is marked in each. The item of type X lands in neither list.
test('decorations are sorted by group and category, and the first of each category is marked', () => {
  const places: [groupId: number, cate: number | string][] = [
    [1, 2],
    [2, 10],
    [2, 9],
    [1, 9],
    [1, 'Khác'],
  ];
  const { listDC, listQK } = decorOf([
    item({ type: 'QK' }),
    item({ type: 'X' }),
    ...places.map(([groupId, cate]) => item({ groupId, cate })),
  ]);
  expect(listQK).toHaveLength(1);
  expect(listDC.map(({ groupId, cate, isParent }) => [groupId, cate, isParent])).toEqual([
    [2, 9, true],
    [2, 10, true],
    [1, 2, true],
    [1, 9, true],
    [1, 'Khác', true],
  ]);
});

const pattern: Entry = { key: ['Dài', 'Cao'], value: [null, null], guiId: 'new', isShowAdd: 1 };

test('entries are added, corrected, sent and cleared, and the pattern stays without photos', () => {
  // Index 0 adds to the end, and the pattern loses its guiId so that it is not linked to the
  // photos of the new entry.
  const added = withEntry([pattern], 0, { ...pattern, value: [5, null] });
  expect(added).toEqual([
    { ...pattern, guiId: null, isShowAdd: 0 },
    { ...pattern, value: [5, null], isShowAdd: 0 },
  ]);
  // Besides the item with an entry, there is one with nothing but a pattern and one whose template
  // is not JSON. Neither counts as filled.
  const items = decorOf([
    item({ template: JSON.stringify(added) }),
    item({ template: '[{}]' }),
    item({ template: 'x' }),
  ]);
  const sent = withEntries(items, allSent);
  expect(filledItems(sent)).toHaveLength(1);
  // A second, unsent entry is added to the first item alone. The item with only a pattern must
  // still be the very same object, since allSent and this change return its list untouched.
  const more = withEntries(sent, (entries, one) => (one === sent.listDC[0] ? withEntry(entries, 0, pattern) : entries));
  expect(more.listDC[1]).toBe(items.listDC[1]);
  // Clearing drops the unsent entry and keeps the pattern and the sent one.
  const [cleared] = withEntries(more, withoutUnsent).listDC;
  expect(cleared && entriesOf(cleared)).toEqual([added[0], { ...added[1], isUpload: 1 }]);
});

const limits = { note: null, minSizeLimit: 10, maxSizeLimit: 100, limitImage: 2 };

// A row without a fourth value expects no refusal. Both limits are allowed values: 10 gets past
// the size checks and 100 passes. The first size is required, while the second may be missing.
// Limits of 0 or null demand nothing, so a size of 0 without photos passes.
test.each<[Partial<DecorItem>, Entry['value'], photos: number, refusal?: string]>([
  [{ note: 'Tên kệ' }, [50, null], 2, 'Bạn chưa nhập tên!!'],
  [{}, [null, 50], 2, 'Bạn chưa nhập hết các kích thước!!'],
  [{}, [9, 50], 2, 'Kích thước bạn nhập phải lớn hơn hoặc bằng 10!!'],
  [{}, [101, 50], 2, 'Kích thước bạn nhập phải nhỏ hơn 100!!'],
  [{}, [10, 5], 1, 'Số lượng hình ảnh phải lớn hơn hoặc bằng 2 tấm !(1/2)'],
  [{}, [100, null], 2],
  [{ minSizeLimit: 0, maxSizeLimit: 0, limitImage: null }, [0, null], 0],
])('an item with %j and the sizes %j', async (more, value, photos, ...[refusal]) => {
  const facts = { item: item({ ...limits, ...more }), entry: { ...pattern, value }, photos };
  expect((await firstStop(entryChecks, facts))?.text).toBe(refusal);
});
