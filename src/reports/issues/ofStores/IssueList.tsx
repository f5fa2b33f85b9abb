import type { ReactElement } from 'react';
import { View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import type { IssueItem } from '@/storage/issues/ofStores/issues';
import { space } from '@/Themes/tokens';
import type { IssueBoard } from './useIssues';

interface Props {
  of: IssueBoard;
  /** The state of the issues to show. */
  status: number | undefined;
  /** Groups the issues by store. */
  byStore?: boolean;
  renderIssue: (issue: IssueItem) => ReactElement;
}

interface Row {
  shopId: number | null;
  issue: IssueItem;
}

const stores = [{ by: 'shopId', title: ({ issue }: Row) => issue.shopNameVN ?? '' }] as const;

/** The issues of one state. Pulling the list down loads them again. */
export function IssueList({ of: { issues, reload }, status, byStore, renderIssue }: Props) {
  // The list marks the rows where groups begin, but issues must be sent back to the server unchanged.
  const rows: Row[] = issues
    .filter(({ issueStatus }) => issueStatus === status)
    .map((issue) => ({ shopId: issue.shopId, issue }));
  return (
    <GroupedList
      rows={rows}
      levels={byStore ? stores : undefined}
      empty="Không có vấn đề"
      onRefresh={() => void reload()}
      renderRow={({ issue }) => renderIssue(issue)}
      footer={<View style={{ height: space.xxl }} />}
    />
  );
}
