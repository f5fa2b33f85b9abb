import type { Answer } from '@/core/request/ask';
import type { PhotoInfo } from '@/core/state/types';
import { write } from '../database/rows';
import { readDraft, removingDraft, writingDraft } from '../drafts/drafts';
import { drafts } from '../tables';

type Photo = Partial<Pick<PhotoInfo, 'photoPath' | 'dataUpload'>>;

const noteOf = ({ photoPath }: Photo) => `NAMED ${photoPath}`;

/** Whether the server may know a photo by name, and wait for its file: it was in a send without an answer. */
export const mayBeNamed = async (photo: Photo) =>
  photo.dataUpload !== 1 && (await readDraft(noteOf(photo))) !== undefined;

/** Sends what names photos. They are noted as long as no answer comes. */
export async function naming<Sent extends Answer>(photos: PhotoInfo[], send: () => Promise<Sent>): Promise<Sent> {
  if (!photos.length) return send();
  const known = await Promise.all(photos.map(mayBeNamed));
  const others = photos.filter((_, place) => !known[place]);
  await write(drafts, () => others.flatMap((photo) => writingDraft(noteOf(photo), {})));
  const answer = await send();
  // A refusal says nothing of an earlier send.
  const answered = answer.isAccepted ? photos : others;
  if (!answer.isLost) await write(drafts, () => answered.flatMap((photo) => removingDraft(noteOf(photo))));
  return answer;
}
