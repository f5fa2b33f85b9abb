import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { throttling } from '@/core/request/timing';
import { photoChanges } from '@/storage/photos/photoChanges';

/**
 * The photos that `read` finds for a filter, always as they are now: `usePhotos(photosOf, { guid })`. Nothing until they
 * are read. The second part reads them at once.
 */
export function usePhotos<Filter, Photos>(read: (filter: Filter) => Promise<Photos>, filter: Filter) {
  const wanted = JSON.stringify(filter);
  const [found, setFound] = useState<{ wanted: string; photos: Photos }>();
  const reads = useRef(0);
  const load = async () => {
    const place = ++reads.current;
    const photos = await read(filter);
    // An answer that was overtaken is old.
    if (place === reads.current) setFound({ wanted, photos });
    return photos;
  };
  const reload = useEffectEvent(() => void load());
  // biome-ignore lint/correctness/useExhaustiveDependencies: another filter finds other photos
  useEffect(() => reload(), [wanted]);
  // Many change one after another while their files are sent.
  useEffect(() => photoChanges.add(throttling(() => reload(), 100)), []);
  return [found?.wanted === wanted ? found.photos : undefined, load] as const;
}
