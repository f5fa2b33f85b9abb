import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { askRealTime } from '@/storage/rawReports/loaders';

/**
 * The products that the server names for the store. Null until they are known; empty if the server is not asked or
 * names none.
 */
export function useStoreProducts(isAsked: boolean): unknown {
  const { shopId } = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const { data } = useLoaded(async () => {
    const [served] = (isAsked && (await askRealTime<{ details?: unknown }>({ shopId, reportId })).data) || [];
    return served?.details ?? [];
  });
  return data ?? null;
}
