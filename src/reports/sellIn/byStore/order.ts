import { useSyncExternalStore } from 'react';
import { todayText } from '@/components/calendar/days';
import { type Flag, isOn, someIn } from '@/core/format/read';
import { listeners } from '@/platform/listeners';
import type { SellInStore } from '@/storage/sellIn/orders';
import { getCategoryByProduct, type getListDealer, getListProducts } from '@/storage/sellIn/products';
import type { StoreLine } from '@/storage/sellIn/sends';
import { newOrderNo } from '../orders/entry';

/** The settings for entering orders. */
export interface OrderSettings {
  /** 1: an order can have several products instead of one. */
  isMultiProduct?: number;
  /** 1: every line needs a price. */
  isCheckPrice?: number;
  isUsePercent?: Flag;
  isHidePrice?: Flag;
  /** Each store orders from a list of its own. */
  productByStore?: Flag;
  /** On: no day before this month (`isLockMonth`) or before today (`isLockPast`). */
  isLockMonth?: Flag;
  isLockPast?: Flag;
  unitPercent?: string;
  unitPrice?: string;
  /** The texts that are shown until a store and a distributor are chosen. */
  shopName?: string;
  dealerName?: string;
}

export const hasSeveral = ({ isMultiProduct }: OrderSettings) => isMultiProduct === 1;

type Product = Awaited<ReturnType<typeof getListProducts>>[number];
export type Dealer = Awaited<ReturnType<typeof getListDealer>>[number];

interface Amounts {
  quantityValue: number | null;
  priceValue: number | null;
  /** The percentage of a promotion. It is not sent. */
  percentValue: number | null;
}

/** A product with the ordered amounts. In an order of one product, its category or amounts can be entered first. */
export type Line = Partial<Product & Amounts>;

export interface Order {
  /** "YYYY-MM-DD". */
  day: string;
  orderNo: string;
  store?: SellInStore;
  dealer?: Dealer;
  notes: string;
  lines: readonly Line[];
}

export const newOrder = (): Order => ({ day: todayText(), orderNo: newOrderNo(), notes: '', lines: [] });

/** An order that is being entered. Its screen and the pickers above that screen share it. */
export function holdOrder() {
  let order = newOrder();
  let only: Pick<Order, 'dealer'> = {};
  const changes = listeners<void>();
  const edit = (part: Partial<Order>) => {
    order = { ...order, ...part, ...only };
    changes.tell();
  };
  return {
    now: () => order,
    add: changes.add,
    edit,
    /** Sets the only distributor, which can't be changed afterwards. */
    fix: (dealer: Dealer) => {
      only = { dealer };
      edit(only);
    },
  };
}
export type HeldOrder = ReturnType<typeof holdOrder>;

export const useHeld = ({ add, now }: HeldOrder) => useSyncExternalStore(add, now);

export const isEntered = ({ quantityValue, priceValue, percentValue }: Line) =>
  [quantityValue, priceValue, percentValue].some((amount) => Number(amount) > 0);

/** The products that a store may order, and their categories. */
export async function loadProducts({ store }: Order, { productByStore }: OrderSettings) {
  const own = isOn(productByStore) ? store : undefined;
  const [products, categories] = await Promise.all([
    someIn<Product>(own?.listProduct) ?? getListProducts(),
    someIn<Dealer>(own?.listCategory) ?? getCategoryByProduct(),
  ]);
  return { products, categories };
}

/** A line as it is sent. */
export const storeLineOf = ({ store, dealer, day, orderNo, notes }: Order, line: Line): StoreLine => ({
  shopId: store?.id ?? null,
  workDate: Number(day.replaceAll('-', '')),
  orderNo,
  dealerId: dealer?.id ?? null,
  competitorId: line.competitorId ?? null,
  categoryId: line.categoryId ?? null,
  productId: line.id ?? null,
  quantityValue: line.quantityValue ?? null,
  priceValue: line.priceValue || '',
  notes,
});
