import { ToastError } from '@/core/overlay/toasts';
import type { PhotoInfo } from '@/core/state/types';
import { isUnderway, UNDERWAY } from '@/storage/send/underway';

type OfReport = Partial<Pick<PhotoInfo, 'shopId' | 'reportId' | 'photoDate'>>;

/** Whether photos may be changed or deleted now: not while their report is on its way, which the user is told. */
export function mayChange(photos: readonly OfReport[]): boolean {
  const isFree = !photos.some(({ photoDate, ...photo }) => isUnderway({ ...photo, workDate: photoDate }));
  if (!isFree) ToastError(UNDERWAY);
  return isFree;
}
