import { optionConfirm } from '@/core/overlay/dialogs';
import { countPhotos, type PhotoRule } from '@/photos/report/minimums';
import { usePhotoReport } from '@/photos/report/usePhotoReport';

/** What photos of the current report show: a category of its rows, or one of these. */
export interface Photographed {
  /** The type of new photos. */
  category: string;
  /** How a photo that counts has it in its type: it contains it unless given. */
  by?: PhotoRule['by'];
  /** New photos come from the library, too. */
  hasLibrary?: boolean;
}

/** How many photos there are, and the way to more. */
export function useCategoryPhotos({ category, by, hasLibrary }: Photographed) {
  const { menu, visit, photos = [], take, pick } = usePhotoReport();
  const [count] = countPhotos(photos, { category: { key: category }, by });
  const photo = { photoType: category };
  const ask = () =>
    optionConfirm('', 'Chụp Hình', [
      { text: 'Đóng', style: 'cancel' },
      { text: 'Máy ảnh', action: () => take(photo) },
      { text: 'Chọn ảnh', action: () => pick(photo) },
    ]);
  return { menu, visit, count: count?.taken ?? 0, add: () => (hasLibrary ? ask() : take(photo)) };
}
