import { today } from '@/core/format/dates';
import { uploadAttendant } from '@/photos/attendance';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';
import { getPhotosNotUploadReport } from '@/storage/photos/photoReads';
import { sendPhotoFile } from '@/storage/send/photoFiles';
import { checkNetwork, noNetwork } from '../network/network';
import { alertWarning } from '../overlay/dialogs';
import { ToastError, ToastSuccess } from '../overlay/toasts';
import type { PhotoInfo } from '../state/types';

const waitingMarks = () => AttendantAPI.checkErrorAttendant(today());

/** Sends the check-ins and check-outs that the server has not accepted yet. */
export async function sendMarks() {
  await Promise.all((await waitingMarks()).map((photo) => uploadAttendant(photo, 'UPLOAD')));
}

const sendQuietly = (photo: PhotoInfo): Promise<unknown> => sendPhotoFile(photo).outcome;

/** Sends the photo files that stayed behind when their reports were sent. */
export async function sendFiles(send = sendQuietly) {
  if (!(await checkNetwork())) return;
  const photos = await getPhotosNotUploadReport();
  await Promise.all(photos.map((photo) => send(photo)));
}

/** Sends all waiting attendance marks and photo files, and tells the user whether any are left. */
export async function sendWaiting() {
  if (!(await checkNetwork())) return alertWarning(noNetwork);
  await sendMarks();
  await sendFiles();
  const left = [...(await waitingMarks()), ...(await getPhotosNotUploadReport())];
  if (left.length) ToastError('Còn chấm công hoặc hình ảnh chưa gửi được');
  else ToastSuccess('Đã gửi hết chấm công và hình ảnh');
}
