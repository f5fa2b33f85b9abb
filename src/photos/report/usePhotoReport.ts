import { useAppState } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import type { PickerOptions } from '@/platform/camera/types';
import { newPhoto } from '@/storage/photos/newPhoto';
import { photosOf } from '@/storage/photos/photoReads';
import type { KeptImage } from '../NativeCamera';
import { addPhotos, deletePhotosOfReport, type PhotoSource } from '../ownPhotos';
import { usePhotos } from '../usePhotos';

type NewPhoto = Omit<Parameters<typeof newPhoto>[0], 'shop' | 'day' | 'reportId'>;

/** The photos that a report has at the store of the visit. `report` replaces values of the current menu item. */
export function usePhotoReport(report?: Partial<MenuItem>) {
  const kpiinfo = useAppState((state) => state.kpiinfo);
  const shop = useAppState((state) => state.shopinfo) ?? {};
  const visit = useAppState((state) => state.workinfo);
  const menu = { ...kpiinfo, ...report };
  const { id: reportId } = menu;
  const { shopId, workDate } = visit;

  const [photos, load] = usePhotos(photosOf, { shopId, photoDate: workDate, reportId });

  const adding =
    (source: PhotoSource) =>
    async (photo: NewPhoto, onKept?: (images: KeptImage[]) => unknown, options?: PickerOptions) => {
      const images = await addPhotos(source, newPhoto({ shop, day: workDate, reportId, ...photo }), options);
      if (images.length) await onKept?.(images);
    };

  return {
    menu,
    visit,
    photos,
    load,
    take: adding('camera'),
    pick: adding('library'),
    remove: deletePhotosOfReport,
  };
}
