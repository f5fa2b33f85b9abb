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
  return photos.filter((_, place) => areNamed[place]);
}

/** Sends what names photos. They are noted as long as no answer comes. */
export async function naming<Sent extends Answer>(photos: PhotoInfo[], send: () => Promise<Sent>): Promise<Sent> {
  if (!photos.length) return send();
  const known = await namedAmong(photos);
  const others = photos.filter((photo) => !known.includes(photo));
  await write(drafts, () => others.flatMap((photo) => writingDraft(noteOf(photo), {})));
  const answer = await send();
  // A refusal says nothing of an earlier send.
  const answered = answer.isAccepted ? photos : others;
  if (!answer.isLost) await write(drafts, () => answered.flatMap((photo) => removingDraft(noteOf(photo))));
  return answer;
}

/** They stay, whatever becomes of what they belong to, and their files follow. */
async function follow(named: PhotoInfo[]) {
  if (!named.length) return;
  await markRecordsSent(named);
  void PostFile();
}

/**
 * After a lost answer: the photos that the server names stay, and their files follow. Answers the others. Nothing known
 * means that it does not tell: then it may name any of them.
 */
export async function withoutNamed(photos: readonly PhotoInfo[], known: unknown): Promise<PhotoInfo[]> {
  const text = JSON.stringify(known);
  const isNamed = ({ photoPath }: PhotoInfo) => text === undefined || text.includes(fileNameOf(photoPath));
  await follow(photos.filter(isNamed));
  return photos.filter((photo) => !isNamed(photo));
}

/** Before an entry is dropped with its unsent photos: those that the server may know by name count as sent. */
export const keepNamed = async (filter: PhotoFilter) => follow(await namedAmong(await photosOf(filter)));

/** Drops the photos of an entry with it. Those that the server knows by name, or may, stay, and their files follow. */
export async function dropPhotos(filter: PhotoFilter): Promise<boolean> {
  await keepNamed(filter);
  return remove({ ...filter, unsent: 'record' });
}
