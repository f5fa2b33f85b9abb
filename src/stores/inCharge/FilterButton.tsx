/*
 * Draws a filter icon that can be pressed, with a badge for the number of active filters.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Badge } from '@/components/view/Badge';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { space, touch } from '@/Themes/tokens';

interface Props {
  /** The number of active filters. Some may have been set before the screen was opened. */
  count: number;
  onPress: () => void;
}

export function FilterButton({ count, onPress }: Props) {
  const { accent } = useColors();
  // Compares with 0 because `count &&` would yield the number 0 itself, which React Native can't
  // render outside a text.
  return (
    <Press aria-label="Lọc" onPress={onPress} style={styles.button}>
      <Icon name="filter" size={20} color={accent} />
      {count > 0 && (
        <View style={styles.count}>
          <Badge text={count} />
        </View>
      )}
    </Press>
  );
}

/**
 * The badge lies over the corner of the button, so the icon doesn't move when it comes or goes.
 */
const styles = StyleSheet.create({
  button: { width: touch + space.l, height: touch, alignItems: 'center', justifyContent: 'center' },
  count: { position: 'absolute', top: -space.xs, right: space.s },
});
