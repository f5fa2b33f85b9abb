import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useEvent, useFocus } from '@/core/events/hooks';
import type { StoreOfDay } from '@/storage/visits/dayStores';
import type { WorkingInfo } from '@/storage/visits/workingDay';
import { showWorkingStatus } from '../workingDay/ScreenWorkingStatus';
import type { DayNotes } from '../workingDay/sheetChecks';
import { useAllowedPosition } from './useAllowedPosition';
import { SHOP_RELOAD_EVENT, useDay } from './useDay';

interface Options {
  /** Whether the sheet of the working day opens by itself while the day has not started. */
  asksForDay: () => boolean;
  /** The home is downloading the stores. The list waits for the end of the download. */
  waits: boolean;
}

const noStores: StoreOfDay[] = [];

/** Today's stores once the day has started, the sheet of the working day, and the phone's position. */
export function useScreenShops({ asksForDay, waits }: Options) {
  const { position, locate, follow, ...permission } = useAllowedPosition();
  const { info, stores, load } = useDay();

  const notes = useRef<DayNotes>({});
  const isSheetOpen = useRef(false);
  const showDay = async (day: WorkingInfo) => {
    if (isSheetOpen.current) return;
    isSheetOpen.current = true;
    const isOver = day.isStartAction && day.isEndAction;
    const sheet = { info: day, position, locate, notes };
    await showWorkingStatus(sheet, { full: !isOver, locked: !isOver });
    isSheetOpen.current = false;
  };

  const [isReloading, setReloading] = useState(false);
  const reload = async () => {
    setReloading(true);
    const day = await load();
    setReloading(false);
    if (!day.isStartAction && asksForDay()) void showDay(day);
  };
  useEvent('RELOAD_WORKING_STATUS', reload);
  useEvent(SHOP_RELOAD_EVENT, reload);
  const start = useEffectEvent(() => {
    void permission.ask();
    void reload();
  });
  useEffect(() => {
    if (!waits) start();
  }, [waits]);
  useFocus(() => {
    void load();
    follow();
  });

  const shown = (info?.isStartAction && stores) || noStores;
  return { info, stores: shown, position, permission, isReloading, reload, showDay };
}
