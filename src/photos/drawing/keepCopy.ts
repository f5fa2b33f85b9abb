import { today } from '@/core/format/dates';
import { files } from '@/platform/files';
import { uuid } from '@/platform/uuid';
import { storedPath } from '@/storage/photos/address';
import { newPhoto } from '@/storage/photos/newPhoto';
import { type LocalPhoto, photosOf } from '@/storage/photos/photoReads';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';

/** Attendance photos cannot be drawn on, because the copy would be a second mark. */
export const mayDrawOn = ({ reportId }: { reportId?: number | null }) => reportId !== 1;

/** Copies a drawn picture into the photo folder and returns its `photoPath`. */
export async function keepDrawn(address: string): Promise<string> {
  const path = `Photo/${uuid()}.jpg`;
  await files.keep(address, path);
  return storedPath(path);
}

/**
 * Saves a drawn picture as a new, unsent photo that belongs to the same report and record as its source. Returns the
 * source with the values of the copy.
 */
export async function keepCopy(source: Partial<LocalPhoto>, drawn: string): Promise<LocalPhoto> {
  const photoPath = await keepDrawn(drawn);
  const { shopId, wShopCode: shopCode, photoDate, reportId, photoType, photoDesc, guid, latitude, longitude } = source;
  const made = newPhoto({
    shop: { shopId, shopCode },
    day: photoDate || today(),
    reportId,
    photoType,
    photoDesc,
    // A photo of a fault has no guid until the fault is marked. The drawn copy marks it.
    guid: guid || undefined,
    timeAs: 'YYYYMMDDHHmmss',
  });
  const kept = await InsertPhotosItem({ ...made, photoPath, latitude: latitude ?? 0, longitude: longitude ?? 0 });
  const [row] = kept ? await photosOf({ photoPath }) : [];
  if (!row) throw new Error('Lỗi dữ liệu trong máy');
  return { ...(source as LocalPhoto), ...row };
}
