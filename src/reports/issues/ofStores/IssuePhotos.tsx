import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '@/core/view/AppText';
import { DeleteButton } from '@/photos/album/DeleteButton';
import { PhotoTile } from '@/photos/grid/PhotoTile';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import type { IssuePhoto } from '@/storage/issues/ofStores/issues';
import { font, space } from '@/Themes/tokens';

interface Props {
  photos: readonly IssuePhoto[];
  /** The size of each photo. */
  size: StyleProp<ViewStyle>;
  /** In one line that scrolls sideways. */
  isLine?: boolean;
  /** The greatest number of photos to show. If there are more, the last one says how many are hidden. */
  most?: number;
  /** Shown before the number of hidden photos. */
  more?: string;
  onRemove?: (photo: IssuePhoto) => void;
}

/** The photos of an issue, a note or an answer; a press shows one in the whole window. */
export function IssuePhotos({ photos, size, isLine, most = photos.length, more = '', onRemove }: Props) {
  if (!photos.length) return null;
  const hidden = photos.length > most ? photos.length - most + 1 : 0;
  const tiles = photos.slice(0, most).map((photo, index) => (
    <PhotoTile
      key={photo.photoPath}
      photoPath={photo.photoPath}
      onPress={() => void viewPhotos(photos, index)}
      style={size}
    >
      {hidden > 0 && index === most - 1 && (
        <View style={[StyleSheet.absoluteFill, styles.dark]}>
          <AppText style={styles.more}>{`${more}${hidden}`}</AppText>
        </View>
      )}
      {onRemove && <DeleteButton onPress={() => onRemove(photo)} />}
    </PhotoTile>
  ));
  if (!isLine) return <View style={[styles.photos, styles.grid]}>{tiles}</View>;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.photos}
    >
      {tiles}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  photos: { flexDirection: 'row', gap: space.xs },
  // In lines that wrap, a phone gives no height to a stretched view with an aspect ratio.
  grid: { flexWrap: 'wrap', alignItems: 'flex-start' },
  dark: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.6)' },
  more: { color: '#fff', fontSize: font.large, fontWeight: '700' },
});
