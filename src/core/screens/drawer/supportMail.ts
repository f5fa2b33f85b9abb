import { MessageInfo } from '@/core/overlay/dialogs';

export async function sendSupportMail(employeeId: number | undefined) {
  MessageInfo('Không tìm thấy được dữ liệu');
}
