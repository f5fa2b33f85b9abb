import { useState } from 'react';
import { toggled } from '@/components/chips/ChipBar';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { FloatActionButton, TypeFAB } from '@/components/view/FloatActionButton';
import { Page } from '@/components/view/Page';
import { useEvent } from '@/core/events/hooks';
import { isOn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { ISSUEAPI } from '@/storage/issues/status/ISSUEAPI';
import { IssueCard } from './IssueCard';
import { IssueList, issueTexts } from './IssueList';
import type { StatusIssueItem } from './issue';
import { reupdateOf } from './reupdate';
import { updateIssue } from './sheet/ScreenCreate';
import { useIssues } from './useIssues';

/** The issues of all stores, for their manager, who updates them or asks the stores to. */
export function HomeReportStatusIssueManager({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const issues = useIssues(0);
  /** The ids of the issues that the manager selects for another update. Undefined while no selection is made. */
  const [marked, setMarked] = useState<readonly number[]>();
  const end = () => setMarked(undefined);
  useEvent('RELOAD_DATA_ISSUE', end);
  const refresh = () => {
    end();
    void issues.reload();
  };

  const [busy, run] = useBusy();
  const send = async () => {
    const chosen = (issues.data ?? []).filter(({ issueId }) => marked?.includes(issueId));
    if (!chosen.length) {
      return ToastError('Vui lòng chọn tối thiểu 1 vấn đề để yêu cầu cập nhật lại', 'Dữ liệu cập nhật', 'top');
    }
    const { isAccepted, isLost, text } = await ISSUEAPI.sendReupdateData(reupdateOf(chosen));
    if (isLost) void issues.reload();
    if (!isAccepted) return ToastError(text);
    ToastSuccess(text);
    // Issues that were selected during the request have not been asked for yet.
    setMarked((now) => (now === marked ? undefined : now));
    void issues.reload();
  };

  const markOf = ({ issueId, reupdate }: StatusIssueItem) => {
    const isAsked = isOn(reupdate);
    const isChosen = !!marked?.includes(issueId);
    const icon = isAsked ? 'close-circle' : 'checkmark-circle';
    return { icon: isChosen ? icon : 'ellipse-outline', color: isAsked ? 'red' : 'success', isChosen } as const;
  };
  return (
    <Page>
      <HeaderCustom title={title} leftFunc={() => navigation.goBack()} />
      <IssueList
        issues={issues}
        searchIn={[...issueTexts, 'shopName']}
        onRefresh={refresh}
        renderIssue={(issue) => {
          const mark = () => setMarked((ids = []) => toggled(ids, issue.issueId));
          const update = isOn(issue.isUpdate) ? () => updateIssue(issue) : undefined;
          return (
            <IssueCard
              issue={issue}
              hasStore
              mark={marked && markOf(issue)}
              onPress={marked ? mark : update}
              onLongPress={mark}
            />
          );
        }}
      />
      {marked && (
        <FloatActionButton
          typeAction={TypeFAB.pressItem}
          titleAction={`Gửi ${marked.length} yêu cầu`}
          isCloseAction
          disabled={busy}
          onAction={() => void run(send)}
          onClose={end}
        />
      )}
    </Page>
  );
}
