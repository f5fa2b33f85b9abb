import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { radius, shadow, space } from '@/Themes/tokens';
import type { Series } from './plot';
import { written } from './texts';

interface NoteProps {
  color: string;
  title: string | undefined;
  series: readonly Series[];
  index: number;
}

/** Shows all values of one position in the chart. */
export function Note({ color, title, series, index }: NoteProps) {
  const { white } = useColors();
  const text = { color: readable(white, color), fontSize: 14 };
  return (
    <View style={[styles.note, { backgroundColor: color }]} pointerEvents="none" role="status">
      <AppText style={[text, { fontWeight: '700' }]}>{title}</AppText>
      {series.map((one) => (
        <AppText key={one.label} style={text}>{`${one.label}: ${written(one.values[index] ?? 0, one)}`}</AppText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    position: 'absolute',
    top: 0,
    left: space.xxl,
    padding: space.s,
    borderRadius: radius.s,
    boxShadow: shadow.raised,
  },
});
