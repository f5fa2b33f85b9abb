import { ToastSuccess } from '@/core/overlay/toasts';

/** Why a report can't be sent. Each report chooses the reasons that apply to it (`closedBy`). */
export interface Closures {
  /** The attendance of the visit is complete, and the store then locks its reports. */
  isLocked: boolean;
  /** The report is sent, or it can be sent only on the day of the visit and that is not today. */
  isClosed: boolean;
}

const LOCKED = 'Bạn đã hoàn thành chấm công nên không thể gửi dữ liệu báo cáo';

/** The right button of a report's header: sends, explains the lock, or is missing when the report is closed. */
export function sendButton({ isLocked, isClosed }: Closures, send: () => void) {
  if (isLocked) return { iconRight: 'user-lock', rightFunc: () => ToastSuccess(LOCKED) };
  return isClosed ? {} : { iconRight: 'cloud-upload-alt', rightFunc: send };
}
