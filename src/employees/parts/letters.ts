import { today } from '@/core/format/dates';
import type { PhotoInfo } from '@/core/state/types';
import { addPhotos, type PhotoSource, removePhotos } from '@/photos/ownPhotos';
import { usePhotos } from '@/photos/usePhotos';
import { freeLetters } from '@/storage/employee/photos';
import { serverPath } from '@/storage/photos/address';
import { newPhoto } from '@/storage/photos/newPhoto';
import { photosWritten } from '@/storage/photos/photoChanges';
import { photosOf } from '@/storage/photos/photoReads';

const sources: PhotoSource[] = ['camera', 'library'];

interface Whose {
  employeeId?: number;
  /** Some have none. */
  employeeCode?: string | null;
}

/** The photographed letters of an employee that wait for the next request about him. */
export function useLetters({ employeeId, employeeCode }: Whose, photoType: Parameters<typeof freeLetters>[1]) {
  const guid = String(employeeCode || employeeId);
  const [photos = [], read] = usePhotos(photosOf, freeLetters(guid, photoType));
  const shop = { shopId: 0, shopCode: '0' };
  return {
    // For `PhotosInput`.
    value: photos,
    sources,
    add: (source: PhotoSource) =>
      addPhotos(source, newPhoto({ shop, day: null, reportId: 0, photoType, guid }), {
        cameraType: 'back',
        quality: 0.9,
      }),
    remove: (photo: PhotoInfo) => removePhotos([photo]),
    /** For a request that is about to go: also those whose pictures are still being written. */
    async all() {
      await photosWritten({ shopId: 0, reportId: 0, workDate: today() });
      return read();
    },
  };
}

/** How a request names its letters. */
export const letterEntries = (photos: readonly PhotoInfo[]) =>
  photos.map(({ guid, photoType, photoDate, photoFullTime, photoPath }) => {
    const path = serverPath(photoDate, photoPath);
    return { guid, photoType, photoDate, photoFullTime, photo: path, photoPath: path };
  });
