import { useAppState } from '@/core/state/store';
import type { SqlValue } from '@/platform/sqlite';
import { getAllPhotos } from '@/storage/photos/photoReads';
import { getCounts } from '@/storage/tracking/counts';
import type { Item, ItemOfVisit, Visit } from '@/storage/tracking/items';
import { UploadTrackingDisplay } from '@/storage/tracking/sends';
import { useReportRows } from '../../../kit/frame/useReportRows';
import { type ReportPlan, useVisitReport } from '../../../kit/frame/useVisitReport';
import type { CountFacts } from './checks';

interface Plan extends Pick<ReportPlan<CountFacts>, 'closedBy' | 'checks'> {
  items: () => Promise<Item[]>;
  save: (visit: Visit, item: ItemOfVisit, count: SqlValue) => Promise<unknown>;
  /** Sent with each count, or alone if there are none. */
  note?: string;
}

/** A report on counts that start empty, with its rows. */
export function useCountReport({ items, save, note = '', closedBy, checks }: Plan) {
  const visit = useAppState((state) => state.workinfo);
  const read = async () => getCounts(visit, await items());
  const report = useVisitReport<CountFacts>({
    closedBy,
    read: async ({ visit: { reportId, shopId, workDate } }) => ({
      rows: (await read()).entries,
      photos: await getAllPhotos(reportId, shopId, workDate),
      note,
    }),
    checks,
    send: ({ rows }, { visit }) => UploadTrackingDisplay(visit, [...rows], note),
  });
  const rows = useReportRows({
    report,
    load: async () => (await read()).rows,
    id: 'id',
    save: (row, { display = null }) => save(visit, row, display),
  });
  return { report, ...rows };
}
