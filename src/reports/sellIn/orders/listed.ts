import { phrase } from '@/core/format/text';
import { getSellInByServer, type OrderFilter, type SellInOrder } from '@/storage/sellIn/orders';
import { getListProducts } from '@/storage/sellIn/products';

type Line = Partial<Pick<SellInOrder, 'productName' | 'categoryName' | 'quantityValue'>>;

/** A line of an order, as the user knows it. */
export const nameOfLine = ({ productName, categoryName, quantityValue }: Line) =>
  phrase`${productName || categoryName} (${quantityValue})`;

/** The server may leave out the beginning of a name. */
const isNamed = (one: string | null | undefined, other: string | null | undefined) =>
  !!one && !!other && (one.endsWith(other) || other.endsWith(one));

/**
 * Finds, for each line, the server's orders that may be this line, by their quantities. The server returns only the
 * names of products and may spell them differently, so a name only excludes orders of another known product.
 */
export async function findOrders(lines: readonly Line[], filter: OrderFilter) {
  const [orders, products] = await Promise.all([getSellInByServer(filter), getListProducts()]);
  const mayBe = (order: SellInOrder, line: Line) =>
    Number(order.quantityValue ?? 0) === Number(line.quantityValue) &&
    (isNamed(order.productName, line.productName) || !products.some(({ name }) => isNamed(order.productName, name)));
  const nameOf = (order: SellInOrder) => phrase`${nameOfLine(order)} - ${order.statusOrder}`;
  return orders && lines.map((line) => orders.filter((order) => mayBe(order, line)).map(nameOf));
}
