import { groupDataByKey } from '@/core/format/lists';
import { plainFinder } from '@/core/format/text';
import type { SellInOrder } from '@/storage/sellIn/orders';

/** A day with all its orders. */
export interface HistoryDay {
  date: string;
  orders: SellInOrder[];
}

/** The days of the orders, in the server's order. */
export const daysOf = (orders: readonly SellInOrder[]): HistoryDay[] =>
  groupDataByKey({ arr: [...orders], key: 'workDate' })
    .arr.filter(({ isParent }) => isParent)
    .map(({ date, workDate }) => ({ date, orders: orders.filter((order) => order.workDate === workDate) }));

/** A row of the list: a day, or an order of an opened day. */
export type HistoryRow = { day: HistoryDay; place: number } | { order: SellInOrder };

/** The days that have orders with a matching product. A day whose index is in `open` is followed by these orders. */
export function rowsOf(days: readonly HistoryDay[], search: string, open: readonly number[]): HistoryRow[] {
  const found = plainFinder(search);
  return days.flatMap((day, index): HistoryRow[] => {
    const orders = day.orders.filter(({ productName }) => found(productName));
    if (!orders.length) return [];
    return [{ day, place: index }, ...(open.includes(index) ? orders.map((order) => ({ order })) : [])];
  });
}
