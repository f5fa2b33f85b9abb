import { SubmitImageAdhocSurvey } from '@/core/request/forms';
import { statusOf } from '@/core/request/reply';
import type { PhotoInfo } from '@/core/state/types';
import { files } from '@/platform/files';
import { fileNameOf, ownPath } from '../photos/address';
import { markFilesSent, markRecordSent } from '../photos/photoWrites';

// Photos that answer the questions of a form. They are sent one by one after the answers, which refer to them by name.

const beginning = 'FORM_';
export const formPhotoType = (questionId: number) => `${beginning}${questionId}`;
export const isOfForm = (photo: Partial<PhotoInfo> | undefined) => !!photo?.photoType?.startsWith(beginning);

export const isWaiting = ({ dataUpload }: PhotoInfo) => dataUpload !== 1;

/** Sends the unsent photos one after another and returns how many are still unsent. */
export async function sendFormPhotos(photos: readonly PhotoInfo[]): Promise<number> {
  const waiting = photos.filter(isWaiting);
  let sent = 0;
  for (const photo of waiting) if (await sendFormPhoto(photo)) sent++;
  return waiting.length - sent;
}

async function sendFormPhoto(photo: PhotoInfo): Promise<boolean> {
  const { photoPath, photoDate, shopCode } = photo;
  const fileBase64 = await files.read(ownPath(photoPath) ?? '').catch(() => undefined);
  if (!fileBase64) return false;
  // The answers name the file by the day on which it was taken.
  const body = { fileName: fileNameOf(photoPath), shopCode: shopCode ?? 0, fileBase64, photoDate: Number(photoDate) };
  if (statusOf(await SubmitImageAdhocSurvey(body)) !== 200) return false;
  await markFilesSent([photo]);
  await markRecordSent(photo);
  return true;
}
