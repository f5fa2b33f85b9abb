import { groupDataByKey } from '@/core/format/lists';
import { plainFinder } from '@/core/format/text';
import type { SellInOrder } from '@/storage/sellIn/orders';

/** A day with all its orders. */
export interface HistoryDay {
  date: string;
  orders: SellInOrder[];
}

/** In the order in which the server tells them. */
export const daysOf = (orders: readonly SellInOrder[]): HistoryDay[] =>
  groupDataByKey({ arr: [...orders], key: 'workDate' })
    .arr.filter(({ isParent }) => isParent)
    .map(({ date, workDate }) => ({ date, orders: orders.filter((order) => order.workDate === workDate) }));

/** A row of the list: a day, or an order of an open one. */
export type HistoryRow = { day: HistoryDay; place: number } | { order: SellInOrder };

/** The days with orders of a product, those at the open places with what they hold. */
export function rowsOf(days: readonly HistoryDay[], search: string, open: readonly number[]): HistoryRow[] {
  const found = plainFinder(search);
  return days.flatMap((day, index): HistoryRow[] => {
    const orders = day.orders.filter(({ productName }) => found(productName));
    if (!orders.length) return [];
    return [{ day, place: index }, ...(open.includes(index) ? orders.map((order) => ({ order })) : [])];
  });
}
