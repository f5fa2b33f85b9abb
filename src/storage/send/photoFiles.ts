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

/** Called after each file that was accepted (or refused). A boolean instead suppresses the notice. */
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
  /** Undefined when the file was not sent; status 0 when the server could not be reached. */
  reply?: UploadReply;
}

/**
 * Sends the file of a photo unless the server has it or the photo is gone. A restart may cut it off, because each start
 * sends all waiting files. On Android they wait whenever the user leaves the application, maybe until the next day.
 */
export const sendPhotoFile = (photo: Photo, bodyOf = usualBody) => {
  const send = async (): Promise<Outcome> => {
    const outcome = await inTurn(() => transfer(photo, bodyOf));
    if (outcome.accepted) await markAccepted(photo);
    return outcome;
  };
  return once(serverPath(photo.photoDate, photo.photoPath), send, true);
};

async function transfer(photo: Photo, bodyOf: typeof usualBody): Promise<Outcome> {
  const { id, photoDate, photoPath } = photo;
  const rows = await photosOf({ photoPath });
  const ofDay = rows.filter((row) => row.photoDate === photoDate);
  if (ofDay.some(({ fileUpload }) => fileUpload === 1)) return { accepted: true };
  const isGone = id && !rows.some((row) => row.id === id);
  if (isGone || !(await mayGo(ofDay[0]))) return { accepted: false };
  const base64 = await files.read(ownPath(photoPath) ?? '').catch(() => undefined);
  // If the battery runs out just after a photo was taken, its file may be empty.
  if (!base64) return { accepted: false };
  const reply = await request(photoFile, { body: bodyOf(photo, base64) });
  return { accepted: isAccepted(photoFile, reply), reply };
}

/**
 * Whether a photo's file may be sent by itself. Photos of attendance and of forms are sent by their own requests. A
 * store's overview photo is registered here first.
 */
async function mayGo(photo: PhotoInfo | undefined): Promise<boolean> {
  if (photo?.reportId === -1) return uploadPhotoData(photo);
  return photo?.reportId !== 1 && !isOfForm(photo);
}

const accepted: Photo[] = [];
let marked: Promise<unknown> = Promise.resolve();

/** Marks the file of a photo as sent. Every write blocks readers, so photos accepted within 50 ms share one. */
function markAccepted(photo: Photo) {
  accepted.push(photo);
  if (accepted.length === 1) {
    marked = new Promise((later) => setTimeout(later, 50)).then(() => markFilesSent(accepted.splice(0)));
  }
  return marked;
}

export const fileRefused = 'Vui lòng vào album để up lại hình, Lỗi: ';

/** Sends the file of a photo and shows the outcome in a short notice, unless the callback is a boolean. */
export async function sendAndTell(photo: Photo, onAccepted?: OnFile, onRefused?: OnFile) {
  const { started, outcome } = sendPhotoFile(photo);
  const { accepted, reply } = await outcome;
  const told = accepted ? onAccepted : onRefused;
  // If another caller is already sending the file, that caller shows the notice.
  if (started && reply && typeof told !== 'boolean') alertToast((accepted ? '' : fileRefused) + textOf(reply));
  if (typeof told === 'function') told();
}

/** Starts to send the files of photos, a few at a time, and returns at once. */
export async function uploadAllDataPhoto(photos: Photo[], onAccepted?: OnFile, onRefused?: OnFile): Promise<void> {
  for (const photo of photos) void sendAndTell(photo, onAccepted, onRefused);
}

const sendPending = async (onAccepted?: OnFile) => uploadAllDataPhoto(await photosOf({ unsent: 'file' }), onAccepted);

/** Starts to send every file that the server does not have; those that fail wait for the next call. */
export const PostFile = () => sendPending();

/** Like `PostFile`, but at most once in 300 ms. The callback runs after each accepted file. */
export const UploadFilePhoto = throttling(sendPending, 300);
