import type { PhotoInfo } from '@/core/state/types';

/** Whether a report counts as sent: once it has photos, when none of them waits; before that as its status says. */
export function sentBy(photos: Pick<PhotoInfo, 'dataUpload'>[], isLocked: boolean, lockByStatus?: boolean): boolean {
  return lockByStatus || !photos.length ? isLocked : photos.every(({ dataUpload }) => dataUpload === 1);
}
