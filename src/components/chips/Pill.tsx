import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { font, radius, space, touch } from '@/Themes/tokens';

interface Props {
  text: string | null;
  /** Stands smaller under the text. */
  note?: string | null;
  chosen: boolean;
  /** Of the chosen one, in place of the edition's. */
  color?: string;
  /** A "radio" is one of several, a "button" can be chosen beside others. */
  role?: 'radio' | 'button';
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
}

/** Something to choose. The chosen one has a tick besides its colour, which is close to the others' in a dark palette. */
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
  // The tick takes its room from the edges, so that nothing moves.
  ticked: { paddingHorizontal: space.l - (tick + space.xs) / 2 },
  texts: { flexShrink: 1 },
  text: { fontSize: font.small, fontWeight: '600', textAlign: 'center' },
  note: { fontSize: font.tiny, textAlign: 'center' },
});
