import { useEffect, useState } from 'react';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import type { ShopInfo } from '@/core/state/types';

/** The store of the visit. If the current store is cleared while its page is open, it is set again. */
export function useStoreOfPage(opened: Partial<ShopInfo> = {}): Partial<ShopInfo> {
  const dispatch = useAppDispatch();
  const current = useAppState((state) => state.shopinfo);
  const [store, keep] = useState(current ?? opened);
  if (current && current !== store) keep(current);
  useEffect(() => {
    if (!current) void dispatch(AppCreateAction.SetShopInfo(store));
  }, [current, store, dispatch]);
  return store;
}
