import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { FittedText } from '@/core/view/FittedText';
import { Press } from '@/core/view/Press';
import { filled, readable } from '@/core/view/readable';
import { ColorRand } from '@/Themes/colors';
import { font, radius, space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import type { RowsProps } from '../cards/card';
import type { SellOutSummaryRow } from './rows';

/** The first row has the totals, each other one a category. */
export interface CategoryRow extends SellOutSummaryRow {
  title?: Cell;
  category?: Cell;
  quantity?: Cell;
  unit?: Cell;
  quantityTarget?: Cell;
  unitTarget?: Cell;
  amount?: Cell;
}

/** Whether the server has sent the sales by category, not as a whole. */
export const isByCate = ([first]: readonly SellOutSummaryRow[]) => Number(first?.isByCate) === 1;

/** Sales by category, under their totals. */
export function SellOutSummaryByCate({ rows: [total = {}, ...categories], navigation }: RowsProps<CategoryRow>) {
  const { primary, surface } = useColors();
  const { pageName } = total;
  return (
    <View style={styles.card}>
      <Press disabled={!pageName} onPress={() => pageName && navigation.navigate(pageName)} style={styles.head}>
        <View style={[styles.totals, { backgroundColor: filled(primary).fill }]}>
          {Number(total.quantityTarget) > 0 && <Total value={total.quantityTarget} unit={total.unitTarget} />}
          <Total value={total.quantity} unit={total.unit} />
        </View>
        <AppText style={styles.title}>{total.title}</AppText>
      </Press>
      <View style={[styles.strips, { backgroundColor: surface }]}>
        {categories.map((row, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: categories may repeat
          <Strip key={index} row={row} index={index + 1} />
        ))}
      </View>
    </View>
  );
}

function Total({ value, unit }: { value: Cell; unit: Cell }) {
  const { ink } = filled(useColors().primary);
  return (
    <View style={styles.total}>
      <FittedText style={[styles.large, { color: ink }]}>{value}</FittedText>
      <AppText style={[styles.small, { color: ink }]}>{unit}</AppText>
    </View>
  );
}

/** A strip with the sales of a category. Each is a little shorter than the one above it. */
export function Strip({ row: { category, quantity, amount }, index }: { row: CategoryRow; index: number }) {
  const { light } = useColors();
  const inked = { color: readable(ColorRand(index), light) };
  return (
    <View style={[styles.strip, { backgroundColor: light, marginRight: Math.min(10 * index, 80) }]}>
      <AppText style={[styles.category, inked]}>{category}</AppText>
      <AppText style={[styles.figure, inked]}>{quantity || 0}</AppText>
      {!!amount && amount !== '0' && (
        <View style={styles.amount}>
          <AppText maxFontSizeMultiplier={1} style={[styles.small, inked]}>
            Số tiền
          </AppText>
          <AppText maxFontSizeMultiplier={1} style={[styles.figure, inked]}>
            {amount}
          </AppText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m, paddingRight: space.m },
  totals: {
    minWidth: '45%',
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    padding: space.s,
    borderBottomRightRadius: radius.l,
  },
  total: { flex: 1, alignItems: 'center', paddingHorizontal: space.xs },
  large: { fontSize: 32, fontWeight: '600', textAlign: 'center' },
  small: { fontSize: font.tiny, fontWeight: '600' },
  title: { flex: 1, fontWeight: '700', textAlign: 'right' },
  strips: { flexGrow: 1, paddingVertical: space.s, gap: space.xs },
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: space.s,
    paddingVertical: space.xs,
    paddingHorizontal: space.m,
    borderTopRightRadius: 20,
    borderBottomRightRadius: 20,
  },
  // A long amount moves to the next line as a whole instead of breaking. With `flexShrink`, a phone would keep it on the
  // line and break the name instead.
  category: { flexGrow: 1, fontSize: font.small },
  amount: { flexDirection: 'row', alignItems: 'baseline', gap: space.s },
  figure: { fontSize: font.title, fontWeight: '600' },
});
