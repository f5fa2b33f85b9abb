/*
 * Lists the visits of a store as cards, or shows a text if there are none. `useHistory` loads the
 * visits and makes the pressed one current. The card gets a copy of the visit with a picture
 * filled in, while `choose` gets the visit as it was loaded.
 */
import { StyleSheet, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { Card } from '@/components/view/Card';
import { ConvertDateFromInt } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import type { WorkInfo } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { font, radius, space } from '@/Themes/tokens';
import { StorePicture } from '../list/StorePicture';
import type { StoreTab } from '../page/types';
import { useHistory } from './useHistory';

/** The visits of the store. A press makes a visit the current one. */
export function ReportHistory({ store, onSelectedTab }: StoreTab) {
  // `onSelectedTab` is called after the visit and its store have been set, so the next tab finds
  // them in place.
  const { visits, choose } = useHistory(store, onSelectedTab);
  // A visit without a picture shows that of the store: null and 'a.jpg' give 'a.jpg', and null is
  // left if both lack one.
  return (
    <GroupedList
      rows={visits}
      empty="Chưa có lịch sử ghé thăm"
      renderRow={(visit) => (
        <Visit visit={{ ...visit, imageUrl: visit.imageUrl ?? store.imageUrl ?? null }} onPress={() => choose(visit)} />
      )}
      footer={<View style={styles.end} />}
    />
  );
}

function Visit({ visit, onPress }: { visit: WorkInfo; onPress: () => void }) {
  const { greylight } = useColors();
  // `workDate` holds the digits of year, month and day, so 20250131 is shown as 31 January 2025
  // with its weekday.
  return (
    <Card onPress={onPress} style={styles.card}>
      <StorePicture imageUrl={visit.imageUrl} style={styles.picture} />
      <View style={styles.texts}>
        <AppText style={styles.name}>{phrase`${visit.shopCode} - ${visit.shopName}`}</AppText>
        <AppText numberOfLines={3} style={[styles.line, { color: greylight }]}>{`Đc: ${visit.address ?? ''}`}</AppText>
        <AppText style={styles.day}>{ConvertDateFromInt(visit.workDate, 'YYYYMMDD', 'dddd LL')}</AppText>
      </View>
    </Card>
  );
}

/**
 * The automatic margin of `day` pushes the date to the bottom of the text column.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: space.m, padding: space.m, marginHorizontal: space.l, marginTop: space.m },
  picture: { width: 110, height: 110, borderRadius: radius.s },
  texts: { flex: 1, gap: space.xs },
  name: { fontWeight: '700' },
  line: { fontSize: font.small },
  day: { marginTop: 'auto', fontSize: font.small, fontStyle: 'italic', textAlign: 'right' },
  end: { height: space.l },
});
