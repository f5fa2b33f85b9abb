import { StyleSheet, View } from 'react-native';
import { Doughnut } from '@/components/charts/Doughnut';
import { AppText } from '@/core/view/AppText';
import { FittedText } from '@/core/view/FittedText';
import { space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import { useInk } from '../cards/useInk';
import { percentText, type SellOutSummaryRow, slicesOf } from './rows';

interface Props {
  row?: SellOutSummaryRow;
  /** The diameter of the doughnut. */
  size: number;
  /**
   * The font sizes of the target and the percentage. What was sold has the default size, so that it fits on its line.
   */
  fontSizes: readonly [target: number, percent?: number];
  /** The names of the two figures if the server sends none. Without any name, a figure is left out. */
  names?: readonly [string, string];
  percent?: (row: SellOutSummaryRow) => string;
}

/** Sales against the target, in figures and as a doughnut. */
export function SalesFigures({ row, size, fontSizes: [large, inside = 16], names, percent = percentText }: Props) {
  const ink = useInk();
  const { targetValue, l1, v1, l2, v2 } = row ?? {};
  const achieved = (name: Cell, value: Cell) =>
    !!name && <FittedText style={ink('info')}>{`${name}: ${value || 0}`}</FittedText>;
  return (
    <View style={styles.row}>
      <View style={styles.figures}>
        <AppText>Target</AppText>
        <FittedText style={[ink('tomato'), { fontSize: large, fontWeight: '700' }]}>{targetValue || '0'}</FittedText>
        <AppText>Actual</AppText>
        {achieved(l1 || names?.[0], v1)}
        {achieved(l2 || names?.[1], v2)}
      </View>
      {row && (
        <Doughnut
          slices={slicesOf(row)}
          size={size}
          hole={0.7}
          centre={percent(row)}
          centreStyle={{ color: '#d1380a', fontSize: inside }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: space.s },
  figures: { flex: 1, gap: space.xs },
});
