/*
 * Asks the server about the profile and picks the dialog: a notice for an `isConstraint` of 1, a
 * question for 0, nothing for other values.
 */
import { MessageAcept, MessageAction } from '@/core/overlay/dialogs';
import { CheckProfileEmployee } from '@/storage/employee/EmployeeAPI';

const way = 'Đi đến trang thông tin cá nhân';

/** Offers to open the profile if the server finds it incomplete. */
export async function askForProfile(openProfile: () => void) {
  // Without a row `status` is undefined, which `Number` makes NaN, and the next line returns.
  const { status, isConstraint, message } = (await CheckProfileEmployee()) ?? {};
  if (Number(status) !== 500) return;
  const text = message ?? '';
  if (Number(isConstraint) === 1) MessageAcept('Thông báo', text + way, openProfile);
  else if (Number(isConstraint) === 0) MessageAction(`${text}\n${way}`, openProfile);
}
