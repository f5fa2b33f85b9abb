import { act, renderHook } from '@testing-library/react-native';
import * as location from '@/platform/location';
import { fakeLocation } from '@/platform/location/index.fake';
import { checkPermission } from '@/platform/permissions';
import { fakePermissions } from '@/platform/permissions/index.fake';
import { useSampling } from './useSampling';

const at = (latitude: number) => ({ latitude, longitude: 106, accuracy: 5 });
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('different positions are collected, and reported once', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  const done = jest.fn();
  fakeLocation.move(at(10));
  await renderHook(() => useSampling(2, done));
  await wait(3);
  fakeLocation.fail('no signal');
  await wait(2);
  expect(done).not.toHaveBeenCalled();
  for (const latitude of [10.1, 10.2]) {
    fakeLocation.move(at(latitude));
    await wait(1);
  }
  expect(done.mock.calls).toEqual([[[at(10), at(10.1)]]]);
});

test('five positions are enough, even if a store asks for more', async () => {
  const done = jest.fn();
  fakeLocation.move(at(1));
  await renderHook(() => useSampling(6, done));
  for (const latitude of [2, 3, 4, 5]) {
    fakeLocation.move(at(latitude));
    await wait(1);
  }
  expect(done.mock.calls).toEqual([[[1, 2, 3, 4, 5].map(at)]]);
});

test('a mark that needs no positions goes on at once, and nothing is reported after the user leaves', async () => {
  const done = jest.fn();
  await renderHook(() => useSampling(0, done));
  expect(done.mock.calls).toEqual([[[]]]);
  fakeLocation.move(at(10));
  const { unmount } = await renderHook(() => useSampling(2, done));
  await unmount();
  fakeLocation.move(at(11));
  await wait(3);
  expect(done).toHaveBeenCalledTimes(1);
});

test('a user who keeps the location off is asked only once to turn it on', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  fakeLocation.fail('location is off');
  const looks = jest.spyOn(location, 'currentPosition');
  const { unmount } = await renderHook(() => useSampling(2, () => undefined));
  await wait(3);
  expect(looks.mock.calls.map(([options]) => !!options?.isQuiet)).toEqual([false, true, true, true]);
  await unmount();
});

test('a user who has not allowed the location yet is asked for it', async () => {
  fakePermissions.set('location', 'denied', 'granted');
  const { unmount } = await renderHook(() => useSampling(2, () => undefined));
  await wait(0);
  expect(await checkPermission('location')).toBe('granted');
  await unmount();
});
