/*
 * Shows the first of the rows it is given as a summary card and leaves the figures and the
 * doughnut to `SalesFigures`. It loads nothing itself, and it passes on a press handler only if
 * the row names a page.
 */
import { deviceWidth } from '@/Themes/sizes';
import { font } from '@/Themes/tokens';
import type { RowsProps } from '../cards/card';
import { SummaryCard } from '../cards/SummaryCard';
import type { SellOutSummaryRow } from './rows';
import { SalesFigures } from './SalesFigures';

interface Props extends RowsProps<SellOutSummaryRow> {
  /**
   * If left out, undefined is passed on and the default of `SalesFigures` applies, which shows the
   * percentage that the server sent.
   */
  percent?: (row: SellOutSummaryRow) => string;
}

/** Sales against the target, of the first row. */
export function SellOutSummary({ rows: [row], navigation, percent }: Props) {
  const { cname, pageName } = row ?? {};
  return (
    <SummaryCard title={cname || 'Báo cáo số bán'} onPress={pageName ? () => navigation.navigate(pageName) : undefined}>
      <SalesFigures row={row} size={deviceWidth / 2.3} fontSizes={[font.large, 18]} percent={percent} />
    </SummaryCard>
  );
}
