import { MessageSetting } from '@/core/overlay/dialogs';
import { fakeLocation } from '@/platform/location/index.fake';
import { fakePermissions } from '@/platform/permissions/index.fake';
import type { PermissionState } from '@/platform/permissions/types';
import { mayLocate } from './locationAccess';

jest.mock('@/core/overlay/dialogs');

test.each<[PermissionState, boolean, string]>([
  ['granted', false, 'location'],
  ['blocked', false, 'location'],
  ['blocked', true, 'locationPermission'],
])('permission %s, location on: %s. The settings open at the switch that is off', async (state, isOn, page) => {
  fakePermissions.set('location', state);
  fakePermissions.opened = [];
  fakeLocation.enable(isOn);
  expect(await mayLocate()).toBe(false);
  await jest.mocked(MessageSetting).mock.lastCall?.[2]();
  expect(fakePermissions.opened).toEqual([page]);
});
