import type { PhotoInfo } from '@/core/state/types';
import {
  getPhotosByGuiId,
  getPhotosPOP,
  getPhotosReport,
  getPhotosReportByGuiId,
  getPhotosReportByPhototype,
} from '@/storage/photos/photoReads';

/** Selects the photos of an album. */
export interface AlbumOf {
  reportId?: number | string;
  /** The record of the report that the photos belong to. */
  guiId?: string;
  shopId?: number;
  photoType?: string;
  /** YYYYMMDD. */
  photoDate?: number;
}

/** The reports whose records have photos of their own. */
const byRecord = [0, 4, 6, 18];
/** As `reportId`: selects the photos of one record, whatever their report and day. */
export const ofRecord = -2;
const damageNotes = -3;

export function albumPhotos({ reportId, guiId, shopId, photoType, photoDate }: AlbumOf): Promise<PhotoInfo[]> {
  const report = Number(reportId);
  if (photoType === 'HBZ') return getPhotosReportByPhototype(photoType, shopId, photoDate);
  if (byRecord.includes(report)) return getPhotosReportByGuiId(reportId, guiId, shopId, photoDate);
  if (report === ofRecord) return getPhotosByGuiId(guiId, shopId);
  if (report === damageNotes) return getPhotosPOP(photoDate, photoType);
  return getPhotosReport(reportId, photoType, shopId, photoDate);
}
