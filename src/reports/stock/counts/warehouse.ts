import { listIn, recordIn } from '@/core/format/read';
import type { Warehouse, WarehouseLine } from '@/storage/stock/inventory';
import type { getAllProductStock } from '@/storage/stock/products';
import type { StockItem } from './item';

// The stock of a warehouse. The phone only saves a draft of it.

type Product = Awaited<ReturnType<typeof getAllProductStock>>[number];

interface Earlier extends Pick<WarehouseLine, 'ProductId' | 'Stock' | 'HaveBusiness'> {
  /** 1: sent. */
  IsUpload?: number;
}

const earlierOf = ({ listStock }: Warehouse) => listIn<Earlier>(listStock) ?? [];

export const isWarehouseSent = (warehouse: Warehouse) => earlierOf(warehouse)[0]?.IsUpload === 1;

/** The entries for a warehouse, by product id. */
type Counts = Record<string, Pick<StockItem, 'quanity' | 'haveBusiness'>>;

/** The entries that the server has. Those that it lacks are null. */
export function countsOf(warehouse: Warehouse, products: readonly Product[]): Counts {
  const earlier = new Map(earlierOf(warehouse).map((line) => [line.ProductId, line]));
  const counts = products.map(({ productId }) => {
    const { Stock = null, HaveBusiness = null } = earlier.get(Number(productId)) ?? {};
    return [productId, { quanity: Stock, haveBusiness: HaveBusiness }];
  });
  return Object.fromEntries(counts);
}

export const itemsOf = (products: readonly Product[], counts: Counts) =>
  products.map((product): StockItem => {
    const { quanity = null, haveBusiness = null } = counts[String(product.productId)] ?? {};
    return { ...product, divisionId: Number(product.type), quanity, haveBusiness, upload: null };
  });

/** The name of the draft with the unsent entries of a warehouse. */
export const draftOf = (warehouse: Warehouse | undefined) => `WAREHOUSE ${warehouse?.warehouseId}`;

/** Reads a draft. Earlier builds saved a list. */
export const readCounts = (json: unknown): Counts | undefined => {
  const list = listIn<StockItem>(json);
  if (!list) return recordIn(json) as Counts | undefined;
  return Object.fromEntries(list.map(({ productId, quanity, haveBusiness }) => [productId, { quanity, haveBusiness }]));
};

export const linesOf = ({ warehouseId }: Warehouse, items: readonly StockItem[]): WarehouseLine[] =>
  items.map(({ productId, quanity, haveBusiness, divisionId }) => ({
    WarehouseId: warehouseId,
    ProductId: Number(productId),
    Stock: quanity,
    HaveBusiness: haveBusiness,
    type: divisionId,
  }));
