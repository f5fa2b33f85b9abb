import type { Employee } from '../../../src/core/session/record.ts';
import type { EmployeeInfoField, EmployeeInfoGroup, ProfileRecord } from '../../../src/storage/employee/EmployeeAPI.ts';
import { phoneOf } from '../../data/people.ts';
import { type FieldRequest, found, get, post, reply } from '../../request.ts';
import type { State } from '../../state.ts';
import { changePassword } from '../session.ts';

const field = (Ref_Code: string, Ref_Name: string, ItemName: string, more: Partial<EmployeeInfoField> = {}) => ({
  Ref_Code,
  Ref_Name,
  ItemName,
  ...more,
});
const required = { IsRequired: 1 };
const locked = { IsLock: 1 };
const choices = (...names: string[]) => ({ FilterList: JSON.stringify(names.map((itemName) => ({ itemName }))) });

const groups: EmployeeInfoGroup[] = [
  {
    GroupId: 1,
    GroupName: 'Thông tin cá nhân',
    isEditData: 1,
    isOpen: 1,
    DetailList: [
      field('employeeCode', 'text', 'Mã nhân viên', locked),
      field('fullName', 'text', 'Họ và tên', { ...required, ...locked }),
      field('birthday', 'date', 'Ngày sinh', required),
      field('gender', 'checkbox', 'Giới tính', { ...required, ...choices('Nam', 'Nữ') }),
      field('maritalStatus', 'select', 'Tình trạng hôn nhân', choices('Độc thân', 'Đã kết hôn', 'Khác')),
      field('nationality', 'text', 'Quốc tịch'),
    ],
  },
  {
    GroupId: 2,
    GroupName: 'Liên hệ',
    isEditData: 1,
    isOpen: 0,
    DetailList: [
      field('mobile', 'phonenumber', 'Số điện thoại', { ...required, MaxLength: 10, Ref_Id: 1 }),
      field('email', 'text', 'Email'),
      field('address', 'text', 'Địa chỉ', required),
      field('province', 'region', 'Nơi ở hiện tại'),
    ],
  },
  {
    GroupId: 2,
    GroupName: 'Liên hệ',
    isEditData: 1,
    isOpen: 0,
    DetailList: [
      field('emergencyContact', 'contactinfo', 'Người liên hệ khi cần', {
        DescriptionName: 'Người thân hoặc bạn bè có thể nghe máy trong giờ làm việc',
      }),
    ],
  },
  {
    GroupId: 3,
    GroupName: 'Giấy tờ tuỳ thân',
    isEditData: 1,
    isOpen: 0,
    DetailList: [
      field('identityCardNumber', 'number', 'Số CCCD', { ...required, MaxLength: 12 }),
      field('identityCardDate', 'date', 'Ngày cấp', required),
      field('permanentAddress', 'text', 'Địa chỉ thường trú'),
      field('identityPhotos', 'picture', 'Hình CCCD', {
        ...required,
        DescriptionName: 'Chụp rõ mặt trước và mặt sau',
      }),
    ],
  },
  {
    GroupId: 4,
    GroupName: 'Tài khoản',
    isEditData: 0,
    isOpen: 0,
    DetailList: [field('username', 'changepass', 'Tên đăng nhập')],
  },
  {
    GroupId: 5,
    GroupName: 'Hỗ trợ',
    isEditData: 0,
    isOpen: 0,
    DetailList: [field('support', 'supportinfo', '')],
  },
];

const saved = (state: State) => state.records<ProfileRecord>('profile');

const roles: Record<number, string> = { 1: 'Nhân viên bán hàng', 2: 'Giám sát', 3: 'Quản lý', 4: 'Văn phòng' };

/** Returns the profile of an employee who has never saved one. Some papers are missing. */
const first = (employee: Employee): ProfileRecord => ({
  employeeId: employee.employeeId,
  employeeCode: employee.employeeCode,
  fullName: employee.employeeName,
  shortName: employee.employeeName
    .split(' ')
    .slice(-2)
    .map(([letter]) => letter)
    .join(''),
  username: employee.loginName,
  typeDescription: roles[employee.typeId],
  photo: employee.photo,
  mobile: employee.mobile,
  address: employee.address,
  birthday: '12/05/1998',
  gender: 'Nữ',
  maritalStatus: null,
  nationality: null,
  email: `${employee.loginName}@quellora.example`,
  province: 'Thành phố Hồ Chí Minh',
  addressDistrict: 'Quận 1',
  addressTown: null,
  emergencyContact: null,
  identityCardNumber: null,
  identityCardNumberOld: null,
  identityCardDate: null,
  permanentAddress: null,
  identityPhotos: '[]',
});

const profileOf = (state: State, employee: Employee) => saved(state).get(employee.employeeId) ?? first(employee);

const resign = {
  isShowResign: 1,
  minDateResign: 3,
  selectPastDate: 0,
  isCheckFile: 1,
  resignLetterSample: '/uploaded/demo/letter.png',
  resignConfirmNote:
    'Bạn bàn giao hàng mẫu và đồng phục cho giám sát trước ngày nghỉ. Lương tháng cuối được chuyển sau khi bàn giao xong.',
};
const maternity = { isShowMaternity: 1, minDateMaternity: 0, selectPastDate: 0, isCheckFile: 1, maxMonthResign: 6 };

const data = get('employee/info/data', ({ employee, state }) =>
  found({
    table: [profileOf(state, employee)],
    table1: [{ masterList: JSON.stringify(groups) }],
    table2: [{ configResign: JSON.stringify([resign]), configMaternity: JSON.stringify([maternity]) }],
  }),
);

const save = post<ProfileRecord>('employee/info/save', 'twice', ({ body, employee, state }) => {
  if (body.employeeId !== employee.employeeId) return reply(400, 'Hồ sơ không phải của bạn');
  saved(state).put(employee.employeeId, body);
  return reply(200, 'Đã lưu thông tin');
});

/** The profile fields that must be filled in. The application tells the employee which of them are empty. */
const asked = [
  { ref_Code: 'mobile', itemName: 'Số điện thoại' },
  { ref_Code: 'address', itemName: 'Địa chỉ' },
];

const check = get('employee/info/valid', ({ employee, state }) =>
  found({ table: [{ ...profileOf(state, employee), requiredData: 0 }], table1: asked }),
);

const contacts = [
  { FullName: 'Phạm Ngọc Diệp', Description: 'Nhân sự: hợp đồng, lương, nghỉ phép', id: 104 },
  { FullName: 'Trần Quốc Bảo', Description: 'Giám sát khu vực', id: 102 },
].map(({ id, ...contact }) => ({ ...contact, PhoneNumber: phoneOf(id), Email: `lien-he-${id}@quellora.example` }));

const support = get('employee/info/contact', () => found([{ filterList: JSON.stringify(contacts) }]));

export const profileRequests: FieldRequest[] = [data, save, check, support, changePassword('employee/changepass')];
