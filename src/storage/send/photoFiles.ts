import { alertToast } from '@/core/overlay/toasts';
import { isAccepted, textOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { throttling } from '@/core/request/timing';
import type { PhotoInfo } from '@/core/state/types';
import { URL_UPLOAD_PHOTOS } from '@/editions/config';
import { files } from '@/platform/files';
import { fileNameOf, ownPath, serverPath } from '../photos/address';
import { photosOf } from '../photos/photoReads';
import { markFilesSent } from '../photos/photoWrites';
import { inTurn } from './fewAtATime';
import { isOfForm } from './formPhotos';
import { once } from './once';
import { uploadPhotoData } from './overviewRecord';

type Photo = Partial<PhotoInfo>;

/** A function hears of each photo with that outcome; a boolean keeps its messages away. */
type OnFile = (() => unknown) | boolean;

const photoFile: Endpoint<UploadReply> = {
  method: 'POST',
  address: URL_UPLOAD_PHOTOS,
  accepted: [100],
  failure: (error) => ({ status: 0, messeger: String(error) }),
};

const usualBody = (photo: Photo, base64: string): object => ({
  PhotoName: fileNameOf(photo.photoPath),
  ShopCode: photo.shopCode,
  PhotoDate: photo.photoDate,
  PhotoTime: photo.photoFullTime,
  PhotoData: base64,
});

interface Outcome {
  accepted: boolean;
  /** Nothing when there was nothing to send; of status 0 when the server could not be asked. */
  reply?: UploadReply;
}

/** Sends the file of a photo unless the server has it or the photo is gone. */
export const sendPhotoFile = (photo: Photo, bodyOf = usualBody) =>
  once(serverPath(photo.photoDate, photo.photoPath), async (): Promise<Outcome> => {
    const outcome = await inTurn(() => transfer(photo, bodyOf));
    if (outcome.accepted) await markAccepted(photo);
    return outcome;
  });

async function transfer(photo: Photo, bodyOf: typeof usualBody): Promise<Outcome> {
  const { id, photoDate, photoPath } = photo;
  const rows = await photosOf({ photoPath });
  const ofDay = rows.filter((row) => row.photoDate === photoDate);
  if (ofDay.some(({ fileUpload }) => fileUpload === 1)) return { accepted: true };
  const isGone = id && !rows.some((row) => row.id === id);
  if (isGone || !(await mayGo(ofDay[0]))) return { accepted: false };
  const base64 = await files.read(ownPath(photoPath) ?? '').catch(() => undefined);
  if (base64 === undefined) return { accepted: false };
  const reply = await request(photoFile, { body: bodyOf(photo, base64) });
  return { accepted: isAccepted(photoFile, reply), reply };
}

/** An attendance mark takes its photo along, a form sends its own, and the overview photo of a store has to be registered first. */
async function mayGo(photo: PhotoInfo | undefined): Promise<boolean> {
  if (photo?.reportId === -1) return uploadPhotoData(photo);
  return photo?.reportId !== 1 && !isOfForm(photo);
}

const accepted: Photo[] = [];
let marked: Promise<unknown> = Promise.resolve();

/** Each write waits for the disk, and holds up whoever reads: photos accepted shortly one after another share one. */
function markAccepted(photo: Photo) {
  accepted.push(photo);
  if (accepted.length === 1) {
    marked = new Promise((later) => setTimeout(later, 50)).then(() => markFilesSent(accepted.splice(0)));
  }
  return marked;
}

export const fileRefused = 'Vui lòng vào album để up lại hình, Lỗi: ';

/** Says how it went in a short notice, unless told not to. */
export async function sendAndTell(photo: Photo, onAccepted?: OnFile, onRefused?: OnFile) {
  const { started, outcome } = sendPhotoFile(photo);
  const { accepted, reply } = await outcome;
  const told = accepted ? onAccepted : onRefused;
  // Who only waits for a file that another caller sends has no news of its own.
  if (started && reply && typeof told !== 'boolean') alertToast((accepted ? '' : fileRefused) + textOf(reply));
  if (typeof told === 'function') told();
}

/** Sends the files of photos. Answers at once: the files go on, a few at a time. */
export async function uploadAllDataPhoto(photos: Photo[], onAccepted?: OnFile, onRefused?: OnFile): Promise<void> {
  for (const photo of photos) void sendAndTell(photo, onAccepted, onRefused);
}

const sendPending = async (onAccepted?: OnFile) => uploadAllDataPhoto(await photosOf({ unsent: 'file' }), onAccepted);

/** Starts to send every file that the server does not have; those that fail wait for the next call. */
export const PostFile = () => sendPending();

/** The same, at most once in 300 ms; the callback runs after each accepted file. */
export const UploadFilePhoto = throttling(sendPending, 300);
