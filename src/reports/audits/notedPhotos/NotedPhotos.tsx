import { FlatList, StyleSheet, View } from 'react-native';
import { GmailStyleSwipeableRow } from '@/components/swipe/GmailStyleSwipeableRow';
import { EmptyState } from '@/components/view/EmptyState';
import { useColors } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { PhotoImage } from '@/photos/grid/PhotoImage';
import { font, radius, space } from '@/Themes/tokens';

interface Props {
  photos: PhotoInfo[];
  isLocked: (photo: PhotoInfo) => boolean;
  onDelete: (photo: PhotoInfo) => unknown;
  onOpen: (photo: PhotoInfo) => void;
  /** Shown beside the text of a photo. */
  hintOf?: (photo: PhotoInfo) => string | false;
}

/** A list of photos with their texts. A swipe deletes a photo. */
export function NotedPhotos({ photos, isLocked, onDelete, onOpen, hintOf }: Props) {
  return (
    <FlatList
      data={photos}
      keyExtractor={({ id }) => String(id)}
      initialNumToRender={4}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
      ListEmptyComponent={<EmptyState icon="camera" text="Chưa có hình ảnh" />}
      renderItem={({ item }) => (
        <GmailStyleSwipeableRow enableRight={isLocked(item)} deleteItem={() => void onDelete(item)}>
          <Row photo={item} hint={hintOf?.(item)} onPress={() => onOpen(item)} />
        </GmailStyleSwipeableRow>
      )}
    />
  );
}

function Row({ photo, hint, onPress }: { photo: PhotoInfo; hint?: string | false; onPress: () => void }) {
  const { light, info, success, danger, white } = useColors();
  const { photoDesc, photoPath, fileUpload } = photo;
  const isSent = fileUpload === 1;
  return (
    <Press aria-label={photoDesc || 'Hình ảnh'} onPress={onPress} style={[styles.row, { backgroundColor: light }]}>
      <View style={styles.texts}>
        <AppText style={styles.text}>{photoDesc === 'null' ? '' : photoDesc}</AppText>
        {!!hint && <AppText style={[styles.hint, { color: readable(info, light) }]}>{hint}</AppText>}
      </View>
      <PhotoImage photoPath={photoPath} style={styles.picture} />
      <View
        role="img"
        aria-label={isSent ? 'Đã gửi hình' : 'Chưa gửi hình'}
        style={[styles.dot, { backgroundColor: isSent ? success : danger, borderColor: white }]}
      />
    </Press>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, padding: space.l, gap: space.m },
  row: { borderRadius: radius.m, padding: space.m, gap: space.s },
  texts: { flexDirection: 'row', alignItems: 'baseline', gap: space.m },
  text: { flex: 1, fontWeight: '700' },
  hint: { fontSize: font.small },
  picture: { height: 200, borderRadius: radius.s },
  dot: {
    position: 'absolute',
    right: space.m + space.s,
    bottom: 200 + space.m - space.s - 16,
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 2,
  },
});
