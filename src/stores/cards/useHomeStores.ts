import { useEffect, useEffectEvent, useState } from 'react';
import { today } from '@/core/format/dates';
import { CheckLocation } from '@/core/location/permission';
import type { Navigation } from '@/core/navigation/navigation';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import { getStoreList, type StoreOfDay } from '@/storage/visits/dayStores';
import { usePosition } from '../list/usePosition';

/** The stores of the day as a home shows them; another value of `shops` reads them again. */
export function useHomeStores(navigation: Navigation, shops: unknown) {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppState((state) => !!state.userinfo.employeeId);
  const [stores, setStores] = useState<StoreOfDay[]>([]);
  const { position, locate } = usePosition();
  const read = async () => setStores(await getStoreList('', today()));
  const begin = useEffectEvent(() => {
    // The home may lie under a visit, whose store stays.
    if (navigation.isFocused()) void dispatch(AppCreateAction.SetShopInfo(null));
    void read();
    void CheckLocation(locate);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the home says so by it
  useEffect(() => begin(), [shops]);
  return { stores: isSignedIn ? stores : [], position, read };
}
