import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { radius, space, touch } from '@/Themes/tokens';
import type { ChoiceItem } from './chosen';

interface Props {
  item: ChoiceItem;
  chosen: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** One of the chips of a choice. */
export function Choice({ item, chosen, disabled, onPress }: Props) {
  const colors = useColors();
  const { width } = useWindowDimensions();
  const color = readable(item.isColor || colors.accent, colors.light);
  return (
    <Pressable
      role="button"
      aria-pressed={chosen}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.chip,
        // A long name has to wrap. In a scrolling line, its end would otherwise be off the screen.
        { maxWidth: width - 2 * space.l, backgroundColor: colors.light, borderColor: colors.grayLight },
        chosen && { borderWidth: 1, borderColor: color },
        pressed && { backgroundColor: colors.surface },
      ]}
    >
      {chosen && <Icon name="check" size={12} color={color} />}
      <AppText style={[styles.name, chosen && { color, fontWeight: '700' }]}>{item.itemName}</AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexGrow: 1,
    minWidth: touch,
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    paddingHorizontal: space.s,
    borderRadius: radius.s,
    borderWidth: StyleSheet.hairlineWidth,
  },
  name: { flexShrink: 1, fontSize: 14, fontWeight: '300', textAlign: 'center' },
});
