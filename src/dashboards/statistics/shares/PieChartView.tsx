import { useWindowDimensions } from 'react-native';
import { Doughnut } from '@/components/charts/Doughnut';
import { colorDashboard } from '@/Themes/colors';
import { space } from '@/Themes/tokens';

export interface ShareSlice {
  label?: string | null;
  value?: number | string | null;
  /** What the slices add up to. */
  sumValue?: number | string | null;
}

/** The shares of a whole, with their sum in the middle. */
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
      // The percentages stand beside it.
      size={Math.min(280, width - 8 * space.l)}
      hole={0.45}
      turned={36}
      outside="percent"
      legend
      centre={`Tổng ${sum}`}
      selected={item.length > 2 ? 2 : -1}
    />
  );
}
