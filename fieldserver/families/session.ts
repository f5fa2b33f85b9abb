import { createHash, randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import type { Employee } from '../../src/core/session/record.ts';
import { accounts, firstPassword } from '../data/people.ts';
import { type Call, type FieldRequest, paths, reply } from '../request.ts';
import type { State } from '../state.ts';

const digest = (token: string) => createHash('sha256').update(token).digest('hex');

/** Tokens are kept as digests, changed passwords salted. */
const sessions = (state: State) => state.records<number>('session');
const passwords = (state: State) => state.records<{ salt: string; hash: string }>('password');

export const employeeOfToken = (state: State, token: string) => {
  const id = sessions(state).get(digest(token));
  return accounts.find((one) => one.employeeId === id) as Employee | undefined;
};

function isPassword(state: State, employeeId: number, password: string) {
  const own = passwords(state).get(employeeId);
  if (!own) return password === firstPassword;
  return timingSafeEqual(scryptSync(password, own.salt, 32), Buffer.from(own.hash, 'hex'));
}

const login: FieldRequest = {
  method: 'POST',
  path: paths.URLLogin,
  encoded: 'once',
  open: true,
  answer: ({ body, state }: Call<{ username?: string; password?: string }>) => {
    const name = String(body.username ?? '').toLowerCase();
    const employee = accounts.find((one) => one.loginName === name);
    if (!employee || !isPassword(state, employee.employeeId, String(body.password))) {
      return reply(401, 'Tên đăng nhập hoặc mật khẩu không đúng');
    }
    const token = randomBytes(32).toString('base64url');
    sessions(state).put(digest(token), employee.employeeId);
    return { ...employee, token };
  },
};

const logout: FieldRequest = {
  method: 'POST',
  path: paths.URLLogout,
  answer: ({ header, state }: Call) => {
    sessions(state).remove(digest(header('Authorization').replace('Bearer ', '')));
    return reply(200, 'Đã đăng xuất');
  },
};

export const session = [login, logout];
