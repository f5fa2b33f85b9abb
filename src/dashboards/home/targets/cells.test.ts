import { cellsOf, filledCell, type TargetRowItem, textOfCell } from './cells';

const thousands = { actualByDay: 1250000, targetByDay: 2500000, actualByMonth: 1250000, targetByMonth: 2500000 };
const billions = { actualByDay: 1.25, unit1: 'B', targetByDay: 2, unit4: 'B' };
const first = (row: TargetRowItem) => cellsOf(row)[0];

test.each<[string, TargetRowItem, string, number | undefined]>([
  ['numbers are grouped', thousands, '1,250,000/2,500,000', 50],
  ['fractions stay', billions, '1.25B/2B', 62.5],
  ['only "B" counts in a bar', { actualByDay: 500, unit1: 'tr', targetByDay: 1, unit4: 'B' }, '500tr/1B', 0.00005],
  ['no value', { actualByDay: '_', unit1: 'cái', targetByDay: 5 }, 'cái/5', 0],
  ['the unit of a hidden target stays', { ...billions, isHideTarget: 1 }, '1.25BB', 62.5],
  ['a result above a target of 0', { actualByDay: 5, targetByDay: 0 }, '5/0', 100],
  ['no result and a target of 0', { actualByDay: 0, targetByDay: 0 }, '0/0', undefined],
  ['no target', { actualByDay: 5 }, '5/0', undefined],
])('a cell of a target: %s', (_, row, text, filled) => {
  const cell = first(row);
  expect([textOfCell(cell, false, row.isHideTarget === 1), filledCell(cell)]).toEqual([text, filled]);
});

test('the figures of the month are shown as they were sent', () => {
  const [, , month] = cellsOf(thousands);
  expect(textOfCell(month, true, false)).toBe('1250000/2500000');
});
