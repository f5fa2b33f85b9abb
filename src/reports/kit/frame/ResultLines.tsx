import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { space, touch } from '@/Themes/tokens';

/** What a report has of something. */
export interface ResultLine {
  title: string | null | undefined;
  value: string | number;
  /** That is not enough. */
  isShort: boolean;
}

/** What a report has, line by line; what is not enough is crossed out. */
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
