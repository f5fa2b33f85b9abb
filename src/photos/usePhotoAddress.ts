import { useEffect, useState } from 'react';
import { photoAddress } from '@/storage/photos/address';

/** The address at which an image view finds a stored photo; nothing while it is looked up or when there is none. */
export function usePhotoAddress(photoPath: string | null | undefined): string | undefined {
  const [found, setFound] = useState<{ photoPath: typeof photoPath; address?: string }>();
  useEffect(() => {
    let latest = true;
    void photoAddress(photoPath).then((address) => latest && setFound({ photoPath, address }));
    return () => {
      latest = false;
    };
  }, [photoPath]);
  // A row that a list uses again must not show the picture it had before.
  return found?.photoPath === photoPath ? found?.address : undefined;
}
