import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import type { SqlValue } from '@/platform/sqlite';
import { getAllPhotos } from '@/storage/photos/photoReads';
import { getCounts } from '@/storage/tracking/counts';
import { reopenTracking } from '@/storage/tracking/entries';
import type { Item, ItemOfVisit, Visit } from '@/storage/tracking/items';
import { UploadTrackingDisplay } from '@/storage/tracking/sends';
import { useReportRows } from '../../../kit/frame/useReportRows';
import { type ReportPlan, useVisitReport } from '../../../kit/frame/useVisitReport';
import type { CountFacts } from './checks';

interface Plan extends Pick<ReportPlan<CountFacts>, 'closedBy' | 'checks'> {
  items: () => Promise<Item[]>;
  save: (visit: Visit, item: ItemOfVisit, count: SqlValue) => Promise<unknown>;
  /** Goes with each count, or in place of all. */
  note?: string;
}

/** A report on counts that start empty, with its rows and its way out. */
export function useCountReport({ items, save, note = '', closedBy, checks }: Plan) {
  const visit = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const read = async () => getCounts(visit, await items());
  const { data, reload } = useLoaded(read);
  const report = useVisitReport<CountFacts>({
    closedBy,
    isSent: data?.isSent,
    reopen: ({ visit }) => reopenTracking(visit, data?.trackings).then(reload),
    read: async ({ visit: { reportId, shopId, workDate } }) => ({
      rows: (await read()).entries,
      photos: await getAllPhotos(reportId, shopId, workDate),
      note,
    }),
    checks,
    send: async ({ rows }, { visit }) => {
      await UploadTrackingDisplay(visit, [...rows], note);
      await reload();
    },
  });
  const rows = useReportRows({
    report: { ...visit, reportId },
    load: async () => (await read()).rows,
    version: data,
    id: 'id',
    save: (row, { display = null }) => save(visit, row, display),
  });
  return { report, isLoading: !data, ...rows };
}
