import { getCurrentPositionAsync, watchPositionAsync } from 'expo-location';
import { currentPosition, watchPosition } from './index.ts';

const place = { coords: { latitude: 10, longitude: 106 }, timestamp: 1 };
jest.mock('expo-location', () => ({
  Accuracy: {},
  getCurrentPositionAsync: jest.fn(async () => place),
  watchPositionAsync: jest.fn(async () => ({ remove: () => undefined })),
}));

test('Android may ask to turn on the location only for somebody who waits for it', async () => {
  await currentPosition();
  await currentPosition({ isQuiet: true });
  watchPosition(() => undefined);
  const looks = [...jest.mocked(getCurrentPositionAsync).mock.calls, ...jest.mocked(watchPositionAsync).mock.calls];
  // Expo asks unless it is told not to.
  expect(looks.map(([options]) => options?.mayShowUserSettingsDialog ?? true)).toEqual([true, false, false]);
});
