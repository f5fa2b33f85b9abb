import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { touch } from '@/Themes/tokens';

interface Props {
  to: 'left' | 'right';
  label: string;
  color?: string;
  onPress: () => void;
}

export const Arrow = ({ to, label, color, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.arrow, pressed && { opacity: 0.4 }]}
  >
    <Icon name={`chevron-${to}`} size={14} color={color} />
  </Pressable>
);

const styles = StyleSheet.create({
  arrow: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
});
