/*
 * Wraps the common sell-out summary so that its percentage is calculated from the actual and the
 * target figure.
 */
import type { RowsProps } from '../cards/card';
import { type SellOutSummaryRow, workedOutPercent } from './rows';
import { SellOutSummary as CommonSellOut } from './SellOutSummary';

export const SellOutSummary = (props: RowsProps<SellOutSummaryRow>) => (
  <CommonSellOut {...props} percent={workedOutPercent} />
);
