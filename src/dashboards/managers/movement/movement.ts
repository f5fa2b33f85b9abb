import { isValid } from '@/core/format/numbers';
import { isOn } from '@/core/format/read';
import type { Cell } from '../../parts/FigureTable';

/** What a store had of a product, what came and went in a month, and what was left. */
export interface StockMovementRow {
  productName?: string | null;
  fistStock?: Cell;
  sellOutByMonth?: Cell;
  sellInByMonth?: Cell;
  lastStock?: Cell;
}

export const columns = [
  { title: 'Sản phẩm', share: 7 },
  { title: 'Đầu kì', share: 3 },
  { title: 'SellOut', share: 4 },
  { title: 'SellIn', share: 3 },
  { title: 'Cuối kì', share: 3 },
];

const known = (count: Cell) => (isValid(count) ? count : '-');

/** If the stock at the start of the month was not counted, a final stock of 0 is unknown, too. */
export const cellsOf = ({ productName, fistStock, sellOutByMonth, sellInByMonth, lastStock }: StockMovementRow) => [
  productName,
  known(fistStock),
  known(sellOutByMonth),
  known(sellInByMonth),
  isOn(lastStock, 0) && fistStock === null ? '-' : known(lastStock),
];
