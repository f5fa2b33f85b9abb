import { dayjs } from '@/core/format/dates';
import { groupedBy, removeDuplicate } from '@/core/format/lists';
import { plainFinder } from '@/core/format/text';
import type { KPIEmployeeRow, KPIScoringLists, KPIStoreRow } from '@/storage/dashboard/kpiRequests';

/** The stores of an employee. */
export function dataShopByEmp({ employeeId }: KPIEmployeeRow, { stores, employees }: KPIScoringLists) {
  const own = new Set(employees.filter((row) => row.employeeId === employeeId).map(({ shopId }) => shopId));
  return stores.filter(({ shopId }) => own.has(shopId));
}

/** Each employee once. */
export const everybody = ({ employees }: KPIScoringLists) => removeDuplicate(employees, 'employeeId');

/** Finds employees by their own data or by one of their stores. */
export function findEmployees(lists: KPIScoringLists, text: string): KPIEmployeeRow[] {
  const finds = plainFinder(text);
  const places = lists.stores.filter(({ shopName, shopCode, address }) => finds(shopName, shopCode, address));
  const found = new Set(places.map(({ shopId }) => shopId));
  const rows = groupedBy(lists.employees, 'employeeId');
  return everybody(lists).filter(
    ({ employeeId, employeeName, employeeCode, typePG }) =>
      finds(employeeName, employeeCode, typePG) || rows.get(employeeId)?.some(({ shopId }) => found.has(shopId)),
  );
}

/** The store for which an employee is scored: the chosen one if they work there, otherwise the one in their row. */
export function storeOf(
  employee: KPIEmployeeRow,
  chosen: KPIStoreRow | undefined,
  lists: KPIScoringLists,
): Partial<KPIStoreRow> {
  const own = dataShopByEmp(employee, lists);
  const { shopId } = own.find((store) => store.shopId === chosen?.shopId) ?? employee;
  return own.find((store) => store.shopId === shopId) ?? { shopId };
}

interface Month {
  month?: number;
  year?: number;
}

export const isLater = ({ month = 0, year = 0 }: Month, now = dayjs()) =>
  year * 12 + month > now.year() * 12 + now.month() + 1;

/** The day on which a month is scored: its last day, or today for the current month. */
export function scoringDay({ month = 0, year = 0 }: Month, now = dayjs()): string {
  const last = dayjs(new Date(year, month, 0));
  return (last.isBefore(now, 'month') ? last : now).format('YYYYMMDD');
}
