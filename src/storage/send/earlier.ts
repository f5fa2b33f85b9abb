// How an earlier screen sent the photos of identity papers.
import { today } from '@/core/format/dates';
import { alertError } from '@/core/overlay/dialogs';
import { statusOf, textOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { PhotoInfo } from '@/core/state/types';
import { URL_UPLOAD_EVIDENT } from '@/editions/config';
import { fileNameOf } from '../photos/address';
import { getPhotoCMND } from '../photos/earlier';
import { photoRecord } from './photoEntries';
import { fileRefused, sendPhotoFile } from './photoFiles';

const evident: Endpoint<UploadReply | null> = { method: 'POST', address: URL_UPLOAD_EVIDENT, failure: null };

/** Sends the records of the identity papers whose files wait; the callback gets the server's message. */
export async function uploadCMND(told: (message: string) => unknown): Promise<void> {
  const photos = await getPhotoCMND();
  if (!photos.length) return void told('Hình ảnh đã được gửi hết');
  const records = photos.map((photo) => photoRecord(photo, photo.accuracy));
  const body = { WorkDate: String(today()), Photos: JSON.stringify(records) };
  void request(evident, { body }).then((reply) => reply && told(textOf(reply)));
}

const fileBody = ({ shopCode, photoPath, photoTime, photoDate }: Partial<PhotoInfo>, PhotoData: string) => ({
  shopCode,
  PhotoName: fileNameOf(photoPath),
  PhotoTime: String(photoTime),
  PhotoData,
  photoDate,
});

/** Starts to send the files of identity papers and returns at once. A refusal is shown to the user. */
export async function uploadFileCMND(): Promise<void> {
  for (const photo of await getPhotoCMND()) {
    void sendPhotoFile(photo, fileBody).outcome.then(({ accepted, reply }) => {
      if (!accepted && statusOf(reply)) alertError(fileRefused + textOf(reply));
    });
  }
}
