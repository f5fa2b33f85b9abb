import { formatByTemplate } from '@/core/format/numbers';
import { phrase } from '@/core/format/text';
import type { ManagedEmployee } from '@/storage/employee/Employee';

/** What a list shows of an employee, and what its search looks through. */
export interface Look {
  name: 'fullName' | 'employeeName';
  searchIn: readonly (keyof ManagedEmployee)[];
  /** Beside the photo. */
  head: (employee: ManagedEmployee) => readonly string[];
  lines: (employee: ManagedEmployee) => readonly (string | null)[];
}

export const inOneList: Look = {
  name: 'fullName',
  searchIn: ['fullName', 'employeeCode', 'city', 'mobile'],
  head: ({ employeeCode, typeName }) => [phrase`Mã ${employeeCode}`, phrase`Vị trí ${typeName}`],
  lines: (employee) => [
    employee.listShopName,
    phrase`Số ĐT: ${formatByTemplate(employee.mobile, '(####) ### ###')}`,
    phrase`Email: ${employee.email}`,
    phrase`Giới tính: ${employee.gender}`,
    phrase`Ngày vào làm: ${employee.workingDate}`,
    `Phép còn lại: ${employee.holiday || 0}`,
    phrase`Tài khoản: ${employee.username}`,
    phrase`TT làm việc: ${employee.workingStatusName}`,
    phrase`TT Tài khoản: ${employee.userStatus}`,
    phrase`Loại hợp đồng: ${employee.typeOfContract}`,
    phrase`Địa chỉ: ${employee.city}`,
  ],
};

export const inGroups: Look = {
  name: 'employeeName',
  searchIn: ['employeeName', 'employeeCode', 'address', 'mobile', 'gender'],
  head: ({ employeeCode, username }) => [phrase`Code: ${employeeCode}`, phrase`User: ${username}`],
  lines: (employee) => [
    employee.listShopName,
    `Địa chỉ: ${employee.address || 'Không có địa chỉ'}`,
    phrase`SĐT: ${employee.mobile}`,
    phrase`Email: ${employee.email}`,
    phrase`Giới tính: ${employee.gender}`,
    phrase`Ngày vào làm: ${employee.workingDate}`,
    `Phép còn lại: ${employee.holiday || 0}`,
    phrase`Trạng thái làm việc: ${employee.workingStatusName}`,
  ],
};
