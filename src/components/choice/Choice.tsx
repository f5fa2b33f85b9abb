import { Pressable, StyleSheet } from 'react-native';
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
  const color = readable(item.isColor || colors.accent, colors.light);
  return (
    <Pressable
      role="button"
      aria-pressed={chosen}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.chip,
        { backgroundColor: colors.light, borderColor: colors.grayLight },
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
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    paddingHorizontal: space.s,
    borderRadius: radius.s,
    borderWidth: StyleSheet.hairlineWidth,
  },
  name: { fontSize: 14, fontWeight: '300', textAlign: 'center' },
});
