import { debounce } from './earlier';
import { requestTimeout, throttling } from './timing';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a throttled function runs at once and then with the latest call of the period', () => {
  const run = jest.fn();
  const throttled = throttling(run, 300);
  for (const letter of 'abc') throttled(letter);
  expect(run.mock.calls).toEqual([['a']]);
  jest.advanceTimersByTime(300);
  expect(run.mock.calls).toEqual([['a'], ['c']]);
  throttled('d');
  expect(run).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(600);
  expect(run.mock.calls.at(-1)).toEqual(['d']);
  throttled('e');
  expect(run.mock.calls.at(-1)).toEqual(['e']);
});

test('the last call runs once after a pause; it can also run at once or be cancelled', () => {
  const run = jest.fn();
  const save = debounce(run, 500);
  save('a');
  jest.advanceTimersByTime(499);
  save('ab');
  jest.advanceTimersByTime(500);
  expect(run.mock.calls).toEqual([['ab']]);
  save('abc');
  save.flush();
  save.flush();
  save('abcd');
  save.cancel();
  jest.runAllTimers();
  expect(run.mock.calls).toEqual([['ab'], ['abc']]);
});

test('waiting ends with the promise or with the time', async () => {
  const late = jest.fn((reason) => `${reason}!`);
  await expect(requestTimeout(100, Promise.resolve(1), late)).resolves.toBe(1);
  await expect(requestTimeout(100, Promise.reject(2), late)).rejects.toBe(2);
  void requestTimeout(100, undefined, late);
  jest.runAllTimers();
  expect(late).not.toHaveBeenCalled();
  const waiting = requestTimeout(100, new Promise(() => undefined), late);
  jest.advanceTimersByTime(100);
  await expect(waiting).rejects.toBe('TIMEOUT!');
});
