import { StyleSheet } from 'react-native';
import { Button } from '@/components/view/Button';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { IssueItem } from '@/storage/issues/ofStores/issues';
import { IssueCard } from './IssueCard';
import { IssueList } from './IssueList';
import { IssuePage } from './IssuePage';
import { IssuePhotos } from './IssuePhotos';
import { countComment, isEditable, photosIn } from './issue';
import { StatusChips } from './StatusChips';
import { type IssueBoard, useIssues } from './useIssues';

/** The issues of all the user's stores, by state. */
export function IssueReportHome({ navigation }: ScreenProps) {
  const issues = useIssues('all');
  const { statuses, status, choose } = issues;
  return (
    <IssuePage navigation={navigation} issues={issues}>
      {issues.issues.length > 0 && status && <StatusChips statuses={statuses} status={status} onChoose={choose} />}
      <IssueList
        of={issues}
        status={status?.id}
        byStore
        renderIssue={(issue) => <IssueOfStores issue={issue} of={issues} />}
      />
    </IssuePage>
  );
}

interface Props {
  issue: IssueItem;
  of: IssueBoard;
}

function IssueOfStores({ issue, of: { showMore, showNotes } }: Props) {
  const count = countComment(issue);
  const open = () => showNotes(issue);
  return (
    <IssueCard issue={issue} onMore={isEditable(issue) && (() => showMore(issue))}>
      <IssuePhotos photos={photosIn(issue.imageIssues)} size={styles.third} most={6} />
      {count > 0 && <Button kind="plain" title={`${count} Phản hồi`} onPress={open} style={styles.answers} />}
      <Button kind="quiet" title="Thông tin theo dõi" onPress={open} />
    </IssueCard>
  );
}

const styles = StyleSheet.create({
  third: { width: '32%', aspectRatio: 1 },
  answers: { alignSelf: 'flex-end' },
});
