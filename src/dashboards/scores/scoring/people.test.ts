import { dayjs } from '@/core/format/dates';
import type { KPIEmployeeRow, KPIScoringLists, KPIStoreRow } from '@/storage/dashboard/kpiRequests';
import { findEmployees, isLater, scoringDay, storeOf } from './people';

const store = (shopId: number, shopName: string) => ({ typeName: 'STORE', shopId, shopName }) as KPIStoreRow;
const row = (employeeId: number, employeeName: string, shopId: number) =>
  ({ employeeId, employeeName, shopId }) as KPIEmployeeRow;
const lists: KPIScoringLists = {
  stores: [store(1, 'Lê Lợi'), store(2, 'Hai Bà Trưng'), store(3, 'Nguyễn Huệ')],
  employees: [row(7, 'Mai', 1), row(7, 'Mai', 2), row(8, 'Huy', 3), row(9, 'An (CT)', 4)],
};

test.each([
  ['mai', [7]],
  ['hai bà', [7]],
  ['lê', [7]],
  ['(ct', [9]],
  ['.', []],
])('"%s" finds %j, each once', (text, found) => {
  expect(findEmployees(lists, text).map(({ employeeId }) => employeeId)).toEqual(found);
});

test.each([
  ['the chosen store, where they work there', 7, 2, 2],
  ['their own, where they do not', 8, 2, 3],
  ['their own, where none is chosen', 7, undefined, 1],
  ['one that is not listed', 9, 1, 4],
])('an employee is scored at %s', (_, id, chosen, expected) => {
  const employee = lists.employees.find(({ employeeId }) => employeeId === id) as KPIEmployeeRow;
  const chosenStore = lists.stores.find(({ shopId }) => shopId === chosen);
  expect(storeOf(employee, chosenStore, lists).shopId).toBe(expected);
});

test.each<[number, number, string | undefined]>([
  [2028, 3, '20280310'],
  [2028, 2, '20280229'],
  [2027, 12, '20271231'],
  [2028, 4, undefined],
  [2029, 1, undefined],
])('%i/%i is scored on %s', (year, month, day) => {
  const now = dayjs('2028-03-10');
  expect(isLater({ year, month }, now) ? undefined : scoringDay({ year, month }, now)).toBe(day);
});
