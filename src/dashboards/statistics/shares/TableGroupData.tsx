import { View } from 'react-native';
import { formatNumber } from '@/core/format/numbers';
import { listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { type Cell, TableLine } from '../../parts/FigureTable';

/** A line of figures with the lines that it sums up. */
export interface TableGroupRow {
  itemName?: string | null;
  actual?: number | null;
  target?: number | null;
  percentValue?: Cell;
  /** 1 and 2 stand for a background colour. */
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

/** Lists the rows, each followed by the rows below it, with their levels. */
const linesOf = (rows: readonly TableGroupRow[], level = 0): { row: TableGroupRow; level: number }[] =>
  rows.flatMap((row) => [
    { row, level },
    ...(level < deepest ? linesOf(listIn<TableGroupRow>(row.dataGroup) ?? [], level + 1) : []),
  ]);

const written = (count: number | null | undefined) => (Number(count) > 0 ? formatNumber(count, ',') : 0);

const plain = [{ share: 34 }, { share: 22 }, { share: 22 }, { share: 22 }] as const;
/** For the titles and the outermost lines. */
const columns = [
  plain[0],
  { share: 22, color: 'success' },
  { share: 22, color: 'red' },
  { share: 22, color: 'info' },
] as const;

/** A table of two figures and a percentage, with rows on three levels. */
export function TableGroupData({ data, titleActual, titleTarget, titlePercent }: Props) {
  const { greylight, surface, backgroundContent } = useColors();
  const textStyle = { fontStyle: 'italic', fontWeight: '700' } as const;
  return (
    <View>
      <TableLine
        isCentred
        columns={columns}
        cells={['', titleActual, titleTarget, titlePercent]}
        textStyle={textStyle}
      />
      {linesOf(data).map(({ row, level }, index) => (
        <TableLine
          // biome-ignore lint/suspicious/noArrayIndexKey: names of lines may repeat
          key={index}
          isCentred
          columns={level ? plain : columns}
          cells={[row.itemName, written(row.actual), written(row.target), `${row.percentValue ?? ''}%`]}
          textStyle={level === deepest ? { fontStyle: 'italic', color: greylight } : textStyle}
          indent={level * space.m}
          style={{ backgroundColor: [undefined, surface, backgroundContent][Number(row.groupOrder)] }}
        />
      ))}
    </View>
  );
}
