import type { Slice } from '@/components/charts/Doughnut';
import type { Cell } from '../../parts/FigureTable';

/** Sales against the target; with `isByCate` 1 it heads a list of categories. */
export interface SellOutSummaryRow {
  cname?: Cell;
  pageName?: string | null;
  targetValue?: Cell;
  targetPercent?: Cell;
  actualPercent?: Cell;
  percentValue?: Cell;
  l1?: Cell;
  v1?: Cell;
  l2?: Cell;
  v2?: Cell;
  isByCate?: Cell;
}

/** What is achieved, and what is left of the target. */
export function slicesOf({ actualPercent, targetPercent }: SellOutSummaryRow): Slice[] {
  const done = Number(actualPercent) || 0;
  return [
    { label: 'Đạt', value: done, color: '#085294' },
    { label: 'Còn lại', value: Math.max(0, (Number(targetPercent) || 0) - done), color: '#ff6347' },
  ];
}

export const percentText = ({ percentValue }: SellOutSummaryRow) => `${percentValue || 0}%`;

/** The percentage for editions whose server does not send it. */
export function workedOutPercent({ actualPercent, targetPercent }: SellOutSummaryRow): string {
  const ratio = Number(actualPercent) / Number(targetPercent);
  return `${Number.isFinite(ratio) ? Math.round(ratio * 1000) / 10 : 0}%`;
}
