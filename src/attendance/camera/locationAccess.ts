import { MessageSetting } from '@/core/overlay/dialogs';
import { APPNAME } from '@/editions/config';
import { device } from '@/platform/device';
import { locationEnabled } from '@/platform/location';
import { checkPermission, openSettings, requestPermission } from '@/platform/permissions';

const wish = 'Vui lòng cho phép chức năng vị trí trong phần cài đặt của thiết bị';
const privacy = 'Quyền riêng tư -> Dịch vụ định vị ->';

/** Where the user finds the switch that is off, by the page of the phone's settings that has it. */
const ways = {
  location: { android: wish, ios: `Vui lòng bật Dịch vụ định vị, ${privacy} Dịch vụ định vị (Bật)` },
  locationPermission: {
    android: `${wish} -> tích chọn khi dùng Ứng dụng & vị trí chính xác`,
    ios: `Vui lòng cho phép App sử dụng Dịch vụ định vị, ${privacy} tìm đến App ${APPNAME} -> tích chọn khi dùng Ứng dụng & chính xác cao`,
  },
};

/**
 * Whether the camera may read the phone's position. If not, the user is asked for the permission or told what to switch
 * on.
 */
export async function mayLocate(): Promise<boolean> {
  const state = await checkPermission('location');
  if (state === 'denied') return (await requestPermission('location')) === 'granted';
  const isOn = await locationEnabled();
  if (state === 'granted' && isOn) return true;
  const page = isOn ? 'locationPermission' : 'location';
  MessageSetting('Thông báo', ways[page][device.os], () =>
    openSettings(page).catch(() => console.log('cannot open settings')),
  );
  return false;
}
