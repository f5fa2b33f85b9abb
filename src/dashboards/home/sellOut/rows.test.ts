/*
 * Checks the slices of the doughnut and both ways of getting its percentage.
 */
import { percentText, slicesOf, workedOutPercent } from './rows';

// 120 of 100 leaves 0 instead of -20. For 1 of 3, 333.33 is rounded to 333 and then divided by 10.
// Without a target the ratio is NaN, which becomes 0%.
test.each([
  [40, 100, [40, 60], '40%'],
  [120, 100, [120, 0], '120%'],
  [1, 3, [1, 2], '33.3%'],
  [40, undefined, [40, 0], '0%'],
  [undefined, 60, [0, 60], '0%'],
])('%s of %s', (actualPercent, targetPercent, values, percent) => {
  const row = { actualPercent, targetPercent };
  expect(slicesOf(row).map(({ value }) => value)).toEqual(values);
  expect(workedOutPercent(row)).toBe(percent);
});

test("the server's percentage is shown as it was sent", () => {
  expect(percentText({ percentValue: '87.125' })).toBe('87.125%');
  expect(percentText({})).toBe('0%');
});
