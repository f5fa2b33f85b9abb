import { edition } from '@/editions/config';
import { getPhotosDeleteByDate } from '@/photos/cleanUp';
import { keepLostPictures } from '@/photos/NativeCamera';
import { restart } from '@/platform/updates';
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

/**
 * Restores the theme and the session. The screens wait for that, so that neither the login nor a wrong colour shows for
 * a moment.
 */
export async function restore(dispatch: AppDispatch) {
  await dispatch(AppCreateAction.SetTheme((await readSettings()).mode));
  await dispatch(AppCreateAction.SetUserInfo(await GetEmployeeInfo()));
}

/** Starts everything else that happens once, behind the first screen. No step waits for another. */
export function startServices() {
  void offerUpdate();
  void UpdateApp(() => undefined);
  askForNotifications().catch((error) => console.log(`notifications: ${error}`));
  void CheckChagePass();
}

let windows = 0;

/**
 * Called for each window of the application. Android may replace the window while the application runs, for example
 * behind the open camera, or because the phone changes the size of its display or letters.
 */
export function countWindow() {
  windows++;
}

/** Runs for the signed-in employee, at the start or after a sign-in. */
export async function goOnForEmployee() {
  // A new build may need new tables or columns. A download would add them, too, but may not be possible here.
  await UpGradeDB();
  const pictures = keepLostPictures();
  // A camera that was open still waits for the window that is gone. Another one opens only after a restart.
  if (windows > 1) return pictures.finally(restart);
  openSession().catch((error) => console.log(`session: ${error}`));
  takeOverDrafts().catch((error) => console.log(`drafts: ${error}`));
  deleteOldPhotos().catch((error) => console.log(`old photos: ${error}`));
  await workForEmployee();
  await sendFiles(edition.tellsOfFiles ? sendAndTell : undefined);
}

/** Saves the token again, because earlier builds have saved it so that a locked iPhone cannot read it. */
async function openSession() {
  const token = await Token();
  if (token) await keepToken(token);
}

/** Also runs at each return to the application. Resolves after the attempt to send the attendance marks. */
export function workForEmployee() {
  void checkTokenChange();
  void sendKeptLogs();
  return sendMarks();
}

async function deleteOldPhotos() {
  const day = cleanUpDay((await readSettings()).cleanDataPhoto);
  if (day) await getPhotosDeleteByDate(day);
}
