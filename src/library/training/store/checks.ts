import { type Checks, online } from '@/core/checks/checks';
import { ToastSuccess } from '@/core/overlay/toasts';
import type { PhotoInfo } from '@/core/state/types';
import { sureToSend } from '@/reports/kit/rules/usual';

export interface Facts {
  /** Those that are not sent. */
  photos: readonly PhotoInfo[];
  /** The server has the count, too. */
  isAccepted: boolean;
  /** The code of the first type. */
  firstType: string | undefined;
}

export const checks: Checks<Facts> = [
  // The server takes a count with photos only.
  ({ photos, isAccepted, firstType }) => {
    if (photos.length) return;
    if (isAccepted) return { next: () => ToastSuccess('Đã gửi hết dữ liệu') };
    return { text: 'Vui lòng chụp thêm hình đào tạo để gửi dữ liệu', by: 'toast', at: { group: firstType } };
  },
  online('toast'),
  sureToSend,
];
