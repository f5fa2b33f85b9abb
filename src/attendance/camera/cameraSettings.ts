import { numbersIn, recordIn } from '@/core/format/read';
import type { ShopInfo } from '@/core/state/types';

const off = {
  /** 1: a button changes the lens. */
  isFlipCamera: 0,
  /** Seconds after which the shutter releases itself. */
  timeAutoTake: 0,
  /** 1: the user can choose between the countdown and pressing the shutter. */
  isChangeTake: 0,
  /** 1: attendance photos are saved without a press. */
  isAutoSave: 0,
  /** Milliseconds until the review of a photo closes by itself; 0 means 30 seconds. */
  timeOutSave: 0,
  /** Positions to collect before an attendance photo. */
  lengthJson: 0,
};

export type CameraSettings = typeof off & {
  /** The only lens, when the store names one. */
  cameraId?: 'front' | 'back';
};

/** How a store wants its photos taken. */
export function cameraSettings(store: Partial<ShopInfo> | null | undefined): CameraSettings {
  const cameraId = recordIn(store?.cameraConfig)?.cameraId;
  return {
    ...numbersIn(store?.cameraConfig, off),
    cameraId: cameraId === 'front' || cameraId === 'back' ? cameraId : undefined,
  };
}
