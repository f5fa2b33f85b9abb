import type { RowsProps } from '../cards/card';
import type { SellOutSummaryRow } from './rows';
import { SellOutSummary } from './SellOutSummary';
import { isByCate, SellOutSummaryByCate } from './SellOutSummaryByCate';

/** The sell-out by category if the server sends it so, otherwise as a whole. */
export function SellOut(props: RowsProps<SellOutSummaryRow>) {
  const Summary = isByCate(props.rows) ? SellOutSummaryByCate : SellOutSummary;
  return <Summary {...props} />;
}
