import { useWindowDimensions } from 'react-native';
import { Doughnut } from '@/components/charts/Doughnut';
import { colorDashboard } from '@/Themes/colors';
import { space } from '@/Themes/tokens';

export interface ShareSlice {
  label?: string | null;
  value?: number | string | null;
  /** The sum of these values is shown in the middle of the chart. */
  sumValue?: number | string | null;
}

/** A pie chart with the total in the middle. */
export function PieChartView({ item }: { item: readonly ShareSlice[] }) {
  const { width } = useWindowDimensions();
  const sum = item.reduce((total, { sumValue }) => total + (Number(sumValue) || 0), 0);
  return (
    <Doughnut
      slices={item.map(({ label, value }, index) => ({
        label: String(label ?? ''),
        value: Number(value) || 0,
        color: colorDashboard[index % colorDashboard.length] ?? '',
      }))}
      // Leave room for the percentages beside the chart.
      size={Math.min(280, width - 8 * space.l)}
      hole={0.45}
      turned={36}
      outside="percent"
      legend
      // A running sum adds up rounding errors.
      centre={`Tổng ${Number(sum.toFixed(6))}`}
      selected={item.length > 2 ? 2 : -1}
    />
  );
}
