import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { PhotoTile } from '@/photos/grid/PhotoTile';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import type { PgPlanRow } from '@/storage/plans/shiftPlans';
import { radius, space, touch } from '@/Themes/tokens';

/** When the employee came and went, with the photos; not shown without a time. */
export function AttendanceTiles({ row: { photoIn, timeIn, photoOut, timeOut } }: { row: PgPlanRow }) {
  if (!timeIn && !timeOut) return null;
  return (
    <View style={styles.tiles}>
      <Tile photoPath={photoIn} time={timeIn} />
      <Tile photoPath={photoOut} time={timeOut} />
    </View>
  );
}

interface TileProps {
  photoPath?: string | null;
  time?: string | null;
}

function Tile({ photoPath, time }: TileProps) {
  const { surface, greylight } = useColors();
  return (
    <View style={styles.tile}>
      {photoPath ? (
        <PhotoTile
          photoPath={photoPath}
          label={time}
          onPress={() => void viewPhotos([{ id: 0, photoPath }])}
          style={styles.picture}
        />
      ) : (
        <View style={[styles.picture, styles.none, { backgroundColor: surface }]}>
          <Icon name="image" size={20} color={greylight} />
        </View>
      )}
      <AppText>{time || '--:--'}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: space.s },
  tile: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.s },
  picture: { width: 64, height: touch },
  none: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.s },
});
