/*
 * Drives the location tracker through its hook, with fakes for the phone and a spy in place of the
 * server. A test starts tracking, changes the state of the application or the permission, moves
 * the phone at a chosen time and counts the posts. Time passes only when a test sets the clock, so
 * the limits of the interval can be checked to the millisecond. The helpers settle, track and
 * moveAfter carry this sequence.
 */
import { act, renderHook } from '@testing-library/react-native';
import { openSettingPermission } from '@/core/location/permission';
import { fakeApp } from '@/platform/appState/index.fake';
import type { AppStateName } from '@/platform/appState/types';
import { device } from '@/platform/device';
import { keyValue } from '@/platform/keyValue';
import { fakeLocation } from '@/platform/location/index.fake';
import { fakePermissions } from '@/platform/permissions/index.fake';
import type { PermissionState } from '@/platform/permissions/types';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import type { Tracker } from './locationTracker';
import { useLocationTracker } from './useLocationTracker';

const post = jest.spyOn(DashboardAPI, 'LogUserAccess').mockResolvedValue({ statusId: 200 });
const notice = jest.spyOn(openSettingPermission, 'settingLocation').mockReturnValue();
const interval = 20_000;

beforeEach(async () => {
  // The clock is faked, but setImmediate stays real because settle waits for it; a faked one would
  // not fire by itself and the tests would hang.
  jest.useFakeTimers({ now: 1_000_000, doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  jest.clearAllMocks();
  fakePermissions.set('location', 'granted');
  device.os = 'android';
  // An earlier test may have left the application in the background, which would change what a
  // start does.
  fakeApp.go('active');
  await keyValue.set('EmployeeId', '7');
});
afterEach(() => jest.useRealTimers());

/**
 * Lets promise callbacks that are already waiting run, along with the state updates they cause,
 * before a test looks at the result.
 */
const settle = () => act(() => new Promise((done) => setImmediate(done)));

async function track(when: Tracker['when'] = 'in front') {
  const { result, unmount } = await renderHook(() => useLocationTracker({ interval, when }));
  await act(result.current.startTracking);
  return { ...result.current, unmount };
}

/** Moves the phone so many milliseconds later. Returns how many positions the server has got. */
async function moveAfter(milliseconds: number) {
  // The clock must move before the phone does, because the position is judged by the time at which
  // it arrives. The count returned covers the whole test, not just this move.
  jest.setSystemTime(Date.now() + milliseconds);
  fakeLocation.move({ latitude: 10 });
  await settle();
  return post.mock.calls.length;
}

test('positions are sent one interval after the start and after each other, one at a time', async () => {
  const { startTracking, stopTracking } = await track();
  // The start is at 1,000,000. A position at 1,020,000, exactly one interval later, is not sent;
  // one at 1,020,001 is. The next is again too early at 1,040,001 and goes out at 1,040,002.
  expect(await moveAfter(0)).toBe(0);
  expect(await moveAfter(interval)).toBe(0);
  expect(await moveAfter(1)).toBe(1);
  expect(await moveAfter(interval)).toBe(1);

  let answer: () => void = () => undefined;
  // Holds the second post open. Three intervals pass without another one, since a post is still
  // under way. Once it is answered, even with 404, the next position is sent.
  post.mockReturnValueOnce(new Promise((done) => (answer = () => done({ statusId: 404 }))));
  expect(await moveAfter(1)).toBe(2);
  expect(await moveAfter(3 * interval)).toBe(2);
  answer();
  await settle();
  expect(await moveAfter(1)).toBe(3);

  // A second start begins the interval anew: although a whole interval has passed before it, the
  // next position must wait for another one.
  jest.setSystemTime(Date.now() + interval);
  await startTracking();
  expect(await moveAfter(interval)).toBe(3);
  expect(await moveAfter(1)).toBe(4);
  stopTracking();
  expect(await moveAfter(2 * interval)).toBe(4);
});

test('no positions are sent before a sign-in, or after the home is closed', async () => {
  await keyValue.remove('EmployeeId');
  const { startTracking, unmount } = await track();
  expect(await moveAfter(2 * interval)).toBe(0);
  // No new start follows the sign-in, yet the next position is sent, so the employee's id must not
  // be read at the start alone.
  await keyValue.set('EmployeeId', '7');
  expect(await moveAfter(2 * interval)).toBe(1);
  // The start is still under way when the hook is unmounted, and must not begin tracking once it
  // finishes.
  const late = startTracking();
  await unmount();
  await late;
  expect(await moveAfter(2 * interval)).toBe(1);
});

// The state 'inactive' alone does not end tracking 'in front'; 'background' does. For 'away', a
// return from the background ends it, and a later 'inactive' begins it again. A repeated 'active'
// changes nothing, so tracking 'away' goes on after the first start.
test.each<[Tracker['when'], AppStateName[], boolean]>([
  ['in front', [], true],
  ['in front', ['inactive'], true],
  ['in front', ['inactive', 'background'], false],
  ['in front', ['background', 'active'], true],
  ['away', ['active'], true],
  ['away', ['inactive', 'background'], true],
  ['away', ['background', 'active'], false],
  ['away', ['background', 'active', 'active', 'inactive'], true],
])('tracked %s, after %j: %s', async (when, states, isTracked) => {
  await track(when);
  for (const state of states) {
    fakeApp.go(state);
    await settle();
  }
  // The clock stands still while the states change, so this one move is late enough for the latest
  // start too.
  expect(await moveAfter(interval + 1)).toBe(isTracked ? 1 : 0);
});

test('a start that is overtaken by a stop does not track', async () => {
  await track('away');
  // There is no settle between the two states, so the stop comes while the start is still waiting.
  fakeApp.go('background');
  fakeApp.go('active');
  await settle();
  expect(await moveAfter(interval + 1)).toBe(0);
});

// The first state is what the phone reports, the second what the user answers. With 'blocked', the
// answer 'granted' has no effect and the notice appears. A refusal on iOS brings no notice.
test.each<['android' | 'ios', PermissionState, PermissionState, number, number]>([
  ['android', 'denied', 'granted', 1, 0],
  ['android', 'denied', 'denied', 0, 1],
  ['android', 'blocked', 'granted', 0, 1],
  ['ios', 'denied', 'granted', 1, 0],
  ['ios', 'denied', 'blocked', 0, 0],
])('%s, location %s, then %s: %s posts, %s notices', async (os, state, answer, posts, notices) => {
  device.os = os;
  fakePermissions.set('location', state, answer);
  await track();
  expect([await moveAfter(interval + 1), notice.mock.calls.length]).toEqual([posts, notices]);
});

test('the question about the location does not count as leaving the application, and a refusal is told once', async () => {
  fakePermissions.set('location', 'denied');
  const { result } = await renderHook(() => useLocationTracker({ interval, when: 'in front' }));
  // Both starts run at once and the state turns to 'background' while they wait, as it can when
  // the system's question covers the application. Together they may give one notice, and the
  // return to 'active' adds none. Leaving and returning after that is a real absence, so the
  // second notice is expected.
  const starts = [result.current.startTracking(), result.current.startTracking()];
  fakeApp.go('background');
  await act(() => Promise.all(starts));
  fakeApp.go('active');
  await settle();
  expect(notice).toHaveBeenCalledTimes(1);
  fakeApp.go('background');
  fakeApp.go('active');
  await settle();
  expect(notice).toHaveBeenCalledTimes(2);
});
