import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PullDown } from '@/components/list/pullDown';
import { plainAlert } from '@/core/overlay/dialogs';
import { useBusy } from '@/core/view/useBusy';
import { DashboardAPI, type ManagerSeriesRow } from '@/storage/dashboard/DashboardAPI';
import { space } from '@/Themes/tokens';
import { ChartByDealer, ChartByRegion, ChartBySubCate, ChartNationwide, ChartTopSKU, ChartTopStore } from './charts';

const charts = [
  { Chart: ChartNationwide, ask: DashboardAPI.GLNManagerSONW },
  { Chart: ChartByRegion, ask: DashboardAPI.GLNManagerSObyRegion },
  { Chart: ChartByDealer, ask: DashboardAPI.GLNManagerSObyDealer },
  { Chart: ChartBySubCate, ask: DashboardAPI.GLNManagerSObyCate },
  { Chart: ChartTopStore, ask: DashboardAPI.GLNManagerSOTopStore },
  { Chart: ChartTopSKU, ask: DashboardAPI.GLNManagerSOTopSKU },
];

const everything = { AreaCode: null, DealerCode: null, CategoryId: null, PositionId: null };

/** Charts of the sell-out. They load one after another, and a chart that fails is hidden. */
export function GLNManagerDashboard() {
  const [series, setSeries] = useState<readonly (readonly ManagerSeriesRow[])[]>([]);
  const [isLoading, during] = useBusy();
  const load = () =>
    during(async () => {
      for (const [index, { ask }] of charts.entries()) {
        await ask(everything, (rows, error) => {
          if (error) plainAlert(JSON.stringify(error));
          setSeries((known) => charts.map((_, at) => (at === index ? rows : (known[at] ?? []))));
        });
      }
    });
  const start = useEffectEvent(load);
  useEffect(() => void start(), []);
  return (
    <ScrollView
      refreshControl={<PullDown refreshing={isLoading} title="Loading..." onRefresh={() => void load()} />}
      contentContainerStyle={styles.end}
    >
      {charts.map(({ Chart }, index) => {
        const rows = series[index];
        // biome-ignore lint/suspicious/noArrayIndexKey: charts are identified by their index
        return !!rows?.length && <Chart key={index} rows={rows} />;
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ end: { paddingBottom: space.xxl } });
