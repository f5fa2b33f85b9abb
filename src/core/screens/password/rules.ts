import { dayjs } from '@/core/format/dates';

/**
 * Days until the password ends: 0 when it has ended, -1 when there are more than five. `next` is the day YYYYMMDD by
 * which it must be changed.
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

/** Why the password may not be changed so; nothing when it may. */
export function passwordFault({ oldpass, newpass, confirmpass }: Passwords): string | undefined {
  if (!oldpass) return 'Bạn chưa nhập mật khẩu cũ';
  if (!newpass) return 'Bạn chưa nhập mật khẩu mới';
  if (!confirmpass) return 'Bạn chưa nhập xác nhận lại mật khẩu mới';
  if (newpass === oldpass) return 'Mật khẩu mới không được giống mật khẩu cũ';
  if (confirmpass !== newpass) return 'Xác nhận mật khẩu không đúng';
  if (!needed.every((part) => part.test(newpass))) {
    return 'Mật khẩu phải bao gồm chữ In hoa, chữ thường số và kí tự đặc biệt, tối thiểu 8 kí tự';
  }
  // The way to the server drops them: the user could not sign in with what he chose.
  if (newpass !== newpass.trim()) return 'Mật khẩu mới không được bắt đầu hoặc kết thúc bằng khoảng trắng';
}
