import { useEffect, useState } from 'react';
import { thumbnail } from '@/platform/imageTools';
import { photoAddress, photoPlace } from '@/storage/photos/address';

type Find = typeof photoAddress;

const findThumbnail: Find = async (photoPath) => {
  const place = await photoPlace(photoPath);
  return place && thumbnail(place);
};

/** The address of a small copy of a photo, for grids and lists. */
export const useThumbnail = (photoPath: string | null | undefined) => usePhotoAddress(photoPath, findThumbnail);

/** The address at which an image view finds a stored photo. Undefined while it is looked up, and if there is none. */
export function usePhotoAddress(photoPath: string | null | undefined, find: Find = photoAddress): string | undefined {
  const [found, setFound] = useState<{ photoPath: typeof photoPath; address?: string }>();
  useEffect(() => {
    let latest = true;
    void find(photoPath).then((address) => latest && setFound({ photoPath, address }));
    return () => {
      latest = false;
    };
  }, [photoPath, find]);
  // A row that a list uses again must not show the picture it had before.
  return found?.photoPath === photoPath ? found?.address : undefined;
}
