/*
 * Keeps the menu rows and the busy state of a home, and starts its syncs by the rule of the
 * edition. Opening, a return to the application, the 'updatealldata' event and the caller's own
 * sync all end in the same sync function. That function hands syncHome the callbacks that read the
 * menu, load the rest and set the busy state. Until the first read is done, menus is undefined,
 * which differs from an empty menu.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useEvent, useForeground } from '@/core/events/hooks';
import { fetchDataNotify } from '@/core/messages/download';
import { checkNetwork } from '@/core/network/network';
import { ToastError } from '@/core/overlay/toasts';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch } from '@/core/state/store';
import type { MenuItem } from '@/core/state/types';
import { syncHome } from '@/storage/download/homeSync';
import { GetMenu } from '@/storage/menus/menus';
import { type Due, isDue } from './due';
import type { SyncRule } from './syncs';

/** The rows of the home's menu: at first those on the phone, and after a sync those of the server. */
export function useHomeSync(rule: SyncRule, isStart = false) {
  // What is left in how, such as title and busyUntil, goes to syncHome unchanged.
  const { atStart, onReturn, hasSurveys, refusesOffline, ...how } = rule;
  const dispatch = useAppDispatch();
  const [menus, setMenus] = useState<MenuItem[]>();
  const [isSyncing, setSyncing] = useState(false);

  const read = async () => setMenus(await GetMenu(0));
  const load = async () => {
    if (hasSurveys) await dispatch(AppCreateAction.GetFormNow());
    await fetchDataNotify();
  };
  const sync = async () => {
    if (refusesOffline && !(await checkNetwork())) return ToastError('Chưa có kết nối mạng', 'Internet', 'top');
    await syncHome({ ...how, read, load, setBusy: setSyncing });
  };
  const syncWhen = async (due: Due) => {
    if (await isDue(due, rule.dayKey)) await sync();
  };

  const open = useEffectEvent(() => {
    void read();
    // A condition counts only at a start: with atStart 'without stores', a start asks isDue first,
    // while an opening with isStart false syncs at once.
    void (isStart && atStart ? syncWhen(atStart) : sync());
  });
  useEffect(() => open(), []);
  useForeground(() => void (onReturn && syncWhen(onReturn)));
  useEvent('updatealldata', () => void sync());

  return { menus, isSyncing, sync };
}
