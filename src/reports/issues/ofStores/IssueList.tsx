import type { ReactElement } from 'react';
import { View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import type { IssueItem } from '@/storage/issues/ofStores/issues';
import { space } from '@/Themes/tokens';
import type { IssueBoard } from './useIssues';

interface Props {
  of: IssueBoard;
  /** The state of those that show. */
  status: number | undefined;
  /** Under the names of their stores. */
  byStore?: boolean;
  renderIssue: (issue: IssueItem) => ReactElement;
}

interface Row {
  shopId: number | null;
  issue: IssueItem;
}

const stores = [{ by: 'shopId', title: ({ issue }: Row) => issue.shopNameVN ?? '' }] as const;

/** The issues of a state; pulling them down loads them anew. */
export function IssueList({ of: { issues, reload }, status, byStore, renderIssue }: Props) {
  // Headings leave marks on their rows, and issues go back to the server as they came.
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
