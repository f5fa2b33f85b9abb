import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { within } from '@/platform/within';
import { askRealTime } from '@/storage/rawReports/loaders';

/**
 * The products that the server names for the store. Null until they are known; empty if the server is not asked, names
 * none, or does not answer soon: the report waits for them, and can do without.
 */
export function useStoreProducts(isAsked: boolean): unknown {
  const { shopId } = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const { data } = useLoaded(async () => {
    if (!isAsked) return [];
    const asked = within(30_000, askRealTime<{ details?: unknown }>({ shopId, reportId }));
    const [served] = (await asked.catch(() => undefined))?.data ?? [];
    return served?.details ?? [];
  });
  return data ?? null;
}
