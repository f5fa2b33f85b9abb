import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Card } from '@/components/view/Card';
import { dayjs } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { PhotoStrip } from '@/photos/grid/PhotoStrip';
import type { Palette } from '@/Themes/palettes';
import { font, space } from '@/Themes/tokens';
import { photosIn, type StatusIssueItem, shownPhotos } from './issue';

interface Props {
  issue: StatusIssueItem;
  /** Shows the name of the issue's store. */
  hasStore?: boolean;
  /** Replaces the icon of the issue's state. */
  mark?: { icon: string; color: keyof Palette; isChosen: boolean };
  onPress?: () => void;
  onLongPress?: () => void;
}

export function IssueCard({ issue, hasStore, mark, onPress, onLongPress }: Props) {
  const colors = useColors();
  const { groupIssueName, noteIssue, issueComments, iconStatus, colorStatus, createByName, createdDate } = issue;
  const color = colors[mark?.color ?? (colorStatus as keyof Palette)] ?? colors.dark;
  const photos = shownPhotos(photosIn(issue));
  const changed = dayjs(createdDate ?? null);
  return (
    <Card style={styles.card}>
      <Press
        aria-pressed={mark?.isChosen}
        disabled={!onPress && !onLongPress}
        onPress={onPress}
        onLongPress={onLongPress}
        style={styles.issue}
      >
        <Icon type="ionicon" name={mark?.icon ?? iconStatus ?? ''} size={21} color={readable(color, colors.light)} />
        <View style={styles.texts}>
          {hasStore && <AppText style={styles.bold}>{`Cửa hàng: ${issue.shopName ?? ''}`}</AppText>}
          <AppText style={{ color: colors.greylight, fontSize: font.small }}>{groupIssueName}</AppText>
          <AppText style={styles.bold}>{noteIssue}</AppText>
          {!!issueComments && <AppText style={styles.bold}>{`Ghi chú: ${issueComments}`}</AppText>}
        </View>
      </Press>
      {photos.length > 0 && (
        <View style={styles.photos}>
          <PhotoStrip key={issue.issueId} photos={photos} columns={5} />
        </View>
      )}
      <AppText style={[styles.changed, { color: colors.greylight }]}>
        {phrase`Cập nhật bởi: ${createByName} - ${changed.isValid() ? changed.fromNow() : ''}`}
      </AppText>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginTop: space.m },
  issue: { flexDirection: 'row', gap: space.m },
  texts: { flex: 1, gap: 2 },
  bold: { fontWeight: '700' },
  // The photo strip reaches to the edges of the card.
  photos: { marginHorizontal: -space.l },
  changed: { fontSize: font.tiny, fontStyle: 'italic', textAlign: 'right' },
});
