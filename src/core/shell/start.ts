import { today } from '@/core/format/dates';
import { uploadAttendant } from '@/photos/attendance';
import { getPhotosDeleteByDate } from '@/photos/cleanUp';
import { keepLostPictures } from '@/photos/NativeCamera';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';
import { UpGradeDB } from '@/storage/database';
import { takeOverDrafts } from '@/storage/drafts/drafts';
import { getPhotosNotUploadReport } from '@/storage/photos/photoReads';
import { uploadAllDataPhoto } from '@/storage/send/photoFiles';
import { checkNetwork } from '../network/network';
import { UpdateApp } from '../request/appVersion';
import { GetEmployeeInfo } from '../session/record';
import { readSettings } from '../session/settings';
import { AppCreateAction } from '../state/actions';
import type { AppDispatch } from '../state/store';
import { CheckChagePass } from './changePassword';
import { cleanUpDay } from './cleanUpDay';
import { askForNotifications } from './notifications';
import { checkTokenChange } from './pushToken';
import { offerUpdate } from './update';

/** Theme and session as they were left: the screens wait for them, so that neither a login nor a wrong colour flashes. */
export async function restore(dispatch: AppDispatch) {
  await dispatch(AppCreateAction.SetTheme((await readSettings()).mode));
  await dispatch(AppCreateAction.SetUserInfo(await GetEmployeeInfo()));
}

/** What else happens once, behind the first screen; no step waits for another. */
export function startServices() {
  void offerUpdate();
  void UpdateApp(() => undefined);
  askForNotifications().catch((error) => console.log(`notifications: ${error}`));
  void CheckChagePass();
}

/** For who is signed in, from the start or from now on. */
export async function goOnForEmployee() {
  // A new build may keep more than the one before: its tables need that here, where no download may be possible.
  await UpGradeDB();
  void keepLostPictures();
  takeOverDrafts().catch((error) => console.log(`drafts: ${error}`));
  deleteOldPhotos().catch((error) => console.log(`old photos: ${error}`));
  await workForEmployee();
  await sendWaitingFiles();
}

/** At each return to the application, too. Ends when the attendance marks are through. */
export function workForEmployee() {
  void checkTokenChange();
  return checkAttendant();
}

/** Sends the check-ins and check-outs that the server has not accepted yet. */
async function checkAttendant() {
  const photos = await AttendantAPI.checkErrorAttendant(today());
  await Promise.all(photos.map((photo) => uploadAttendant(photo, 'UPLOAD')));
}

/** Sends the photo files that stayed behind when their reports were sent; nobody waits for them. */
async function sendWaitingFiles() {
  if (await checkNetwork()) await uploadAllDataPhoto(await getPhotosNotUploadReport(), true, true);
}

async function deleteOldPhotos() {
  const day = cleanUpDay((await readSettings()).cleanDataPhoto);
  if (day) await getPhotosDeleteByDate(day);
}
