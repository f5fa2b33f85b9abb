import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import type { Cell, RowsProps } from '../cards/card';
import { useInk } from '../cards/useInk';

interface SSubSummaryRow {
  /** The texts that stand once are on the first row. */
  chartName?: Cell;
  label?: Cell;
  label1?: Cell;
  label2?: Cell;
  label3?: Cell;
  label4?: Cell;
  rTime?: Cell;
  /** In stock before, bought, sold, and in stock after. */
  dk?: Cell;
  si?: Cell;
  so?: Cell;
  ck?: Cell;
}

const columns = [
  ['label1', 'dk', 'yellow'],
  ['label2', 'si', 'info'],
  ['label3', 'so', 'red'],
  ['label4', 'ck', 'success'],
] as const;

/** What came in and went out, period by period. */
export function SSubSummary({ rows }: RowsProps<SSubSummaryRow>) {
  const ink = useInk();
  const [first] = rows;
  return (
    <View style={styles.card}>
      <AppText style={styles.title}>{first?.chartName || 'Thống kê'}</AppText>
      <View style={styles.row}>
        <AppText style={[styles.period, styles.head, ink('greylight')]}>{first?.label}</AppText>
        {columns.map(([label]) => (
          <AppText key={label} style={[styles.cell, styles.head, ink('greylight')]}>
            {first?.[label]}
          </AppText>
        ))}
      </View>
      <ScrollView nestedScrollEnabled>
        {rows.map((row, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: periods may repeat
          <View key={place} style={styles.row}>
            <AppText style={styles.period}>{row.rTime}</AppText>
            {columns.map(([, field, color]) => (
              <AppText key={field} style={[styles.cell, styles.figure, ink(color)]}>
                {row[field]}
              </AppText>
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, padding: space.m, gap: space.xs },
  title: { fontWeight: '700', textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: space.xs },
  head: { fontSize: 12, fontStyle: 'italic' },
  period: { flex: 1.3 },
  cell: { flex: 1, textAlign: 'center' },
  figure: { fontWeight: '700' },
});
