import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { font, radius, space, touch } from '@/Themes/tokens';

interface Props {
  text: string | null;
  /** Shown smaller below the text. */
  note?: string | null;
  chosen: boolean;
  /** Colour when chosen. Default: the edition's colour. */
  color?: string;
  /** For screen readers: "radio" if only one of several can be chosen, "button" if others can be chosen, too. */
  role?: 'radio' | 'button';
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * A chip that can be chosen. The chosen one also gets a tick, because in a dark palette its colour is close to the
 * others'.
 */
export function Pill({ text, note, chosen, color, role = 'radio', onPress, onLayout, style }: Props) {
  const { primary, surface, dark } = useColors();
  const { fill, ink } = chosen ? filled(color ?? primary) : { fill: surface, ink: dark };
  return (
    <Press
      role={role}
      aria-checked={role === 'radio' ? chosen : undefined}
      aria-pressed={role === 'button' ? chosen : undefined}
      onLayout={onLayout}
      onPress={onPress}
      style={[styles.area, style]}
    >
      <View style={[styles.pill, chosen && styles.ticked, { backgroundColor: fill }]}>
        {chosen && <Icon name="check" size={tick} color={ink} />}
        <View style={styles.texts}>
          <AppText style={[styles.text, { color: ink }]}>{text}</AppText>
          {!!note && <AppText style={[styles.note, { color: ink }]}>{note}</AppText>}
        </View>
      </View>
    </Press>
  );
}

const tick = 12;
const styles = StyleSheet.create({
  area: { minHeight: touch, justifyContent: 'center', paddingVertical: space.xs },
  pill: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    paddingHorizontal: space.l,
    paddingVertical: space.xs,
    borderRadius: radius.round,
  },
  // Less padding makes up for the width of the tick, so that nothing moves.
  ticked: { paddingHorizontal: space.l - (tick + space.xs) / 2 },
  texts: { flexShrink: 1 },
  text: { fontSize: font.small, fontWeight: '600', textAlign: 'center' },
  note: { fontSize: font.tiny, textAlign: 'center' },
});
