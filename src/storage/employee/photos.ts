import type { Answer } from '@/core/request/ask';
import type { PhotoInfo } from '@/core/state/types';
import { markRecordsSent } from '../photos/photoWrites';
import { PostFile } from '../send/photoFiles';

/**
 * Photos belong to what they went with as soon as the server has taken it. Their files follow, also when no answer came:
 * the server may name them all the same.
 */
export async function goWith<Sent extends Answer>(photos: PhotoInfo[], sending: Promise<Sent>): Promise<Sent> {
  const answer = await sending;
  if (!photos.length) return answer;
  if (answer.isAccepted) await markRecordsSent(photos);
  if (answer.isAccepted || answer.isLost) void PostFile();
  return answer;
}
