import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Bars } from '@/components/charts/Bars';
import { Doughnut } from '@/components/charts/Doughnut';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import type { ManagerSeriesRow } from '@/storage/dashboard/DashboardAPI';
import { font, space } from '@/Themes/tokens';

interface ChartProps {
  /** At least one. */
  rows: readonly ManagerSeriesRow[];
}

const labelsOf = (rows: readonly ManagerSeriesRow[]) => rows.map(({ lableName }) => lableName ?? '');

const seriesOf = (
  rows: readonly ManagerSeriesRow[],
  field: 'target' | 'actual' | 'percent',
  label: string,
  color: string,
) => ({ label, color, values: rows.map((row) => row[field]) });

const asPercent = (share: number) => `${Math.round(share * 100)} %`;

/** The whole country, which is the first row. */
export function ChartNationwide({ rows: [row = {}] }: ChartProps) {
  const { light } = useColors();
  return (
    <TitledChart title={row.lableName || 'No Sell'}>
      <Doughnut
        size={240}
        hole={0.75}
        turned={45}
        centre={row.percentText || '0%'}
        centreStyle={{ fontSize: 26, color: readable('#d1380a', light) }}
        outside="value"
        legend
        gap={0}
        slices={[
          { label: 'Target', value: row.target || 100, color: '#8bb6f9' },
          { label: 'Actual', value: row.actual || 0, color: '#2b67c4' },
        ]}
      />
    </TitledChart>
  );
}

export const ChartByRegion = ({ rows }: ChartProps) => (
  <TitledChart title="SellOut By Region">
    <Bars
      labels={labelsOf(rows)}
      bars={[seriesOf(rows, 'target', 'Target', '#ff8770'), seriesOf(rows, 'actual', 'Actual', '#4082ed')]}
      line={{ ...seriesOf(rows, 'percent', 'Percent', '#008000'), format: asPercent }}
      showValues={false}
      showAxis
      noteColor="#f97122"
    />
  </TitledChart>
);

export const ChartByDealer = ({ rows }: ChartProps) => (
  <TitledChart title="SellOut By Dealer">
    <Bars
      labels={labelsOf(rows)}
      bars={[seriesOf(rows, 'actual', 'Actual', '#4082ed'), seriesOf(rows, 'target', 'Target', '#a5dcff')]}
      stacked
      line={{ ...seriesOf(rows, 'percent', 'Pecent', '#008000'), format: asPercent }}
      showAxis
      noteColor="#f97122"
    />
  </TitledChart>
);

const plainBars =
  (title: string) =>
  ({ rows }: ChartProps) => (
    <TitledChart title={title}>
      <Bars
        labels={labelsOf(rows)}
        bars={[seriesOf(rows, 'actual', 'Actual', '#5997f9')]}
        inView={5}
        highlighted={[3, 6].filter((index) => index < rows.length)}
        showLegend={false}
      />
    </TitledChart>
  );

export const ChartBySubCate = plainBars('Sellout by Category');
export const ChartTopStore = plainBars('Sellout top 10 Store');
export const ChartTopSKU = plainBars('Sellout top 10 SKU');

function TitledChart({ title, children }: { title: string; children: ReactNode }) {
  const { light } = useColors();
  return (
    <Card style={styles.card}>
      <AppText role="heading" style={[styles.title, { color: readable('#1557c1', light) }]}>
        {title}
      </AppText>
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginTop: space.l },
  title: { fontSize: font.title, fontWeight: '700', textAlign: 'center' },
});
