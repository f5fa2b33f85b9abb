import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { MenuItem, ShopInfo, WorkInfo } from '@/core/state/types';
import { GetMenuKPI } from '@/storage/menus/menus';

/** The reports of a store with the state of their tasks, read anew whenever the user comes back or the visit changes. */
export function useReports({ shopId = null }: Partial<ShopInfo>, visit: Partial<WorkInfo>) {
  const [reports, setReports] = useState<MenuItem[]>();
  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another visit may have other tasks
  useEffect(() => {
    if (!isFocused) return;
    let latest = true;
    void GetMenuKPI(1, { shopId }).then((rows) => latest && setReports(rows));
    return () => {
      latest = false;
    };
  }, [isFocused, shopId, visit]);
  return reports;
}
