import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { Badge } from '@/components/view/Badge';
import { Card } from '@/components/view/Card';
import { AppText } from '@/core/view/AppText';
import type { IssueItem } from '@/storage/issues/ofStores/issues';
import { space, touch } from '@/Themes/tokens';
import { dateOf, typesOf } from './issue';

interface Props {
  issue: IssueItem;
  hasTypes?: boolean;
  /** Opens the menu of the issue. Without it, the card has no menu button. */
  onMore?: false | (() => void);
  /** The photos of the issue, and what is shown below them. */
  children: ReactNode;
}

/** An issue in a list. */
export function IssueCard({ issue, hasTypes, onMore, children }: Props) {
  const { noteIssue, noteSolution } = issue;
  const types = hasTypes ? typesOf(issue) : [];
  return (
    <Card style={styles.card}>
      <View style={styles.top}>
        <View style={styles.types}>
          <AppText style={styles.date}>{dateOf(issue) + (types.length ? ' - ' : '')}</AppText>
          {types.map((type) => (
            <Badge key={type} text={type} />
          ))}
        </View>
        {onMore && <ButtonAction iconName="ellipsis-horizontal" onPress={onMore} />}
      </View>
      <AppText>{`Vấn dề : ${noteIssue ?? ''}`}</AppText>
      {!!noteSolution && <AppText>{`Giải pháp : ${noteSolution}`}</AppText>}
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginVertical: space.s },
  top: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.s },
  types: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.xs },
  date: { fontWeight: '700' },
});
