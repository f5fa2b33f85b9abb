import { dayjs } from '@/core/format/dates';
import type { PhotoInfo, ShopInfo, WorkInfo } from '@/core/state/types';
import type { SqlValue } from '@/platform/sqlite';
import { query } from '../database';
import { type PhotoFilter, photosWhere } from './photoFilter';

type Value = SqlValue | undefined;

/** The photos that match a filter, by default in the order in which they were taken. */
export function photosOf(filter: PhotoFilter, more = 'ORDER BY id'): Promise<PhotoInfo[]> {
  const [condition, values] = photosWhere(filter);
  return query<PhotoInfo>(`SELECT * FROM photos WHERE ${condition} ${more}`, values);
}

/**
 * The photos that are sent with the sales of a visit: the unsent ones of the report and of the sales' invoices,
 * whichever menu item they were taken under.
 */
export function photosOfSales({ workId, shopId, workDate, reportId }: Partial<WorkInfo> & { reportId?: Value }) {
  const [condition, values] = photosWhere({ shopId, unsent: 'record', verification: false });
  return query<PhotoInfo>(
    `SELECT * FROM photos WHERE ${condition} AND (photoDate = ? AND reportId = ?
       OR guid IN (SELECT guiId FROM sellOut WHERE workId = ? AND guiId <> '')) ORDER BY id`,
    [...values, workDate ?? null, reportId ?? null, workId ?? null],
  );
}

/** Makes a query by report, store and date. `more` turns a fourth value, if there is one, into further conditions. */
export const ofReport = (more: (value: Value) => PhotoFilter = () => ({})) => {
  return (reportId: Value, shopId: Value, photoDate: Value, value?: Value) =>
    photosOf({ reportId, shopId, photoDate, ...more(value) });
};

export const getAllPhotos = ofReport();
/** The photos that count towards a report's minimum, sent or not. */
export const getAllPhotosUploaded = getAllPhotos;
export const getAllPhotosUpload = ofReport(() => ({ unsent: 'record' }));
export const getPhotosUploaded = ofReport((typeBegins) => ({ unsent: 'record', typeBegins }));
export const getPhotoUploadByType = getPhotosUploaded;
export const getPhotoByCategory = ofReport((typeContains) => ({ typeContains }));

/** For grids in which photos are selected. */
export async function getPhotosReport(reportId: Value, typeContains: Value, shopId: Value, photoDate: Value) {
  const rows = await getPhotoByCategory(reportId, shopId, photoDate, typeContains);
  return rows.map((row) => ({ ...row, selected: 0 }));
}

export const getPhotosReportByGuiId = (reportId: Value, guid: Value, shopId: Value, photoDate: Value) =>
  photosOf({ reportId, guid, shopId, photoDate });

export const getPhotosByGuiId = (guid: Value, shopId: Value) => photosOf({ guid, shopId, verification: false });

export const getPhotosByGuiIdUpload = (guid: Value, shopId: Value) =>
  photosOf({ guid, shopId, verification: true, unsent: 'record' });

export const getPhotosReportByPhototype = (photoType: Value, shopId: Value, photoDate: Value) =>
  photosOf({ photoType, shopId, photoDate });

export const getPhotosPOP = (photoDate: Value, photoType: Value) => photosOf({ photoDate, photoType });

export const getPhotoByTypeDesc = (photoType: Value, photoDesc: Value) => photosOf({ photoType, photoDesc });

/** When a photo was taken; invalid if that is unknown. Some screens save the day with "/", others with "-". */
export const takenAt = ({ photoFullTime }: Partial<PhotoInfo>) => dayjs(photoFullTime?.replaceAll('/', '-') ?? null);

// The newest photo of a kind, in a list.

export const newest = (filter: PhotoFilter) => photosOf(filter, 'ORDER BY id DESC LIMIT 1');

export const getIdMaxOverview = (shopId: Value, photoDate: Value) =>
  newest({ shopId, photoDate, reportId: -1, photoType: '-1' });

// Queries that take the store, the date and the report in this order.

/** One photo of each type. */
export const GetPhotosList = (shopId: Value, photoDate: Value, reportId: Value) =>
  photosOf({ shopId, photoDate, reportId }, 'GROUP BY photoType');

/** The first check-in of the day. */
export const GetPhotosCheckIn = (shopId: Value, photoDate: Value, reportId: Value) =>
  photosOf({ shopId, photoDate, reportId, photoType: '0' }, 'LIMIT 1');

/** The first check-in of the day, which has the overtime. */
export const GetTimeOT = (shopId: Value, photoDate: Value) =>
  photosOf({ shopId, photoDate, reportId: 1, photoType: '0' });

/** The photos of a report, or only those of one type. Sorted by type, the newest first. */
export const dataPhotoReport = (
  { shopId, auditDate }: Partial<Pick<ShopInfo, 'shopId' | 'auditDate'>>,
  reportId: Value,
  photoType?: Value,
) =>
  photosOf({ shopId, photoDate: auditDate, reportId, ...(photoType && { photoType }) }, 'ORDER BY photoType, id DESC');

/** The photos of all stores and days whose files are not sent. A `reportId` of 0 or more selects one report. */
export const getPhotosNotUploadReport = (reportId?: number) =>
  query<PhotoInfo>('SELECT * FROM photos WHERE fileUpload = 0 AND (reportId = ?1 OR ?1 < 0) ORDER BY id', [
    reportId ?? -1,
  ]);

/** A photo with the visit of its store and day, as the viewer stamps it. */
export interface LocalPhoto extends PhotoInfo, Pick<WorkInfo, 'shopName' | 'address'> {
  wShopCode: string | null;
  imageId: number | null;
  titleView: string | null;
  nameView: string | null;
  codeView: string | null;
  timeView: string | null;
}

/** All photos on the phone, the newest day or the highest store first. */
export const getAllPhotosLocal = (order: 'shopId' | 'photoDate') =>
  query<LocalPhoto>(
    `SELECT photos.*, visit.shopName, visit.shopCode AS wShopCode, visit.address, photos.shopId AS imageId,
       visit.address AS titleView, visit.shopName AS nameView, visit.shopCode AS codeView, photoFullTime AS timeView
     FROM photos LEFT JOIN workResults AS visit ON visit.shopId = photos.shopId AND workDate = photoDate
     WHERE photoPath IS NOT NULL ORDER BY photos.${order === 'shopId' ? 'shopId' : 'photoDate'} DESC, photos.id DESC`,
  );
