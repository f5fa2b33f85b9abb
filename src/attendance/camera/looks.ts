import { recordIn } from '@/core/format/read';
import type { CameraSettings } from './cameraSettings';
import type { CameraParams, Mode } from './modes';
import type { Place } from './searchPlace';

type Lens = Mode['lens'];

interface Looks {
  mode: Mode;
  isScanner: boolean;
  /** The type of the signed-in employee. */
  typeId?: number;
  isFlipped: boolean;
}

/** The type of office employees, who photograph others instead of themselves. */
const officeType = 110;

/** Returns the lens to use. If the store names one, it is always that one. */
export function lensOf({ cameraId }: CameraSettings, { mode, isScanner, typeId, isFlipped }: Looks): Lens {
  if (cameraId) return cameraId;
  const first = isScanner || typeId === officeType ? 'back' : mode.lens;
  if (!isFlipped) return first;
  return first === 'front' ? 'back' : 'front';
}

/** Returns the control that takes the picture; undefined while `message` says why none can be taken. */
export function shutterOf(
  { fix, message }: Pick<Place, 'fix' | 'message'>,
  { timeAutoTake }: Pick<CameraSettings, 'timeAutoTake'>,
  { QRCode, shopinfo }: Pick<CameraParams, 'QRCode' | 'shopinfo'>,
): 'button' | 'countdown' | undefined {
  const hasRules = !!recordIn(shopinfo?.config);
  if (fix && !hasRules && Number(QRCode) !== 1) return 'button';
  if (message) return undefined;
  return timeAutoTake ? 'countdown' : 'button';
}
