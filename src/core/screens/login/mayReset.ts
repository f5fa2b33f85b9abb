import type { Check, Stop } from '@/core/checks/checks';

export interface ResetRequest {
  username: string;
  email: string;
}

const refusal = (text: string, field?: keyof ResetRequest): Stop => ({ text, by: 'toast', at: { field } });

/** The server can be asked for a new password so. */
export const mayReset: Check<ResetRequest> = ({ username, email }) => {
  if (username.includes(' ')) return refusal('Tên đăng nhập không được nhập khoảng trắng!');
  if (email.includes(' ')) return refusal('email không được nhập khoảng trắng!');
  if (!username) return refusal('Bạn chưa nhập tên đăng nhập!', 'username');
  if (!email) return refusal('Bạn chưa nhập email!', 'email');
  if (!email.includes('@')) return refusal('Không đúng định dạng mail!', 'email');
};
