import type { MenuItem, ShopInfo } from '../state/types';
import { GetEmployeeInfo, type HomeMenuEntry } from './record';

/** Which menu rows: the home's functions, the reports of a store's page, or the overtime list. */
type ByShop = 0 | 1 | 2;

/** The menu with the task states of every store: a report with tasks in several stores comes once for each. */
export async function GetMenu(_byShop: ByShop = 0): Promise<MenuItem[]> {
  return [];
}

/** The menu with the task states of one store. */
export async function GetMenuKPI(_byShop: ByShop, _store: Pick<ShopInfo, 'shopId'>): Promise<MenuItem[]> {
  return [];
}

/** The entries that the server gave the employee at the sign-in. */
export async function getListMenuHome(): Promise<HomeMenuEntry[]> {
  const { menuItem } = await GetEmployeeInfo();
  return (menuItem ?? []).toSorted((one, other) => one.OrderBy - other.OrderBy);
}

/** A manager asked for the report: its task is open again. */
export async function SetRequestReportAction(_task: { shopId: number; reportId: number }) {}
