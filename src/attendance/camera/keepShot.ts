import type { PhotoInfo } from '@/core/state/types';
import { letGo } from '@/platform/camera';
import type { Shot } from '@/platform/cameraView/types';
import { files } from '@/platform/files';
import type { Position } from '@/platform/location/types';
import { uuid } from '@/platform/uuid';
import { storedPath } from '@/storage/photos/address';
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
  const path = `Camera/${uuid()}.jpg`;
  await files.keep(shot.uri, path);
  letGo(shot);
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
  return { ...photo, photoPath: storedPath(path), latitude, longitude, accuracy, workStatus, dataLocation };
}
