import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import type { Palette } from '@/Themes/palettes';
import { radius, space, touch } from '@/Themes/tokens';

interface Props {
  label: string | null;
  /** Fills the bar from edge to edge. By default it has a frame instead. */
  color?: keyof Palette;
  onPress: () => unknown;
}

/** The shown week. A press lets the user choose another. */
export function WeekBar({ label, color, onPress }: Props) {
  const colors = useColors();
  const { accent, light } = colors;
  const { fill, ink } = color ? filled(colors[color]) : { fill: light, ink: accent };
  return (
    <Press
      onPress={onPress}
      style={[styles.bar, { backgroundColor: fill }, !color && [styles.framed, { borderColor: accent }]]}
    >
      <Icon name={color ? 'calendar-week' : 'calendar-alt'} size={16} color={ink} />
      <AppText style={[styles.label, { color: ink }]}>{label || '-'}</AppText>
      <Icon name={color ? 'chevron-down' : 'filter'} size={14} color={ink} />
    </Press>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.xs,
  },
  framed: { marginHorizontal: space.l, marginVertical: space.m, borderWidth: 1, borderRadius: radius.s },
  label: { flex: 1, fontWeight: '600' },
});
