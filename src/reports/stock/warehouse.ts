import { listIn } from '@/core/format/read';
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

export const linesOf = ({ warehouseId }: Warehouse, items: readonly StockItem[]): WarehouseLine[] =>
  items.map(({ productId, quanity, haveBusiness, divisionId }) => ({
    WarehouseId: warehouseId,
    ProductId: Number(productId),
    Stock: quanity,
    HaveBusiness: haveBusiness,
    type: divisionId,
  }));
