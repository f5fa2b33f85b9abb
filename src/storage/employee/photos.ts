import type { Answer } from '@/core/request/ask';
import type { PhotoInfo } from '@/core/state/types';
import type { PhotoFilter } from '../photos/photoFilter';
import { markRecordsSent } from '../photos/photoWrites';
import { PostFile } from '../send/photoFiles';

/** Photos belong to what they went with as soon as the server has taken it; their files follow. */
export async function goWith<Sent extends Answer>(photos: PhotoInfo[], sending: Promise<Sent>): Promise<Sent> {
  const answer = await sending;
  if (answer.isAccepted && photos.length) {
    await markRecordsSent(photos);
    void PostFile();
  }
  return answer;
}

/** The letters of an employee that no request has taken: only those are shown, sent and deleted with a new one. */
export const freeLetters = (employeeCode: string, photoType: 'LEAVE_JOB' | 'MATERNITY_LEAVE'): PhotoFilter => ({
  photoType,
  guid: employeeCode,
  unsent: 'record',
});
