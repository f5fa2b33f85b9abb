// Tabs that editions have in common.
import { useColors } from '@/core/state/store';
import { TYPE_DASHBOARD } from '@/storage/dashboard/DashboardAPI';
import { BarChartSummary } from '../bars/BarChartSummary';
import { type BarChartRow, bars, colored } from '../bars/rows';
import type { RowsProps } from '../cards/card';
import { DashboardRouting } from '../routing/DashboardRouting';
import { type RoutingRow, summaryIn } from '../routing/days';
import { DashBoardTargetMYR } from '../targets/DashBoardTargetMYR';
import type { SummaryTab } from './TabSummary';

const kpiBars = colored(bars, '#51adcf', '#ff6600');

const KpiBars = (props: RowsProps<BarChartRow>) => <BarChartSummary {...props} shown={kpiBars} />;

const RoutingDays = ({ rows, navigation }: RowsProps<RoutingRow>) => (
  <DashboardRouting navigation={navigation} data={summaryIn(rows)} />
);

function TargetTable({ navigation }: RowsProps<object>) {
  const { light } = useColors();
  return <DashBoardTargetMYR navigation={navigation} typeDashboard={TYPE_DASHBOARD.TargetRow} bgViewItem={light} />;
}

export const sellIn: SummaryTab = { code: TYPE_DASHBOARD.SellIn, title: 'Sell In', Card: BarChartSummary };
export const kpi: SummaryTab = { code: TYPE_DASHBOARD.KPI5, title: 'KPI5', Card: KpiBars };
export const routing: SummaryTab = {
  code: TYPE_DASHBOARD.Routing,
  title: 'Routing',
  Card: RoutingDays,
  isReadable: (rows) => !!summaryIn(rows),
};
export const targetTable: SummaryTab = { code: TYPE_DASHBOARD.TargetRow, title: 'Target', Card: TargetTable };

export const attendance = (Card: SummaryTab['Card']): SummaryTab => ({
  code: TYPE_DASHBOARD.Attendant,
  title: 'Attendant',
  Card,
});
export const sellOut = (Card: SummaryTab['Card']): SummaryTab => ({
  code: TYPE_DASHBOARD.SellOut,
  title: 'Sell Out',
  Card,
  needsRow: true,
  isReadable: (rows) => !!rows,
});
export const target = (Card: SummaryTab['Card']): SummaryTab => ({
  code: TYPE_DASHBOARD.Target,
  title: 'Target',
  Card,
});
