import { found, get, paths, post, reply } from '../request.ts';
import { pagesOf } from './session.ts';

/** The profile items that the server asks for; an empty one is named to the employee. */
const required = [
  { ref_Code: 'mobile', itemName: 'Số điện thoại' },
  { ref_Code: 'address', itemName: 'Địa chỉ' },
];

const profileCheck = get('employee/info/valid', ({ employee }) =>
  found({ table: [{ ...employee, requiredData: 0 }], table1: required }),
);

const profile = get(paths.URL_EMPLOYEEINFO, ({ employee }) => found([employee]));

const pushToken = post<{ deviceToken: string }>('employee/checktoken', 'twice', ({ body, employee, state }) => {
  if (!body.deviceToken) return reply(400, 'Thiếu mã thiết bị');
  pagesOf(state).put(body.deviceToken, employee.employeeId);
  return reply(200, 'Đã cập nhật thiết bị');
});

export const employeeRequests = [profileCheck, profile, pushToken];
