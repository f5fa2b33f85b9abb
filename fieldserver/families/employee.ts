import { accounts } from '../data/people.ts';
import { found, get, paths, post, reply } from '../request.ts';
import type { State } from '../state.ts';
import { pagesOf } from './session.ts';

const profile = get(paths.URL_EMPLOYEEINFO, ({ employee }) => ({
  ...found([employee]),
  table1: [{ workingStatusId: 2 }],
}));

const pushToken = post<{ deviceToken: string }>('employee/checktoken', 'twice', ({ body, employee, state }) => {
  if (!body.deviceToken) return reply(400, 'Thiếu mã thiết bị');
  pagesOf(state).put(body.deviceToken, employee.employeeId);
  return reply(200, 'Đã cập nhật thiết bị');
});

/** The accounts whose phones are not registered. */
const unregistered = (state: State) => state.records<true>('unregistered');

/** Removes the registration of all phones. Users can register again. */
export function forgetPhones(state: State) {
  for (const { id } of accounts) unregistered(state).put(id, true);
}

const phoneAccess = post('employee/deviceaccess', 'once', ({ employee, state }) =>
  found([{ access: unregistered(state).get(employee.employeeId) ? 0 : 1, message: null }]),
);

const phoneRegistry = get('employee/registry', ({ employee, state }) => {
  unregistered(state).remove(employee.employeeId);
  return reply(200, 'Đã đăng ký thiết bị, vui lòng mở lại ứng dụng');
});

const positionLog = post('dashboard/loginapp', 'once', () => reply(200, 'Đã ghi nhận'));

export const employeeRequests = [profile, pushToken, phoneAccess, phoneRegistry, positionLog];
