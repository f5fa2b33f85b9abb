import { restartBetween, uncut } from './restarts';

const never = () => new Promise<never>(() => undefined);

beforeEach(() => jest.useFakeTimers());

test('a restart waits for the work that has begun, and no other work begins', async () => {
  const log: string[] = [];
  const work = (name: string) => async () => {
    await new Promise((later) => setTimeout(later, 100));
    log.push(name);
  };
  void uncut(work('transaction'));
  void restartBetween(work('restart'));
  void uncut(work('late'));
  await jest.advanceTimersByTimeAsync(1000);
  expect(log).toEqual(['transaction', 'restart']);

  // The phone has not restarted after all.
  await jest.advanceTimersByTimeAsync(5000);
  expect(log).toEqual(['transaction', 'restart', 'late']);
});

test('work goes on at once after a refused restart, and in the end if the phone never answers', async () => {
  await expect(restartBetween(() => Promise.reject(new Error('refused')))).rejects.toThrow('refused');
  expect(await uncut(async () => 'goes on')).toBe('goes on');

  void uncut(never);
  const restart = jest.fn(never);
  void restartBetween(restart);
  const late = uncut(async () => 'goes on');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(restart).toHaveBeenCalled();
  expect(await late).toBe('goes on');
});
