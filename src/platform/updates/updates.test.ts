import { restart, syncUpdate } from './index.ts';

/** The update service answers one question after another, and this check takes as long as a bad network lets it. */
const mockCheck = new Promise<never>(() => undefined);
const mockReload = jest.fn(async () => undefined);

jest.mock('expo', () => ({ reloadAppAsync: () => mockReload() }));
jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: () => mockCheck,
  reloadAsync: () => mockCheck.then(mockReload),
}));

test('a restart does not wait for a running check for updates, because nothing can be saved meanwhile', async () => {
  jest.useFakeTimers();
  void syncUpdate({ offered: async () => true, downloading: jest.fn(), progress: jest.fn() });
  void restart();
  await jest.advanceTimersByTimeAsync(0);
  expect(mockReload).toHaveBeenCalled();
});
