import { dayjs, today } from '@/core/format/dates';
import type { PhotoInfo } from '@/core/state/types';
import { uuid } from '@/platform/uuid';

/** A photo before it is taken: the row to be, and what travels with an upload only. */
export type PhotoTemplate = Partial<PhotoInfo> & { shopLat?: number | null; shopLong?: number | null };

interface PhotoOf
  extends Pick<PhotoTemplate, 'reportId' | 'photoType' | 'photoDesc' | 'guid' | 'latitude' | 'longitude' | 'accuracy'> {
  shop: Partial<Pick<PhotoInfo, 'shopId' | 'shopCode' | 'latitude' | 'longitude'>>;
  /** The day that the photo counts for, YYYYMMDD; today when there is none. */
  day: number | null | undefined;
  /** `photoTime` as this number; milliseconds unless set. */
  timeAs?: 'YYYYMMDDHHmmss';
  fullTimeAs?: 'YYYY/MM/DD HH:mm:ss';
}

/** The row of a photo that is about to be taken, neither kept nor sent. */
export function newPhoto({ shop, day, timeAs, fullTimeAs, ...photo }: PhotoOf): PhotoTemplate {
  const now = dayjs();
  return {
    ...photo,
    shopId: shop.shopId,
    shopCode: shop.shopCode,
    shopLat: shop.latitude,
    shopLong: shop.longitude,
    photoDate: day || today(),
    photoTime: timeAs ? Number(now.format(timeAs)) : now.valueOf(),
    photoFullTime: now.format(fullTimeAs ?? 'YYYY-MM-DD HH:mm:ss'),
    guid: photo.guid ?? uuid(),
    photoPath: null,
    dataUpload: 0,
    fileUpload: 0,
  };
}
