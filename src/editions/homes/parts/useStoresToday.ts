import { useEffect, useState } from 'react';
import { today } from '@/core/format/dates';
import { getStoreList, type StoreOfDay } from '@/storage/visits/dayStores';
import type { HomeState } from './home';

/** Today's stores. They are read again with each new list of menus, because that follows a sync. */
export function useStoresToday(menus: HomeState['menus']) {
  const [stores, setStores] = useState<StoreOfDay[]>([]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => void getStoreList('', today()).then(setStores), [menus]);
  return stores;
}
