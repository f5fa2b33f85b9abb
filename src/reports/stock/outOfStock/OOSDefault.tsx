/*
 * Connects the out-of-stock rows to the report frame. `useRawReport` holds the rows and sends
 * them, `useVisitReport` runs the checks on what `read` gathers, and `ScreenProductOOS` changes
 * the rows through `edit` and `put`. Until there are rows the page shows as loading, and after an
 * error it offers to load again.
 */
import { recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { getDataPhotoByReport } from '@/storage/rawReports/rawReports';
import { useRawReport } from '@/storage/rawReports/useRawReport';
import { atTop } from '@/storage/send/sendReport';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { agreesToSend, hasAnswers } from '../../kit/groupedRows/checks';
import { type GroupKeys, keysOf } from '../../kit/groupedRows/grouping';
import { type Facts, hasPhotos, isAnswered, type OOSReportRow } from './rows';
import { ScreenProductOOS } from './ScreenProductOOS';
import { ScreenWareType } from './ScreenWareType';

const checks = [hasAnswers(isAnswered), hasPhotos, agreesToSend];

/** Which products of a store are out of stock. The report can be sent any number of times. */
export function OOSDefault({ navigation }: ScreenProps) {
  // The keys tell which fields group the rows. They come from the report's settings in the app
  // state.
  const keys = keysOf(recordIn<GroupKeys>(useAppState((state) => state.kpiinfo.reportItem)));
  const { rows, error, isSent, edit, put, load, send } = useRawReport<OOSReportRow>({ again: true, told: atTop });
  const report = useVisitReport<Facts>({
    isSent,
    closedBy: [],
    // Photos are not part of the rows, so they are read from storage for `hasPhotos` whenever the
    // facts are needed.
    read: async ({ visit }) => ({
      rows: rows ?? [],
      photos: await getDataPhotoByReport(visit.reportId, visit.shopId, visit.workDate),
      keys,
    }),
    checks,
    send: () => send(),
  });
  return (
    <ReportPage navigation={navigation} report={report} isLoading={!rows} onRetry={error ? load : undefined}>
      <ScreenWareType />
      <ScreenProductOOS rows={rows ?? []} keys={keys} edit={edit} put={put} />
    </ReportPage>
  );
}
