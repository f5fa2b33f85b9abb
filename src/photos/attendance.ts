import { emit } from '@/core/events/events';
import { reasonOf } from '@/core/format/text';
import { checkNetwork, reconnecting } from '@/core/network/network';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { isAccepted, statusOf, textOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { PhotoInfo } from '@/core/state/types';
import { URL_UPLOAD_ATTENDANT } from '@/editions/config';
import { files } from '@/platform/files';
import { fileNameOf, ownPath } from '@/storage/photos/address';
import { photosOf } from '@/storage/photos/photoReads';
import { UpdateAttendantStatus } from '@/storage/photos/photoWrites';
import { marksInTurn } from '@/storage/send/fewAtATime';
import { once } from '@/storage/send/once';

/**
 * 'TAKE': the user has just taken the photo and is told the outcome. 'UPLOAD': the application sends it again by
 * itself.
 */
type AttendanceMode = 'TAKE' | 'UPLOAD';

const notSent = (messeger: unknown): UploadReply => ({ status: 0, messeger: String(messeger) });
const attendance: Endpoint<UploadReply> = {
  method: 'POST',
  address: URL_UPLOAD_ATTENDANT,
  accepted: [100],
  failure: notSent,
};

const again = 'bấm nút refresh trên tấm hình để gửi lại.';
const noPhoto = 'Không tìm thấy hình chấm công';
export const offline = `Không có kết nối. Vui lòng kiểm tra lại kết nối mạng sau đó ${again}`;

/** Sends an attendance mark with its photo and tells the user the outcome. Returns whether the server accepted it. */
export async function uploadAttendant(photo: Partial<PhotoInfo>, mode: AttendanceMode): Promise<boolean> {
  const attempt = () => sendAttendant(photo, mode).catch((error) => notSent(reasonOf(error)));
  let reply = await attempt();
  // An iPhone cuts off all connections when the user leaves the application. The send at their return may have joined a
  // request from before, or may fail at once because it uses an old connection. Android 15 has no network yet.
  if (mode === 'UPLOAD' && statusOf(reply) === 0) {
    await new Promise((later) => setTimeout(later, reconnecting));
    reply = await attempt();
  }
  const accepted = isAccepted(attendance, reply);
  const text = textOf(reply);
  if (statusOf(reply) === 0) ToastError(text);
  else if (mode === 'TAKE' && accepted) ToastSuccess(text);
  else if (mode === 'TAKE') {
    ToastError(`Gửi chấm công không thành công. Vui lòng ${again} Lỗi: ${text}${statusOf(reply)}`);
  }
  return accepted;
}

/**
 * Sends a mark and returns the reply: status 100 if it is accepted, 0 if no answer came. Rejects when the photo cannot
 * be read.
 */
export function sendAttendant(photo: Partial<PhotoInfo>, mode: AttendanceMode = 'TAKE'): Promise<UploadReply> {
  const now = () => once(`mark ${photo.photoPath}`, () => send(photo)).outcome;
  // The user waits for a mark that they have taken or sent again themselves, so it goes first, even if it is in the queue.
  return mode === 'TAKE' ? now() : once(`mark in turn ${photo.photoPath}`, () => marksInTurn(now)).outcome;
}

async function send(photo: Partial<PhotoInfo>): Promise<UploadReply> {
  // While the mark waited, it may have been deleted, or another user may have signed in.
  const [mark] = await photosOf({ photoPath: photo.photoPath });
  if (!mark) return { status: 404, messeger: noPhoto };
  // The caller may have read the mark before it was accepted.
  if (mark.dataUpload === 1) return { status: 100, messeger: 'Chấm công đã được gửi' };
  const PhotoData = await files.read(ownPath(photo.photoPath) ?? '').catch((error) => {
    console.log(`mark: ${error}`);
    throw new Error(noPhoto);
  });
  if (!(await checkNetwork())) return notSent(offline);
  const reply = await request(attendance, {
    body: {
      ShopId: photo.shopId,
      ShopCode: photo.shopCode,
      PhotoName: fileNameOf(photo.photoPath),
      Latitude: photo.latitude,
      Longitude: photo.longitude,
      Accuracy: photo.accuracy,
      ReportId: photo.reportId,
      PhotoTime: String(photo.photoTime),
      PhotoType: photo.photoType,
      PhotoDate: photo.photoDate,
      photoDesc: photo.photoDesc,
      guid: photo.guid,
      PhotoData,
      WorkStatus: photo.workStatus,
      DataLocation: photo.dataLocation,
    },
  });
  if (isAccepted(attendance, reply)) {
    await UpdateAttendantStatus(photo.shopId, photo.photoDate, photo.photoType);
    emit('SYNC_DATA_ATT');
  }
  return reply;
}
