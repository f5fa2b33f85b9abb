import { phrase } from '@/core/format/text';
import { getSellInByServer, type OrderFilter, type SellInOrder } from '@/storage/sellIn/orders';

type Line = Pick<SellInOrder, 'orderNo' | 'quantityValue'> & Partial<Pick<SellInOrder, 'productName' | 'categoryName'>>;

/** A line of an order, as the user knows it. */
export const nameOfLine = ({ productName, categoryName, quantityValue }: Partial<Line>) =>
  phrase`${productName || categoryName} (${quantityValue})`;

/** An order of the server's tells its product by name alone, which the server may write in its own way. */
const mayBe = (order: SellInOrder, { orderNo, quantityValue }: Line) =>
  order.orderNo === orderNo && Number(order.quantityValue) === Number(quantityValue);

/** Asks the server which of its orders may be lines that went; `answered` are those that it is known to have. */
export async function findOrders(lines: readonly Line[], filter: OrderFilter, answered: readonly Line[] = []) {
  const orders = await getSellInByServer(filter);
  if (!orders) return undefined;
  const others = [...orders];
  for (const line of answered) {
    const like = others.filter((order) => mayBe(order, line));
    const [known = like[0]] = like.filter(({ productName }) => productName === line.productName);
    if (known) others.splice(others.indexOf(known), 1);
  }
  return lines.map((line) => others.filter((order) => mayBe(order, line)).map(nameOfLine));
}
