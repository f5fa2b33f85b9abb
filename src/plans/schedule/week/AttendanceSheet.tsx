import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { dayjs } from '@/core/format/dates';
import { groupedBy } from '@/core/format/lists';
import { phrase } from '@/core/format/text';
import { AppText } from '@/core/view/AppText';
import { PhotoTile } from '@/photos/grid/PhotoTile';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import type { ScheduleDayPhoto } from '@/storage/plans/WorkingPlanAPI';
import { font, space } from '@/Themes/tokens';

const captionOf = ({ AttendantType, AttendentTime, TotalTime }: ScheduleDayPhoto) =>
  [
    phrase`${AttendantType} (${dayjs(AttendentTime ?? null).format('HH:mm')})`,
    AttendantType?.includes('CHECKOUT') && TotalTime,
  ]
    .filter(Boolean)
    .join('\n');

function AttendanceSheet({ payload: photos }: SheetProps<ScheduleDayPhoto[]>) {
  const { height } = useWindowDimensions();
  // Some servers send the type as a number.
  const shown = photos.map((photo) => ({
    ...photo,
    AttendantType: String(photo.AttendantType ?? ''),
    photoPath: photo.Photo,
  }));
  return (
    <ScrollView style={{ maxHeight: height / 2 }} contentContainerStyle={styles.stores}>
      {[...groupedBy(shown, 'ShopName')].map(([name, own]) => (
        <View key={name} style={styles.store}>
          <AppText role="heading" style={styles.name}>{phrase`${name} - ${own[0]?.ShiftType}`}</AppText>
          <View style={styles.photos}>
            {own.map((photo) => (
              <View key={shown.indexOf(photo)} style={styles.photo}>
                <AppText style={styles.caption}>{captionOf(photo)}</AppText>
                <PhotoTile
                  photoPath={photo.photoPath}
                  label={photo.AttendantType}
                  onPress={() => void viewPhotos(shown, shown.indexOf(photo))}
                  style={styles.picture}
                />
              </View>
            ))}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

/** Opens the attendance photos of a day. */
export const showAttendance = registerSheet('sheetPhotos', AttendanceSheet);

const styles = StyleSheet.create({
  stores: { gap: space.l, paddingHorizontal: space.l, paddingBottom: space.l },
  store: { gap: space.s },
  name: { fontWeight: '700' },
  photos: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: space.m },
  photo: { width: '48.5%', justifyContent: 'flex-end', gap: space.xs },
  caption: { fontSize: font.small },
  picture: { width: '100%', aspectRatio: 1.5 },
});
