import { OnTime } from '@/core/clock/clock';
import { emit } from '@/core/events/events';
import { dayjs } from '@/core/format/dates';
import { ToastError } from '@/core/overlay/toasts';
import type { ShopInfo } from '@/core/state/types';
import { lumoraApp, ofEdition } from '@/editions/config';
import { uploadAttendant } from '@/photos/attendance';
import { sendOverview } from '@/photos/overview';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import type { CaptionTexts } from './Caption';
import { type DistanceRule, distanceRule, metresBetween, tooFar } from './distanceRule';
import { exportMark } from './exportMark';
import type { CameraParams, ModeName } from './modes';

interface Saving extends CaptionTexts {
  /** The position of the store of a mark. */
  at: Pick<CameraParams, 'shopLat' | 'shopLong'> | null | undefined;
  /** A copy of the photo, with a caption, is saved in the gallery. */
  isExported: boolean;
  /** Gets the store with its new overview picture. */
  onShown: (store: Partial<ShopInfo>) => unknown;
}

/** What happens to the review: it closes, the user can save again, or they can only leave. */
type Outcome = 'closes' | 'stays' | 'ends';
type Save = (saving: Saving) => Promise<Outcome>;

const keep: Save = async ({ photo }) => {
  if (!(await InsertPhotosItem(photo))) throw new Error('Lỗi dữ liệu trong máy');
  return 'closes';
};

const saveMark: Save = async (saving) => {
  const { photo, store, user, at, isExported } = saving;
  const rule = distanceRule({ ...at, shopinfo: store });
  const { latitude, longitude } = photo;
  const metres = rule ? metresBetween({ latitude: latitude ?? 0, longitude: longitude ?? 0 }, rule) : 0;
  if (rule && metres > rule.limit && mustBeNear(rule)) {
    ToastError(tooFar(rule.limit, metres));
    return 'stays';
  }
  if (isExported && !Object.keys(user).length) {
    ToastError('Lỗi khi lấy thông tin nhân viên, vui lòng tải lại dữ liệu!!!');
    return 'closes';
  }
  let outcome: Outcome = 'ends';
  await OnTime(async () => {
    outcome = await keep(saving);
    emit('SYNC_DATA_ATT');
    // Drawing on the picture takes long on a cheap phone, which may end the application meanwhile.
    if (isExported) await exportMark(saving);
    await uploadAttendant(photo, 'TAKE');
  });
  return outcome;
};

const mustBeNear = ofEdition({ [lumoraApp]: () => dayjs().day() !== 0 }, ({ status }: DistanceRule) => status === 2);

const saveOverview: Save = async ({ photo, store, onShown }) => {
  const shown = await sendOverview(photo, store ?? {});
  if (shown) await onShown(shown);
  return 'closes';
};

/** Saves a reviewed photo. Marks and overview photos are also sent at once. */
export const savePhoto: Record<ModeName, Save> = {
  mark: saveMark,
  overview: saveOverview,
  employee: keep,
  report: keep,
};
