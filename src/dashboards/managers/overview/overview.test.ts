/*
 * Checks how rows and their JSON details become the texts of the table.
 */
import { cellsOf, detailCells } from './overview';

test('values have their unit, and missing ones are shown as 0 or "-"', () => {
  // The actual value 0 is a real figure and keeps its unit.
  const figures = { targetValue: '1,200', actualValue: 0, percentText: '0%', unit: ' máy' };
  expect(cellsOf({ type: 'Bán ra', ...figures })).toEqual(['Bán ra', '1,200 máy', '0 máy', '0%']);
  expect(cellsOf({ type: 'Bán ra', targetValue: '' })).toEqual(['Bán ra', '0', '0', '-']);
});

test('the periods behind a figure are shown; there are none if they cannot be read', () => {
  const dataDetails = JSON.stringify([{ RTime: 'Tuần 1', TargetValue: 5, Unit: '%' }]);
  expect(detailCells({ dataDetails })).toEqual([['Tuần 1', '5%', '0%', '-']]);
  // Missing, empty and cut-off JSON must give no lines instead of an exception.
  for (const broken of [undefined, '', '[{']) expect(detailCells({ dataDetails: broken })).toEqual([]);
});
