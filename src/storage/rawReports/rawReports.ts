import { TODAY } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import type { PhotoInfo, ShopInfo } from '@/core/state/types';
import { QueryStringSql, query, seedMissing } from '../database';
import { valuesOf } from '../database/rows';
import { getAllPhotos } from '../photos/photoReads';
import { mobileRaw, type Row } from '../tables';
import { saveText } from '../visitRows/saveValue';
import { visitDate } from '../visitRows/visitDate';

// Reports whose rows the server defines. There is one record for each store, report and day, by default for today. Only
// the server and the screen know the members of a row.

export type RawReport = Row<typeof mobileRaw>;
/** The store and the day of its visit. */
export type ReportStore = Partial<Pick<ShopInfo, 'shopId' | 'auditDate'>>;
export type Id = number | null | undefined;

const key = ['shopId', 'reportId', 'reportDate'] as const;
const ofKey = 'shopId = ? AND reportId = ? AND reportDate = ?';

const records = (shopId: Id, reportId: Id, day: Id) =>
  query<RawReport>(`SELECT * FROM mobileRaw WHERE ${ofKey} ORDER BY id`, valuesOf([shopId, reportId, day]));

/** Undefined if the rows can't be read, because an empty list could be sent as the report. */
export function readableRows<Item>({ jsonData }: Partial<RawReport>): Item[] | undefined {
  const isEmpty = !jsonData || jsonData === '[]';
  const rows = isEmpty ? [] : listIn<Item>(jsonData);
  return isEmpty || rows?.length ? rows : undefined;
}

export function rowsIn<Item>(record: Partial<RawReport>): Item[] {
  const rows = readableRows<Item>(record);
  if (!rows) throw new Error('Dữ liệu báo cáo không đọc được');
  return rows;
}

export async function checkRawReport(shopId: Id, reportId: Id, day: Id = TODAY) {
  const data = await records(shopId, reportId, day);
  return { isDownload: data.length > 0, data };
}

/** The record of a visit's report, or an empty one; `isUploaded` 1 means sent. */
export const itemUploaded = async (store: ReportStore, reportId: Id): Promise<Partial<RawReport>> =>
  (await records(store.shopId, reportId, visitDate(store)))[0] ?? {};

/** Saves a record unless the report has one. */
export const insertRawReport = (record: Partial<RawReport>, reportId: Id) =>
  seedMissing(mobileRaw, [{ ...record, id: undefined, reportId: reportId ?? null }], [...key]);

/** Saves the whole list of rows. Called at each edit. */
export const saveJsonData = (shopId: Id, reportId: Id, reportDate: Id, rows: object[]) =>
  saveText(mobileRaw, { shopId, reportId, reportDate }, { jsonData: JSON.stringify(rows) });

/** The photos that the server has of a report. */
export async function getPhotoRawReport({ shopId, reportId }: { shopId: Id; reportId: Id }, day: Id = TODAY) {
  const [record] = await records(shopId, reportId, day);
  return listIn<PhotoInfo>(record?.jsonPhoto) ?? [];
}

export const getDataPhotoByReport = (reportId: Id, shopId: Id, day: Id = TODAY) => getAllPhotos(reportId, shopId, day);

export const removing = (which = '') => {
  const sql = `DELETE FROM mobileRaw WHERE ${ofKey} ${which}`;
  return (shopId: Id, reportId: Id, day: Id = TODAY) => QueryStringSql(sql, valuesOf([shopId, reportId, day]));
};
export const removeRawReport = removing();
/** Entries made after the report was sent stay. */
export const removeSentReport = removing('AND isUploaded = 1');
