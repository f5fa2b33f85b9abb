import { listIn, recordIn } from '@/core/format/read';
import type { DashboardItem } from '@/storage/dashboard/DashboardAPI';
import { DetailedCard } from '../../parts/DetailedCard';
import type { SynthesisHeader, SynthesisRow } from './columns';
import { DashboardDetailSynthesis } from './DashboardDetailSynthesis';

interface Props {
  info: Pick<DashboardItem, 'chartName' | 'chartData' | 'detailData'>;
}

/** A card that opens the figures of all products of a store. */
export const DashboardSynthesis = ({ info }: Props) => (
  <DetailedCard
    title={info.chartName || 'Thống kê tổng hợp'}
    details={
      <DashboardDetailSynthesis
        dataSummary={listIn<SynthesisRow>(info.detailData) ?? []}
        dataHeader={recordIn<SynthesisHeader>(info.chartData) ?? {}}
      />
    }
  />
);
