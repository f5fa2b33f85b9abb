import { hasMoved, lengthText, playedAt, positionText } from './progress';

test.each([
  [79.9, 100, 79],
  [80, 100, 80],
  [99.5, 100.4, 99],
  [100.1, 100.4, 100],
  [20, 20, 100],
  [0.3, 0.8, Number.NaN],
  [0.8, 0.8, 100],
])('at %d of %d s, %d %% have been played', (seconds, duration, percent) => {
  expect(playedAt(seconds, duration)).toBe(percent);
});

test.each([
  [5.6, 5, 20, false],
  [5.8, 5, 20, true],
  [4, 5, 20, true],
  [18.6, 18.5, 20, true],
  [20, 20, 20, true],
  [19.9, 20, 20, false],
])('at %d after %d of %d s it has moved: %s', (seconds, from, duration, moved) => {
  expect(hasMoved(seconds, from, duration)).toBe(moved);
});

test.each([
  [5, '0:05', '00:05'],
  [65.9, '1:05', '1:05'],
  [185, '3:05', '3:05'],
])('%d s are shown as the length %s and the position %s', (seconds, length, position) => {
  expect([lengthText(seconds), positionText(seconds)]).toEqual([length, position]);
});
