import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';

interface Props {
  count: number;
  isOpen: boolean;
  onShoot: () => unknown;
  onAlbum: () => void;
}

/** The photos of a line: the way to new ones, while the form is open, and to those that there are. */
export const PhotoControlView = ({ count, isOpen, onShoot, onAlbum }: Props) => (
  <View style={styles.row}>
    {isOpen && <Button title="Chụp hình" icon="camera" kind="quiet" onPress={onShoot} style={styles.button} />}
    <Button title={`Hình ảnh (${count})`} icon="image" kind="quiet" onPress={onAlbum} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: space.s }, button: { flex: 1 } });
