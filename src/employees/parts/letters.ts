import type { PhotoInfo } from '@/core/state/types';
import type { PhotoSource } from '@/photos/ownPhotos';
import { useEntryPhotos } from '@/photos/useEntryPhotos';
import { serverPath } from '@/storage/photos/address';
import type { MomentAs } from '@/storage/photos/newPhoto';

const sources: PhotoSource[] = ['camera', 'library'];

interface Whose {
  employeeId?: number;
  /** Not every employee has one. */
  employeeCode?: string | null;
}

/** The photos of an employee's letter, which are sent with the next request. */
export function useLetters(
  { employeeId, employeeCode }: Whose,
  photoType: 'LEAVE_JOB' | 'MATERNITY_LEAVE',
  pickedAs?: MomentAs,
) {
  const own = { photoType, guid: String(employeeCode || employeeId) };
  const { photos, ...letters } = useEntryPhotos(own, { pickedAs, options: { cameraType: 'back', quality: 0.9 } });
  // `PhotosInput` expects these names.
  return { ...letters, value: photos, sources };
}

/** The entries for the letters in a request. */
export const letterEntries = (photos: readonly PhotoInfo[]) =>
  photos.map(({ guid, photoType, photoDate, photoFullTime, photoPath }) => {
    const path = serverPath(photoDate, photoPath);
    return { guid, photoType, photoDate, photoFullTime, photo: path, photoPath: path };
  });
