import { getAllPhotos } from '@/storage/photos/photoReads';
import type { ReportVisit } from '@/storage/send/sendReport';
import { getListDataTracking, type ItemOfVisit } from '@/storage/tracking/items';
import type { Ids } from '@/storage/visitRows/ids';
import { type ReportPlan, useVisitReport } from '../../kit/frame/useVisitReport';
import type { Facts } from './checks';

interface Plan extends Pick<ReportPlan<Facts>, 'closedBy' | 'checks'> {
  /** The ids of the trackings whose items the report contains. */
  trackings: Ids;
  send: (visit: ReportVisit, rows: readonly ItemOfVisit[]) => Promise<unknown>;
}

/** A report on the items of some trackings. */
export function useTrackingReport({ trackings, closedBy, checks, send }: Plan) {
  return useVisitReport<Facts>({
    closedBy,
    read: async ({ visit }) => ({
      rows: await getListDataTracking(visit, trackings),
      photos: await getAllPhotos(visit.reportId, visit.shopId, visit.workDate),
    }),
    checks,
    send: ({ rows }, { visit }) => send(visit, rows),
  });
}
