import type { PhotoInfo } from '@/core/state/types';
import type { SqlValue } from '@/platform/sqlite';
import { Insert, markSent, QueryStringSql } from '../database';
import { markingSent } from '../database/rows';
import { photos } from '../tables';
import type { PhotoTemplate } from './newPhoto';
import { photoChanges } from './photoChanges';
import { type PhotoFilter, photosWhere } from './photoFilter';

type Value = SqlValue | undefined;

/** Runs a statement and returns whether it succeeded. */
async function done(sql: string, values: Value[]) {
  const { err } = await QueryStringSql(
    sql,
    values.map((value) => value ?? null),
  );
  photoChanges.tell();
  return !err;
}

export function change(changes: Partial<PhotoInfo>, filter: PhotoFilter): Promise<boolean> {
  const [condition, values] = photosWhere(filter);
  const columns = Object.keys(changes).map((column) => `${column} = ?`);
  return done(`UPDATE photos SET ${columns.join(', ')} WHERE ${condition}`, [...Object.values(changes), ...values]);
}

export function remove(filter: PhotoFilter): Promise<boolean> {
  const [condition, values] = photosWhere(filter);
  return done(`DELETE FROM photos WHERE ${condition}`, values);
}

/** Saves a new photo and returns whether it is saved. Members that are no columns are left out. */
export async function InsertPhotosItem(photo: PhotoTemplate): Promise<boolean> {
  const isKept = (await Insert(photos, [{ ...photo, id: null }])) === 1;
  photoChanges.tell();
  return isKept;
}

/**
 * Replaces the picture of a photo by one that the user has drawn on. The new file is unsent, even if the old one was
 * sent.
 */
export const UpdatePhotosEditItem = ({ id, photoPath, guid }: Pick<PhotoInfo, 'id' | 'photoPath' | 'guid'>) =>
  change({ photoPath, guid, fileUpload: 0 }, { id });

// Marks for records and files that the server has.

export const ofType = (changes: Partial<PhotoInfo>, filter: PhotoFilter = {}) => {
  return (shopId: Value, photoDate: Value, photoType: Value) =>
    change(changes, { ...filter, shopId, photoDate, photoType });
};
export const UpdateAttendantStatus = ofType({ dataUpload: 1, fileUpload: 1 }, { reportId: 1 });

async function mark(flag: 'dataUpload' | 'fileUpload', sent: Partial<PhotoInfo>[]) {
  await markSent(photos, flag, sent);
  photoChanges.tell();
}

const idsIn = (list: Pick<PhotoInfo, 'id'>[]) => JSON.stringify(list.map(({ id }) => id));
const asCarried = (sent: PhotoInfo[]) => sent.map(({ id, photoPath }) => ({ id, photoPath }));

/**
 * Marks the photos whose records were sent with a report. If a picture was replaced meanwhile, its record stays unsent.
 */
export const markingRecordsSent = (sent: PhotoInfo[]) => markingSent(photos, 'dataUpload', asCarried(sent));
export const markRecordsSent = (sent: PhotoInfo[]) => mark('dataUpload', asCarried(sent));

/** Removes the marks of a request that was refused. */
export const markRecordsUnsent = (photos: Pick<PhotoInfo, 'id'>[]) =>
  done('UPDATE photos SET dataUpload = 0 WHERE id IN (SELECT value FROM json_each(?))', [idsIn(photos)]);

/** Marks the photo that a sent record names. */
export const markNamedSent = ({
  photoName,
  ...photo
}: Pick<PhotoFilter, 'shopId' | 'photoDate' | 'photoType' | 'reportId'> & { photoName: string }) =>
  change({ dataUpload: 1 }, { ...photo, fileName: photoName });

/** Marks photos by their day and path, because a photo that was just saved may not have been read back with its id. */
const ofFiles = (flag: 'dataUpload' | 'fileUpload') => {
  return (sent: Partial<PhotoInfo>[]) =>
    mark(
      flag,
      sent.map(({ photoDate, photoPath }) => ({ photoDate, photoPath })),
    );
};
export const markFilesSent = ofFiles('fileUpload');
export const markRecordSent = (photo: Partial<PhotoInfo>) => ofFiles('dataUpload')([photo]);

/** Saves the overtime of a day on its check-in. */
export const UpdateTimeOT = (timeOT: number, noteOT: string, shopId: Value, photoDate: Value, photoType: Value) =>
  ofType({ timeOT, noteOT }, { reportId: 1 })(shopId, photoDate, photoType);

// Deletes photos from the database. Their files stay.

/** Deletes the photos of a type before a new request. Those of an earlier request stay until their files are sent. */
export const deleteItemPhotoByType = (photoType: Value) =>
  done('DELETE FROM photos WHERE photoType = ? AND NOT (dataUpload IS 1 AND fileUpload IS NOT 1)', [photoType]);
export const deletePhotoByPath = ({ photoPath }: Pick<PhotoInfo, 'photoPath'>) => remove({ photoPath });
export const deletePhotoByList = (list: Pick<PhotoInfo, 'id'>[]) =>
  done('DELETE FROM photos WHERE id IN (SELECT value FROM json_each(?))', [idsIn(list)]);
export const deleteItemPhotosAudit = (reportId: Value, shopId: Value, photoDate: Value, photoType: Value) =>
  remove({ reportId, shopId, photoDate, photoType });
export const deletePhotosAuditUploaded = (reportId: Value, shopId: Value, photoDate: Value, programmeId: Value) =>
  remove({ reportId, shopId, photoDate, typeBegins: `Audit_${programmeId}_` });

// The picture and the position of a store.

export const UpdateUrlPhotosShop = (shopId: Value, imageUrl: Value, latitude: Value, longitude: Value) =>
  done('UPDATE storeList SET imageUrl = ?, latitude = ?, longitude = ? WHERE shopId = ?', [
    imageUrl,
    latitude,
    longitude,
    shopId,
  ]);

export const UpdateLocationStoreList = (latitude: Value, longitude: Value, shopId: Value) =>
  done('UPDATE storeList SET latitude = ?, longitude = ? WHERE shopId = ?', [latitude, longitude, shopId]);
