import { listIn } from '@/core/format/read';
import { statusOf } from '@/core/request/reply';
import { REPORT } from '@/storage/rawReports/REPORT';

export interface SharedPhoto {
  PhotoID: number | string;
  /** "Overview" for the picture of the store. */
  PhotoType: string;
  PhotoPath: string;
  /** Set on the phone. */
  isChoose?: boolean;
}

/** The report of a store and day, ready to be passed on. */
export interface StoreReport {
  ShopId: number;
  ShopName: string | null;
  ShopCode: string | null;
  ShopAddress: string | null;
  /** JSON text of a list of `SharedPhoto`. */
  PhotoList?: string | null;
  /** HTML. */
  Template?: string | null;
  /** `ConstrainImage` 1: at least `Image` photos are to be chosen. */
  Config?: { ConstrainImage?: number; Image?: number } | null;
}

/** The reports of a day (YYYYMMDD), of one store or of all with store 0. Undefined when they cannot be loaded. */
export async function storeReports(workDate: string, shopId: number): Promise<StoreReport[] | undefined> {
  const reply = await REPORT.GetDataReportZalo(workDate, shopId);
  return [200, 204].includes(statusOf(reply)) ? listIn<StoreReport>(reply?.data) : undefined;
}

export const photosOfReport = ({ PhotoList }: StoreReport) => listIn<SharedPhoto>(PhotoList) ?? [];

/** The photos as grids and the viewer take them. */
export const shownPhotos = (photos: readonly SharedPhoto[]) =>
  photos.map((photo, id) => ({ ...photo, id, photoPath: photo.PhotoPath, photoDesc: null }));
export type ShownPhoto = ReturnType<typeof shownPhotos>[number];
