import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/view/Card';
import { listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { DashboardItem } from '@/storage/dashboard/DashboardAPI';
import { font, space } from '@/Themes/tokens';

type Cell = string | number | null | undefined;

/** A period, as the server has worked it out. */
interface TargetRow {
  RTime?: Cell;
  Target?: Cell;
  Actual?: Cell;
  Percent?: Cell;
}

interface Props {
  item: DashboardItem;
  columns: readonly [target: string, actual: string];
}

/** How far a store has come, period by period. */
export function TargetTable({ item: { chartName, chartData }, columns }: Props) {
  const rows = listIn<TargetRow>(chartData) ?? [];
  return (
    <Card style={styles.card}>
      <AppText role="heading" style={styles.title}>
        {chartName}
      </AppText>
      {rows.length ? (
        <View>
          <Line cells={['', ...columns, 'Tỷ lệ (%)']} isHead />
          {rows.map(({ RTime, Target, Actual, Percent }) => (
            <Line key={RTime} cells={[RTime, Target, Actual, Percent]} />
          ))}
        </View>
      ) : (
        <AppText>Chưa có dữ liệu doanh số</AppText>
      )}
    </Card>
  );
}

function Line({ cells, isHead }: { cells: Cell[]; isHead?: boolean }) {
  const { surface, greylight } = useColors();
  return (
    <View style={[styles.line, { borderColor: surface }]}>
      {widths.map(([name, width], place) => (
        <AppText
          key={name}
          style={[styles.cell, { width }, place > 0 && styles.number, isHead && { color: greylight }]}
        >
          {cells[place]}
        </AppText>
      ))}
    </View>
  );
}

const widths = [
  ['period', '25%'],
  ['target', '27%'],
  ['actual', '27%'],
  ['percent', '21%'],
] as const;

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginTop: space.l },
  title: { fontWeight: '700' },
  line: { flexDirection: 'row', paddingVertical: space.s, borderBottomWidth: 1 },
  cell: { fontSize: font.small },
  number: { textAlign: 'right' },
});
