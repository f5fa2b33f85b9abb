import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { PhotoTile } from '@/photos/grid/PhotoTile';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import { radius, space, touch } from '@/Themes/tokens';
import { Label } from './Label';
import type { Asked } from './question';

interface Props {
  question: Asked<'photos'>;
  isOpen: boolean;
}

const buttons = {
  camera: { icon: 'camera', name: 'Chụp hình' },
  library: { icon: 'images', name: 'Chọn từ thư viện' },
};

/** The way to new photos, while the form is open, and those that there are: here, or in their album. */
export function PhotosInput({ question, isOpen }: Props) {
  const { label, isRequired, value: photos, sources, add, showAlbum, remove } = question;
  const [, run] = useBusy();
  return (
    <>
      <Label text={label} isRequired={isRequired} />
      <View style={styles.row}>
        {isOpen &&
          sources.map((source) => (
            <PhotoButton key={source} {...buttons[source]} onPress={() => void run(() => add(source))} />
          ))}
        {showAlbum && <PhotoButton icon="image" name={`Hình ảnh (${photos.length})`} onPress={showAlbum} />}
      </View>
      {!showAlbum && (
        <View style={styles.photos}>
          {photos.map((photo, place) => (
            <View key={photo.id ?? photo.photoPath}>
              <PhotoTile
                photoPath={photo.photoPath}
                onPress={() => void viewPhotos(photos, place)}
                style={styles.photo}
              />
              {isOpen && remove && <Cross onPress={() => remove(photo)} />}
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
  onPress: () => void;
}

function PhotoButton({ icon, name, onPress }: ButtonProps) {
  const { width } = useWindowDimensions();
  const { surface, yellow } = useColors();
  return (
    <Pressable
      role="button"
      aria-label={name}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { width: width / 5, backgroundColor: surface },
        pressed && { opacity: 0.6 },
      ]}
    >
      <Icon name={icon} size={22} color={yellow} />
    </Pressable>
  );
}

function Cross({ onPress }: { onPress: () => void }) {
  const { danger, white } = useColors();
  return (
    <Pressable role="button" aria-label="Xoá hình" onPress={onPress} style={styles.corner}>
      <View style={[styles.cross, { backgroundColor: danger }]}>
        <Icon name="times" size={13} color={white} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.s },
  button: { height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: radius.m },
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
