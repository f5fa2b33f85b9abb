import { doubleTap, removeOne } from './doubleTap';

test('a double tap removes one row, and the next tap another', () => {
  jest.useFakeTimers();
  const remove = jest.fn();
  for (const wait of [0, doubleTap / 2, doubleTap]) {
    jest.advanceTimersByTime(wait);
    removeOne(remove);
  }
  expect(remove).toHaveBeenCalledTimes(2);
});
