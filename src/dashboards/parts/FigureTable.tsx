import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { Level } from '@/components/list/headed';
import { useColors } from '@/core/state/store';
import { FittedText } from '@/core/view/FittedText';
import { figureWidth, lineWidth, useLetterScale, wordWidth } from '@/core/view/fitted';
import { readable } from '@/core/view/readable';
import type { Palette } from '@/Themes/palettes';
import { font, space } from '@/Themes/tokens';

export type Cell = string | number | null | undefined;

export interface Column<Row> {
  title?: Cell;
  /** Without a field, the cells of the column are empty. */
  field?: keyof Row;
  /** The field with a group's total, taken from the first row of the group and shown in its line. */
  total?: keyof Row;
  /** The share of the free width, compared with the other columns; 1 by default. */
  share?: number;
  /** Contains names: aligned to the left, as the first column always is. */
  isName?: boolean;
  /** The colour of the figures. */
  color?: keyof Palette;
  /** Formats a value, which is otherwise shown as it is. */
  write?: (value: Cell) => Cell;
}

export interface Figures<Row> {
  columns: readonly Column<Row>[];
  /** Adds a line with the name and the totals before each group of successive rows. */
  group?: Level<Row>;
  /** Every other line is darker, the first one too. */
  isShaded?: boolean;
}

interface Props<Row> extends Figures<Row> {
  rows: readonly Row[];
}

/** The most width that a name asks for, in font size 1. A longer name breaks, so that figures don't have to shrink. */
const longest = 7;
const nameWidth = (name: string) => Math.min(lineWidth(name), longest);
const cellWidth = (text: string) => Math.max(figureWidth(text), Math.min(wordWidth(text), longest));

/** A short table of figures from the server. */
export function FigureTable<Row extends object>({ rows, group, isShaded, ...props }: Props<Row>) {
  const { accent, greylight, grayLight } = useColors();
  const fontSize = font.small * useLetterScale();
  const cellOf = (row: Row, field: keyof Row | undefined, { write }: Column<Row>) => {
    if (!field) return;
    const value = row[field] as Cell;
    return write ? write(value) : value;
  };
  const nameOf = (row: Row, before: Row | undefined) => {
    if (!group || (before && row[group.by] && row[group.by] === before[group.by])) return;
    return group.title ? group.title(row) : (row[group.by] as Cell);
  };
  const columns = props.columns.map((column, index) => {
    const cells = rows.flatMap((row) => [cellOf(row, column.field, column), cellOf(row, column.total, column)]);
    const widthOf = index > 0 && !column.isName ? cellWidth : nameWidth;
    return {
      ...column,
      room: fontSize * Math.max(...[column.title, ...cells].map((cell) => widthOf(String(cell ?? '')))),
    };
  });
  return (
    <View>
      <TableLine columns={columns} textStyle={{ color: greylight }} style={isShaded && styles.shaded} />
      {rows.map((row, index) => {
        const name = nameOf(row, rows[index - 1]);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: names of lines may repeat
          <View key={index}>
            {!!name && (
              <TableLine
                columns={columns}
                cells={columns.map((column, at) => (at ? cellOf(row, column.total, column) : name))}
                textStyle={{ color: accent, fontWeight: '700' }}
                style={isShaded && styles.shaded}
              />
            )}
            <TableLine
              columns={columns}
              cells={columns.map((column) => cellOf(row, column.field, column))}
              indent={group && space.s}
              style={isShaded && [styles.shaded, index % 2 === 0 && { backgroundColor: grayLight }]}
            />
          </View>
        );
      })}
    </View>
  );
}

interface LineProps {
  columns: readonly (Pick<Column<never>, 'title' | 'share' | 'isName' | 'color'> & {
    /** The width that the column needs. The remaining width is distributed in proportion to `share`. */
    room?: number;
  })[];
  /** By default, the titles of the columns. */
  cells?: readonly Cell[];
  textStyle?: TextStyle;
  /** The indent of the first cell. */
  indent?: number;
  /** Centres the figures, which are otherwise aligned to the right. */
  isCentred?: boolean;
  /** For a line that is as wide as the window: adds a margin at both sides. */
  isWide?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function TableLine({ columns, cells, textStyle, indent, isCentred, isWide, style }: LineProps) {
  const colors = useColors();
  return (
    <View style={[styles.line, { borderColor: colors.surface }, isWide && styles.wide, style]}>
      {columns.map(({ title, share = 1, room = 0, isName, color }, index) => (
        <FittedText
          // biome-ignore lint/suspicious/noArrayIndexKey: columns are identified by their index
          key={index}
          style={[
            styles.cell,
            { flexGrow: share, flexBasis: room },
            index > 0 && !isName && (isCentred ? styles.centred : styles.figure),
            !index && { paddingLeft: indent },
            color && { color: readable(colors[color], colors.light) },
            textStyle,
          ]}
        >
          {cells ? cells[index] : title}
        </FittedText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: space.xs, paddingVertical: space.s, borderBottomWidth: 1 },
  wide: { alignItems: 'center', paddingHorizontal: space.l },
  shaded: { paddingHorizontal: space.s },
  cell: { flexShrink: 1, fontSize: font.small },
  figure: { textAlign: 'right' },
  centred: { textAlign: 'center' },
});
