import { MessageSetting } from '@/core/overlay/dialogs';
import {
  APPNAME,
  AppNameBuild,
  brannocApp,
  demoApp,
  dunmaroApp,
  ferroxApp,
  jothaApp,
  plxApp,
  tovrinApp,
  wexlaApp,
} from '@/editions/config';
import { device } from '@/platform/device';
import { openSettings, requestPermission } from '@/platform/permissions';

/** The permission that an iPhone needs, and the text for users of Android phones who refuse theirs. */
interface Ask {
  iPhone: 'camera' | 'photos';
  text: string;
}

const tovrin: Ask = { iPhone: 'camera', text: 'Vui lòng cho phép truy cập bộ nhớ để lưu trữ hình ảnh xuống máy' };
const brq: Ask = {
  iPhone: 'photos',
  text: 'Vui lòng cho phép sử dụng chụp hình trong phần cài đặt của thiết bị',
};
const asks: Record<string, Ask> = {
  [tovrinApp]: tovrin,
  [demoApp]: tovrin,
  [jothaApp]: tovrin,
  [plxApp]: tovrin,
  [wexlaApp]: brq,
  [brannocApp]: brq,
  [dunmaroApp]: brq,
  [ferroxApp]: brq,
};

const onIPhone = `Vui lòng cho phép App sử dụng camera, Quyền riêng tư -> camera -> tìm đến App ${APPNAME} -> cho phép (Bật).`;

/** In some editions, asks at each start for permission to save pictures. Since Android 11, none is needed. */
export async function askForStorage(edition = AppNameBuild) {
  const ask = asks[edition];
  const isAndroid = device.os === 'android';
  if (!ask || (isAndroid && device.apiLevel >= 30)) return;
  if ((await requestPermission(isAndroid ? 'storage' : ask.iPhone)) === 'granted') return;
  const open = () => openSettings('application').catch((error) => console.log(`settings: ${error}`));
  MessageSetting('Thông báo', isAndroid ? ask.text : onIPhone, open);
}
