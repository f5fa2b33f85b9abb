import { found, get, paths, post, reply } from '../request.ts';

/** The profile items that the server asks for; an empty one is named to the employee. */
const required = [
  { ref_Code: 'mobile', itemName: 'Số điện thoại' },
  { ref_Code: 'address', itemName: 'Địa chỉ' },
];

const profileCheck = get('employee/info/valid', ({ employee }) =>
  found({ table: [{ ...employee, requiredData: 0 }], table1: required }),
);

const profile = get(paths.URL_EMPLOYEEINFO, ({ employee }) => found([employee]));

const pushToken = post<{ deviceToken: string }>('employee/checktoken', 'twice', ({ body }) =>
  body.deviceToken ? reply(200, 'Đã cập nhật thiết bị') : reply(400, 'Thiếu mã thiết bị'),
);

export const employeeRequests = [profileCheck, profile, pushToken];
