/*
 * Builds the employee records that a supervisor manages, from a few short descriptions. Each
 * description holds only what is special about a person; employeeOf fills in the usual values and
 * lets the description override them. The stores come from the world that the caller passes in,
 * and each gets sales figures worked out from its position, so repeated calls give the same
 * numbers. Dates count from today, which is why the descriptions are made anew at each call.
 */
import type { ManagedEmployee } from '../../src/storage/employee/Employee.ts';
import { dayNumber, dayText } from '../clock.ts';
import { listRows } from './lists.ts';
import { accounts, phoneOf } from './people.ts';
import type { StoreRow } from './stores.ts';
import type { World } from './world.ts';

/**
 * Object.entries lists these whole-number keys in ascending order, so statusList runs from 1 to 4.
 */
const statuses = { 1: 'Thử việc', 2: 'Nhân viên chính thức', 3: 'Nghỉ việc', 4: 'Nghỉ thai sản' };
type StatusId = keyof typeof statuses;

/** The members that hold the working status in an employee's record. */
export const workingStatus = (id: number) => ({ workingStatusId: id, workingStatusName: statuses[id as StatusId] });

/**
 * Object keys come back as text, so they are turned into numbers again to match workingStatusId.
 */
const statusList = Object.entries(statuses).map(([id, itemName]) => ({ Id: Number(id), itemName }));

/**
 * The group depends on the position after the extra reason is appended: indexes 0 to 2 are
 * personal, later ones belong to work. Reordering the list rows therefore moves reasons between
 * groups.
 */
const reasons = [
  ...listRows.filter(({ ListCode }) => ListCode === 'DetailReasonResign'),
  { Id: 100, Name: 'Lý do khác, cần ghi rõ' },
].map(({ Id: ReasonId, Name: itemName }, index) => ({
  ReasonId,
  itemName,
  GroupId: index < 3 ? 1 : 2,
  GroupName: index < 3 ? 'Lý do cá nhân' : 'Công việc',
}));

interface Person extends Partial<ManagedEmployee> {
  id: number;
  name: string;
  /** The id of the account whose stores this employee has. */
  storesOf?: number;
}

/**
 * An unknown login gives id 0 and an empty name. The default of storesOf reads id, so id must be
 * destructured before it; a result of 0 later means no stores.
 */
const account = (wanted: string) => {
  const { id = 0, name = '', login, storesOf = id } = accounts.find((one) => one.login === wanted) ?? {};
  return { id, name, username: login, storesOf };
};

/** From one day to another, counted from today. */
const period = (from: number, to: number) => ({
  fromDate: dayText(dayNumber(from)),
  toDate: dayText(dayNumber(to)),
});

const people = (): Person[] => [
  { ...account('promoter'), photo: '/uploaded/demo/portrait-1.png' },
  account('colleague'),
  { id: 911, name: 'Hồ Gia Khánh', ...workingStatus(1), ...period(-20, 40), genderId: 2, gender: 'Nam', storesOf: 102 },
  { id: 912, name: 'Bùi Kim Lan', ...workingStatus(4), ...period(-30, 150), photo: '/uploaded/demo/portrait-4.png' },
  {
    id: 913,
    name: 'Phan Quốc Tuấn',
    groupType: 'MD',
    typeName: 'Trưng bày',
    genderId: 2,
    gender: 'Nam',
    storesOf: 103,
  },
  { id: 914, name: 'Huỳnh Ngọc Vy', groupType: 'MD', typeName: 'Trưng bày', address: null, city: null, holiday: null },
  {
    id: 915,
    name: 'Vũ Hữu Đạt',
    ...workingStatus(3),
    ...period(-12, -12),
    status: 0,
    userStatus: 'Đã khoá',
    genderId: 2,
    gender: 'Nam',
    reasonId: reasons[0]?.ReasonId,
    reasonName: reasons[0]?.itemName,
  },
];

/** A store in the list of an employee's stores, with the employee's sales there. */
const storeOf = (store: StoreRow, index: number, { id, name }: Person) => {
  // Index 2 gives 14 % 11 = 3 and 40 + 74 = 114. The results stay within 0 to 10 and 40 to 129.
  const [TotalLastDate, TotalMTD] = [(index * 7) % 11, 40 + ((index * 37) % 90)];
  return {
    ...store,
    config: null,
    cameraConfig: null,
    addressVN: store.address,
    level: 1,
    totalLastDate: TotalLastDate,
    totalText: `Hôm qua: ${TotalLastDate} sản phẩm`,
    totalMTD: TotalMTD,
    totalMTDText: `Tháng này: ${TotalMTD} sản phẩm`,
    TotalLastDate,
    TotalMTD,
    employeeId: id,
    employeeName: name,
    employeeCode: codeOf(id),
    // One employee has a store that is ticked from the start.
    IsChose: id === 105 && index === 0 ? 1 : 0,
  };
};

/**
 * Id 912 becomes QL00912; ids longer than five digits are not cut.
 */
const codeOf = (id: number) => `QL${String(id).padStart(5, '0')}`;

/**
 * The rest of the person is spread last, so that a null there also replaces a usual value, as with
 * the address of 914. Since storesOf is taken out first, it does not reach the record.
 */
function employeeOf({ id, name, storesOf, ...person }: Person, world: World): ManagedEmployee {
  // "Hồ Gia Khánh" splits into "Hồ" and "Gia Khánh", and its short name is "GK".
  const [lastName = '', ...given] = name.split(' ');
  // Without stores, both listShopName and dataStore become null.
  const stores = storesOf ? world.storesOf(storesOf) : [];
  const address = `${id % 90} Lê Lợi, Quận 1, Thành phố Hồ Chí Minh`;
  return {
    employeeId: id,
    employeeCode: codeOf(id),
    username: `nhanvien${id}`,
    fullName: name,
    employeeName: name,
    lastName,
    fisrtName: given.join(' '),
    shortName: name
      .split(' ')
      .slice(-2)
      .map(([letter]) => letter)
      .join(''),
    gender: 'Nữ',
    genderId: 1,
    mobile: phoneOf(id),
    email: `nhanvien${id}@quellora.example`,
    city: address,
    address,
    photo: null,
    status: 1,
    userStatus: 'Đang hoạt động',
    typeName: 'Bán hàng',
    typeOfContract: 'Toàn thời gian',
    ...workingStatus(2),
    workingStatusList: JSON.stringify(statusList),
    workingStatusReason: JSON.stringify(reasons),
    fromDate: null,
    toDate: null,
    reasonId: null,
    reasonName: null,
    noteResign: null,
    notes: null,
    isUncheckImage: 0,
    workingDate: '15/03/2024',
    holiday: 7,
    listShopName: stores[0]?.shopName ?? null,
    dataStore: stores.length ? JSON.stringify(stores.map((store, at) => storeOf(store, at, { id, name }))) : null,
    isUseStore: 1,
    groupType: 'PG',
    ...person,
  };
}

/** Returns a supervisor's employees as they are before anybody changes them. */
export const managedEmployees = (world: World) => people().map((person) => employeeOf(person, world));
