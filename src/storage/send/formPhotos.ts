import { SubmitImageAdhocSurvey } from '@/core/request/forms';
import { statusOf } from '@/core/request/reply';
import type { PhotoInfo } from '@/core/state/types';
import { files } from '@/platform/files';
import { fileNameOf, ownPath } from '../photos/address';
import { markFilesSent, markRecordSent } from '../photos/photoWrites';

// The photos of a form's questions. They go by a request of their own, once the server has the answers that name them.

const beginning = 'FORM_';
export const formPhotoType = (questionId: number) => `${beginning}${questionId}`;
export const isOfForm = (photo: Partial<PhotoInfo> | undefined) => !!photo?.photoType?.startsWith(beginning);

export const isWaiting = ({ dataUpload }: PhotoInfo) => dataUpload !== 1;

/** Sends what waits, one photo after another; answers how many still wait. */
export async function sendFormPhotos(photos: readonly PhotoInfo[]): Promise<number> {
  const waiting = photos.filter(isWaiting);
  let sent = 0;
  for (const photo of waiting) if (await sendFormPhoto(photo)) sent++;
  return waiting.length - sent;
}

async function sendFormPhoto(photo: PhotoInfo): Promise<boolean> {
  const { photoPath, photoDate, shopCode } = photo;
  const fileBase64 = await files.read(ownPath(photoPath) ?? '').catch(() => undefined);
  if (fileBase64 === undefined) return false;
  // The answers name the file by the day on which it was taken.
  const body = { fileName: fileNameOf(photoPath), shopCode: shopCode ?? 0, fileBase64, photoDate: Number(photoDate) };
  if (statusOf(await SubmitImageAdhocSurvey(body)) !== 200) return false;
  await markFilesSent([photo]);
  await markRecordSent(photo);
  return true;
}
