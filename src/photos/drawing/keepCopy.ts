import { today } from '@/core/format/dates';
import { files } from '@/platform/files';
import { uuid } from '@/platform/uuid';
import { storedPath } from '@/storage/photos/address';
import { newPhoto } from '@/storage/photos/newPhoto';
import { type LocalPhoto, photosOf } from '@/storage/photos/photoReads';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';

/** Attendance photos are marks: a copy would become a second one. */
export const mayDrawOn = ({ reportId }: { reportId?: number | null }) => reportId !== 1;

/** Copies a drawn picture into the photo folder; answers its `photoPath`. */
export async function keepDrawn(address: string): Promise<string> {
  const path = `Photo/${uuid()}.jpg`;
  await files.keep(address, path);
  return storedPath(path);
}

/**
 * Keeps a drawn picture as a new unsent photo of whatever its source belongs to; answers the source as the copy has it.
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
    // A fault without one counts as marked now.
    guid: guid || undefined,
    timeAs: 'YYYYMMDDHHmmss',
  });
  const kept = await InsertPhotosItem({ ...made, photoPath, latitude: latitude ?? 0, longitude: longitude ?? 0 });
  const [row] = kept ? await photosOf({ photoPath }) : [];
  if (!row) throw new Error('Lỗi dữ liệu trong máy');
  return { ...(source as LocalPhoto), ...row };
}
