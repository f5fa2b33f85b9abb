/*
 * Checks the rules by which values of the server become figures: how far the bar fills, what a
 * tile shows and what its details contain.
 */
import { detailsOf, filledPart, type IncentiveEmployeeRow, money, tilesOf } from './tables';

// The part is cut, not rounded. 5 / 0 is Infinity and 0 / 0 is NaN; neither is finite, so both
// give 0.
test.each([
  [20, 26, 76],
  ['20', '26', 76],
  [30, 26, 100],
  [-1, 26, 0],
  [5, 0, 0],
  [0, 0, 0],
  [5, undefined, 0],
])('%s of %s days fill %i %%', (actual, max, part) => expect(filledPart({ actual, max })).toBe(part));

const rowOf = (values: object) => values as IncentiveEmployeeRow;

// Zero and an empty text show "0", but a missing value stays empty.
test.each([
  [0, '0'],
  ['0', '0'],
  ['', '0'],
  [undefined, ''],
  [null, ''],
  [1_000_000, '1,000,000'],
  [-200_000, '-200,000'],
])('a tile shows %j as "%s"', (sum, text) => {
  const row = rowOf({ sum, mainGroup: '[{"title":"Thưởng","fieldMain":"sum","group":["a",null]}]' });
  expect(tilesOf(row)).toEqual([{ title: 'Thưởng', text, names: ['a', ''] }]);
});

test('details show a missing figure as "-" and leave out a group without figures', () => {
  const group = { titleGroup: 'Nhóm', titleItem: ['A', 'B', 'C', 'D'], itemField: ['a', 'b', 'c', 'd'] };
  const empty = { titleItem: ['E'], itemField: ['e'] };
  // `b` is 0 and so counts as present, yet is shown as "-"; `e` is absent, which drops its whole
  // group.
  const row = rowOf({ a: '15000', b: 0, c: 'Hạng A', group: JSON.stringify(group), empty: JSON.stringify(empty) });
  const details = detailsOf(row, ['empty', 'missing', 'group']);
  expect(details.map(({ title }) => title)).toEqual(['Nhóm']);
  expect(details[0]?.figures.map(({ text }) => text)).toEqual(['15,000', '-', 'Hạng A', '-']);
});

test('a deduction stays negative', () => expect(money('-50000')).toBe('-50,000'));
