import type { ShopInfo } from '@/core/state/types';
import { query } from '../database';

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

/** A store to choose. */
export interface StoreChoice {
  id: number;
  name: string | null;
  auditDate: number;
}

/** The rows of a day to choose a store from, the start and the end of the working day among them. */
export const getStoreListSO = (search: string, date: number) =>
  query<StoreChoice>(
    `SELECT shopId AS id, shopName AS name, auditDate FROM storeList
     WHERE auditDate = ?1 AND (?2 = '' OR INSTR(LOWER(shopName), LOWER(?2)))`,
    [date, search],
  );
