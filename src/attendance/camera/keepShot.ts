import type { PhotoInfo } from '@/core/state/types';
import { resizeImage } from '@/photos/resizeImage';
import { letGo } from '@/platform/camera';
import type { Shot } from '@/platform/cameraView/types';
import type { Position } from '@/platform/location/types';
import { newPhoto, type PhotoTemplate } from '@/storage/photos/newPhoto';
import type { CameraParams } from './modes';

type Fix = Pick<Position, 'latitude' | 'longitude' | 'accuracy'>;
const unknown: Fix = { latitude: 0, longitude: 0, accuracy: 0 };

/** Saves the file of a shot. Returns the photo's row, which the review saves. */
export async function keepShot(
  shot: Shot,
  { shopId, shopCode, shopLat, shopLong, reportId, photoType, photoDesc, guiId, dataLocation }: CameraParams,
  { latitude, longitude, accuracy }: Fix = unknown,
  workStatus?: PhotoInfo['workStatus'],
): Promise<PhotoTemplate> {
  // Made first, because it has the time of the shot. Making the picture smaller takes seconds on a cheap phone.
  const photo = newPhoto({
    shop: { shopId, shopCode, latitude: shopLat, longitude: shopLong },
    // The photo counts for today, even if the visit is of another day.
    day: null,
    reportId: reportId == null ? null : Number(reportId),
    photoType: String(photoType ?? ''),
    photoDesc,
    guid: guiId ?? '',
    timeAs: 'YYYYMMDDHHmmss',
    fullTimeAs: 'YYYY/MM/DD HH:mm:ss',
  });
  // Phones take pictures of several megabytes, and the user waits until a mark is sent.
  const file = await resizeImage(shot.uri, 'Camera');
  letGo(shot);
  if (!file) throw new Error('Lỗi dữ liệu trong máy');
  return { ...photo, photoPath: file.uri, latitude, longitude, accuracy, workStatus, dataLocation };
}
