import { device } from '@/platform/device';
import { locationEnabled } from '@/platform/location';
import { checkPermission, openSettings, requestPermission } from '@/platform/permissions';
import type { Permission, SettingsPage } from '@/platform/permissions/types';
import { reasonOf } from '../format/text';
import { MessageSetting } from '../overlay/dialogs';
import { ToastError } from '../overlay/toasts';

type Answer = (granted: boolean) => unknown;

/** Asks for the permission by its name on this platform. The callback gets whether it was granted. */
export async function requestPerrmission(names: { android: Permission; ios: Permission }, callback: Answer) {
  const state = await requestPermission(names[device.os]).catch((error) => {
    console.log(`permission: ${error}`);
    return 'denied';
  });
  await callback(state === 'granted');
}

export const RequestLocation = (callback: Answer) =>
  requestPerrmission({ android: 'location', ios: 'location' }, callback);

/** Runs the action once the location may be read, asking for it when needed. */
export async function CheckLocation(action: () => unknown): Promise<void> {
  const state = await checkPermission('location').catch((error) => console.log(`permission: ${error}`));
  if (state === 'granted') await action();
  else if (state === 'blocked') askForLocation('locationPermission');
  else if (state) await RequestLocation((granted) => granted && action());
}

/** Calls back if the phone's location service is on; otherwise offers to open the settings. */
export async function LocationEnabled(callback: (on: true) => unknown): Promise<void> {
  try {
    if (!(await locationEnabled())) return askForLocation('location');
  } catch (error) {
    return ToastError(reasonOf(error));
  }
  await callback(true);
}

const wish = 'Vui lòng cho phép chức năng vị trí trong phần cài đặt của thiết bị';
const wishes = { android: wish, ios: `${wish}, Privacy -> Location Services-> Location Services(ON)` };

/** A user who has allowed only an approximate position believes that all is allowed. */
const precise = '. Vị trí chính xác cũng phải được bật';

const askForLocation = (page: SettingsPage) =>
  MessageSetting('Chú ý', page === 'location' ? wishes[device.os] : wishes[device.os] + precise, () =>
    openSettings(page).catch(() => console.log('cannot open settings')),
  );

export const openSettingPermission = {
  /** Tells the user why the location is needed, and offers to open the settings. */
  settingLocation: (text: string) =>
    MessageSetting('Quyền truy cập', text + precise, () =>
      openSettings('locationPermission').catch(() => ToastError('cannot open settings')),
    ),
};
