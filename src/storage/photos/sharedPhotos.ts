import { QueryStringSql, query, upsert } from '../database';
import { mobileRaw, type Row } from '../tables';

// Which photos of a store's report the user chose for sharing. Their row has no day: those with one are reports.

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
