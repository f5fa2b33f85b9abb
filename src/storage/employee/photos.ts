import type { Answer } from '@/core/request/ask';
import type { PhotoInfo } from '@/core/state/types';
import { markRecordsSent } from '../photos/photoWrites';
import { PostFile } from '../send/photoFiles';

/**
 * Marks the photos of a request as sent once the server has accepted it. Their files are also sent if no answer came,
 * because the server may have the request and wait for them.
 */
export async function goWith<Sent extends Answer>(photos: PhotoInfo[], sending: Promise<Sent>): Promise<Sent> {
  const answer = await sending;
  if (!photos.length) return answer;
  if (answer.isAccepted) await markRecordsSent(photos);
  if (answer.isAccepted || answer.isLost) void PostFile();
  return answer;
}
