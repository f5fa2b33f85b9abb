export interface ResetFault {
  text: string;
  /** The field to look at, where one is missing or wrong. */
  field?: 'username' | 'email';
}

/** Why the server can't be asked for a new password so; nothing when it can. */
export function resetFault(username: string, email: string): ResetFault | undefined {
  if (username.includes(' ')) return { text: 'Tên đăng nhập không được nhập khoảng trắng!' };
  if (email.includes(' ')) return { text: 'email không được nhập khoảng trắng!' };
  if (!username) return { text: 'Bạn chưa nhập tên đăng nhập!', field: 'username' };
  if (!email) return { text: 'Bạn chưa nhập email!', field: 'email' };
  if (!email.includes('@')) return { text: 'Không đúng định dạng mail!', field: 'email' };
}
