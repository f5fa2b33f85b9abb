import { dayjs } from '@/core/format/dates';
import type { SellInOrder } from '@/storage/sellIn/orders';

export const isConfirmed = ({ confirmBy }: SellInOrder) => (confirmBy ?? null) !== null;

/** The heading over the orders of a day. */
export function dayOf({ date }: SellInOrder): string {
  const day = dayjs(date);
  return day.isValid() ? day.format('dddd DD/MMM/YY') : String(date ?? '');
}

/** Where a search for orders looks. */
export const searchIn = ['productName', 'shopName', 'orderNo'] as const;
