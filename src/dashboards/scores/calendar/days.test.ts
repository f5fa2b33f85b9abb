/*
 * Checks how a summary day becomes the cells of a comparison row and how a date becomes a short
 * text.
 */
import { cellsOf, type KPISummaryDay, shortDay } from './days';

// A target above 0 is added after the count; with a target of 0 the count stands alone.
test.each([
  [{ countStoreDay: 5, targetStoreDay: 8, countSellDay: 2, totalAmountByDay: '1,500' }, ['3/5', '5/8', 2, '1,500', 0]],
  [{ targetStoreDay: 0 }, ['3/5', '0', 0, 0, 0]],
])('a day with %j is compared as %j', (values, cells) =>
  expect(cellsOf({ date: '2027-05-03T00:00:00', ...values } as KPISummaryDay)).toEqual(cells),
);

test('a missing or invalid date is shown as an empty text, not as today', () =>
  expect([null, undefined, '', 'x'].map(shortDay)).toEqual(['', '', '', '']));
