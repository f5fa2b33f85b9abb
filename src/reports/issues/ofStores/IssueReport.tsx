import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { Tabs } from '@/components/tabs/Tabs';
import { Badge } from '@/components/view/Badge';
import { EmptyState } from '@/components/view/EmptyState';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { readable } from '@/core/view/readable';
import type { IssueItem } from '@/storage/issues/ofStores/issues';
import { space } from '@/Themes/tokens';
import { IssueCard } from './IssueCard';
import { IssueList } from './IssueList';
import { IssuePage } from './IssuePage';
import { IssuePhotos } from './IssuePhotos';
import { countComment, isEditable, isEnded, known, photosIn } from './issue';
import { type IssueBoard, useIssues } from './useIssues';

/** The issues of a store, with a tab for each state. The report stays open after a send, and on other days. */
export function IssueReport({ navigation }: ScreenProps) {
  const issues = useIssues('store');
  const { statuses, status, choose, isLoading, add } = issues;
  const tabs = statuses.map(({ id, nameVN, count }) => ({ key: String(id), id, title: nameVN, count }));
  return (
    <IssuePage navigation={navigation} issues={issues} onAdd={add}>
      {!isLoading &&
        (tabs.length ? (
          <Tabs
            tabs={tabs}
            index={tabs.findIndex(({ id }) => id === status?.id)}
            onIndex={(index) => choose(tabs[index]?.id)}
            renderPage={({ id }) => (
              <IssueList of={issues} status={id} renderIssue={(issue) => <StoreIssue issue={issue} of={issues} />} />
            )}
          />
        ) : (
          <EmptyState text="Không có dữ liệu" />
        ))}
    </IssuePage>
  );
}

interface Props {
  issue: IssueItem;
  of: IssueBoard;
}

function StoreIssue({ issue, of: { showMore, showNotes, solve } }: Props) {
  const { accent, success, light } = useColors();
  const photos = photosIn(issue.imageIssues);
  const mayChange = isEditable(issue) && !isEnded(issue);
  return (
    <IssueCard issue={issue} hasTypes onMore={mayChange && (() => showMore(issue))}>
      <IssuePhotos photos={photos} size={photos.length === 1 ? styles.wide : styles.half} most={2} more=" + " />
      <View style={styles.actions}>
        <View>
          <ButtonAction iconName="chatbubble-ellipses" iconColor={accent} onPress={() => showNotes(issue)} />
          <View style={styles.count} pointerEvents="none">
            <Badge text={countComment(issue)} />
          </View>
        </View>
        {issue.issueStatus !== known.solved && (
          <ButtonAction iconName="checkmark" iconColor={readable(success, light)} onPress={() => solve(issue)} />
        )}
      </View>
    </IssueCard>
  );
}

const styles = StyleSheet.create({
  wide: { width: '100%', aspectRatio: 1.8 },
  half: { width: '49%', aspectRatio: 1 },
  actions: { flexDirection: 'row', justifyContent: 'space-between' },
  count: { position: 'absolute', top: -space.xs, right: -space.m },
});
