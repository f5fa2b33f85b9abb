import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { formatNumber } from '@/core/format/numbers';
import { listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';

/** A line of figures with the lines that it sums up. */
export interface TableGroupRow {
  itemName?: string | null;
  actual?: number | null;
  target?: number | null;
  percentValue?: Cell;
  /** 1 and 2 choose a ground. */
  groupOrder?: number | null;
  dataGroup?: TableGroupRow[];
}

interface Props {
  data: readonly TableGroupRow[];
  titleActual: string;
  titleTarget: string;
  titlePercent: string;
}

const deepest = 2;

/** The rows with those below them, each with how deep it lies. */
export const linesOf = (rows: readonly TableGroupRow[], level = 0): { row: TableGroupRow; level: number }[] =>
  rows.flatMap((row) => [
    { row, level },
    ...(level < deepest ? linesOf(listIn<TableGroupRow>(row.dataGroup) ?? [], level + 1) : []),
  ]);

const written = (count: number | null | undefined) => (Number(count) > 0 ? formatNumber(count, ',') : 0);

/** Two figures and their share on three levels. */
export function TableGroupData({ data, titleActual, titleTarget, titlePercent }: Props) {
  const colors = useColors();
  const figures = [colors.success, colors.red, colors.info].map((color) => ({
    color: readable(color, colors.surface),
  }));
  return (
    <View>
      <Line cells={['', titleActual, titleTarget, titlePercent]} figures={figures} />
      {linesOf(data).map(({ row, level }, place) => (
        <Line
          // biome-ignore lint/suspicious/noArrayIndexKey: names of lines may repeat
          key={place}
          cells={[row.itemName, written(row.actual), written(row.target), `${row.percentValue ?? ''}%`]}
          figures={level ? undefined : figures}
          letters={level === deepest ? { color: colors.greylight, fontWeight: '500' } : undefined}
          indent={level * space.m}
          ground={row.groupOrder === 1 ? colors.surface : row.groupOrder === 2 ? colors.backgroundContent : undefined}
        />
      ))}
    </View>
  );
}

interface LineProps {
  cells: readonly [name: Cell, ...figures: Cell[]];
  letters?: TextStyle;
  /** Of each figure. */
  figures?: readonly StyleProp<TextStyle>[];
  indent?: number;
  ground?: string;
}

const Line = ({ cells: [name, ...cells], letters, figures, indent, ground }: LineProps) => (
  <View style={[styles.line, { backgroundColor: ground }]}>
    <AppText style={[styles.text, styles.name, letters, { paddingLeft: indent }]}>{name}</AppText>
    {cells.map((cell, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a column is known by its place
      <AppText key={place} style={[styles.text, styles.figure, letters, figures?.[place]]}>
        {cell}
      </AppText>
    ))}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', paddingVertical: space.s, paddingHorizontal: space.xs },
  text: { fontSize: font.small, fontStyle: 'italic', fontWeight: '700' },
  name: { width: '34%' },
  figure: { width: '22%', textAlign: 'center' },
});
