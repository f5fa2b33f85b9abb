import { defineTask } from 'expo-task-manager';
import { restartBetween } from '../restarts';
import { watchAway } from './away.ts';

jest.mock('expo-task-manager', () => ({ defineTask: jest.fn() }));
jest.mock('expo-location', () => ({ Accuracy: {}, startLocationUpdatesAsync: jest.fn(async () => undefined) }));

beforeEach(() => jest.useFakeTimers());

test('a task that still sends a position ends before a restart', async () => {
  const [, run = jest.fn()] = jest.mocked(defineTask).mock.lastCall ?? [];
  watchAway(() => new Promise(() => undefined), {});
  const locations = [{ coords: { latitude: 10, longitude: 106 }, timestamp: 1 }];
  const task = run({ data: { locations }, error: null, executionInfo: { eventId: '1', taskName: 'positions' } });
  const log: string[] = [];
  await Promise.all([
    task.then(() => log.push('task')),
    restartBetween(async () => {
      log.push('restart');
    }),
  ]);
  expect(log).toEqual(['task', 'restart']);
});
