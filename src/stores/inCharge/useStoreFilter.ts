import { useState } from 'react';
import { useAppState } from '@/core/state/store';
import type { AreaFilterRow } from '@/storage/dashboard/DashboardAPI';
import { narrowStores } from './ActionFilter';
import { _searchData, type StoreFilter, type StoreInCharge } from './storeInCharge';

/** Which of the stores are shown, in which order, and the sheet that asks for that. */
export function useStoreFilter(stores: readonly StoreInCharge[] = [], reportId: number | null | undefined) {
  const [itemFilter, setItemFilter] = useState<StoreFilter>({ newest: false, headcount: null });
  const [choices, onChoices] = useState<AreaFilterRow[]>();
  const area = useAppState((state) => state.searchData);
  return {
    shown: _searchData(stores, itemFilter, area),
    /** The number of active filters. */
    count: [itemFilter.headcount, ...Object.values(area)].filter(Boolean).length,
    ask: () =>
      void narrowStores({
        itemFilter,
        handlerFilterData: setItemFilter,
        reportId,
        choices,
        onChoices,
      }),
  };
}
