import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useFocus } from '@/core/events/hooks';
import type { PhotoInfo } from '@/core/state/types';
import { photoChanges } from '@/storage/photos/photoChanges';

/** Photos as `read` answers them, read again whenever some have changed; the second part does so at once. */
export function usePhotos(read: () => Promise<PhotoInfo[]>) {
  const [photos, setPhotos] = useState<PhotoInfo[]>();
  const reads = useRef(0);
  const load = async () => {
    const place = ++reads.current;
    const found = await read();
    // An answer that was overtaken is old.
    if (place === reads.current) setPhotos(found);
    return found;
  };
  useFocus(() => void load());
  const reload = useEffectEvent(() => void load());
  useEffect(() => photoChanges.add(() => reload()), []);
  return [photos, load] as const;
}
