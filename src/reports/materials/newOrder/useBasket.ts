import { useState } from 'react';
import { MessageInfo } from '@/core/overlay/dialogs';
import type { Stock } from '../stock/useStock';
import { isOrdered, type OrderItem } from './order';

/** The ordered items of a stock, in the order in which they were chosen. The stock holds their quantities. */
export function useBasket({ groups, edit }: Stock<OrderItem>) {
  const [ids, setIds] = useState<readonly number[]>([]);
  const items = groups.flatMap((group) => group.items);
  const entries = ids.flatMap((id) => items.find(({ POPId }) => POPId === id) ?? []);

  const write = (isMeant: (item: OrderItem) => boolean, UserInput: number | null) =>
    edit((item) => (isMeant(item) ? { ...item, UserInput, QuantityEdit: UserInput } : item));
  const drop = (id: number) => setIds((now) => now.filter((one) => one !== id));

  /**
   * Changes a quantity. An item whose quantity is cleared stays in the basket. Returns whether the warehouse has
   * enough.
   */
  const change = ({ POPId, Quantity }: OrderItem, count: number | null) => {
    const isEnough = Number(count) <= Number(Quantity);
    if (isEnough) write((item) => item.POPId === POPId, count || null);
    else MessageInfo('Số lượng đặt hàng không được lớn hơn số lượng kho tổng!!', 'Thông báo');
    return isEnough;
  };
  return {
    entries,
    change,
    enter: (item: OrderItem, count: number | null) => {
      if (!change(item, count)) return;
      if (count) setIds((now) => (now.includes(item.POPId) ? now : [...now, item.POPId]));
      else drop(item.POPId);
    },
    remove: ({ POPId }: OrderItem) => {
      write((item) => item.POPId === POPId, null);
      drop(POPId);
    },
    /** Removes the items whose quantity was cleared. */
    tidy: () => setIds(entries.filter(isOrdered).map(({ POPId }) => POPId)),
    clear: () => {
      write(isOrdered, null);
      setIds([]);
    },
  };
}
