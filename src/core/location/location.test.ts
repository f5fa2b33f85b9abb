import { device } from '@/platform/device';
import { fakeLocation } from '@/platform/location/index.fake';
import { fakePermissions } from '@/platform/permissions/index.fake';
import type { PermissionState } from '@/platform/permissions/types';
import { MessageSetting } from '../overlay/dialogs';
import { distanceBetween2Points } from './distance';
import { CheckLocation, LocationEnabled } from './permission';

jest.mock('../overlay/dialogs');
const settings = jest.mocked(MessageSetting);
const action = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  fakePermissions.opened = [];
});

test('distances are kilometres on the globe', () => {
  expect(distanceBetween2Points(10.7, 106.7, 10.7, 106.7)).toBe(0);
  expect(distanceBetween2Points(10, 106, 11, 106)).toBeCloseTo(111.19, 2);
  expect(distanceBetween2Points(60, 179.5, 60, -179.5)).toBeCloseTo(55.6, 1);
});

test.each<[PermissionState, PermissionState, number, number]>([
  ['granted', 'granted', 1, 0],
  ['denied', 'granted', 1, 0],
  ['denied', 'blocked', 0, 0],
  ['blocked', 'blocked', 0, 1],
])('location %s, then %s: %s runs, %s offers to open the settings', async (state, answer, runs, ways) => {
  fakePermissions.set('location', state, answer);
  await CheckLocation(action);
  expect([action.mock.calls.length, settings.mock.calls.length]).toEqual([runs, ways]);
});

test('a location service that is off leads to its settings, with the text for this phone', async () => {
  fakeLocation.enable(false);
  device.os = 'ios';
  await LocationEnabled(action);
  const [title, text, open] = settings.mock.calls[0] ?? [];
  expect([action.mock.calls.length, title, text]).toEqual([
    0,
    'Chú ý',
    'Vui lòng cho phép chức năng vị trí trong phần cài đặt của thiết bị, Privacy -> Location Services-> Location Services(ON)',
  ]);
  await open?.();
  expect(fakePermissions.opened).toEqual(['location']);
  fakeLocation.enable(true);
  await LocationEnabled(action);
  expect(action.mock.calls).toEqual([[true]]);
});
