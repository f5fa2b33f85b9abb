import { dayjs, today } from '@/core/format/dates';
import type { PhotoInfo } from '@/core/state/types';
import { uuid } from '@/platform/uuid';

/** How the time of a photo is saved. */
export interface MomentAs {
  /** The format of the number `photoTime`. Default: milliseconds. */
  timeAs?: 'YYYYMMDDHHmmss';
  fullTimeAs?: 'YYYY/MM/DD HH:mm:ss';
}

export const withSlashes = { fullTimeAs: 'YYYY/MM/DD HH:mm:ss' } as const satisfies MomentAs;
export const inSeconds = { timeAs: 'YYYYMMDDHHmmss', ...withSlashes } as const satisfies MomentAs;

export const momentOf = ({ timeAs, fullTimeAs }: MomentAs = {}, now = dayjs()) => ({
  photoTime: timeAs ? Number(now.format(timeAs)) : now.valueOf(),
  photoFullTime: now.format(fullTimeAs ?? 'YYYY-MM-DD HH:mm:ss'),
});

/** A photo before it is taken: its future row, and members that are not saved. */
export type PhotoTemplate = Partial<PhotoInfo> & {
  shopLat?: number | null;
  shopLong?: number | null;
  /** The time format for pictures of the library, each of which gets a time of its own. */
  pickedAs?: MomentAs;
};

type Given = 'reportId' | 'photoType' | 'photoDesc' | 'guid' | 'latitude' | 'longitude' | 'accuracy' | 'pickedAs';

interface PhotoOf extends Pick<PhotoTemplate, Given>, MomentAs {
  shop: Partial<Pick<PhotoInfo, 'shopId' | 'shopCode' | 'latitude' | 'longitude'>>;
  /** The day that the photo counts for, YYYYMMDD; today when there is none. */
  day: number | null | undefined;
}

/** The row of a photo that is about to be taken, neither saved nor sent. */
export function newPhoto({ shop, day, timeAs, fullTimeAs, ...photo }: PhotoOf): PhotoTemplate {
  return {
    ...photo,
    shopId: shop.shopId,
    shopCode: shop.shopCode,
    shopLat: shop.latitude,
    shopLong: shop.longitude,
    photoDate: day || today(),
    ...momentOf({ timeAs, fullTimeAs }),
    guid: photo.guid ?? uuid(),
    photoPath: null,
    dataUpload: 0,
    fileUpload: 0,
  };
}
