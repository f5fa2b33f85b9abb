import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { groupsOf, photoSettings } from '@/photos/report/groups';
import { countPhotos } from '@/photos/report/minimums';
import type { KindOfDay } from '@/storage/materials/installation';
import { POSMContext } from '@/storage/materials/POSMContext';
import { getAllPhotos } from '@/storage/photos/photoReads';
import type { ReportVisit } from '@/storage/send/sendReport';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useResultSheet } from '../../kit/frame/ResultSheet';
import { useReportRows } from '../../kit/frame/useReportRows';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { EntriesAndPhotos } from '../../kit/photoGroups/EntriesAndPhotos';
import { KindTabs } from './KindTabs';
import { checks, linesOf, type Results } from './results';

/** The advertising material that is installed in a store, with photos and a note. */
export function InputPOP({ navigation }: ScreenProps) {
  const visit = useAppState((state) => state.workinfo);
  const { ImageByList } = photoSettings(useAppState((state) => state.kpiinfo));
  const { data: isSent, reload } = useLoaded(() => POSMContext.isInstallationSent(visit));
  const read = async ({ reportId, shopId, workDate }: ReportVisit) => ({
    totals: await POSMContext.taskDone(visit),
    photos: countPhotos(await getAllPhotos(reportId, shopId, workDate), { groups: groupsOf(ImageByList) }),
  });
  const report = useVisitReport<Results>({
    isSent,
    reopen: ({ visit }) => POSMContext.reopenInstallation(visit).then(reload),
    read: ({ visit }) => read(visit),
    checks,
    send: (_, { visit }) => POSMContext.UploadReport(visit, reload),
  });
  const isClosed = report.isClosed;
  const { rows, edit, share } = useReportRows<KindOfDay>({
    report,
    load: () => POSMContext.GetList(visit),
    id: 'itemId',
    save: (kind, values) => POSMContext.SaveItem({ ...kind, ...values }),
  });
  const button = useResultSheet(report, async () => ({
    title: report.isSent ? 'Báo cáo đã gửi lên hệ thống' : 'Thông tin lắp đặt',
    lines: linesOf(await read(report.visit)),
    note: {
      title: 'Ghi chú thêm thông tin',
      placeholder: 'Nhập ghi chú...',
      text: rows?.find(({ posmNote }) => posmNote)?.posmNote ?? '',
      onChange: (posmNote) =>
        share(
          () => true,
          { posmNote },
          () => POSMContext.UpdateNote(visit, posmNote),
        ),
    },
  }));
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title={report.menu.name}
      button={button}
      isLoading={isSent === undefined || !rows}
    >
      <EntriesAndPhotos navigation={navigation} isClosed={isClosed}>
        <KindTabs rows={rows ?? []} isOpen={report.isOpen} onCount={(kind, posmValue) => edit(kind, { posmValue })} />
      </EntriesAndPhotos>
    </ReportPage>
  );
}
