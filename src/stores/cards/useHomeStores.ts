import { useEffect, useEffectEvent, useState } from 'react';
import { today } from '@/core/format/dates';
import { CheckLocation } from '@/core/location/permission';
import type { Navigation } from '@/core/navigation/navigation';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import { getStoreList, type StoreOfDay } from '@/storage/visits/dayStores';
import { usePosition } from '../list/usePosition';

/** The stores of the day for a home. They are read again when `shops` changes. */
export function useHomeStores(navigation: Navigation, shops: unknown) {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppState((state) => !!state.userinfo.employeeId);
  const [stores, setStores] = useState<StoreOfDay[]>([]);
  const { position, locate } = usePosition();
  const read = async () => setStores(await getStoreList('', today()));
  const begin = useEffectEvent(() => {
    // If a visit is open above the home, its store has to stay the current one.
    if (navigation.isFocused()) void dispatch(AppCreateAction.SetShopInfo(null));
    void read();
    void CheckLocation(locate);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the home changes `shops` to read the stores again
  useEffect(() => begin(), [shops]);
  return { stores: isSignedIn ? stores : [], position, read };
}
