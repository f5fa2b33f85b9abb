import { phrase } from '@/core/format/text';
import { getSellInByServer, type OrderFilter, type SellInOrder } from '@/storage/sellIn/orders';
import { getListProducts } from '@/storage/sellIn/products';

type Line = Partial<Pick<SellInOrder, 'productName' | 'categoryName' | 'quantityValue'>>;

/** A line of an order, as the user knows it. */
export const nameOfLine = ({ productName, categoryName, quantityValue }: Line) =>
  phrase`${productName || categoryName} (${quantityValue})`;

/** The server may leave out what a name begins with. */
const isNamed = (one: string | null | undefined, other: string | null | undefined) =>
  !!one && !!other && (one.endsWith(other) || other.endsWith(one));

/**
 * Asks the server which of its orders may be lines that went, by their quantities. It tells products by name alone, and
 * may write that in its own way; one that bears the name of another product is none of them.
 */
export async function findOrders(lines: readonly Line[], filter: OrderFilter) {
  const [orders, products] = await Promise.all([getSellInByServer(filter), getListProducts()]);
  const mayBe = (order: SellInOrder, line: Line) =>
    Number(order.quantityValue ?? 0) === Number(line.quantityValue) &&
    (isNamed(order.productName, line.productName) || !products.some(({ name }) => isNamed(order.productName, name)));
  const nameOf = (order: SellInOrder) => phrase`${nameOfLine(order)} - ${order.statusOrder}`;
  return orders && lines.map((line) => orders.filter((order) => mayBe(order, line)).map(nameOf));
}
