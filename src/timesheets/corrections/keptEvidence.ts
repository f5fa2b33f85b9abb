import { useEffect, useRef } from 'react';
import { listIn } from '@/core/format/read';
import { fileNameOf } from '@/storage/photos/address';
import { getPhotoByTypeDesc } from '@/storage/photos/photoReads';
import { deleteItemPhotoByType, InsertPhotosItem } from '@/storage/photos/photoWrites';
import { type EvidenceEntry, type IssueDay, keyOf } from './days';

export const photoType = 'AttendantIssue';

/**
 * When the screen opens, deletes photos of proposals that were never sent. Restores photos that the server has of a
 * withdrawn proposal: the next one includes them, unless the employee deletes them.
 */
export function useKeptEvidence(openDays: readonly IssueDay[] | undefined) {
  const cleared = useRef<Promise<unknown>>(undefined);
  const seen = useRef(new Set<string>());
  useEffect(() => {
    cleared.current = deleteItemPhotoByType(photoType);
  }, []);
  useEffect(() => {
    const added = (openDays ?? []).filter((day) => !seen.current.has(keyOf(day)));
    for (const day of added) {
      seen.current.add(keyOf(day));
      void cleared.current?.then(() => restore(day));
    }
  }, [openDays]);
}

async function restore(day: IssueDay) {
  const photoDesc = keyOf(day);
  const kept = (await getPhotoByTypeDesc(photoType, photoDesc)).map(({ photoPath }) => fileNameOf(photoPath));
  for (const { photoPath } of listIn<Partial<EvidenceEntry>>(day.evidence) ?? []) {
    if (typeof photoPath !== 'string' || kept.includes(fileNameOf(photoPath))) continue;
    // "/uploaded/20270101/a.jpg"
    const photoDate = Number(photoPath.split('/').at(-2));
    await InsertPhotosItem({ shopId: 0, photoType, photoDesc, photoDate, photoPath, dataUpload: 1, fileUpload: 1 });
  }
}
