/*
 * Runs askForStorage once per row, with one permission refused and the other two granted, and
 * looks at the text handed to the mocked MessageSetting. A row without words expects no message:
 * Android 30 returns before asking, and zephApp has no entry in the table of asks.
 */
import { MessageSetting } from '@/core/overlay/dialogs';
import { brannocApp, demoApp, zephApp } from '@/editions/config';
import { device } from '@/platform/device';
import { fakePermissions } from '@/platform/permissions/index.fake';
import { askForStorage } from './askForStorage';

jest.mock('@/core/overlay/dialogs');

test.each([
  [demoApp, 'android', 29, 'storage', 'Vui lòng cho phép truy cập bộ nhớ'],
  [brannocApp, 'android', 29, 'storage', 'Vui lòng cho phép sử dụng chụp hình'],
  [demoApp, 'android', 30, 'storage', undefined],
  [demoApp, 'ios', 0, 'camera', 'Vui lòng cho phép App sử dụng camera'],
  [brannocApp, 'ios', 0, 'photos', 'Vui lòng cho phép App sử dụng camera'],
  [zephApp, 'ios', 0, 'camera', undefined],
] as const)('%s on %s %s, refusing %s', async (edition, os, apiLevel, permission, words) => {
  jest.clearAllMocks();
  Object.assign(device, { os, apiLevel });
  // Granting the others proves which permission is asked for: if brannocApp asked for the camera
  // on an iPhone, it would get 'granted' and show no message, and its row would fail.
  for (const other of ['storage', 'camera', 'photos'] as const) {
    fakePermissions.set(other, 'denied', other === permission ? 'denied' : 'granted');
  }
  await askForStorage(edition);
  const text = jest.mocked(MessageSetting).mock.calls[0]?.[1];
  if (words) expect(text).toContain(words);
  else expect(text).toBeUndefined();
});
