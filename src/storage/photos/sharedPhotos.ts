import { QueryStringSql, query, upsert } from '../database';
import { mobileRaw, type Row } from '../tables';

// The photos of a store's report that the user chose for sharing. They are in a row without a day, because rows with a
// day are reports.

const chosen = 'shopId = ? AND reportId = ? AND reportDate IS NULL';

export const getPhotoReportZalo = (shopId: number, reportId: number) =>
  query<Row<typeof mobileRaw>>(`SELECT * FROM mobileRaw WHERE ${chosen}`, [shopId, reportId]);

export const updatePhotoReportZalo = (shopId: number, reportId: number, list: object[]) =>
  upsert(mobileRaw, { shopId, reportId, reportDate: null }, { jsonPhoto: JSON.stringify(list) });

export async function clearPhotoReportZalo(shopId: number, reportId: number, done?: (result: object) => unknown) {
  const result = await QueryStringSql(`DELETE FROM mobileRaw WHERE ${chosen}`, [shopId, reportId]);
  done?.(result);
  return result;
}
