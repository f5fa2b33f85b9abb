import type { Employee } from '../../src/core/session/record.ts';
import { dayNumber } from '../clock.ts';
import type { Random } from './random.ts';

/** Password of every demonstration account until it is changed. */
export const firstPassword = 'quellora1';

const families = [
  'Nguyễn',
  'Trần',
  'Lê',
  'Phạm',
  'Hoàng',
  'Huỳnh',
  'Phan',
  'Vũ',
  'Võ',
  'Đặng',
  'Bùi',
  'Đỗ',
  'Hồ',
  'Ngô',
];
const middles = ['Thị', 'Văn', 'Ngọc', 'Minh', 'Quốc', 'Thanh', 'Hoàng', 'Thu', 'Gia', 'Bảo', 'Hữu', 'Kim'];
const givens = ['An', 'Bình', 'Châu', 'Dũng', 'Giang', 'Hà', 'Hiếu', 'Khánh', 'Lan', 'Long', 'Mai', 'Nam', 'Phúc'];
const moreGivens = ['Quân', 'Sơn', 'Thảo', 'Trang', 'Tuấn', 'Uyên', 'Vy', 'Yến', 'Đạt', 'Linh', 'Nhung', 'Oanh'];

export const personName = ({ pick }: Random) =>
  `${pick(families)} ${pick(middles)} ${pick([...givens, ...moreGivens])}`;

/** No telephone in Vietnam begins with 0500. */
export const phoneOf = (id: number) => `0500${String(id).padStart(6, '0')}`;

interface Account {
  id: number;
  login: string;
  name: string;
  groupType: string;
  typeId: number;
  /** Stores planned for a day. */
  visits: number;
  /** Goes to the stores of another account. */
  storesOf?: number;
  /** Days until the password must be changed. */
  passwordDays: number;
}

export const accounts: Account[] = [
  { id: 101, login: 'promoter', name: 'Nguyễn Thị Thu Hà', groupType: 'pg', typeId: 1, visits: 8, passwordDays: 90 },
  { id: 102, login: 'supervisor', name: 'Trần Quốc Bảo', groupType: 'SUP', typeId: 2, visits: 5, passwordDays: 90 },
  { id: 103, login: 'manager', name: 'Lê Minh Anh', groupType: 'leader', typeId: 3, visits: 3, passwordDays: 90 },
  { id: 104, login: 'office', name: 'Phạm Ngọc Diệp', groupType: 'office', typeId: 4, visits: 0, passwordDays: 5 },
  {
    id: 105,
    login: 'colleague',
    name: 'Võ Thanh Mai',
    groupType: 'pg',
    typeId: 1,
    visits: 0,
    storesOf: 101,
    passwordDays: 90,
  },
];

/** Whether a group of employees leads others. */
export const leads = (groupType: string) => groupType === 'SUP' || groupType === 'leader';

/** What the application learns about an account at sign-in, without the token. */
export function employeeRecord(account: Account): Omit<Employee, 'token'> {
  return {
    employeeId: account.id,
    employeeCode: `QL${String(account.id).padStart(5, '0')}`,
    employeeName: account.name,
    fisrtName: account.name.split(' ').at(-1) ?? '',
    accountId: 1,
    typeId: account.typeId,
    groupType: account.groupType,
    loginName: account.login,
    mobile: phoneOf(account.id),
    address: '12 Nguyễn Huệ, Quận 1, Thành phố Hồ Chí Minh',
    photo: '',
    dropCategory: 0,
    expriedDate: 20991231,
    nextDatePassWord: dayNumber(account.passwordDays),
    menuItem: [],
  };
}
