import { ToastError } from '@/core/overlay/toasts';
import type { PhotoInfo } from '@/core/state/types';
import { isUnderway, UNDERWAY } from '@/storage/send/underway';

type OfReport = Partial<Pick<PhotoInfo, 'shopId' | 'reportId' | 'photoDate'>>;

/** Returns whether photos may be changed or deleted now. If their report is being sent, the user is told to wait. */
export function mayChange(photos: readonly OfReport[]): boolean {
  const isFree = !photos.some(({ photoDate, ...photo }) => isUnderway({ ...photo, workDate: photoDate }));
  if (!isFree) ToastError(UNDERWAY);
  return isFree;
}
