import { useState } from 'react';
import { Keyboard } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace, useFault } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { Page } from '@/components/view/Page';
import { runChecks } from '@/core/checks/checks';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import { Questions } from '@/inputs/Questions';
import { addMarketIssue } from '@/storage/issues/market/marketIssues';
import { noteEntry } from '@/storage/visits/reportState';
import { space } from '@/Themes/tokens';
import { checks, type Entry, issueOf, loadLists, questionsOf } from './issueForm';

/** Something that was seen in the market. The form stays open for more. */
export function MarketCreate({ navigation }: ScreenProps) {
  const visit = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const { data: lists } = useLoaded(loadLists);
  const [entry, setEntry] = useState<Entry>({});
  useUnsaved(Object.keys(entry).length > 0);
  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();
  const edit = (values: Entry) => {
    fault?.end();
    setEntry((now) => ({ ...now, ...values }));
  };
  const save = () =>
    run(async () => {
      Keyboard.dismiss();
      if (!(await runChecks(checks, entry, { showPlace }))) return;
      if (!(await addMarketIssue(issueOf(entry, visit.workId)))) return;
      void noteEntry({ ...visit, reportId });
      edit({ content: '' });
      ToastSuccess('Đã lưu');
    });
  return (
    <Page>
      <HeaderCustom
        title="Báo cáo thị trường"
        iconLeft="save"
        leftFunc={save}
        iconRight="close"
        rightFunc={() => navigation.goBack()}
      />
      {!lists && <LoadingView isLoading title="Đang tải dữ liệu..." />}
      {lists && (
        <FaultPlace value={fault}>
          <FormScroll contentContainerStyle={{ padding: space.l, paddingBottom: space.xxl }}>
            <Questions questions={questionsOf(entry, lists)} isOpen={!busy} onChange={edit} />
          </FormScroll>
        </FaultPlace>
      )}
    </Page>
  );
}
