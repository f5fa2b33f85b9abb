import type { Answer } from '@/core/request/ask';
import type { PhotoInfo } from '@/core/state/types';
import { write } from '../database/rows';
import { readDraft, removingDraft, writingDraft } from '../drafts/drafts';
import { fileNameOf } from '../photos/address';
import type { PhotoFilter } from '../photos/photoFilter';
import { photosOf } from '../photos/photoReads';
import { markRecordsSent, remove } from '../photos/photoWrites';
import { drafts } from '../tables';
import { PostFile } from './photoFiles';

type Photo = Partial<Pick<PhotoInfo, 'photoPath' | 'dataUpload'>>;

const noteOf = ({ photoPath }: Photo) => `NAMED ${photoPath}`;

/** Whether the server may know a photo by name, and wait for its file: it was in a send without an answer. */
export const mayBeNamed = async (photo: Photo) =>
  photo.dataUpload !== 1 && (await readDraft(noteOf(photo))) !== undefined;

export async function namedAmong(photos: PhotoInfo[]): Promise<PhotoInfo[]> {
  const areNamed = await Promise.all(photos.map(mayBeNamed));
  return photos.filter((_, index) => areNamed[index]);
}

/** Runs a send that lists photos by name. The photos are remembered until the server answers. */
export async function naming<Sent extends Answer>(photos: PhotoInfo[], send: () => Promise<Sent>): Promise<Sent> {
  if (!photos.length) return send();
  const known = await namedAmong(photos);
  const others = photos.filter((photo) => !known.includes(photo));
  await write(drafts, () => others.flatMap((photo) => writingDraft(noteOf(photo), {})));
  const answer = await send();
  // After a refusal, an earlier send may still have told the server about a photo.
  const answered = answer.isAccepted ? photos : others;
  if (!answer.isLost) await write(drafts, () => answered.flatMap((photo) => removingDraft(noteOf(photo))));
  return answer;
}

/** Keeps photos that the server may expect, even if their entry is deleted, and sends their files. */
async function follow(named: PhotoInfo[]) {
  if (!named.length) return;
  await markRecordsSent(named);
  void PostFile();
}

/**
 * After a lost answer: keeps the photos that occur in `known`, the server's own rows, and sends their files. Returns
 * the other photos. If the server did not tell what it has (undefined), all are kept.
 */
export async function withoutNamed(photos: readonly PhotoInfo[], known: unknown): Promise<PhotoInfo[]> {
  const text = JSON.stringify(known);
  const isNamed = ({ photoPath }: PhotoInfo) => text === undefined || text.includes(fileNameOf(photoPath));
  await follow(photos.filter(isNamed));
  return photos.filter((photo) => !isNamed(photo));
}

/** Call this before deleting an entry with its unsent photos: it keeps and sends those that the server may expect. */
export const keepNamed = async (filter: PhotoFilter) => follow(await namedAmong(await photosOf(filter)));

/** Deletes the photos of an entry. Those that the server has or may expect are kept, and their files are sent. */
export async function dropPhotos(filter: PhotoFilter): Promise<boolean> {
  await keepNamed(filter);
  return remove({ ...filter, unsent: 'record' });
}
