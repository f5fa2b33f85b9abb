import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import type { DashboardItem } from '@/storage/dashboard/DashboardAPI';
import { DetailedCard } from '../../parts/DetailedCard';
import { FigureTable } from '../../parts/FigureTable';
import { TitledCard } from '../../parts/TitledCard';
import type { TableKind } from './tables';

type Props<Row> = { info: DashboardItem; table: TableKind<Row> } & (
  | { details: ReactNode; onPress?: undefined }
  | { details?: undefined; onPress: () => void }
);

/** A table of the server's figures; a press shows what is behind them. */
export function FigureCard<Row extends object>({ info, table, details, onPress }: Props<Row>) {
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
    <DetailedCard title={info.chartName} details={details}>
      {figures}
    </DetailedCard>
  );
}

const styles = StyleSheet.create({ empty: { textAlign: 'center' } });
