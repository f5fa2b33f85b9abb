import { listIn } from '@/core/format/read';
import { readDraft, removeDraft, writeDraft } from '@/storage/drafts/drafts';
import type { Warehouse, WarehouseLine } from '@/storage/stock/inventory';
import type { getAllProductStock } from '@/storage/stock/products';
import type { StockItem } from './item';

// The stock of a warehouse. Only the server keeps it.

type Product = Awaited<ReturnType<typeof getAllProductStock>>[number];

interface Earlier extends Pick<WarehouseLine, 'ProductId' | 'Stock' | 'HaveBusiness'> {
  /** 1: sent. */
  IsUpload?: number;
}

const earlierOf = ({ listStock }: Warehouse) => listIn<Earlier>(listStock) ?? [];

export const isWarehouseSent = (warehouse: Warehouse) => earlierOf(warehouse)[0]?.IsUpload === 1;

/** The products with what the server has of them in a warehouse. */
export function itemsOf(warehouse: Warehouse, products: readonly Product[]): StockItem[] {
  const earlier = new Map(earlierOf(warehouse).map((line) => [line.ProductId, line]));
  return products.map((product) => {
    const { Stock = null, HaveBusiness = null } = earlier.get(Number(product.productId)) ?? {};
    return { ...product, divisionId: Number(product.type), quanity: Stock, haveBusiness: HaveBusiness, upload: null };
  });
}

/** What is typed for a warehouse outlasts the screen, until it is sent. */
const draftOf = ({ warehouseId }: Warehouse) => `WAREHOUSE ${warehouseId}`;
type Entered = Pick<StockItem, 'productId' | 'quanity' | 'haveBusiness'>;

export async function withDraft(warehouse: Warehouse, items: StockItem[]): Promise<StockItem[]> {
  const kept = listIn<Entered>(await readDraft(draftOf(warehouse))) ?? [];
  const entered = new Map(kept.map((item) => [item.productId, item]));
  const typed = items.map((item) => ({ ...item, ...entered.get(item.productId) }));
  if (!isWarehouseSent(warehouse)) return typed;
  // The answer to the send may have been lost: what the server has by now is no draft any more.
  await keepDraft(warehouse, typed);
  return items;
}

/** Keeps what differs from the server's. */
export function keepDraft(warehouse: Warehouse, items: readonly StockItem[]) {
  const earlier = new Map(earlierOf(warehouse).map((line) => [line.ProductId, line]));
  const entered = items.flatMap(({ productId, quanity, haveBusiness }): Entered[] => {
    const { Stock = null, HaveBusiness = null } = earlier.get(Number(productId)) ?? {};
    return quanity === Stock && haveBusiness === HaveBusiness ? [] : [{ productId, quanity, haveBusiness }];
  });
  return entered.length ? writeDraft(draftOf(warehouse), entered) : endDraft(warehouse);
}

export const endDraft = (warehouse: Warehouse) => removeDraft(draftOf(warehouse));

export const linesOf = ({ warehouseId }: Warehouse, items: readonly StockItem[]): WarehouseLine[] =>
  items.map(({ productId, quanity, haveBusiness, divisionId }) => ({
    WarehouseId: warehouseId,
    ProductId: Number(productId),
    Stock: quanity,
    HaveBusiness: haveBusiness,
    type: divisionId,
  }));
