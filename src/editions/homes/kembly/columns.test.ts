import { barsOf, columnsOf } from './columns';

test.each([
  [0, [], 0],
  [3, [[0, 1], [2]], 1],
  [5, [[0, 1], [2, 3], [4]], 2],
  [9, [[0, 1], [2, 3], [4, 5], [6, 7], [8]], 3],
])('%i functions form the columns %j, with %i bars', (count, columns, bars) => {
  const rows = Array.from({ length: count }, (_, at) => at);
  expect(columnsOf(rows)).toEqual(columns);
  expect(barsOf(columns.length)).toBe(bars);
});
