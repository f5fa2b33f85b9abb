import { useState } from 'react';
import { listIn } from '@/core/format/read';
import { plainFinder } from '@/core/format/text';
import { useLoaded } from '@/core/view/useLoaded';
import { GetShopManager } from '@/storage/stores/storeRequests';

export interface ManagedStore {
  shopId: number;
  shopName: string | null;
  shopCode: string | null;
  address: string | null;
  imageUrl: string | null;
}

/** The stores in the user's charge that a search finds by their names. */
export function useManagedStores() {
  const { data: all = [], ...state } = useLoaded(async () => listIn<ManagedStore>((await GetShopManager()).data));
  const [search, setSearch] = useState('');
  const finds = plainFinder(search);
  const stores = all.filter(({ shopName }) => finds(shopName));
  return { stores, search, setSearch, ...state };
}
