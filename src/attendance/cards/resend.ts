import { reasonOf } from '@/core/format/text';
import { checkNetwork } from '@/core/network/network';
import { MessageInfo, plainAlert } from '@/core/overlay/dialogs';
import { statusOf, textOf } from '@/core/request/reply';
import type { PhotoInfo } from '@/core/state/types';
import { offline, sendAttendant } from '@/photos/attendance';

const failed =
  'Gửi chấm công không thành công. Vui lòng tắt app chạy ngầm/đa nhiệm vào lại rồi ấn vòng xoay để gửi lại';

/** Sends a mark that the server does not have, with the state that the visit has now, and tells the outcome. */
export async function resend(mark: PhotoInfo, workStatus: PhotoInfo['workStatus'] | undefined) {
  if (!(await checkNetwork())) return MessageInfo(offline);
  try {
    const reply = await sendAttendant({ ...mark, accuracy: mark.accuracy || -1, workStatus });
    const status = statusOf(reply);
    if (status === 100) plainAlert(textOf(reply));
    else MessageInfo(status ? `${failed}. Lỗi: ${textOf(reply)}${status}` : `${failed}, lỗi: ${textOf(reply)}`);
  } catch (error) {
    MessageInfo(`${failed}.Lỗi: ${reasonOf(error)}`);
  }
}
