// How earlier screens read, mark and delete photos.
import type { PhotoInfo, WorkInfo } from '@/core/state/types';
import { EMPLOYEE_TYPE_PHOTO } from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { getAllPhotos, getPhotosReport, getPhotosReportByPhototype, newest, ofReport, photosOf } from './photoReads';
import { change, ofType, remove } from './photoWrites';

type Value = SqlValue | undefined;

export const getPhotosUpload = getAllPhotos;

export const getPhotosAuditUploaded = ofReport(() => ({ unsent: 'file' }));

export const getPhotosAllAuditDisplay = ofReport((photoType) => ({ photoType }));
export const getPhotosAuditPackBy = getPhotosAllAuditDisplay;

/** The product and POSM photos of an audited programme. */
export async function getPhotosAuditPack(reportId: Value, shopId: Value, photoDate: Value, programmeId: Value) {
  const rows = await getAllPhotos(reportId, shopId, photoDate);
  const beginnings = ['PRODUCT', 'POSM'].map((item) => `Audit_${programmeId}_${item}_`);
  return rows.filter(({ photoType }) => beginnings.some((beginning) => photoType?.startsWith(beginning)));
}

export const getPhotosReportByCate = getPhotosReport;

export const getPhotosHBZUpload = (shopId: Value, photoDate: Value) =>
  getPhotosReportByPhototype('HBZ', shopId, photoDate);

export const getPhotoByType = (photoType: Value, employeeCode?: Value) =>
  photosOf(employeeCode === undefined ? { photoType } : { photoType, guid: employeeCode });

export const getPhotoByGuiId = (guid: Value) => photosOf({ guid });

/** How many photos of a type a visit has for a report. */
export const actualPhoto = async ({ shopId, workDate }: Partial<WorkInfo>, reportId: Value, photoType: Value) =>
  (await photosOf({ shopId, photoDate: workDate, reportId, photoType })).length;

export const getIdMaxImage = (photoDate: Value) => newest({ photoDate, photoType: EMPLOYEE_TYPE_PHOTO });

const identityPapers = ['CMND_BEFORE', 'CMND_AFTER'];
const isOneOf = (types: string[], { photoType }: PhotoInfo) => types.includes(photoType ?? '');

/**
 * The newest photo of which neither the record nor the file is sent. Empty if that is a private paper, even if there
 * are older photos.
 */
export const getIdMaxPhotos = async (photoDate: Value) =>
  (await newest({ photoDate, unsent: 'both' })).filter((photo) => !isOneOf([...identityPapers, 'LEAVE_JOB'], photo));

export const getIdPhotoCMND = async (photoDate: Value) =>
  (await newest({ photoDate, unsent: 'both' })).filter((photo) => isOneOf(identityPapers, photo));

/** The identity papers whose files are not sent. */
export const getPhotoCMND = async () =>
  (await photosOf({ reportId: 0, shopId: 0, typeBegins: 'CMND_', unsent: 'file' })).filter(
    ({ photoPath }) => photoPath !== 'undefined',
  );

export const GetPhotosByReportId = (shopId: Value, photoDate: Value, reportId: Value) =>
  getAllPhotos(reportId, shopId, photoDate);

export async function GetPhotosEvident(shopId: Value, photoDate: Value, reportId: Value) {
  const rows = await getAllPhotos(reportId, shopId, photoDate);
  return rows.map(({ id, dataUpload, fileUpload, photoPath, photoDesc }) => ({
    id,
    dataUpload,
    fileUpload,
    photoPath,
    photoDesc,
  }));
}

export const UpdateStatusPhotoData = (id: Value) => change({ dataUpload: 1 }, { id });
export const updateIdStatusFileUploaded = (id: Value) => change({ fileUpload: 1 }, { id });
export const updateStatusFileUploaded = (reportId: Value, shopId: Value, photoDate: Value, typeBegins: Value) =>
  change({ fileUpload: 1 }, { reportId, shopId, photoDate, typeBegins });

export const UpdatePhotosDataStatus = ofType({ dataUpload: 1 });
export const UpdatePhotosFileStatus = ofType({ fileUpload: 1 });

export const deletePhoto = ({ id }: Pick<PhotoInfo, 'id'>) => remove({ id });
export const deleteItemPhotoDuplicate = deletePhoto;

export const deletePhotoByGuid = (guid: Value) => remove({ guid });
export const deleteItemPhotoByGuiId = deletePhotoByGuid;
