import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { formatNumber } from '@/core/format/numbers';
import { AppText } from '@/core/view/AppText';
import { radius, space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import type { RowsProps } from '../cards/card';
import { SummaryCard } from '../cards/SummaryCard';

interface TargetSummaryRow {
  /** Title of the list, on the first row. */
  chartName?: Cell;
  unit?: Cell;
  target?: Cell;
}

interface Props extends RowsProps<TargetSummaryRow> {
  colors?: readonly string[];
  written?: (target: Cell) => Cell;
}

const usual = ['#90caf9', '#e57373', '#81c784', '#fff176'];

/** Targets, one below the other. */
export const TargetSummary = ({ rows, colors = usual, written = (target) => formatNumber(target, ',') }: Props) => (
  <SummaryCard title={rows[0]?.chartName}>
    <View style={styles.rows}>
      {rows.map(({ unit, target }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: units may repeat
        <View key={index} style={[styles.row, { backgroundColor: colors[index % colors.length] }]}>
          <Icon name="dot-circle" size={14} color={ink.color} />
          <AppText style={[styles.unit, ink]}>{unit}</AppText>
          <AppText style={[styles.target, ink]}>{written(target)}</AppText>
        </View>
      ))}
    </View>
  </SummaryCard>
);

/** All the colours are light ones. */
const ink = { color: '#000' };

const styles = StyleSheet.create({
  rows: { gap: space.s },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderRadius: radius.round,
  },
  unit: { flex: 1, fontWeight: '600' },
  target: { fontWeight: '700', fontStyle: 'italic' },
});
