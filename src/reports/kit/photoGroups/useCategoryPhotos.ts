import { optionConfirm } from '@/core/overlay/dialogs';
import { countPhotos, type PhotoRule } from '@/photos/report/minimums';
import { usePhotoReport } from '@/photos/report/usePhotoReport';

/** What photos of the current report belong to: a category of its rows, or a single row. */
export interface Photographed {
  /** The type of new photos. */
  category: string;
  /** How `category` must occur in the type of a photo that counts. Default: anywhere. */
  by?: PhotoRule['by'];
  /** The user can also choose photos from the library. */
  hasLibrary?: boolean;
}

/** The number of these photos, and `add`, which takes another one. */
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
