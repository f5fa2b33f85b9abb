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

/** 1: changed or put off for today; 0: signed out. Either way everything starts afresh. */
async function end(choice: 0 | 1) {
  if (choice === 1) await keyValue.set(putOffKey, dayjs().format('YYYYMMDD'));
  hideSheet(sheet);
  // Who put it off may have something on its way.
  if (!(await signedIn()) || !hasUnsaved()) await restart();
}

/** Asks for a new password when the old one is about to end; resolves when the sheet is closed. */
export const CheckChagePass = oneAtATime(async function CheckChagePass() {
  const { nextDatePassWord } = await GetEmployeeInfo();
  if (passwordDue(nextDatePassWord, await keyValue.get(putOffKey))) await openSheet();
});
