import { useDeferredValue, useEffect, useEffectEvent, useRef, useState } from 'react';
import { getAllPhotosLocal, type LocalPhoto } from '@/storage/photos/photoReads';
import { type Grouping, libraryGroups } from './libraryGroups';

/** All photos on the phone, in groups that a search narrows. */
export function useLibrary() {
  const [photos, setPhotos] = useState<LocalPhoto[]>();
  const [grouping, setGrouping] = useState<Grouping>('shopId');
  const [search, setSearch] = useState('');
  const wanted = useDeferredValue(search);

  const reads = useRef(0);
  const load = async (by: Grouping) => {
    const read = ++reads.current;
    const found = await getAllPhotosLocal(by);
    // An answer that was overtaken is old.
    if (read !== reads.current) return;
    setPhotos(found);
    setGrouping(by);
  };
  const open = useEffectEvent(() => load(grouping));
  useEffect(() => void open(), []);

  return {
    photos,
    grouping,
    groups: photos && libraryGroups(photos, grouping, wanted),
    search,
    setSearch,
    reload: () => load(grouping),
    regroup: () => load(grouping === 'shopId' ? 'photoDate' : 'shopId'),
  };
}
