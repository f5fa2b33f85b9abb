import type { Check, Stop, Voice } from '@/core/checks/checks';

export interface ResetRequest {
  username: string;
  email: string;
}

/** Checks what the user has entered to get a new password. */
export const mayReset =
  (by: Voice, blankInEmail = 'email không được nhập khoảng trắng!'): Check<ResetRequest> =>
  ({ username, email }) => {
    const refusal = (text: string, field?: keyof ResetRequest): Stop => ({ text, by, at: { field } });
    if (username.includes(' ')) return refusal('Tên đăng nhập không được nhập khoảng trắng!');
    if (email.includes(' ')) return refusal(blankInEmail);
    if (!username) return refusal('Bạn chưa nhập tên đăng nhập!', 'username');
    if (!email) return refusal('Bạn chưa nhập email!', 'email');
    if (!email.includes('@')) return refusal('Không đúng định dạng mail!', 'email');
  };
