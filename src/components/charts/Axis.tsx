import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import type { Series } from './plot';
import { useLetterSize, written } from './texts';

interface AxisProps {
  ticks: readonly number[];
  y: (value: number) => number;
  height: number;
  series: Series | undefined;
}

/** Figures beside the plot, at the heights of their values. */
export function Axis({ ticks, y, height, series }: AxisProps) {
  const { greylight } = useColors();
  const letterSize = useLetterSize();
  return (
    <View style={{ height }}>
      {ticks.map((tick) => (
        <AppText key={tick} style={[styles.tick, { color: greylight, top: y(tick) - letterSize * 0.7 }]}>
          {written(tick, series)}
        </AppText>
      ))}
      {/* Gives the column the width of its longest figure. */}
      <AppText style={[styles.figure, { opacity: 0 }]}>{written(ticks.at(-1) ?? 0, series)}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  tick: { position: 'absolute', right: space.xs, fontSize: 10 },
  figure: { fontSize: 10, paddingHorizontal: space.xs },
});
