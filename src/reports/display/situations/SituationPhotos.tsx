import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { PhotoTile } from '@/photos/grid/PhotoTile';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import { radius, space } from '@/Themes/tokens';
import type { Situations } from './useSituations';

const kinds = [
  { code: 'DISPLAY_REPORT_', name: 'Biên bản', size: { width: '62%', aspectRatio: 3 / 4 }, turn: '0deg' },
  { code: 'DISPLAY_PRODUCT_', name: 'Sản phẩm', size: { width: '100%', aspectRatio: 4 / 3 }, turn: '90deg' },
] as const;

interface Props extends Pick<Situations, 'photoOf' | 'shoot'> {
  guiId: string | null | undefined;
  isOpen: boolean;
}

/** The photos of the record sheet and of the product, side by side. */
export function SituationPhotos({ guiId, isOpen, photoOf, shoot }: Props) {
  const { surface, greylight } = useColors();
  const [, run] = useBusy();
  const places = kinds.map((kind) => {
    const photoType = kind.code + guiId;
    return { ...kind, photoType, photo: photoOf(photoType) };
  });
  const hasSome = places.some(({ photo }) => photo);
  return (
    <View style={styles.row}>
      {places.map(({ name, size, turn, photoType, photo }) => (
        <View key={name} style={styles.column}>
          {hasSome && (
            <View style={styles.place}>
              {photo ? (
                <PhotoTile
                  photoPath={photo.photoPath}
                  label={`Hình ${name}`}
                  onPress={() => void viewPhotos([photo])}
                  style={size}
                />
              ) : (
                <View style={[styles.none, size, { backgroundColor: surface }]}>
                  <View style={{ transform: [{ rotate: turn }] }}>
                    <Icon name="mobile-alt" size={40} color={greylight} />
                  </View>
                </View>
              )}
            </View>
          )}
          {isOpen && (
            <Button kind="quiet" icon="camera" title={name} onPress={() => run(() => shoot(photoType, guiId))} />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.m },
  column: { flex: 1, gap: space.s },
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  none: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.s },
});
