import type { Employee } from '../../src/core/session/record.ts';

type Account = Omit<Employee, 'token'>;

/** Password of every demonstration account until it is changed. */
export const firstPassword = 'quellora1';

const later = { expriedDate: 20991231, nextDatePassWord: 20991231 };

const account = (id: number, loginName: string, employeeName: string, groupType: string, typeId: number): Account => ({
  employeeId: id,
  employeeCode: `QL${String(id).padStart(5, '0')}`,
  employeeName,
  fisrtName: employeeName.split(' ').at(-1) ?? '',
  accountId: 1,
  typeId,
  groupType,
  loginName,
  mobile: `0900 000 ${id}`,
  address: 'Quận 1, Thành phố Hồ Chí Minh',
  photo: '',
  dropCategory: 0,
  menuItem: [],
  ...later,
});

export const accounts = [
  account(101, 'promoter', 'Nguyễn Thị Thu Hà', 'pg', 1),
  account(102, 'supervisor', 'Trần Quốc Bảo', 'SUP', 2),
  account(103, 'manager', 'Lê Hoàng Minh Anh', 'leader', 3),
  account(104, 'office', 'Phạm Ngọc Diệp', 'office', 4),
];
