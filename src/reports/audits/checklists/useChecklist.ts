import type { Checks } from '@/core/checks/checks';
import type { PhotoInfo } from '@/core/state/types';
import { getDataPhotoByReport } from '@/storage/rawReports/rawReports';
import { type RawReportOptions, useRawReport } from '@/storage/rawReports/useRawReport';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { asksToSend } from '../../kit/rules/usual';

interface Plan<Row, Facts> extends RawReportOptions<Row> {
  /** What the checks need besides the photos. */
  factsOf: (rows: Row[]) => Facts;
  checks: Checks<NoInfer<Facts> & { photos: PhotoInfo[] }>;
}

const isSure = asksToSend('Thông báo', 'Có', 'Không');

/** A report whose whole list is saved at each edit. It is open until it is sent, even on another day. */
export function useChecklist<Row extends object, Facts>({ factsOf, checks, ...options }: Plan<Row, Facts>) {
  const { rows = [], isSent, error, edit, load, reload, send } = useRawReport<Row>(options);
  const report = useVisitReport({
    isSent,
    closedBy: [],
    read: async ({ visit: { reportId, shopId, workDate } }) => ({
      ...factsOf(rows),
      photos: await getDataPhotoByReport(reportId, shopId, workDate),
    }),
    checks: [...checks, isSure],
    send: () => send(),
  });
  return { rows, edit, load, reload, report, error, isLoading: isSent === undefined };
}
