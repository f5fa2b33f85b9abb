import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Press } from '@/core/view/Press';
import { touch } from '@/Themes/tokens';

interface Props {
  to: 'left' | 'right';
  label: string;
  color?: string;
  onPress: () => void;
}

export const Arrow = ({ to, label, color, onPress }: Props) => (
  <Press aria-label={label} onPress={onPress} style={styles.arrow}>
    <Icon name={`chevron-${to}`} size={14} color={color} />
  </Press>
);

const styles = StyleSheet.create({
  arrow: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
});
