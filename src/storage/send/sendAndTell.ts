import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { type ApiReply, isAccepted, textOf } from '@/core/request/reply';
import { commonUpload, type ReportSend, sendReport } from './sendReport';

export type Callback = ((reply: ApiReply) => unknown) | null | boolean | undefined;

/**
 * Prepares and sends a report, shows how it went, and calls one of the two: `failure` also when the server refuses or
 * cannot be reached. Answers whether the server has accepted it.
 */
export async function sendAndTell(
  success: Callback,
  failure: Callback,
  prepare: () => Promise<ReportSend>,
): Promise<boolean> {
  const reply = await prepare().then(sendReport).catch(localFault);
  const accepted = isAccepted(commonUpload.endpoint, reply);
  if (accepted) ToastSuccess(textOf(reply));
  else ToastError(textOf(reply));
  const told = accepted ? success : failure;
  if (typeof told === 'function') await told(reply);
  return accepted;
}

function localFault(error: Error): ApiReply {
  console.log(`report: ${error.message}`);
  return { statusId: 0, messager: 'Lỗi dữ liệu trong máy' };
}
