import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { askRealTime } from '@/storage/rawReports/loaders';

/** The products that the server names for the store, if it is asked and names any; null until that is known. */
export function useStoreProducts(isAsked: boolean): unknown {
  const { shopId } = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const { data } = useLoaded(async () => {
    const [served] = (isAsked && (await askRealTime<{ details?: unknown }>({ shopId, reportId })).data) || [];
    return served?.details ?? [];
  });
  return data ?? null;
}
