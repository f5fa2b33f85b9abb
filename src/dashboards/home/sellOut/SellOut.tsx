import type { RowsProps } from '../cards/card';
import type { SellOutSummaryRow } from './rows';
import { SellOutSummary } from './SellOutSummary';
import { isByCate, SellOutSummaryByCate } from './SellOutSummaryByCate';

/** By category where the server has it so. */
export function SellOut(props: RowsProps<SellOutSummaryRow>) {
  const Summary = isByCate(props.rows) ? SellOutSummaryByCate : SellOutSummary;
  return <Summary {...props} />;
}
