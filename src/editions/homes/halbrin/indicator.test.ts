import { barPlace, barWidth } from './indicator';

test.each([
  [0, 100],
  [4, 100],
  [5, 58],
  [9, 18],
  [10, 30],
  [12, 10],
  [13, 0],
  [40, 0],
])('%i functions leave a bar of %i percent', (functions, width) => expect(barWidth(functions)).toBe(width));

test.each([
  [0, 8, 0],
  [160, 8, 25],
  [320, 8, 50],
  [500, 8, 50],
  [-20, 8, 0],
  [100, 0, 0],
  [100, 45, 0],
])('at %i of %i functions the bar has moved by %i', (offset, functions, moved) =>
  expect(barPlace(offset, functions, 400)).toBe(moved),
);
