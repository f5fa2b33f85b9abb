import { type Checks, online } from '@/core/checks/checks';
import { ToastSuccess } from '@/core/overlay/toasts';
import type { PhotoInfo } from '@/core/state/types';
import { sureToSend } from '@/reports/kit/rules/usual';
import { UploadPhotoTraining } from '@/storage/library/storeTraining';
import type { ReportVisit } from '@/storage/send/sendReport';

export interface Facts {
  visit: ReportVisit;
  /** The photos that have not been sent yet. */
  photos: readonly PhotoInfo[];
  /** The server has the count, too. */
  isAccepted: boolean;
  /** The code of the first type. */
  firstType: string | undefined;
}

export const checks: Checks<Facts> = [
  online('toast'),
  // The server accepts a count only together with photos.
  ({ visit, photos, isAccepted, firstType }) => {
    if (photos.length) return;
    if (isAccepted) return { next: () => finishFiles(visit) };
    return { text: 'Vui lòng chụp thêm hình đào tạo để gửi dữ liệu', by: 'toast', at: { group: firstType } };
  },
  sureToSend,
];

/** Sends photo files whose records the server already has. */
function finishFiles(visit: ReportVisit) {
  ToastSuccess('Đã gửi hết dữ liệu');
  return UploadPhotoTraining(visit);
}
