import type { ComponentProps, ReactElement } from 'react';
import { LoadingView } from '@/components/loading/LoadingView';
import { NoRows } from '@/components/view/NoRows';
import { GroupedRows } from '../../kit/groupedRows/GroupedRows';
import type { StatusIssueItem } from './issue';
import type { useIssues } from './useIssues';

const keys = {
  keyGroup: 'groupIssueId',
  keyGroupName: 'groupIssueName',
  keyTab: 'issueStatus',
  keyTabName: 'issueStatusName',
  keySubTabName: '',
};
/** The columns in which a search looks. */
export const issueTexts = ['groupIssueName', 'issueStatusName', 'noteIssue', 'issueComments', 'employeeName'];

interface Props extends Pick<ComponentProps<typeof GroupedRows>, 'choice' | 'searchIn'> {
  issues: ReturnType<typeof useIssues>;
  onRefresh: () => void;
  renderIssue: (issue: StatusIssueItem) => ReactElement;
}

/** The issues in a tab for each state, with a search and a choice of groups. */
export function IssueList({ issues, choice, searchIn, onRefresh, renderIssue }: Props) {
  const { data, isLoading, hasFailed, change } = issues;
  if (!data && isLoading) return <LoadingView isLoading title="Đang tải dữ liệu..." />;
  if (!data?.length) return <NoRows text="Chưa có vấn đề" isKnown={!hasFailed} onRetry={issues.reload} />;
  return (
    <GroupedRows
      rows={data}
      keys={keys}
      id="issueId"
      placeholder="Tìm kiếm"
      searchIn={searchIn}
      choice={choice}
      allWithoutChoice
      searchesTabs
      searchOrChoice
      onChoose={change}
      refreshing={isLoading}
      onRefresh={onRefresh}
      renderRow={renderIssue}
    />
  );
}
