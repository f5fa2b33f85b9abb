import { useState } from 'react';
import { useLater } from '@/core/view/useLater';
import { getAllPhotosLocal } from '@/storage/photos/photoReads';
import { usePhotos } from '../usePhotos';
import { type Grouping, libraryGroups } from './libraryGroups';

/** All photos on the phone, in groups that a search narrows. */
export function useLibrary() {
  const [grouping, setGrouping] = useState<Grouping>('shopId');
  const [photos] = usePhotos(getAllPhotosLocal, grouping);
  const [search, setSearch] = useState('');
  const wanted = useLater(search);
  return {
    photos,
    grouping,
    groups: photos && libraryGroups(photos, grouping, wanted),
    search,
    setSearch,
    regroup: () => setGrouping(grouping === 'shopId' ? 'photoDate' : 'shopId'),
  };
}
