import type { CameraViewProps } from '@/platform/cameraView/types';

export interface CamOption {
  type: CameraViewProps['lens'];
  flashMode: NonNullable<CameraViewProps['flash']>;
  /** From 0 to 1, in tenths. */
  zoom: number;
  useFace: boolean;
}

export const defaultCamOption: CamOption = { type: 'front', flashMode: 'auto', zoom: 0, useFace: false };

/** Changes the zoom by tenths, without rounding errors. */
export const zoomBy = (zoom: number, tenths: number) => Math.min(10, Math.max(0, Math.round(zoom * 10) + tenths)) / 10;
