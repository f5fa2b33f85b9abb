import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { space, touch } from '@/Themes/tokens';

/** One result of a report, such as the number of photos in a group. */
export interface ResultLine {
  title: string | null | undefined;
  value: string | number;
  /** The result is a fault, such as too few photos. */
  isShort: boolean;
}

/** The results of a report, one per line. Those with `isShort` are crossed out. */
export function ResultLines({ lines }: { lines: readonly ResultLine[] }) {
  const { success, danger, light, surface } = useColors();
  return lines.map(({ title, value, isShort }) => {
    const color = readable(isShort ? danger : success, light);
    return (
      <View key={`${title} ${value}`} style={[styles.line, { borderColor: surface }]}>
        <AppText style={[{ flex: 1, color }, isShort && styles.short]}>{title}</AppText>
        <AppText style={{ color }}>{value}</AppText>
      </View>
    );
  });
}

const styles = StyleSheet.create({
  line: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.m, borderBottomWidth: 1 },
  short: { textDecorationLine: 'line-through' },
});
