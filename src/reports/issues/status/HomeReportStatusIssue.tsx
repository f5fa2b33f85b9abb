import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useVisitedStore } from '@/storage/rawReports/useRawReport';
import { IssueCard } from './IssueCard';
import { IssueList, issueTexts } from './IssueList';
import { createIssue, updateIssue } from './sheet/ScreenCreate';
import { useIssues } from './useIssues';

/** The issues of a store, for its employee. */
export function HomeReportStatusIssue({ navigation }: ScreenProps) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const issues = useIssues(useVisitedStore().shopId);
  return (
    <Page>
      <HeaderCustom
        title={title}
        leftFunc={() => navigation.goBack()}
        iconRight="notes-medical"
        rightFunc={createIssue}
      />
      <IssueList
        issues={issues}
        choice={{ isMultiple: true }}
        searchIn={issueTexts}
        onRefresh={issues.reload}
        renderIssue={(issue) => (
          <IssueCard issue={issue} onPress={issue.isUpdate === 0 ? undefined : () => updateIssue(issue)} />
        )}
      />
    </Page>
  );
}
