import type { Series } from '@/components/charts/plot';
import type { Cell } from '../../parts/FigureTable';

/** A period. The first one also has the title and the route of the whole chart. */
export interface BarChartRow {
  chartName?: Cell;
  pageName?: string | null;
  xAxis?: Cell;
  target?: Cell;
  actual?: Cell;
  confirm?: Cell;
  targetPercent?: Cell;
}

interface Bar {
  label: string;
  color: string;
  field: 'target' | 'actual' | 'confirm' | 'targetPercent';
}

export const bars: readonly Bar[] = [
  { label: 'Target', color: '#336699', field: 'target' },
  { label: 'Actual', color: '#FFAC1C', field: 'actual' },
  { label: 'Confirm', color: '#6ec793', field: 'confirm' },
];

export const seriesOf = (rows: readonly BarChartRow[], shown: readonly Bar[]): Series[] =>
  shown.map(({ label, color, field }) => ({ label, color, values: rows.map((row) => Number(row[field]) || 0) }));

/** The same bars in other colours. */
export const colored = (shown: readonly Bar[], ...colors: (string | undefined)[]) =>
  shown.map((bar, index) => ({ ...bar, color: colors[index] ?? bar.color }));
