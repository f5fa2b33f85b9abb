import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { removeOne } from '@/core/view/doubleTap';
import { Press } from '@/core/view/Press';
import { useBusy } from '@/core/view/useBusy';
import { PhotoTile } from '@/photos/grid/PhotoTile';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import { radius, space, touch } from '@/Themes/tokens';
import type { Asked } from './question';

interface Props {
  question: Omit<Asked<'photos'>, 'kind' | 'key'>;
  isOpen: boolean;
}

const buttons = {
  camera: { icon: 'camera', name: 'Chụp hình' },
  library: { icon: 'images', name: 'Chọn từ thư viện' },
};

/** Buttons for new photos while the form is open, and the photos themselves or a button that opens their album. */
export function PhotosInput({ question, isOpen }: Props) {
  const { value: photos, sources, add, showAlbum, remove } = question;
  const [, run] = useBusy();
  return (
    <>
      <View style={styles.row}>
        {isOpen &&
          sources.map((source) => (
            <PhotoButton key={source} {...buttons[source]} onPress={() => run(() => add(source))} />
          ))}
        {showAlbum && (
          <PhotoButton icon="image" name={`Hình ảnh (${photos.length})`} count={photos.length} onPress={showAlbum} />
        )}
      </View>
      {!showAlbum && (
        <View style={styles.photos}>
          {photos.map((photo, index) => (
            <View key={photo.id ?? photo.photoPath}>
              <PhotoTile
                photoPath={photo.photoPath}
                onPress={() => void viewPhotos(photos, index)}
                style={styles.photo}
              />
              {isOpen && remove && <Cross onPress={() => removeOne(() => remove(photo))} />}
            </View>
          ))}
        </View>
      )}
    </>
  );
}

interface ButtonProps {
  icon: string;
  name: string;
  count?: number;
  onPress: () => unknown;
}

function PhotoButton({ icon, name, count, onPress }: ButtonProps) {
  const { width } = useWindowDimensions();
  const { surface, yellow } = useColors();
  return (
    <Press aria-label={name} onPress={onPress} style={[styles.button, { width: width / 5, backgroundColor: surface }]}>
      <Icon name={icon} size={22} color={yellow} />
      {count !== undefined && <AppText style={styles.count}>{count}</AppText>}
    </Press>
  );
}

function Cross({ onPress }: { onPress: () => void }) {
  const { danger, white } = useColors();
  return (
    <Press aria-label="Xoá hình" onPress={onPress} style={styles.corner}>
      <View style={[styles.cross, { backgroundColor: danger }]}>
        <Icon name="times" size={13} color={white} />
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.s },
  button: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    borderRadius: radius.m,
  },
  count: { fontWeight: '700' },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  photo: { width: 100, height: 100 },
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: touch,
    height: touch,
    alignItems: 'flex-end',
    padding: space.xs,
  },
  cross: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
