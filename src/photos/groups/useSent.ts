import { useState } from 'react';
import type { PhotoInfo } from '@/core/state/types';

/** Whether a report counts as sent: as the first photo of its last group with photos, else as its status says. */
export function sentBy(groups: Pick<PhotoInfo, 'dataUpload'>[][], isLocked: boolean, lockByStatus?: boolean): boolean {
  const [photo] = (!lockByStatus && groups.findLast((photos) => photos.length)) || [];
  return photo ? photo.dataUpload === 1 : isLocked;
}

/** Decided once, when the photos are there; after that only a send changes it. */
export function useSent(groups: PhotoInfo[][] | undefined, isLocked: boolean, lockByStatus?: boolean) {
  const [isSent, setSent] = useState<boolean>();
  if (isSent === undefined && groups) setSent(sentBy(groups, isLocked, lockByStatus));
  return [isSent ?? true, setSent] as const;
}
