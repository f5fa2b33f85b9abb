import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { radius, space } from '@/Themes/tokens';

interface Props {
  count: number;
  isOpen: boolean;
  onShoot: () => Promise<unknown>;
  onAlbum: () => void;
}

/** The photos of a line: the way to new ones, while the form is open, and to those that there are. */
export function PhotoControlView({ count, isOpen, onShoot, onAlbum }: Props) {
  const [, run] = useBusy();
  return (
    <View style={styles.row}>
      {isOpen && <PhotoButton icon="camera" label="Chụp hình" onPress={() => void run(onShoot)} />}
      <PhotoButton icon="image" label={`Hình ảnh (${count})`} onPress={onAlbum} />
    </View>
  );
}

interface ButtonProps {
  icon: string;
  label: string;
  onPress: () => void;
}

function PhotoButton({ icon, label, onPress }: ButtonProps) {
  const { width } = useWindowDimensions();
  const { surface, yellow } = useColors();
  return (
    <Pressable
      role="button"
      aria-label={label}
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.s },
  button: { height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: radius.m },
});
