import { useAppState } from '@/core/state/store';
import { getUploadDisplayCompetitorResult } from '@/storage/otherBrands/counts';
import { useReportRows } from '../../kit/frame/useReportRows';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { type Counted, type CountForm, type Facts, named } from './forms';

/** The counts of the other brands in a visit, and the report that sends them. */
export function useBrandCounts({ level, load, save, closedBy, checks, send }: CountForm) {
  const visit = useAppState((state) => state.workinfo);
  const report = useVisitReport<Facts>({
    closedBy,
    read: async () => ({ rows: (await getUploadDisplayCompetitorResult(visit, level)).map(named) }),
    checks,
    send: ({ rows }, { visit }) => send([...rows], visit),
  });
  const { rows, form } = useReportRows<Counted>({
    report,
    load: async () => (await load(visit)).map(named),
    id: 'key',
    save: (row, entry) => save({ ...row, ...entry }, visit),
  });
  return { report, isLoading: !rows, rows: rows ?? [], form };
}
