import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import { type Cell, FigureTable } from '../../parts/FigureTable';
import type { RowsProps } from '../cards/card';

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

/** What came in and went out, period by period. */
export function SSubSummary({ rows }: RowsProps<SSubSummaryRow>) {
  const [first] = rows;
  return (
    <View style={styles.card}>
      <AppText style={styles.title}>{first?.chartName || 'Thống kê'}</AppText>
      <ScrollView nestedScrollEnabled>
        <FigureTable
          columns={[
            { title: first?.label, field: 'rTime' },
            { title: first?.label1, field: 'dk', color: 'yellow' },
            { title: first?.label2, field: 'si', color: 'info' },
            { title: first?.label3, field: 'so', color: 'red' },
            { title: first?.label4, field: 'ck', color: 'success' },
          ]}
          rows={rows}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, padding: space.m, gap: space.xs },
  title: { fontWeight: '700', textAlign: 'center' },
});
