import { RecordPage } from '@/components/record/RecordPage';
import { useRecordForm } from '@/components/record/useRecordForm';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { Questions } from '@/inputs/Questions';
import { draftOfDay } from '@/storage/drafts/useDraftReport';
import { addMarketIssue } from '@/storage/issues/market/marketIssues';
import { notingEntry } from '@/storage/visits/reportState';
import { checks, type Entry, issueOf, loadLists, questionsOf } from './issueForm';

/** The form for an issue seen in the market. It stays open for the next one. */
export function MarketCreate({ navigation }: ScreenProps) {
  const visit = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const report = { ...visit, reportId };
  const { data: lists } = useLoaded(loadLists);
  const { form } = useRecordForm<Entry>({
    name: draftOfDay(visit, 'MARKET'),
    first: () => ({}),
    checks,
    keep: async (entry, ending) => {
      if (!(await addMarketIssue(issueOf(entry, visit.workId), [...ending, ...notingEntry(report)]))) return false;
      ToastSuccess('Đã lưu');
      return true;
    },
    next: (kept) => ({ ...kept, content: '' }),
    onLeave: navigation.goBack,
  });
  if (!form) return;
  const { entry, edit, busy, save, leave } = form;
  const header = { iconLeft: 'save', leftFunc: () => void save(), iconRight: 'close', rightFunc: () => void leave() };
  return (
    <RecordPage form={form} title="Báo cáo thị trường" header={header}>
      {lists && <Questions questions={questionsOf(entry, lists)} isOpen={!busy} onChange={edit} />}
    </RecordPage>
  );
}
