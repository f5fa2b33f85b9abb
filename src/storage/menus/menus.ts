import { today } from '@/core/format/dates';
import type { MenuItem, ShopInfo } from '@/core/state/types';
import { QueryStringSql, query } from '@/storage/database';
import { noteRequest, waiting } from '@/storage/visits/reportState';

/** Which menu rows: the home's functions, the reports of a store's page, or the overtime list. */
type ByShop = 0 | 1 | 2;

/** A report with anything unsent on the phone is not done, even if the server has accepted it before. */
const task = (day: string) => {
  const isOpen = `t.taskDone = 1 AND ${waiting('t.shopId', 't.reportId', `IFNULL(t.reportDate, ${day})`)}`;
  return `IIF(${isOpen}, 0, t.taskDone) AS taskDone, IIF(${isOpen}, 'Chưa hoàn thành', t.taskAlter) AS taskAlter,
    t.fistTask`;
};

/** The menu with the task states of every store: a report with tasks in several stores comes once for each. */
export const GetMenu = (byShop: ByShop = 0) =>
  query<MenuItem>(
    `SELECT a.*, ${task('?2')}
     FROM menulist a LEFT JOIN taskList t ON t.reportId = a.id
     WHERE a.byShop = ?1 ORDER BY a.SortList`,
    [byShop, today()],
  );

/** The menu with the task states of one store. */
export const GetMenuKPI = (byShop: ByShop = 0, { shopId }: Pick<ShopInfo, 'shopId'>) =>
  query<MenuItem>(
    `SELECT a.*, a.id AS kpiId, a.menuNameVN AS name, a.tableName AS refName, a.pageName AS refCode,
       ${task('?3')}
     FROM menulist a LEFT JOIN taskList t ON t.shopId = ?1 AND t.reportId = a.id
     WHERE a.byShop = ?2 ORDER BY a.SortList`,
    [shopId, byShop, today()],
  );

/** Reopens a report and its task because a manager has asked for it, whatever was sent before. */
export async function SetRequestReportAction({ shopId, reportId }: { shopId: number; reportId: number }) {
  await noteRequest({ shopId, reportId, workDate: today() });
  return QueryStringSql(
    `UPDATE taskList SET fistTask = 1, taskDone = 0, taskAlter = 'Chưa hoàn thành' WHERE shopId = ? AND reportId = ?`,
    [shopId, reportId],
  );
}
