import { useEffect, useState } from 'react';
import { emit } from '@/core/events/events';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import type { ShopInfo, WorkInfo } from '@/core/state/types';
import { GetWorkHistory } from '@/storage/visits/visitRecord';

/**
 * The visits of a store, the latest first. The chosen one becomes current, with the settings that the store had on that
 * day.
 */
export function useHistory(store: Partial<ShopInfo>, onChosen: () => void) {
  const dispatch = useAppDispatch();
  const { workId } = useAppState((state) => state.workinfo);
  const [visits, setVisits] = useState<WorkInfo[]>([]);
  const { shopId } = store;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a visit that has just begun belongs to the list
  useEffect(() => {
    let latest = true;
    if (shopId !== undefined) void GetWorkHistory({ shopId }).then((rows) => latest && setVisits(rows));
    return () => {
      latest = false;
    };
  }, [shopId, workId]);

  const choose = async (visit: WorkInfo) => {
    await dispatch(AppCreateAction.SetReport(visit));
    await dispatch(AppCreateAction.SetShopInfo({ ...store, config: visit.shopConfig || '{}' }));
    onChosen();
    emit('SYNC_DATA_ATT');
  };
  return { visits, choose: (visit: WorkInfo) => void choose(visit) };
}
