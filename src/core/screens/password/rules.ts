import { dayjs } from '@/core/format/dates';

/**
 * Days until the password expires, rounded: 0 also when it has expired, -1 when there are more than five. `next` is the
 * day YYYYMMDD by which it must be changed.
 */
export function daysLeft(next: number, now = dayjs()): number {
  if (next <= Number(now.format('YYYYMMDD'))) return 0;
  const days = Math.round(dayjs(String(next), 'YYYYMMDD').diff(now, 'days', true));
  return days <= 5 ? days : -1;
}

export interface Passwords {
  oldpass: string;
  newpass: string;
  confirmpass: string;
}

/** A character that is no letter a to z, digit or underscore counts as special, a Vietnamese letter too. */
const needed = [/^.{8,}$/s, /[A-Z]/, /[a-z]/, /[0-9]/, /\W/];

/** Why the new password is not allowed; undefined when it is. */
export function passwordFault({ oldpass, newpass, confirmpass }: Passwords): string | undefined {
  if (!oldpass) return 'Bạn chưa nhập mật khẩu cũ';
  if (!newpass) return 'Bạn chưa nhập mật khẩu mới';
  if (!confirmpass) return 'Bạn chưa nhập xác nhận lại mật khẩu mới';
  if (newpass === oldpass) return 'Mật khẩu mới không được giống mật khẩu cũ';
  if (confirmpass !== newpass) return 'Xác nhận mật khẩu không đúng';
  if (!needed.every((part) => part.test(newpass))) {
    return 'Mật khẩu phải bao gồm chữ In hoa, chữ thường số và kí tự đặc biệt, tối thiểu 8 kí tự';
  }
  // Such blanks are lost on the way to the server, so the user could not sign in with this password.
  if (newpass !== newpass.trim()) return 'Mật khẩu mới không được bắt đầu hoặc kết thúc bằng khoảng trắng';
}
