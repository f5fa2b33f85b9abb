import { useState } from 'react';
import { GroupedList } from '@/components/list/GroupedList';
import { Tabs } from '@/components/tabs/Tabs';
import { online, runChecks } from '@/core/checks/checks';
import { someIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { useDraftReport } from '@/storage/drafts/useDraftReport';
import { GetCometitorTracking, getCategory } from '@/storage/queries/brands';
import { commonUpload } from '@/storage/send/sendReport';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { sureToSend } from '../../kit/rules/usual';
import { AddedModel, ModelEntry } from './ModelRows';
import { countedOf, isLine, isSame, type ModelRow, mayAdd, summaryOf, withModel } from './models';
import { showSummary } from './SummarySheet';

const checks = [online('toast'), sureToSend];
const way = {
  ...commonUpload,
  told: {
    accepted: (text: string) => ToastSuccess('Đã gửi', text, 'top'),
    refused: (text: string) => ToastError('Lỗi gửi', text, 'top'),
  },
};

/** The models that other brands show in a store, by category. */
export function TrackingCompetitorReport({ navigation }: ScreenProps) {
  const reportId = useAppState((state) => state.kpiinfo.id);
  const visit = useAppState((state) => state.workinfo);
  const [index, setIndex] = useState(0);
  const { data: categories } = useLoaded(getCategory);
  const {
    content: rows,
    edit,
    send,
  } = useDraftReport<ModelRow[]>({
    visit: { ...visit, reportId },
    name: `D${visit.workDate}S${visit.shopId}R${reportId}`,
    read: someIn,
    first: GetCometitorTracking,
    dataOf: countedOf,
    // A list without entry lines counts as sent.
    sent: countedOf,
  });
  const report = useVisitReport({
    isSent: rows && !rows.some(isLine),
    closedBy: [],
    reopen: async () => {
      const lines = await GetCometitorTracking();
      edit((all) => [...lines, ...all]);
    },
    read: () => undefined,
    checks,
    send: () => send(way),
  });

  const enter = (line: ModelRow, values: Partial<ModelRow>) =>
    edit((all) => all.map((row) => (isSame(row, line) ? { ...row, ...values } : row)));
  const add = async (line: ModelRow) => {
    if (await runChecks([mayAdd], { line, rows: rows ?? [] })) edit((all) => withModel(all, line));
  };
  const remove = async (model: ModelRow) => {
    const isSure = await confirm('Thông báo', 'Bạn có chắc muốn xoá mục này đi không', 'Ok', 'Huỷ');
    if (isSure) edit((all) => all.filter((row) => !isSame(row, model)));
  };
  const openSummary = () =>
    showSummary({
      ...summaryOf(rows ?? [], categories ?? []),
      onSend: report.isSent ? undefined : () => report.submit(),
    });
  const tabs = (categories ?? []).map(({ id, name }) => ({ key: String(id), title: name ?? '', id }));
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title={report.menu.menuNameVN || 'Báo cáo đối thủ'}
      button={{ iconRight: report.isSent ? 'chart-line' : 'cloud-upload-alt', rightFunc: openSummary }}
      isLoading={!rows || !categories}
    >
      <Tabs
        tabs={tabs}
        index={index}
        onIndex={setIndex}
        renderPage={({ id }) => (
          <GroupedList
            rows={(rows ?? []).filter(({ categoryId }) => categoryId === id).sort((one, other) => one.id - other.id)}
            extraData={report.isOpen}
            renderRow={(row) =>
              isLine(row) ? (
                <ModelEntry
                  key={row.id}
                  line={row}
                  isOpen={report.isOpen}
                  onChange={(values) => enter(row, values)}
                  onAdd={() => add(row)}
                />
              ) : (
                <AddedModel row={row} onRemove={report.isOpen ? () => remove(row) : undefined} />
              )
            }
          />
        )}
      />
    </ReportPage>
  );
}
