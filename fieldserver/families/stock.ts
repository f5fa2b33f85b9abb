/*
 * Serves and saves stock counts, for the products of a store on a day and for whole warehouses. A
 * store's rows start from its stock history, and a saved count replaces the figure of the history.
 * Store counts are kept one by one under store, day and product, while a warehouse keeps the
 * complete list of its last upload. Lists inside a row travel as JSON text.
 */
import { categoryList } from '../data/products.ts';
import { storeTables } from '../data/tables.ts';
import { type Call, found, get, post, reply } from '../request.ts';
import type { State } from '../state.ts';

interface StockLine {
  ProductId: number;
  /**
   * A null is stored like a number, but stockOfStore then shows the figure from the history,
   * because ?? skips null. A count of 0 is kept and shown.
   */
  Stock: number | null;
}

/** What was counted last, by store, day and product. */
const counts = (state: State) => state.records<number | null>('stock');
/**
 * Saving and reading must build the key from the same three numbers. Store 101, day 20300107 and
 * product 5 give 101/20300107/5.
 */
const keyOf = (shopId: number, workDate: number, productId: number) => `${shopId}/${workDate}/${productId}`;

const tabs = JSON.stringify(categoryList.map(({ id, name }) => ({ tabId: id, tabName: name })));

const stockOfStore = ({ header, state, world }: Call) => {
  const [shopId, workDate] = [Number(header('ShopId')), Number(header('WorkDate'))];
  // storeTables takes a list of stores, so the one store stays in an array, which is empty for an
  // unknown id.
  const store = world.stores.filter((one) => one.shopId === shopId);
  const rows = storeTables(world.products, store).stockHistory.map(({ productId, stock }) => {
    const product = world.products.find((one) => one.productId === productId);
    return {
      shopId,
      workDate,
      productId,
      productName: product?.productName,
      categoryId: product?.categoryId,
      subCategoryName: product?.subCategory ?? '',
      stock: counts(state).get(keyOf(shopId, workDate, Number(productId))) ?? stock,
    };
  });
  // localeCompare needs text on both sides, which is why a missing subcategory became an empty
  // string above.
  const sorted = rows.toSorted((one, other) => one.subCategoryName.localeCompare(other.subCategoryName));
  // The rows are numbered after sorting, so indexMain is the place on the screen list. Only the
  // first row carries the tabs; for the others the condition is false, and spreading false adds
  // nothing.
  return found(sorted.map((row, indexMain) => ({ ...row, indexMain, ...(indexMain === 0 && { tabData: tabs }) })));
};

const saveStockOfStore = ({ body, state }: Call<(StockLine & { ShopId: number; WorkDate: number })[]>) => {
  for (const line of body) counts(state).put(keyOf(line.ShopId, line.WorkDate, line.ProductId), line.Stock);
  return reply(200, 'Đã lưu tồn kho');
};

/** The stock that was last sent, by warehouse. */
const warehouseStock = (state: State) => state.records<object[]>('warehouseStock');
/**
 * The ids start at 1 and match the numbers in the codes, so the first warehouse has id 1 and code
 * KHO1.
 */
const warehouses = ['Thủ Đức', 'Tân Bình'].map((name, index) => ({
  warehouseId: index + 1,
  wareHouseCode: `KHO${index + 1}`,
  wareHouseName: `Kho ${name}`,
  address: `Quận ${name}, TP. Hồ Chí Minh`,
}));

const warehouseList = ({ state }: Call) =>
  found(
    warehouses.map((warehouse) => ({
      ...warehouse,
      listStock: JSON.stringify(warehouseStock(state).get(warehouse.warehouseId) ?? []),
    })),
  );

const saveWarehouse = ({ body, state }: Call<(StockLine & { WarehouseId: number; HaveBusiness: number | null })[]>) => {
  // Grouping first lets one upload cover several warehouses. Each group replaces the stored list
  // of its warehouse, and warehouses that are not in the body keep theirs.
  for (const [warehouseId, lines] of Map.groupBy(body, ({ WarehouseId }) => WarehouseId)) {
    const stock = lines.map(({ ProductId, Stock, HaveBusiness }) => ({ ProductId, Stock, HaveBusiness, IsUpload: 1 }));
    warehouseStock(state).put(warehouseId, stock);
  }
  return reply(200, 'Đã gửi tồn kho');
};

export const stockRequests = [
  get('stock/getlist', stockOfStore),
  post('stock/savebyshop', 'twice', saveStockOfStore),
  get('stock/listwarehouse', warehouseList),
  post('stock/uploadwarehouse', 'twice', saveWarehouse),
];
