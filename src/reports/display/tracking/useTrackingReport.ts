import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { getAllPhotos } from '@/storage/photos/photoReads';
import type { ReportVisit } from '@/storage/send/sendReport';
import { reopenTracking } from '@/storage/tracking/entries';
import { getAllListTrackUpload, getListDataTracking, type ItemOfVisit } from '@/storage/tracking/items';
import type { Ids } from '@/storage/visitRows/ids';
import { type ReportPlan, useVisitReport } from '../../kit/frame/useVisitReport';
import type { Facts } from './checks';

interface Plan extends Pick<ReportPlan<Facts>, 'closedBy' | 'checks'> {
  /** Whose items the report is made of. */
  trackings: Ids;
  send: (visit: ReportVisit, rows: readonly ItemOfVisit[]) => Promise<unknown>;
}

/** A report on the items of some trackings, with its way out. */
export function useTrackingReport({ trackings, closedBy, checks, send }: Plan) {
  const visit = useAppState((state) => state.workinfo);
  const { data: sent, reload } = useLoaded(() => getAllListTrackUpload(visit, trackings));
  const report = useVisitReport<Facts>({
    closedBy,
    isSent: sent && sent.length > 0,
    reopen: ({ visit }) => reopenTracking(visit, trackings).then(reload),
    read: async ({ visit: { reportId, shopId, workDate } }) => ({
      rows: await getListDataTracking(visit, trackings),
      photos: await getAllPhotos(reportId, shopId, workDate),
    }),
    checks,
    send: async ({ rows }, { visit }) => {
      await send(visit, rows);
      await reload();
    },
  });
  return {
    report,
    isLoading: !sent,
    /** Changes when the entries may have changed otherwise than by typing. */
    version: sent,
  };
}
