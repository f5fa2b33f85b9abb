import { useEffect, useEffectEvent } from 'react';
import { throttling } from '@/core/request/timing';
import { useLoaded } from '@/core/view/useLoaded';
import { photoChanges } from '@/storage/photos/photoChanges';

/**
 * The photos that `read` finds for a filter, always as they are now: `usePhotos(photosOf, { guid })`. Nothing until they
 * are read. The second part answers them at once.
 */
export function usePhotos<Filter, Photos>(read: (filter: Filter) => Promise<Photos>, filter: Filter) {
  const { data, reload } = useLoaded(() => read(filter), JSON.stringify(filter));
  const follow = useEffectEvent(() => void reload());
  // Many change one after another while their files are sent.
  useEffect(() => photoChanges.add(throttling(() => follow(), 100)), []);
  return [data, () => read(filter)] as const;
}
