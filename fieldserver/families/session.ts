/*
 * Signs employees in and out and changes their passwords. A sign-in checks the password, records
 * the employee's id under the digest of a new random token, and returns the employee together with
 * the plain token. employeeOfToken goes the other way: it digests a token it is given, looks up
 * the id and builds the employee from the account data. Sessions, changed passwords and push
 * tokens are separate record sets in the State that is passed in, so nothing is kept in the module
 * itself.
 */
import { createHash, randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import type { Employee } from '../../src/core/session/record.ts';
import { dayNumber } from '../clock.ts';
import { accounts, employeeRecord, firstPassword } from '../data/people.ts';
import { get, open, paths, post, reply } from '../request.ts';
import type { State } from '../state.ts';

/** Tokens are saved as digests, changed passwords as salted hashes. */
const sessions = (state: State) => state.records<number>('session');
/**
 * Holds an entry only for employees who have changed their password. The salt and hash are hex
 * text, and until is a day number.
 */
const passwords = (state: State) => state.records<{ salt: string; hash: string; until: number }>('password');
/** The id of the employee who last signed in, by push token. */
export const pagesOf = (state: State) => state.records<number>('page');
/**
 * The digest is the record key, so one token must give the same digest each time. With a random
 * salt, a session could no longer be looked up.
 */
const digest = (token: string) => createHash('sha256').update(token).digest('hex');
const hashOf = (password: string, salt: string) => scryptSync(password, salt, 32);

/**
 * An undefined id matches no account, so an unknown token ends as undefined here. The token is
 * null in the result, and login puts the real one over it.
 */
function employeeOf(state: State, id: number | undefined): Employee | undefined {
  const account = accounts.find((one) => one.id === id);
  if (!account) return;
  const employee = { ...employeeRecord(account), token: null };
  const changed = passwords(state).get(account.id);
  return changed ? { ...employee, nextDatePassWord: changed.until } : employee;
}

export const employeeOfToken = (state: State, token: string) => employeeOf(state, sessions(state).get(digest(token)));

/**
 * Without a changed password, the shared first password counts. timingSafeEqual throws if the
 * lengths differ, so hashOf must keep the length of 32 bytes that the saved hashes have.
 */
function isPassword(state: State, id: number, password: string) {
  const changed = passwords(state).get(id);
  if (!changed) return password === firstPassword;
  return timingSafeEqual(hashOf(password, changed.salt), Buffer.from(changed.hash, 'hex'));
}

const login = post<{ username?: string; password?: string; DeviceToken?: string }>(
  paths.URLLogin,
  'once',
  ({ body, state }) => {
    const account = accounts.find(({ login }) => login === body.username?.toLowerCase());
    // String keeps scryptSync from throwing when the password is missing or is not text.
    if (!account || !isPassword(state, account.id, String(body.password))) {
      return reply(401, 'Tên đăng nhập hoặc mật khẩu không đúng');
    }
    const token = randomBytes(32).toString('base64url');
    // The plain token goes out in this reply only; the records keep just its digest.
    sessions(state).put(digest(token), account.id);
    if (body.DeviceToken) pagesOf(state).put(body.DeviceToken, account.id);
    return { ...employeeOf(state, account.id), token };
  },
);

const logout = post(paths.URLLogout, undefined, ({ header, state }) => {
  // The digest was made from the bare token, so the prefix has to go before the lookup.
  sessions(state).remove(digest(header('Authorization').replace('Bearer ', '')));
  return reply(200, 'Đã đăng xuất');
});

/** The request for a new password, which has two addresses. */
export const changePassword = (path: string) =>
  get(path, ({ header, employee, state }) => {
    if (!isPassword(state, employee.employeeId, header('oldpass'))) return reply(400, 'Mật khẩu cũ không đúng');
    if (header('newpass').length < 8) return reply(400, 'Mật khẩu mới quá ngắn');
    // A fresh salt for each change gives equal passwords different hashes.
    const salt = randomBytes(16).toString('hex');
    const hash = hashOf(header('newpass'), salt).toString('hex');
    passwords(state).put(employee.employeeId, { salt, hash, until: dayNumber(90) });
    return reply(200, 'Đổi mật khẩu thành công, vui lòng đăng nhập lại');
  });

const resetPassword = get('users/resetpass', ({ header }) => {
  const known = accounts.some(({ login }) => login === header('username').toLowerCase());
  if (!known || !header('email')) return reply(404, 'Không tìm thấy tài khoản với địa chỉ email này');
  return reply(200, 'Hướng dẫn đặt lại mật khẩu đã được gửi đến email của bạn');
});

/** Refuses to sign in with an account of another provider, and to link one. */
const noProvider = () => reply(400, 'Máy chủ này không liên kết với Facebook hoặc Google');
const socialSignIn = post('users/signwithout', 'once', noProvider);
const linkAccount = post('employee/connectSocial', 'once', noProvider);

export const sessionRequests = [
  open(login),
  logout,
  changePassword(paths.URL_CHANGEPASS),
  open(resetPassword),
  open(socialSignIn),
  linkAccount,
];
