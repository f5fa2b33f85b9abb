/*
 * Makes up the out-of-stock figures from the products and stores of the world, so nothing has to
 * be stored. A product's ID gives a fixed percentage, and that percentage picks how many of the
 * filtered stores lack it. The summary request chooses one of several builders by its header
 * "typeSummary". The builders for products and for stores share the same helpers, so a product's
 * count agrees with its list of stores under the same filter.
 */
import { brands, type ProductRow } from '../data/products.ts';
import { province, type StoreRow } from '../data/stores.ts';
import type { World } from '../data/world.ts';
import { type Call, found, get, post } from '../request.ts';

const warehouses = [
  { wareType: 'Kho trung tâm', wareHouseName: 'Kho Thủ Đức', wareHouseCode: 'KHO1' },
  { wareType: 'Kho bảo hành', wareHouseName: 'Kho Tân Bình', wareHouseCode: 'KHO2' },
];

/**
 * The first state whose "below" exceeds the percentage applies, so the order must stay ascending.
 * 33 gives the first state, 34 the second and 67 the third. The last limit is 101 because the
 * percentage can be 100.
 */
const states = [
  { itemId: 1, itemName: 'Ổn định', colorStatus: '#2E7D32', below: 34 },
  { itemId: 2, itemName: 'Theo dõi', colorStatus: '#EF6C00', below: 67 },
  { itemId: 3, itemName: 'Thiếu hàng', colorStatus: '#C62828', below: 101 },
];

/** The fields by which a summary is filtered. */
type Filter = Partial<Record<'dealerName' | 'areaName' | 'provinceName' | 'districtName', string | null>> & {
  productId?: number;
};

/**
 * These names are both the values offered by dashboard/filterdata and the fields compared in
 * storesOf, so a field added here is sent and filtered at once.
 */
const areaOf = ({ dealerName, area, district }: StoreRow) => ({
  dealerName,
  areaName: area,
  provinceName: province,
  districtName: district,
});

/**
 * A filter field that is missing or null lets any store pass. Otherwise the value must be exactly
 * equal, and a store must match in all four fields.
 */
const storesOf = ({ stores }: World, filter: Filter) =>
  stores.filter((store) =>
    Object.entries(areaOf(store)).every(([name, value]) =>
      [undefined, null, value].includes(filter[name as 'areaName']),
    ),
  );

const productsOf = ({ products }: World) => products.filter(({ type }) => type === brands[0]?.id);

/** In how many percent of the stores a product is out of stock. It never changes. */
const percentOf = ({ productId }: ProductRow) => (Number(productId) * 37) % 101;
/**
 * Takes the stores from the front of the list, so the same filter gives the same stores again.
 * With 8 stores and 37 percent, 2.96 is rounded to the first 3.
 */
const without = (product: ProductRow, stores: StoreRow[]) =>
  stores.slice(0, Math.round((stores.length * percentOf(product)) / 100));

const summaries: Record<string, (world: World, filter: Filter) => object[]> = {
  // The filter is ignored here. Half of a dealer's stores, rounded up, count as lacking something:
  // 5 stores give 3.
  DEALER: (world) =>
    [...Map.groupBy(world.stores, ({ dealerName }) => dealerName)].map(([dealerName, stores]) => ({
      dealerName,
      titleShopOOS: 'Cửa hàng hết hàng',
      shopOOS: Math.ceil(stores.length / 2),
      totalShopHCP: stores.length,
      titleProductOOS: 'Sản phẩm hết hàng:',
      productOOS: productsOf(world).filter((product) => percentOf(product) > 0).length,
      titleGroup: dealerName,
    })),
  DESCRIPTION: () => states,
  PRODUCT: (world, filter) =>
    productsOf(world).map((product) => {
      const stores = storesOf(world, filter);
      // A product with the ID 10 gets 370 % 101 = 67, which is the third state.
      const percentOOS = percentOf(product);
      const state = states.find(({ below }) => percentOOS < below);
      return {
        productId: product.productId,
        productName: product.productName,
        productCode: product.productCode,
        groupName: product.subCategory,
        tabName: product.categoryName,
        highlightDescription: state?.itemName,
        colorHighlight: state?.colorStatus,
        shopDisplay: stores.length,
        percentOOS,
        shopOOS: without(product, stores).length,
        titleShopDisplay: 'Cửa hàng trưng bày',
        titleShopOOS: 'Cửa hàng hết hàng',
      };
    }),
  SHOP: (world, filter) => {
    // Without a known product there is no percentage to apply, so the list stays empty.
    const product = world.products.find(({ productId }) => productId === filter.productId);
    return product ? without(product, storesOf(world, filter)) : [];
  },
};

/**
 * An unknown summary type is answered with an empty list, not with an error.
 */
const summary = ({ header, body, world }: Call<Filter>) => found(summaries[header('typeSummary')]?.(world, body) ?? []);

export const outOfStockRequests = [
  get('oos/warehouse', () => found(warehouses)),
  post('oos/summary', 'twice', summary),
  get('dashboard/filterdata', ({ world }) => found(world.stores.map(areaOf))),
];
