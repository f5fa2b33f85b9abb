import type { PhotoInfo, ShopInfo } from '@/core/state/types';
import { EMPLOYEE_TYPE_PHOTO } from '@/editions/config';

/** How other screens open the camera: `navigation.navigate('Camera', params)`. */
export interface CameraParams extends Partial<Pick<PhotoInfo, 'shopId' | 'shopCode' | 'photoDesc' | 'dataLocation'>> {
  /** 1 an attendance mark, -1 the overview photo of a store, anything else a photo of a report. */
  reportId?: number | string | null;
  /** The kind of photo. For an attendance mark, its index in the visit; even ones are check-ins. */
  photoType?: number | string | null;
  /** The record that a photo belongs to. */
  guiId?: string | null;
  /** The position of the store, with which that of a mark is compared. */
  shopLat?: number | null;
  shopLong?: number | null;
  /** The store of a mark, with its settings. */
  shopinfo?: Partial<ShopInfo> | null;
  /** True: one photo is enough. Otherwise the camera stays for a series. */
  closeTakePhoto?: boolean;
  /** Called when the user leaves the camera, or after the one photo that `closeTakePhoto` allows. */
  callBackReport?: () => unknown;
  /** 1: the camera reads a code and hands it to `callBack`. */
  QRCode?: number | string | null;
  callBack?: (codes: { data: string }[]) => unknown;
}

export type ModeName = 'mark' | 'overview' | 'employee' | 'report';

export interface Mode {
  name: ModeName;
  lens: 'front' | 'back';
  /** The camera closes after a saved photo. */
  closes: boolean;
}

const modes: Record<ModeName, Omit<Mode, 'name'>> = {
  mark: { lens: 'front', closes: true },
  overview: { lens: 'back', closes: true },
  employee: { lens: 'front', closes: true },
  report: { lens: 'back', closes: false },
};

const byReport: Record<string, ModeName> = { '1': 'mark', '-1': 'overview' };

/** What a photo is taken for. */
export function modeOf({ reportId, photoType }: Pick<CameraParams, 'reportId' | 'photoType'>): Mode {
  const name = photoType === EMPLOYEE_TYPE_PHOTO ? 'employee' : (byReport[String(reportId)] ?? 'report');
  return { name, ...modes[name] };
}
