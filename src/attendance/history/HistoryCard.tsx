import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/view/Card';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { PhotoImage } from '@/photos/grid/PhotoImage';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import { font, radius, space } from '@/Themes/tokens';
import { type Mode, modes, type NumberedRow } from './groups';
import type { HistoryPhoto } from './history';

interface Props {
  row: NumberedRow;
  mode: Mode;
}

/** A shift of an employee at a store. */
export function HistoryCard({ row, mode }: Props) {
  const { number, shopCode, address, shiftName, totalTime, overTime, photos } = row;
  const overview = isOn(row.isShowOverView) && [{ photoPath: row.overViewPath }];
  const lines = [
    `Mã cửa hàng: ${shopCode ?? ''} `,
    `Địa chỉ: ${address ?? ''} `,
    `Ca làm việc: ${shiftName ?? ''} `,
    `Total Time: ${totalTime ?? ''} `,
    String(overTime) !== '0' && `Tổng thời gian làm thêm giờ: ${overTime ?? ''} `,
  ];
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <View style={styles.texts}>
          <AppText style={styles.name}>{`${number}. ${row[modes[mode].rowLabel] ?? ''}`}</AppText>
          {lines.map(
            (line) =>
              line && (
                <AppText key={line} style={styles.line}>
                  {line}
                </AppText>
              ),
          )}
        </View>
        {overview && (
          <Press aria-label="Hình tổng quan" onPress={() => viewPhotos(overview)}>
            <PhotoImage photoPath={row.overViewPath} style={styles.overview} />
          </Press>
        )}
      </View>
      <PhotoAttendant photos={photos} />
    </Card>
  );
}

const PhotoAttendant = ({ photos }: { photos: HistoryPhoto[] }) => (
  <View style={styles.photos}>
    {photos.map((photo, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the marks of a day keep their order
      <Press key={index} onPress={() => viewPhotos(photos, index)} style={styles.photo}>
        <PhotoImage photoPath={photo.photoPath} style={styles.picture} />
        <Facts photo={photo} />
      </Press>
    ))}
  </View>
);

function Facts({ photo: { AttendantType, Distance, AttendentTime } }: { photo: HistoryPhoto }) {
  const { greylight } = useColors();
  return (
    <View style={styles.facts}>
      <AppText style={styles.type}>{AttendantType}</AppText>
      <AppText style={[styles.line, { color: greylight }]}>{Distance}</AppText>
      <AppText style={[styles.line, { color: greylight }]}>{AttendentTime}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginVertical: space.s },
  head: { flexDirection: 'row', gap: space.m },
  texts: { flex: 1, gap: 2 },
  name: { fontWeight: '700' },
  line: { fontSize: font.small },
  overview: { width: 100, height: 100, borderRadius: radius.s },
  photos: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: space.m },
  photo: { width: '48.5%' },
  picture: { width: '100%', aspectRatio: 1, borderRadius: radius.s },
  facts: { paddingTop: space.xs },
  type: { fontSize: font.small, fontWeight: '600' },
});
