import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useColors } from '@/core/state/store';

interface Props {
  selected?: boolean | null;
  /** Changes to the ring, and to its dot. */
  style?: StyleProp<ViewStyle>;
  styleSelect?: StyleProp<ViewStyle>;
}

/** Only the circle; the caller puts it into a touch area of its own. */
export function RadioButton({ selected, style, styleSelect }: Props) {
  const { dark } = useColors();
  return (
    <View style={[styles.ring, { borderColor: dark }, style]}>
      {!!selected && <View style={[styles.dot, { backgroundColor: dark }, styleSelect]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: 24, height: 24, borderRadius: 12, borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
