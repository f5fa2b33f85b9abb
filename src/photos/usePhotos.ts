import { useEffect, useEffectEvent } from 'react';
import { throttling } from '@/core/request/timing';
import { useLoaded } from '@/core/view/useLoaded';
import { photoChanges } from '@/storage/photos/photoChanges';

/**
 * Returns the photos that `read` finds for a filter, and a function that reads them again at once. The photos are
 * undefined until they are read, and are kept up to date. Example: `usePhotos(photosOf, { guid })`.
 */
export function usePhotos<Filter, Photos>(read: (filter: Filter) => Promise<Photos>, filter: Filter) {
  const { data, reload } = useLoaded(() => read(filter), JSON.stringify(filter));
  const follow = useEffectEvent(() => void reload());
  // Many photos change one after another while their files are sent.
  useEffect(() => photoChanges.add(throttling(() => follow(), 100)), []);
  return [data, () => read(filter)] as const;
}
