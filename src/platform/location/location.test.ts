import { getCurrentPositionAsync, type LocationObject, watchPositionAsync } from 'expo-location';
import { Platform } from 'react-native';
import { currentPosition, watchPosition } from './index.ts';

const place = { coords: { latitude: 10, longitude: 106 }, timestamp: 1 };
jest.mock('expo-location', () => ({
  Accuracy: {},
  getCurrentPositionAsync: jest.fn(async () => place),
  watchPositionAsync: jest.fn(async () => ({ remove: () => undefined })),
}));

test('Android may ask to turn on the location only for somebody who waits for it', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await currentPosition();
  await currentPosition({ isQuiet: true });
  watchPosition(() => undefined);
  const looks = [...jest.mocked(getCurrentPositionAsync).mock.calls, ...jest.mocked(watchPositionAsync).mock.calls];
  // Expo asks unless it is told not to.
  expect(looks.map(([options]) => options?.mayShowUserSettingsDialog ?? true)).toEqual([true, false, false]);
});

test('an iPhone answers with the first new and good position, long before its single request ends', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const remove = jest.fn();
  const reported = (accuracy: number, age: number) =>
    ({ coords: { latitude: accuracy, longitude: 106, accuracy }, timestamp: Date.now() - age }) as LocationObject;
  jest.mocked(getCurrentPositionAsync).mockReturnValueOnce(new Promise(() => undefined));
  jest.mocked(watchPositionAsync).mockImplementationOnce(async (_, report) => {
    for (const position of [reported(5, 60_000), reported(1400, 0), reported(20, 0)]) report(position);
    return { remove };
  });
  expect(await currentPosition({ highAccuracy: true })).toMatchObject({ latitude: 20, accuracy: 20 });
  await Promise.resolve();
  expect(remove).toHaveBeenCalledTimes(1);
  // If none is good enough, the single request decides.
  expect(await currentPosition()).toMatchObject({ latitude: 10 });
});
