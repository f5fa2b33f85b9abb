// How earlier screens checked and converted what is typed.
import { decodeBase64, encodeBase64 } from '@/platform/base64';
import { alertWarning } from '../overlay/dialogs';
import { isPassword } from './validation';

type Value = number | string | null | undefined;

/** The whole number at the start of a text such as "1,500"; NaN when there is none. */
export const ConvertToInt = (value: Value) => Number.parseInt(String(value).replaceAll(',', ''), 10);

/** Spaces and Vietnamese letters count as special. */
export const containsSpecialCharacters = (text: string) => /[^A-Za-z0-9]/.test(text);

export { decodeBase64 as base64ToUnicode, encodeBase64 as StringTobase64, encodeBase64 as unicodeToBase64 };

/** Returns what is wrong with a phone number; null if it is valid. */
export function onValidPhoneNumber(text: string, formatted = false): string | null {
  const rule = formatted ? /\((84|0)[1-9]\d\d\)+\s+\d{3}\s+\d{3}/ : /(84[35789]?|0[35789])+\d{8}\b/;
  return rule.test(text) ? null : 'Số điện thoại không đúng định dạng';
}

interface Passwords {
  oldPassword: string;
  newPassword: string;
  confirmNewPassword: string;
}

/** Whether the passwords are valid for a change. If not, the user is told why. */
export function onValidPassword(passwords: Passwords): boolean {
  const fault = passwordFault(passwords);
  if (fault) alertWarning(fault);
  return !fault;
}

function passwordFault({ oldPassword, newPassword, confirmNewPassword }: Passwords) {
  if (!oldPassword) return 'Mật khẩu cũ không được để trống!';
  if (!newPassword) return 'Mật khẩu mới không được để trống!';
  if (newPassword !== confirmNewPassword) return 'Mật khẩu xác nhận không khớp với mật khẩu mới!';
  if (!isPassword(newPassword)) return 'Mật khẩu phải có chữ cái, chữ số và phải tối thiểu 8 ký tự!';
}
