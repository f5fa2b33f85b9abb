import { cellOf, columnsOf, isEntered, shareOfNames } from './columns';

const header = {
  numColumn: 3,
  column1: 'Bày',
  column2: null,
  column3: 'Bán',
  itemField1: 'a',
  itemField2: 'b',
  itemField3: 'c',
};

test('a column without a title is hidden, but keeps its width', () => {
  expect(columnsOf(header)).toEqual([
    { title: 'Bày', field: 'a' },
    { title: 'Bán', field: 'c' },
  ]);
  expect(shareOfNames(header)).toBe(0.4);
});

test.each([
  [{ a: 0 }, 0, true],
  [{ a: '' }, 0, true],
  [{ a: '12' }, '12', true],
  [{ a: null }, '-', false],
  [{}, '-', false],
  [{ a: -1 }, -1, false],
  [{ b: 3 }, '-', true],
])('%j shows %s; entered: %s', (row, shown, entered) => {
  expect(cellOf(row, 'a')).toBe(shown);
  expect(isEntered(row, header)).toBe(entered);
});
