import { today } from '@/core/format/dates';
import { ToastSuccess } from '@/core/overlay/toasts';

/** What can be done with a report: only an open one is sent. */
export type ReportStatus = 'open' | 'sent' | 'otherDay' | 'locked';

interface ReportState {
  /** What `checkLockReport` says. */
  isLocked?: boolean;
  isSent: boolean;
  /** The day of the visit, YYYYMMDD. */
  workDate: number | null | undefined;
}

export function reportStatus({ isLocked, isSent, workDate }: ReportState): ReportStatus {
  if (isLocked) return 'locked';
  if (isSent) return 'sent';
  return workDate === today() ? 'open' : 'otherDay';
}

export const LOCKED = 'Bạn đã hoàn thành chấm công nên không thể gửi dữ liệu báo cáo';

/** The right button of a report's header: `<HeaderCustom {...sendButton(status, send)} />`. */
export function sendButton(status: ReportStatus, send: () => void) {
  if (status === 'open') return { iconRight: 'cloud-upload-alt', rightFunc: send };
  if (status === 'locked') return { iconRight: 'user-lock', rightFunc: () => ToastSuccess(LOCKED) };
  return {};
}
