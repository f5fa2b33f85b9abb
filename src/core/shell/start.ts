import { edition } from '@/editions/config';
import { getPhotosDeleteByDate } from '@/photos/cleanUp';
import { keepLostPictures } from '@/photos/NativeCamera';
import { UpGradeDB } from '@/storage/database';
import { takeOverDrafts } from '@/storage/drafts/drafts';
import { sendAndTell } from '@/storage/send/photoFiles';
import { sendKeptLogs } from '../messages/keptLogs';
import { UpdateApp } from '../request/appVersion';
import { GetEmployeeInfo, keepToken, Token } from '../session/record';
import { readSettings } from '../session/settings';
import { AppCreateAction } from '../state/actions';
import type { AppDispatch } from '../state/store';
import { CheckChagePass } from './changePassword';
import { cleanUpDay } from './cleanUpDay';
import { askForNotifications } from './notifications';
import { checkTokenChange } from './pushToken';
import { sendFiles, sendMarks } from './sendWaiting';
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
  openSession().catch((error) => console.log(`session: ${error}`));
  takeOverDrafts().catch((error) => console.log(`drafts: ${error}`));
  deleteOldPhotos().catch((error) => console.log(`old photos: ${error}`));
  await workForEmployee();
  await sendFiles(edition.tellsOfFiles ? sendAndTell : undefined);
}

/** Earlier builds have kept it so that a locked iPhone cannot read it. */
async function openSession() {
  const token = await Token();
  if (token) await keepToken(token);
}

/** At each return to the application, too. Ends when the attendance marks are through. */
export function workForEmployee() {
  void checkTokenChange();
  void sendKeptLogs();
  return sendMarks();
}

async function deleteOldPhotos() {
  const day = cleanUpDay((await readSettings()).cleanDataPhoto);
  if (day) await getPhotosDeleteByDate(day);
}
