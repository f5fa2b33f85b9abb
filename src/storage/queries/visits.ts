import type { ShopInfo, WorkInfo } from '@/core/state/types';
import { query, seedMissing } from '../database';
import { workResults } from '../tables';

/** A visit before the database gives it its number. */
export type NewVisit = Partial<Omit<WorkInfo, 'workId'>> & Pick<WorkInfo, 'shopId' | 'workDate'>;

/** The visit of a store and day, made from the record when there is none; it keeps its number when made again. */
export async function checkAddWork(visit: NewVisit): Promise<WorkInfo | undefined> {
  await seedMissing(workResults, [visit], ['shopId', 'workDate']);
  const [stored] = await query<WorkInfo>('SELECT * FROM workResults WHERE shopId = ? AND workDate = ?', [
    visit.shopId,
    visit.workDate,
  ]);
  return stored;
}

export const updateWorkStatus = (workId: number, status: number) =>
  query('UPDATE workResults SET workStatus = ? WHERE workId = ?', [status, workId]);

/** The displays of other brands that were entered in the visit are sent. */
export const updateStatusCompetitorResult = ({ workId }: Pick<WorkInfo, 'workId'>) =>
  query('UPDATE displayCompetitor SET upload = 1 WHERE workId = ?', [workId]);

/** The visits of a store, the latest first. */
export const GetWorkHistory = ({ shopId }: Pick<ShopInfo, 'shopId'>) =>
  query<WorkInfo>('SELECT * FROM workResults WHERE shopId = ? ORDER BY workDate DESC', [shopId]);

/** A store of the day; a positive, even `finish` means checked in and out. */
export interface StoreOfDay extends ShopInfo {
  id: number;
  title: string;
  finish: number;
}

/** The stores planned for a day (YYYYMMDD) whose name or code holds the text. */
export const getStoreList = (search: string, date: number) =>
  query<StoreOfDay>(
    `SELECT storeList.*, storeList.shopId AS id, shopName AS title, IFNULL(marks, 0) AS finish
     FROM storeList LEFT JOIN (
       SELECT shopId, COUNT(*) AS marks FROM photos WHERE reportId = 1 AND photoDate = ?1 GROUP BY shopId
     ) AS attendance ON attendance.shopId = storeList.shopId
     WHERE auditDate = ?1 AND IFNULL(shopCode, '') NOT IN ('1', 'Z')
       AND (?2 = '' OR INSTR(LOWER(shopName), LOWER(?2)) OR INSTR(LOWER(shopCode), LOWER(?2)))
     ORDER BY orderBy`,
    [date, search],
  );
