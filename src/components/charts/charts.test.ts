import { barsAt, leastWidth, ticksOf, widestBar } from './plot';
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

test('grouped bars are side by side within their position, stacked bars on top of each other', () => {
  const bars = [series(1, 20), series(1, 30), series(1, 10)];
  const group = barsAt(bars, 1, 90, false, 40);
  expect(group.map(({ base }) => base)).toEqual([0, 0, 0]);
  expect(group.every(({ x, width }, index) => x >= 90 && x + width <= (group[index + 1]?.x ?? 180))).toBe(true);
  expect(barsAt(bars, 1, 90, true, 40).map(({ base }) => base)).toEqual([0, 20, 50]);
});

test('the only slice with a value is a full ring, and a slice of 0 is not drawn', () => {
  const [all, none] = cuts([7, 0], 100, 0.5, 0, 1);
  expect(all?.path).toMatch(/A100 100 0 1 1/);
  expect(all?.path).not.toMatch(/NaN/);
  expect(none?.path).toBe('');
});

test('bars are wide enough for long values', () => {
  const bars = [series(1_250_000_000), series(987_500_000)];
  const width = leastWidth(bars, undefined, false, 10);
  const [one, other] = barsAt(bars, 0, width, false, widestBar(bars, 10));
  expect((other?.x ?? 0) - (one?.x ?? 0)).toBeGreaterThan(70);
});

test('a long text beside a ring stays inside the drawing and does not touch the ring', () => {
  for (const { x, y } of labelsAround([0.35, 0.85], 96, 14, [100, 100], 144)) {
    expect(Math.abs(x)).toBeLessThanOrEqual(44);
    expect(Math.hypot(x, Math.abs(y) - 7)).toBeGreaterThan(96);
  }
});

test('texts beside small neighbouring slices do not overlap', () => {
  const middles = [0.01, 0.02, 0.03, 0.5, 0.98, 0.99];
  const labels = labelsAround(middles, 100, 14, middles, 150);
  const right = labels.filter((label) => label.right).map(({ y }) => y);
  expect(right.every((y, index) => index === 0 || y - (right[index - 1] ?? 0) >= 14)).toBe(true);
});
