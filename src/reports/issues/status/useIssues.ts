import { useEvent } from '@/core/events/hooks';
import { ToastError } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { askRealTime } from '@/storage/rawReports/loaders';
import type { StatusIssueItem } from './issue';

/** The issues that the server has of a store, or with 0 of all the user's stores. */
export function useIssues(shopId: number | null | undefined) {
  const reportId = useAppState((state) => state.kpiinfo.id);
  const issues = useLoaded(async () => {
    const { data, error, refusal } = await askRealTime<StatusIssueItem>({ shopId, reportId });
    if (!data) ToastError(error ?? refusal);
    return data;
  }, `${shopId}/${reportId}`);
  useEvent('RELOAD_DATA_ISSUE', () => void issues.reload());
  return issues;
}
