import { hideSheet, registerSheet } from '@/components/sheets/sheets';
import { dayjs } from '@/core/format/dates';
import { ChangePassword } from '@/core/screens/password/root';
import { keyValue } from '@/platform/keyValue';
import { restart } from '@/platform/updates';
import { GetEmployeeInfo, signedIn } from '../session/record';
import { hasUnsaved } from '../view/unsaved';
import { oneAtATime } from './oneAtATime';
import { passwordDue } from './passwordDue';

const sheet = 'sheetchangePass';
const putOffKey = 'CHANGEPASS';

const openSheet = registerSheet(sheet, () => <ChangePassword onHideSheet={end} />, { locked: true });

/**
 * 1: the password was changed, or the change was put off for today; 0: the user signed out. Restarts the application,
 * except for a signed-in user with something unsaved.
 */
async function end(choice: 0 | 1) {
  if (choice === 1) await keyValue.set(putOffKey, dayjs().format('YYYYMMDD'));
  hideSheet(sheet);
  // A user who put the change off may have unsaved entries or something that is being sent.
  if (!(await signedIn()) || !hasUnsaved()) await restart();
}

/** Asks for a new password when the old one expires soon or has expired; resolves when the sheet is closed. */
export const CheckChagePass = oneAtATime(async function CheckChagePass() {
  const { nextDatePassWord } = await GetEmployeeInfo();
  if (passwordDue(nextDatePassWord, await keyValue.get(putOffKey))) await openSheet();
});
