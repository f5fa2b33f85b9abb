import { recordIn } from '@/core/format/read';
import type { CameraSettings } from './cameraSettings';
import type { CameraParams, Mode } from './modes';
import type { Place } from './searchPlace';

type Lens = Mode['lens'];

interface Looks {
  mode: Mode;
  isScanner: boolean;
  /** Of the signed-in employee. */
  typeId?: number;
  isFlipped: boolean;
}

/** Who is no promoter takes pictures of others. */
const officeType = 110;

/** A lens that the store names holds against everything. */
export function lensOf({ cameraId }: CameraSettings, { mode, isScanner, typeId, isFlipped }: Looks): Lens {
  if (cameraId) return cameraId;
  const first = isScanner || typeId === officeType ? 'back' : mode.lens;
  if (!isFlipped) return first;
  return first === 'front' ? 'back' : 'front';
}

/** What stands in the middle of the controls: nothing while the phone is looked for again. */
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
