// What earlier screens read and saved of the reports whose rows the server decides.
import { TODAY } from '@/core/format/dates';
import type { PhotoInfo } from '@/core/state/types';
import { query } from '../database';
import { valuesOf } from '../database/rows';
import { fileNameOf } from '../photos/address';
import { getAllPhotos, photosOf } from '../photos/photoReads';
import { mobileRaw } from '../tables';
import { noteRows } from '../visitRows/saveValue';
import { visitDate } from '../visitRows/visitDate';
import { type Id, type RawReport, type ReportStore, removing, rowsIn } from './rawReports';

export const saveJsonPhoto = (shopId: Id, reportId: Id, reportDate: Id, photos: object[]) =>
  noteRows(mobileRaw, { shopId, reportId, reportDate }, { jsonPhoto: JSON.stringify(photos) });

/**
 * The rows of a store's report. Older databases may have several records of a day, each with all rows, so only one is
 * read.
 */
async function rowsOf<Item>(which: string, key: Id[]): Promise<{ data: Item[] }> {
  const found = await query<RawReport>(
    `SELECT MIN(id) AS id, jsonData FROM mobileRaw WHERE shopId = ? AND reportId = ? ${which} GROUP BY reportDate ORDER BY id`,
    valuesOf(key),
  );
  return { data: found.flatMap((record) => rowsIn<Item>(record)) };
}

export const getDataByReport = <Item = object>(shopId: Id, reportId: Id, day: Id = TODAY) =>
  rowsOf<Item>('AND reportDate = ?', [shopId, reportId, day]);
export const getAllRawReport = <Item = object>(shopId: Id, reportId: Id) => rowsOf<Item>('', [shopId, reportId]);

/** The photos whose records are not sent, with file names instead of paths. */
export async function getPhotoByReport(store: ReportStore, reportId: Id): Promise<PhotoInfo[]> {
  const photos = await photosOf({ shopId: store.shopId, photoDate: visitDate(store), reportId, unsent: 'record' });
  return photos.map((photo) => ({ ...photo, photoPath: fileNameOf(photo.photoPath) }));
}

export const deleteDataRaw = removing('AND isUploaded = 0');

/** Whether every check-in of the visit has its check-out. */
export async function checkDoneAttendant(store: ReportStore): Promise<boolean> {
  const marks = await getAllPhotos(1, store.shopId, visitDate(store));
  return marks.length > 0 && marks.length % 2 === 0;
}
