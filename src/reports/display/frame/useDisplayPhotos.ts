import type { Navigation } from '@/core/navigation/navigation';
import { optionConfirm } from '@/core/overlay/dialogs';
import { photosWith } from '@/photos/report/minimums';
import { usePhotoReport } from '@/photos/report/usePhotoReport';

/** The photos of a report by their types; with `isAlbum` the user chooses where a new one comes from. */
export function useDisplayPhotos(navigation: Navigation, isClosed: boolean, isAlbum: boolean) {
  const { menu, visit, photos = [], take, pick } = usePhotoReport();
  const ask = (photoType: string) =>
    optionConfirm('', 'Chụp Hình', [
      { text: 'Đóng', style: 'cancel' },
      { text: 'Máy ảnh', action: () => take({ photoType }) },
      { text: 'Chọn ảnh', action: () => pick({ photoType }) },
    ]);
  return {
    /** Those of a category, with those of its products. */
    within: (photoType: string) => photosWith(photos, photoType).length,
    of: (photoType: string) => photos.filter((photo) => photo.photoType === photoType).length,
    take: (photoType: string) => !isClosed && (isAlbum ? ask(photoType) : take({ photoType })),
    show: (photoType: string) =>
      navigation.navigate('AlbumPhoto', {
        reportId: menu.id,
        shopId: visit.shopId,
        photoType,
        photoDate: visit.workDate,
      }),
  };
}

export type DisplayPhotos = ReturnType<typeof useDisplayPhotos>;
