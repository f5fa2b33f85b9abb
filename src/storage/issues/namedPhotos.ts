import type { PhotoInfo } from '@/core/state/types';
import { fileNameOf } from '../photos/address';
import { markRecordsSent } from '../photos/photoWrites';
import { PostFile } from '../send/photoFiles';

/**
 * After a lost answer: the photos that the server names stay, and their files follow. Answers the others. Nothing known
 * means that it does not tell: then it may name any of them.
 */
export async function withoutNamed(photos: readonly PhotoInfo[], known: unknown): Promise<PhotoInfo[]> {
  const text = JSON.stringify(known);
  const isNamed = ({ photoPath }: PhotoInfo) => text === undefined || text.includes(fileNameOf(photoPath));
  const named = photos.filter(isNamed);
  if (named.length) {
    await markRecordsSent(named);
    void PostFile();
  }
  return photos.filter((photo) => !isNamed(photo));
}
