import { dayjs } from '@/core/format/dates';
import type { PhotoInfo } from '@/core/state/types';
import { fileNameOf, serverPath } from '../photos/address';

/** A photo as the common report upload sends it: the whole row. */
export const photoEntry = (photo: PhotoInfo) => ({
  ...photo,
  photoPath: serverPath(photo.photoDate, photo.photoPath),
});

/** A photo as uploads with their own address send it. The stated accuracy differs between them. */
export const photoRecord = (photo: PhotoInfo, accuracy: number | null) => ({
  shopId: photo.shopId,
  photoName: fileNameOf(photo.photoPath),
  latitude: photo.latitude,
  longitude: photo.longitude,
  accuracy,
  reportId: photo.reportId,
  photoTime: dayjs().format('YYYY-MM-DD HH:mm:ss'),
  photoType: String(photo.photoType),
  photoDate: photo.photoDate,
  photoPath: serverPath(photo.photoDate, photo.photoPath),
});
