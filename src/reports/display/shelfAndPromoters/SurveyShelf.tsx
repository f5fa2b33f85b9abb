import { StyleSheet, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { online } from '@/core/checks/checks';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { UploadController } from '@/storage/send/UploadController';
import { getLstResShelfPG, getShelves, insertItemShelfPG, type Shelf } from '@/storage/tracking/shelf';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useReportRows } from '../../kit/frame/useReportRows';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { someRow } from '../../kit/rules/rows';
import { sureToSend } from '../../kit/rules/usual';
import { ColumnTitles, ShelfRow } from './ShelfRow';

const checks = [online('toast'), someRow(() => true, { text: 'Bạn chưa làm báo cáo.' }), sureToSend];

/** Which brands have a shelf and a promoter in the store. */
export function SurveyShelf({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  const visit = useAppState((state) => state.workinfo);
  const { data: answers, reload } = useLoaded(() => getLstResShelfPG(visit));
  const report = useVisitReport({
    isSent: answers?.some(({ upload }) => upload === 1),
    read: async () => ({ rows: await getLstResShelfPG(visit) }),
    checks,
    send: ({ rows }, { visit }) => UploadController.DataShelfPG(rows, visit, reload),
  });
  const { rows, edit } = useReportRows<Shelf>({
    report,
    load: () => getShelves(visit),
    id: 'id',
    save: (row, answer) => insertItemShelfPG(row, visit, answer),
  });
  return (
    <ReportPage navigation={navigation} report={report} title={route.params?.titlePage} isLoading={!rows || !answers}>
      <GroupedList
        rows={rows ?? []}
        extraData={report.isOpen}
        header={rows?.length ? <ColumnTitles /> : undefined}
        footer={<View style={styles.end} />}
        renderRow={(shelf) => (
          <ShelfRow shelf={shelf} isOpen={report.isOpen} onChange={(answer) => edit(shelf, answer)} />
        )}
      />
    </ReportPage>
  );
}

const styles = StyleSheet.create({ end: { height: 180 } });
