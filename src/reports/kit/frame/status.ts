import { ToastSuccess } from '@/core/overlay/toasts';

/** Why a report can't be sent. Each report names those that close it. */
export interface Closures {
  /** The attendance of the visit is complete, and the store then locks its reports. */
  isLocked: boolean;
  /** It is sent, or of another day where that closes it. */
  isClosed: boolean;
}

const LOCKED = 'Bạn đã hoàn thành chấm công nên không thể gửi dữ liệu báo cáo';

/** The right button of a report's header. */
export function sendButton({ isLocked, isClosed }: Closures, send: () => void) {
  if (isLocked) return { iconRight: 'user-lock', rightFunc: () => ToastSuccess(LOCKED) };
  return isClosed ? {} : { iconRight: 'cloud-upload-alt', rightFunc: send };
}
