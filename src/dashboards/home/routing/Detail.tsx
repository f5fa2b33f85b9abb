/*
 * Lists the stores visited in a day, each as a card with its name, address, photo and times. The
 * list gives each visit to `Visit`, which resolves the photo's address before drawing. Visits are
 * keyed by position, so two visits to the same store don't clash.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { Card } from '@/components/view/Card';
import { phrase } from '@/core/format/text';
import { AppText } from '@/core/view/AppText';
import { URLDEFAULT } from '@/editions/config';
import { PhotoImage } from '@/photos/grid/PhotoImage';
import { font, radius, space } from '@/Themes/tokens';
import type { RoutingVisit } from './days';

/** The visits of a day. */
export const Detail = ({ visitList }: { visitList: readonly RoutingVisit[] }) => (
  <FlatList
    data={visitList}
    keyExtractor={(_, index) => String(index)}
    renderItem={({ item }) => <Visit visit={item} />}
    showsVerticalScrollIndicator={false}
  />
);

/** The address of the photo. Without "https", it is a path on the server. */
const addressOf = ({ Photo }: RoutingVisit) => Photo && (String(Photo).includes('https') ? Photo : URLDEFAULT + Photo);

/**
 * The store's address line is left out when empty, but the photo's place is kept in any case:
 * `addressOf` then passes on the empty value. A photo "a/b.jpg" gets `URLDEFAULT` put in front,
 * while one that contains "https" goes through as it is.
 */
const Visit = ({ visit }: { visit: RoutingVisit }) => (
  <Card style={styles.card}>
    <AppText style={styles.name}>{phrase`Cửa hàng ${visit.ShopCode} ${visit.ShopName}`}</AppText>
    {!!visit.Address && <AppText style={styles.small}>{visit.Address}</AppText>}
    <View style={styles.row}>
      <PhotoImage photoPath={addressOf(visit)} style={styles.photo} />
      <View style={styles.facts}>
        <AppText style={styles.small}>{phrase`Thời gian đến cửa hàng ${visit.AttendantTime}`}</AppText>
        <AppText style={styles.small}>{visit.TotalTime}</AppText>
        <AppText style={styles.small}>{visit.ReportList}</AppText>
      </View>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: space.m, marginTop: space.m },
  name: { fontWeight: '700' },
  small: { fontSize: font.small },
  row: { flexDirection: 'row', gap: space.m },
  photo: { width: '30%', height: 120, borderRadius: radius.s },
  facts: { flex: 1, gap: space.xs },
});
