/*
 * Draws a card with a title, a band of three totals and, below it, a block for each category. The
 * totals come straight from the fields of `data`, while the categories are read from its `Detail`
 * text with `listIn`. Nothing is loaded here: the caller hands over the row, and without one the
 * title and the captions are still drawn.
 */
import { StyleSheet, View } from 'react-native';
import { listIn } from '@/core/format/read';
import { Capitalize } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { FittedText } from '@/core/view/FittedText';
import { font, radius, space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';

/**
 * The totals and the categories have these three figures in common; a category adds its name when
 * `Detail` is read.
 */
interface Sales {
  Target?: Cell;
  Actual?: Cell;
  Percent?: Cell;
}

interface SalesRow extends Sales {
  Type?: string | null;
  /** JSON: a row for each category. */
  Detail?: string | null;
}

interface Props {
  data?: SalesRow;
}

/**
 * Matched by position with the list of Target, Actual and Percent below, and also used as the keys
 * of those cells, so the order must stay the same and no caption may repeat.
 */
const captions = ['Chỉ tiêu', 'Đã đạt', 'Tỷ lệ (%)'];

/** Sales against the target, in all and by category. */
export function DashboardRosk({ data: { Type, Target, Actual, Percent, Detail } = {} }: Props) {
  // The default covers a `data` that is undefined, but not one that is null, which would throw
  // while it is taken apart.
  const colors = useColors();
  return (
    <View style={[styles.card, { backgroundColor: colors.light }]}>
      <AppText style={[styles.title, { color: colors.greylight }]}>
        {`Doanh số bán hàng ${Capitalize(String(Type ?? ''))}`}
      </AppText>
      <View style={[styles.row, styles.totals, { backgroundColor: colors.surface }]}>
        {[Target, Actual, Percent || '-'].map((figure, index) => (
          <View key={captions[index]} style={[styles.cell, index > 0 && styles.next, { borderColor: colors.grey }]}>
            <FittedText style={styles.figure}>{figure}</FittedText>
            <AppText style={styles.caption}>{captions[index]}</AppText>
          </View>
        ))}
      </View>
      {listIn<Sales & { Category?: Cell }>(Detail)?.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: categories may repeat
        <View key={index}>
          <AppText style={styles.caption}>{row.Category}</AppText>
          <View style={styles.row}>
            <FittedText style={styles.cell}>{row.Target}</FittedText>
            <FittedText style={styles.cell}>{row.Actual}</FittedText>
            <FittedText style={styles.cell}>{row.Percent}</FittedText>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The totals and the category rows share `row` and `cell`, three equal columns with the same gap,
 * so the figures of a category line up under the captions. Horizontal padding on `totals` alone
 * would shift them.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 10, padding: space.m, gap: space.s },
  title: { fontWeight: '800' },
  row: { flexDirection: 'row', gap: space.s },
  totals: { borderRadius: radius.s, paddingVertical: space.s },
  cell: { flex: 1, alignItems: 'center', textAlign: 'center' },
  next: { borderLeftWidth: 0.3 },
  figure: { fontSize: font.title, fontWeight: '700', textAlign: 'center' },
  caption: { fontSize: font.small },
});
