import { useEffect, useEffectEvent, useState } from 'react';
import { useFocus } from '@/core/events/hooks';
import { fetchDataNotify } from '@/core/messages/download';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { syncHome } from '@/storage/download/homeSync';
import { GetMenu } from '@/storage/menus/menus';

/** Brings the phone up to date whenever an employee comes; answers the rows of the home menu. */
export function useHomeSync() {
  const userinfo = useAppState((state) => state.userinfo);
  const [menus, setMenus] = useState<MenuItem[]>([]);
  const [isSyncing, setSyncing] = useState(true);

  const sync = () =>
    syncHome({
      title: 'Sync data',
      read: async () => setMenus(await GetMenu(0)),
      load: fetchDataNotify,
      setBusy: setSyncing,
    });

  const start = useEffectEvent(sync);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another employee has other menus
  useEffect(() => void start(), [userinfo]);

  const dispatch = useAppDispatch();
  // What opens from here is about all stores.
  useFocus(() => void dispatch(AppCreateAction.SetShopInfo(null)));

  return { menus, isSyncing, sync };
}
