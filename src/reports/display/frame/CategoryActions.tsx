import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';
import type { DisplayPhotos } from './useDisplayPhotos';

interface Props {
  photos: DisplayPhotos;
  /** The type of the photos, and how many there are. */
  type: string;
  count?: number;
  /** What the album is called. */
  album: string;
  /** No photo is taken any more. */
  isClosed: boolean;
  onNote?: () => void;
}

/** Above the products of a category: the way to its photos and to its note. */
export const CategoryActions = ({ photos, type, count = photos.of(type), album, isClosed, onNote }: Props) => (
  <View style={styles.buttons}>
    {!isClosed && <Button title="Chụp hình" onPress={() => photos.take(type)} style={styles.button} />}
    <Button kind="quiet" title={`${album} (${count})`} onPress={() => photos.show(type)} style={styles.button} />
    {onNote && <Button kind="quiet" title="Ghi chú" onPress={onNote} style={styles.button} />}
  </View>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s, padding: space.l },
  button: { flexGrow: 1 },
});
