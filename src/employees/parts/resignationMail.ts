import { MessageInfo } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { sendMailEmployeeResign } from '@/storage/employee/Employee';

/** After an approved resignation: the departments concerned get a mail. Without it the approval stands all the same. */
export async function mailDepartments(requestId: number) {
  const { isAccepted } = await sendMailEmployeeResign(requestId);
  if (isAccepted) MessageInfo('Đã gửi mail cho các phòng ban liên quan');
  else ToastError('Xảy ra lỗi khi gửi mail');
}
