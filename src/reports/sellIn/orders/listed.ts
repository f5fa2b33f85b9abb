import type { NamedLine } from '@/storage/sellIn/lines';
import type { SellInOrder } from '@/storage/sellIn/orders';

export type SentLine = Pick<NamedLine, 'orderNo' | 'categoryName' | 'productName' | 'quantityValue'>;

/** Whether an order of the server's is a line that was sent: it tells lines by their names. */
export const isListed = (order: SellInOrder, { orderNo, categoryName, productName, quantityValue }: SentLine) =>
  order.orderNo === orderNo &&
  Number(order.quantityValue) === Number(quantityValue) &&
  (productName ? order.productName === productName : order.categoryName === categoryName);
