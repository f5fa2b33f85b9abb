import { checkPermission, openSettings, requestPermission } from '@/platform/permissions';
import { optionConfirm } from '../overlay/dialogs';

/** Asks for the permission to show push messages. A user who refuses is asked to open the phone's settings. */
export async function askForNotifications() {
  if ((await checkPermission('notifications')) === 'granted') return;
  const answer = await requestPermission('notifications');
  if (answer !== 'denied' && answer !== 'blocked') return;
  const open = () => openSettings('application').catch((error) => console.log(`settings: ${error}`));
  optionConfirm('Quyền thông báo bị từ chối', 'Bạn phải cho phép quyền nhận thông báo của ứng dụng?', [
    { text: 'Mở cài đặt', action: open },
  ]);
}
