import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { EmptyState } from '@/components/view/EmptyState';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { PhotoImage } from '@/photos/grid/PhotoImage';
import { font, radius, space } from '@/Themes/tokens';
import type { AttendancePair } from './pairs';

/** The marks of a visit, each check-in beside its check-out, with the time between them. */
function AttendanceSheet({ payload: pairs }: SheetProps<AttendancePair[]>) {
  const { height } = useWindowDimensions();
  return (
    <ScrollView style={{ height: height / 1.4 }} contentContainerStyle={styles.pairs}>
      {!pairs.length && <EmptyState text="Chưa có hình chấm công" />}
      {pairs.map((pair) => (
        <Pair key={pair.photoId} pair={pair} />
      ))}
    </ScrollView>
  );
}

function Pair({ pair: { totalTime, dataAtt } }: { pair: AttendancePair }) {
  const { accent, greylight } = useColors();
  return (
    <View style={styles.pair}>
      <View>
        <AppText style={styles.centred}>Tổng</AppText>
        <AppText style={[styles.total, { color: accent }]}>{totalTime || '--:--:--'}</AppText>
      </View>
      <View style={styles.photos}>
        {dataAtt.map(({ id, photoPath, photoFullTime, titleImage }) => (
          <View key={id} style={styles.photo}>
            <PhotoImage photoPath={photoPath} style={styles.picture} />
            <AppText style={[styles.centred, { color: greylight, fontSize: font.small }]}>{photoFullTime}</AppText>
            <AppText style={[styles.centred, { color: accent }]}>{titleImage}</AppText>
          </View>
        ))}
      </View>
    </View>
  );
}

export const showAttendance = registerSheet('SheetHomeAttendant', AttendanceSheet);

const styles = StyleSheet.create({
  pairs: { gap: space.xl, padding: space.l },
  pair: { gap: space.s },
  centred: { textAlign: 'center' },
  total: { fontSize: font.large, fontWeight: '700', textAlign: 'center' },
  photos: { flexDirection: 'row', gap: space.l },
  photo: { flex: 1, gap: 2 },
  picture: { aspectRatio: 1, borderRadius: radius.l },
});
