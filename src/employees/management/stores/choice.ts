import { today } from '@/core/format/dates';
import { type Flag, isOn, listIn } from '@/core/format/read';
import { ToastError } from '@/core/overlay/toasts';
import { keyValue } from '@/platform/keyValue';
import type { ManagedEmployee } from '@/storage/employee/Employee';
import type { Id } from '@/storage/rawReports/rawReports';
import type { MapStore } from '@/stores/map/places';

/** A store as the list of an employee has it. */
export interface EmployeeStoreRow extends MapStore {
  addressVN?: string | null;
  level?: Flag;
  /** What was sold on the last day and in this month, as figures and as texts. */
  totalLastDate?: Flag;
  totalText?: string | null;
  totalMTD?: Flag;
  totalMTDText?: string | null;
  TotalLastDate?: number | null;
  TotalMTD?: number | null;
  employeeId?: number;
  employeeName?: string | null;
  employeeCode?: string | null;
  /** 1: ticked for today. */
  IsChose?: Flag;
}

export const isTicked = ({ IsChose }: EmployeeStoreRow) => isOn(IsChose);

/** Each day, and each menu item, has a choice of its own. */
const keyOf = (employeeId: number, menuId: Id) => `D${today()}S${employeeId}R${menuId}NEMPLOYEESTORE`;

const failed = (error: unknown) => {
  console.log(`store choice: ${error}`);
  return null;
};

const readChoice = async (employeeId: number, menuId: Id) =>
  listIn<EmployeeStoreRow>(await keyValue.get(keyOf(employeeId, menuId)).catch(failed));

export const keepChoice = (employeeId: number, menuId: Id, stores: readonly EmployeeStoreRow[]) =>
  keyValue.set(keyOf(employeeId, menuId), JSON.stringify(stores)).catch((error) => {
    failed(error);
    ToastError('Lỗi dữ liệu trong máy');
  });

/** Returns the stores that the server lists now, with the ticks that were saved. */
function withTicks(listed: readonly EmployeeStoreRow[], kept: readonly EmployeeStoreRow[]): EmployeeStoreRow[] {
  const ticked = new Set(kept.filter(isTicked).map(({ shopId }) => String(shopId)));
  return listed.map((store) => ({ ...store, IsChose: ticked.has(String(store.shopId)) ? 1 : 0 }));
}

/** Returns an employee's stores with today's saved choice or, if there is none, with the server's ticks. */
export async function openChoice(employeeId: number, menuId: Id, listed: EmployeeStoreRow[]) {
  const kept = await readChoice(employeeId, menuId);
  const stores = kept?.length ? withTicks(listed, kept) : listed;
  await keepChoice(employeeId, menuId, stores);
  return stores;
}

/** The stores that are ticked today, by employee. */
export async function chosenStores(employees: readonly ManagedEmployee[], menuId: Id) {
  const lists = employees.map(async ({ employeeId, dataStore }) => {
    const listed = listIn<EmployeeStoreRow>(dataStore) ?? [];
    const kept = listed.length ? await readChoice(employeeId, menuId) : [];
    return (kept ? withTicks(listed, kept) : listed).filter(isTicked);
  });
  return (await Promise.all(lists)).flat();
}

const bySales = { name: 'Sắp xếp theo Doanh số', by: 'TotalLastDate' } as const;
const byMonth = { name: 'Sắp xếp theo MTD', by: 'TotalMTD' } as const;
const up = { icon: 'sort-amount-up', sign: 1 } as const;
const down = { icon: 'sort-amount-down', sign: -1 } as const;

export const orders = {
  salesUp: { ...bySales, ...up, label: `${bySales.name} tăng dần` },
  salesDown: { ...bySales, ...down, label: `${bySales.name} giảm dần` },
  monthUp: { ...byMonth, ...up, label: `${byMonth.name} tăng dần` },
  monthDown: { ...byMonth, ...down, label: `${byMonth.name} giảm dần` },
} as const;
export type Order = keyof typeof orders;

/** Without an order, the stores stay as the server lists them. */
export function sorted(stores: readonly EmployeeStoreRow[], order: Order | undefined) {
  if (!order) return stores;
  const { by, sign } = orders[order];
  return stores.toSorted((one, other) => sign * ((one[by] ?? 0) - (other[by] ?? 0)));
}
