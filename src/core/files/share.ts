import { device } from '@/platform/device';
import { share } from '@/platform/outside';
import type { ShareOptions } from '@/platform/outside/types';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { confirm, MessageInfo } from '../overlay/dialogs';
import { ToastSuccess } from '../overlay/toasts';

/** Hands files, pictures or a link to the share sheet. */
export async function onShareLocalFile(options: ShareOptions): Promise<void> {
  const oldAndroid = device.os === 'android' && device.apiLevel < 33;
  try {
    if (oldAndroid) {
      ToastSuccess('Đang tiến hành');
      if (!(await mayStore())) return MessageInfo('Lỗi, permission denied');
    }
    const shared = await share(options);
    if (shared && (oldAndroid || device.os === 'ios')) ToastSuccess('Chia sẻ thành công');
  } catch (error) {
    console.log(`share: ${error}`);
    MessageInfo('Lỗi, Ứng dụng chưa được cấp quyền');
  }
}

/** Before version 11, Android asks whether an application may write outside its own folders. */
export async function mayStore() {
  if (device.os !== 'android' || device.apiLevel >= 30) return true;
  if ((await checkPermission('storage')) === 'granted') return true;
  const why = 'Vui lòng cấp quyền truy cập bộ nhớ để tiếp tục';
  return (await confirm('Yêu cầu quyền', why, 'Đồng ý', 'Huỷ')) && (await requestPermission('storage')) === 'granted';
}
