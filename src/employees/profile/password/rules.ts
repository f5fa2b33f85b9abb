import { isPassword } from '@/core/format/validation';

export interface Passwords {
  currentPassword: string;
  newPassword: string;
  confirmNewPassword: string;
}

/** Returns what is wrong with the passwords; undefined if they are valid. */
export function passwordFault({ currentPassword, newPassword, confirmNewPassword }: Passwords): string | undefined {
  if (!currentPassword) return 'Vui lòng nhập mật khẩu cũ';
  if (!newPassword) return 'Vui lòng nhập mật khẩu mới';
  if (!confirmNewPassword) return 'Vui lòng nhập lại mật khẩu mới';
  if (newPassword !== confirmNewPassword) return 'Vui lòng kiểm tra lại xác nhận mật khẩu mới';
  if (!isPassword(newPassword)) return 'Mật khẩu phải có chữ cái, chữ số và phải tối thiểu 8 ký tự';
}
