import { countDuplicate } from '@/core/format/lists';
import type { Navigation } from '@/core/navigation/navigation';
import type { MenuItem } from '@/core/state/types';
import { useBusy } from '@/core/view/useBusy';
import { ofRecord } from '@/photos/album/albumPhotos';
import type { PhotoSource } from '@/photos/ownPhotos';
import { usePhotoReport } from '@/photos/report/usePhotoReport';
import { usePhotos } from '@/photos/usePhotos';
import { photosOf } from '@/storage/photos/photoReads';

type NewPhoto = Omit<Parameters<ReturnType<typeof usePhotoReport>['take']>[0], 'guid'>;

/** The photos of a report's records. Each photo has the guid of its record. */
export function useRecordPhotos(navigation: Navigation, photo: NewPhoto, menu?: Partial<MenuItem>) {
  const { visit, take, pick } = usePhotoReport(menu);
  // A record may be shared with another report, and so are its photos.
  const [photos = []] = usePhotos(photosOf, { shopId: visit.shopId, photoDate: visit.workDate, verification: false });
  const counts = countDuplicate(photos, 'guid');
  const [, run] = useBusy();
  return {
    counts,
    of: (guid: string | null | undefined) => photos.filter((one) => one.guid === guid),
    /** What a row of the list needs to count, take and show the photos of its record. */
    ofRow: ({ guiId }: { guiId: string | null }) => ({
      photoCount: counts[guiId ?? ''] ?? 0,
      onPhoto: (source: PhotoSource) => run(() => (source === 'camera' ? take : pick)({ ...photo, guid: guiId })),
      onAlbum: () => navigation.navigate('AlbumPhoto', { reportId: ofRecord, shopId: visit.shopId, guiId }),
    }),
  };
}
