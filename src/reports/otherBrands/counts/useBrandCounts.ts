import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { getStatusCompetitorResult, getUploadDisplayCompetitorResult } from '@/storage/otherBrands/counts';
import { reopenCompetitor } from '@/storage/otherBrands/rows';
import { useReportRows } from '../../kit/frame/useReportRows';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { type Counted, type CountForm, type Facts, named } from './forms';

/** What a visit counts of the other brands, with its way out. */
export function useBrandCounts({ load, save, closedBy, checks, send }: CountForm) {
  const visit = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const { data: stored, reload } = useLoaded(() => getStatusCompetitorResult(visit));
  const report = useVisitReport<Facts>({
    closedBy,
    // The first row speaks for all: they go together.
    isSent: stored && stored[0]?.upload === 1,
    reopen: ({ visit }) => reopenCompetitor(visit).then(reload),
    read: async () => ({ rows: (await getUploadDisplayCompetitorResult(visit)).map(named) }),
    checks,
    send: async ({ rows }, { visit }) => {
      await send([...rows], visit);
      await reload();
    },
  });
  const { rows, form } = useReportRows<Counted>({
    report: { ...visit, reportId },
    load: async () => (await load(visit)).map(named),
    version: stored,
    id: 'key',
    save: (row, entry) => save({ ...row, ...entry }, visit),
  });
  return { report, isLoading: !stored || !rows, rows: rows ?? [], form };
}
