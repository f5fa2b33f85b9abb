import { StyleSheet } from 'react-native';
import { listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import type { DashboardItem } from '@/storage/dashboard/DashboardAPI';
import { DetailedCard } from '../../parts/DetailedCard';
import { FigureTable } from '../../parts/FigureTable';
import { TitledCard } from '../../parts/TitledCard';
import { DetailData } from '../details/DetailData';
import type { DetailKind } from '../details/kinds';
import type { TableKind } from './tables';

type Props<Row, Line> = { info: DashboardItem; table: TableKind<Row> } & (
  | { details: DetailKind<Line>; onPress?: undefined }
  | { details?: undefined; onPress: () => void }
);

/** A table of the server's figures; a press shows what is behind them. */
export function FigureCard<Row extends object, Line extends object>({
  info,
  table,
  details,
  onPress,
}: Props<Row, Line>) {
  const { danger, light } = useColors();
  const rows = listIn<Row>(info.chartData) ?? [];
  const [first] = rows;
  const figures = first ? (
    <FigureTable rows={rows} {...table.form(first)} />
  ) : (
    <AppText style={[styles.empty, { color: readable(danger, light) }]}>{table.empty}</AppText>
  );
  return onPress ? (
    <TitledCard title={info.chartName} onPress={onPress}>
      {figures}
    </TitledCard>
  ) : (
    <DetailedCard title={info.chartName} details={<DetailData info={info} kind={details} />}>
      {figures}
    </DetailedCard>
  );
}

const styles = StyleSheet.create({ empty: { textAlign: 'center' } });
