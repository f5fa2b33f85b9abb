import { listIn } from '@/core/format/read';
import { _competitorName } from '@/editions/config';
import { TitledCard } from '../../parts/TitledCard';
import type { StatisticProps } from '../types';
import { TableGroupData, type TableGroupRow } from './TableGroupData';

/** Compares a store's displays of the own brand with those of the other brands. A press opens the details. */
export const DashboardDisplayShareByType = ({ info, navigation }: StatisticProps) => (
  <TitledCard
    icon="chart-pie"
    title={info.chartName}
    onPress={() =>
      navigation.navigate('displaydetails', { typeDisplay: 'DISPLAYSHARE', data: listIn(info.detailData) ?? [] })
    }
  >
    <TableGroupData
      data={listIn<TableGroupRow>(info.chartData) ?? []}
      titleActual={_competitorName}
      titleTarget="Đối thủ"
      titlePercent="Thị phần (%)"
    />
  </TitledCard>
);
