import { type DimensionValue, StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { scaleSize } from '@/Themes/sizes';
import { space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import { percentOf } from './percent';

interface Props {
  actual: Cell;
  target: Cell;
  width?: DimensionValue;
}

/** How much of a target is reached, as a bar. */
export function PercentView({ actual, target, width = '92%' }: Props) {
  const colors = useColors();
  const { text, filled, color } = percentOf(actual, target);
  return (
    <View style={[styles.track, { width, backgroundColor: colors.grayLight }]}>
      <View style={[styles.fill, { width: `${filled}%`, backgroundColor: colors[color] }]} />
      <AppText style={[styles.text, { backgroundColor: colors.light }]}>{text}</AppText>
    </View>
  );
}

const end = { borderTopRightRadius: 14, borderBottomRightRadius: 14 };
const styles = StyleSheet.create({
  track: { height: 28, justifyContent: 'center', overflow: 'hidden', ...end },
  fill: { ...StyleSheet.absoluteFill, right: undefined, ...end },
  text: {
    alignSelf: 'flex-start',
    marginLeft: space.s,
    paddingHorizontal: space.s,
    borderRadius: 9,
    fontSize: scaleSize(12),
    fontWeight: '600',
    overflow: 'hidden',
  },
});
