/*
 * Tests the functions that change the rows of the training report, from entering a number to
 * choosing and noting rows. Each change returns a new list, which the tests pass on to the next
 * change or read back through `itemsOf`, `entryOf` and `subCategoriesOf`. Nothing is loaded from
 * storage, as the rows are written out by hand.
 */
import type { ListRow } from '@/storage/queries/masterLists';
import {
  type Content,
  entryOf,
  itemsOf,
  subCategoriesOf,
  type TrainingCategory,
  type TrainingRow,
  toggledIn,
  trained,
  withItem,
  withNote,
  withSubCategory,
} from './rows';

const tv: TrainingCategory = { id: 5, name: 'Tivi', listSubCate: '[{"id":1,"name":"LED"},{"id":2,"name":"OLED"}]' };
const talk: Content = { name: 'Tư vấn', ref_Code: 'CONTENT', ref_Name: 'TV', isRequired: 1, filterList: null };
const items: Content = { ...talk, filterList: '[{"id":1,"itemName":"A"},{"id":2,"itemName":"B"}]' };

test('a content has one entry, before the categories', () => {
  const enter = (rows: TrainingRow[], itemValue: number | null) =>
    withItem(rows, talk, { id: null }, () => ({ itemValue }));
  // Starts with 0, which has to be stored as a number and must not turn into null.
  const once = enter([tv], 0);
  expect(once).toEqual([
    {
      id: 0,
      name: 'Tư vấn',
      contentTraining: 'Tư vấn',
      photoType: 'FSM_REPORT_0_TV',
      quantityFSM: 0,
      filterList: null,
      isRequired: 1,
      ref_Code: 'CONTENT',
    },
    tv,
  ]);
  const other = withItem(once, { ...talk, name: 'Khác' }, { id: null }, () => ({ itemValue: 4 }));
  // The new entry of the other content went to the front, and the second change of `talk` replaced
  // its entry in place. The category has no `quantityFSM` of its own and gives false.
  expect(enter(other, 7).map((row) => 'quantityFSM' in row && row.quantityFSM)).toEqual([4, 7, false]);
});

test('an entry for one item keeps those for the others', () => {
  const first = withItem([tv], items, { id: 2 }, () => ({ itemValue: 3 }));
  // Item 1 is entered after item 2, yet the items keep the server's order, because each change
  // maps over the stored list.
  const second = withItem(first, items, { id: 1 }, () => ({ textValue: 'Tốt' }));
  expect(itemsOf(second, items)).toEqual([
    { id: 1, itemName: 'A', textValue: 'Tốt' },
    { id: 2, itemName: 'B', itemValue: 3 },
  ]);
  // The numbers are in the items, so the entry has none of its own.
  expect(entryOf(second, items)?.quantityFSM).toBeNull();
});

test('a change affects only its sub-category', () => {
  // Both categories have a sub-category 2, so the id of the category has to match as well. The
  // null name is there to show that only the id is used to find it.
  const rows = withSubCategory([{ ...tv, id: 6 }, tv], tv, { id: 2, name: null }, () => ({ quantityFSM: 2 }));
  const counts = rows.map((row) => subCategoriesOf(row as TrainingCategory).map(({ quantityFSM }) => quantityFSM));
  expect(counts).toEqual([
    [undefined, undefined],
    [undefined, 2],
  ]);
});

test('clearing a number also clears its content', () => {
  expect(trained(3, talk)).toEqual({ quantityFSM: 3, contentTraining: 'Tư vấn' });
  expect(trained(null, talk)).toEqual({ quantityFSM: null, contentTraining: null });
});

test('a press selects or deselects a row, and a note selects it, too', () => {
  const [one, two] = [{ id: 1 }, { id: 2 }] as [ListRow, ListRow];
  expect(toggledIn(JSON.stringify([one]), two)).toEqual([one, two]);
  // The list may be an array instead of a JSON text, and the id alone decides whether a row is
  // already in it.
  expect(toggledIn([one, two], { id: 1 })).toEqual([two]);
  const noted = withNote([], one, 'Vắng');
  expect(noted).toEqual([{ id: 1, textValue: 'Vắng' }]);
  // An emptied note becomes null, but the row stays chosen.
  expect(withNote(noted, one, '')).toEqual([{ id: 1, textValue: null }]);
});
