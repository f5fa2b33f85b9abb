/*
 * Pins down the limits in `monthGone` and `paceOf`.
 */
import { monthGone, paceOf } from './month';

// The bar's width differs from the percentage at both ends: day 1 of 30 is drawn as day 3, giving
// 10, and day 31 of 31 is cut from 100 to 93.
test.each([
  [1, 30, '3.33', 10, 'success'],
  [3, 30, '10.00', 10, 'success'],
  [13, 30, '43.33', 43, 'warning'],
  [31, 31, '100.00', 93, 'danger'],
])('day %d of %d', (day, days, text, width, color) => {
  const { percent, filled, color: shown } = monthGone(day, days);
  expect([percent.toFixed(2), Math.round(filled), shown]).toEqual([text, width, color]);
});

// Reaching exactly 50 at 50 still counts as behind, and a missing or empty percentage has a colour
// of its own.
test.each([
  [45, 'danger'],
  [50, 'danger'],
  ['60', 'success'],
  [undefined, 'primary'],
  ['', 'primary'],
])('%s percent in the middle of a month', (percent, color) => {
  expect(paceOf(percent, 50)).toBe(color);
});
