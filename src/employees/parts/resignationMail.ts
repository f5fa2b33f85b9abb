import { MessageInfo } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { sendMailEmployeeResign } from '@/storage/employee/Employee';

/**
 * Asks the server to inform the departments concerned of an approved resignation by mail. If that fails, the approval
 * stays valid.
 */
export async function mailDepartments(requestId: number) {
  const { isAccepted } = await sendMailEmployeeResign(requestId);
  if (isAccepted) MessageInfo('Đã gửi mail cho các phòng ban liên quan');
  else ToastError('Xảy ra lỗi khi gửi mail');
}
