import { QueryStringSql, query } from '@/storage/database';
import type { MenuItem, ShopInfo } from '../state/types';
import { GetEmployeeInfo, type HomeMenuEntry } from './record';

/** Which menu rows: the home's functions, the reports of a store's page, or the overtime list. */
type ByShop = 0 | 1 | 2;

/** The menu with the task states of every store: a report with tasks in several stores comes once for each. */
export const GetMenu = (byShop: ByShop = 0) =>
  query<MenuItem>(
    `SELECT a.*, t.taskDone, t.taskAlter, t.fistTask
     FROM menulist a LEFT JOIN taskList t ON t.reportId = a.id
     WHERE a.byShop = ? ORDER BY a.SortList`,
    [byShop],
  );

/** The menu with the task states of one store. */
export const GetMenuKPI = (byShop: ByShop = 0, { shopId }: Pick<ShopInfo, 'shopId'>) =>
  query<MenuItem>(
    `SELECT a.*, a.id AS kpiId, a.menuNameVN AS name, a.tableName AS refName, a.pageName AS refCode,
       t.taskDone, t.taskAlter, t.fistTask
     FROM menulist a LEFT JOIN taskList t ON t.shopId = ? AND t.reportId = a.id
     WHERE a.byShop = ? ORDER BY a.SortList`,
    [shopId, byShop],
  );

/** The entries that the server gave the employee at the sign-in. */
export async function getListMenuHome(): Promise<HomeMenuEntry[]> {
  const { menuItem } = await GetEmployeeInfo();
  return (menuItem ?? []).sort((one, other) => one.OrderBy - other.OrderBy);
}

/** A manager asked for the report: its task is open again. */
export const SetRequestReportAction = ({ shopId, reportId }: { shopId: number; reportId: number }) =>
  QueryStringSql(
    `UPDATE taskList SET fistTask = 1, taskDone = 0, taskAlter = 'Chưa hoàn thành' WHERE shopId = ? AND reportId = ?`,
    [shopId, reportId],
  );
