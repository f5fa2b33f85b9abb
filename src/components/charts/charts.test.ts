import { barsAt, ticksOf } from './plot';
import { cuts, labelsAround } from './ring';

const series = (...values: (number | null)[]) => ({ label: 'a', color: 'red', values });

test.each([
  ['round figures above the greatest value', [series(182, 60)], false, [0, 50, 100, 150, 200]],
  ['fractions stay exact', [series(0.3)], false, [0, 0.1, 0.2, 0.3]],
  ['a stack counts its sum', [series(60, null), series(130, 5)], true, [0, 50, 100, 150, 200]],
  ['nothing at all still has an axis', [series(null, 0)], false, [0, 0.25, 0.5, 0.75, 1]],
])('%s', (_, bars, stacked, ticks) => {
  expect(ticksOf(bars, 2, stacked)).toEqual(ticks);
});

test('bars of a group stand side by side inside their place, those of a stack on each other', () => {
  const bars = [series(1, 20), series(1, 30), series(1, 10)];
  const group = barsAt(bars, 1, 90, false);
  expect(group.map(({ base }) => base)).toEqual([0, 0, 0]);
  expect(group.every(({ x, width }, index) => x >= 90 && x + width <= (group[index + 1]?.x ?? 180))).toBe(true);
  expect(barsAt(bars, 1, 90, true).map(({ base }) => base)).toEqual([0, 20, 50]);
});

test('a slice that is everything is still a ring, and one of nothing is no shape', () => {
  const [all, none] = cuts([7, 0], 100, 0.5, 0, 1);
  expect(all?.path).toMatch(/A100 100 0 1 1/);
  expect(all?.path).not.toMatch(/NaN/);
  expect(none?.path).toBe('');
});

test('texts beside small neighbouring slices do not lie on each other', () => {
  const labels = labelsAround([0.01, 0.02, 0.03, 0.5, 0.98, 0.99], 100, 14);
  const right = labels.filter((label) => label.right).map(({ y }) => y);
  expect(right.every((y, index) => index === 0 || y - (right[index - 1] ?? 0) >= 14)).toBe(true);
});
