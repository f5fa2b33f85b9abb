import { choose, fittingNow, type GroupedRow, shownOf } from './grouping';

const rows = [
  { id: 1, brand: 'A', name: 'Bàn ủi', isChooseTag: 1 },
  { id: 2, brand: 'B', name: 'Tivi', isChooseTag: 0 },
  { id: 3, brand: 'A', name: 'Tủ lạnh (2 cửa)', isChooseTag: 1 },
];
const chosen = (list: GroupedRow[]) => list.filter(({ isChooseTag }) => isChooseTag === 1).map(({ id }) => id);

test.each([
  ['B', {}, [2]],
  ['A', {}, []],
  ['A', { keeps: true }, [1, 3]],
  ['B', { isMultiple: true }, [1, 2, 3]],
  ['A', { isMultiple: true }, []],
])('a press on the group %s with the rule %j chooses the rows %j', (group, rule, ids) => {
  expect(chosen(choose(rows, 'brand', group, rule))).toEqual(ids);
});

const none = rows.map((row) => ({ ...row, isChooseTag: null }));
test.each([
  [rows, { search: '' }, [1, 3]],
  [rows, { search: 'ban' }, [1]],
  [rows, { search: '(2' }, [3]],
  [rows, { search: '', filter: (row: GroupedRow) => row.id === 3 }, [3]],
  [none, { search: '' }, []],
  [none, { search: 'tivi', allWithoutChoice: true }, [2]],
])('of the rows %j, a search with %j shows those with the ids %j', (all, rule, ids) => {
  expect(shownOf<GroupedRow>(all, { searchIn: ['name'], ...rule }).map(({ id }) => id)).toEqual(ids);
});

test('a row that has passed a filter stays in view while the user changes it', () => {
  const filter = fittingNow<GroupedRow>(rows, 'id', ({ name }) => name === 'Tivi');
  const typed = rows.map((row) => ({ ...row, name: '' }));
  expect(typed.filter(filter).map(({ id }) => id)).toEqual([2]);
});
