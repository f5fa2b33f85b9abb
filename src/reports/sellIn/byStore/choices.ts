import type { Level } from '@/components/list/headed';
import type { Place } from '@/core/checks/checks';
import { someIn } from '@/core/format/read';
import { getStoreBySellIn, type SellInStore } from '@/storage/sellIn/orders';
import { getCategoryByProduct, getListDealer, getListProducts } from '@/storage/sellIn/products';
import { type Dealer, type HeldOrder, hasSeveral, type Line, type Order, type OrderSettings } from './order';

/** What the picker is opened for. */
export type PickType = 'TYPE_CALENDAR' | ItemType;
type ItemType = 'TYPE_STORELIST' | 'TYPE_DEALER' | 'TYPE_CATEGORY' | 'TYPE_PRODUCTS';

export interface PickerParams {
  typeSelect: PickType;
  listReport: OrderSettings;
  itemSave: HeldOrder;
  /** The stores, if they are loaded already. */
  stores?: readonly SellInStore[];
  /** The place to which a refusal leads. */
  place?: Place;
}

export interface PickerProps extends Omit<PickerParams, 'itemSave'> {
  order: Order;
  onChange: (part: Partial<Order>) => void;
  /** Called with the user's choice, which closes the picker. */
  onPick: (part: Partial<Order>) => void;
}

type Item = Dealer & Line;

interface Choice {
  label: string;
  /** Returns undefined if the rows could not be loaded. */
  load: (stores: readonly SellInStore[]) => Promise<readonly Item[] | undefined>;
  /** The rows that the list opens with; its search finds all. */
  shown?: (rows: readonly Item[], order: Order) => readonly Item[];
  chosen: (order: Order) => unknown;
  /** Returns what the choice changes in the order. */
  take(item: Item, order: Order, settings: OrderSettings): Partial<Order>;
}

const dealerOf = ({ dealerId, dealerName }: SellInStore): Dealer | undefined =>
  dealerId ? { id: dealerId, name: dealerName ?? null } : undefined;

const choices: Record<ItemType, Choice> = {
  TYPE_STORELIST: {
    label: 'Cửa hàng',
    // If the stores could not be loaded before, this tries again.
    load: async (stores) => (stores.length ? stores : someIn(await getStoreBySellIn())),
    chosen: ({ store }) => store?.id,
    take: (store: SellInStore, { lines }, settings) => ({
      store,
      dealer: dealerOf(store),
      // Each store may have products of its own.
      lines: hasSeveral(settings) ? [] : lines,
    }),
  },
  TYPE_DEALER: {
    label: 'Nhà phân phối',
    load: getListDealer,
    chosen: ({ dealer }) => dealer?.id,
    take: (dealer) => ({ dealer }),
  },
  TYPE_CATEGORY: {
    label: 'Ngành hàng',
    load: getCategoryByProduct,
    chosen: ({ lines: [line] }) => line?.categoryId,
    take: ({ id, name }, { lines: [line] }) => ({ lines: [{ ...line, categoryId: id, categoryName: name }] }),
  },
  TYPE_PRODUCTS: {
    label: 'Sản phẩm',
    load: getListProducts,
    shown: (products, { lines: [line] }) =>
      line?.categoryId ? products.filter(({ categoryId }) => categoryId === line.categoryId) : products,
    chosen: ({ lines: [line] }) => line?.id,
    take: (product, { lines: [line] }) => ({ lines: [{ ...line, ...product }] }),
  },
};

/** The headings over products: category and sub-category. */
export const byCategory: readonly Level<Line>[] = [
  { by: 'categoryId', title: ({ categoryName }) => categoryName ?? '' },
  { by: 'subCatId', title: ({ subCategory }) => subCategory ?? '' },
];

export const choiceOf = (type: PickType) => choices[type as ItemType];
