import { less, more, within } from './minutes';

test.each([
  [0, 5, 0],
  [7, 10, 5],
  [5, 10, 0],
  [88, 90, 85],
  [90, 90, 85],
  // A server may have more than can be asked for.
  [93, 90, 90],
])('from %d minutes the buttons lead to %d and %d', (minutes, up, down) => {
  expect([more(minutes), less(minutes)]).toEqual([up, down]);
});

test('typed minutes stay between 0 and the maximum', () => {
  expect([120, -3, 4.5].map(within)).toEqual([90, 0, 4.5]);
});
