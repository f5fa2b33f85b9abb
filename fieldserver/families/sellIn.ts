/*
 * Handles orders of stores: what can be ordered, sending, listing, deciding and deleting. Sent
 * lines become separate waiting records in 'sellInOrder', which ordersOf selects and shown joins
 * with product, store and distributor names. Once confirmed is no longer 0, neither decide nor
 * remove accepts the order. For leaders storesOf gives all stores, for others their own, and both
 * the store list and the order lists without a chosen store depend on it.
 */
import { dayNumber, dayText } from '../clock.ts';
import { reportAt } from '../data/menus.ts';
import { leads } from '../data/people.ts';
import { brands, type ProductRow } from '../data/products.ts';
import type { StoreRow } from '../data/stores.ts';
import { distributors } from '../data/tables.ts';
import type { World } from '../data/world.ts';
import { type Call, found, get, listIn, post, reply } from '../request.ts';
import type { State } from '../state.ts';
import { finishTask } from '../tasks.ts';

interface Line {
  OrderNo: string;
  DealerId: number;
  CompetitorId: number;
  CategoryId: number;
  ProductId: number;
  Quantity: number | null;
  PriceNPP?: number;
  /**
   * An empty string stands for no price; shown sends 0 instead.
   */
  Price: number | '';
}

/** Each line that a phone has sent is an order of its own. */
interface Order {
  orderId: number;
  shopId: number;
  workDate: number;
  line: Line;
  /** 0 waiting, 1 confirmed, 2 refused. */
  confirmed: number;
  /**
   * Null while the order waits; decide fills in the id and name of the user who decided.
   */
  confirmBy: number | null;
  confirmByName: string | null;
}

const orders = (state: State) => state.records<Order>('sellInOrder');

/** Yesterday's orders of the first two stores: one waits for a decision. */
export function seedSellIn(state: State, { products, stores }: World) {
  // Leaves existing orders alone, so calling this again adds no duplicates.
  if (orders(state).all().length) return;
  const waits = { confirmed: 0, confirmBy: null, confirmByName: null };
  const decided = { confirmed: 1, confirmBy: 103, confirmByName: 'Lê Minh Anh' };
  const own = products.filter(({ type }) => type === brands[0]?.id);
  // The index ties each decision to a product of the first brand and to a store: 0 is the waiting
  // order HD001, 1 the confirmed HD002.
  for (const [index, decision] of [waits, decided].entries()) {
    const { productId, categoryId, type, price } = own[index] ?? {};
    const line: Line = {
      OrderNo: `HD00${index + 1}`,
      DealerId: 1,
      CompetitorId: Number(type),
      CategoryId: Number(categoryId),
      ProductId: Number(productId),
      Quantity: 5,
      Price: Number(price),
    };
    const { shopId = 0 } = stores[index] ?? {};
    orders(state).add((orderId) => ({ orderId, shopId, workDate: dayNumber(-1), line, ...decision }));
  }
}

/** The status of an order, by `confirmed`. */
const states = [
  { statusOrder: 'Chờ xác nhận', colorStatus: 'bluedark' },
  { statusOrder: 'Đã xác nhận', colorStatus: 'success' },
  { statusOrder: 'Từ chối', colorStatus: 'danger' },
];

/** Returns the user's stores, or all stores if the user leads others. */
const storesOf = ({ employee, world }: Call) =>
  leads(employee.groupType) ? world.stores : world.storesOf(employee.employeeId);

/**
 * Takes the line out of the order and sends its values under other names. The status label is
 * found by using confirmed as an index into states, so it has to be 0, 1 or 2.
 */
const shown = ({ employee, world }: Call, { line, ...order }: Order) => {
  const product = world.products.find(({ productId }) => productId === line.ProductId);
  // The category name is taken from whichever product of that category comes first, so a line
  // without a known product can still show one.
  const category = world.products.find(({ categoryId }) => categoryId === line.CategoryId);
  // Without a known product the brand's name stands in for the product's. isConfirm is 1 only if a
  // leader looks at an order that still waits.
  return {
    ...order,
    ...states[order.confirmed],
    orderNo: line.OrderNo,
    date: dayText(order.workDate),
    shopName: world.stores.find(({ shopId }) => shopId === order.shopId)?.shopName,
    dealerName: distributors.find(({ dealerId }) => dealerId === line.DealerId)?.dealerName,
    // Some pages show the category before the product, whose own name begins with it.
    categoryName: product ? '' : category?.categoryName,
    productName: product?.productName ?? brands.find(({ id }) => id === line.CompetitorId)?.name,
    price: line.Price || 0,
    priceNPP: line.PriceNPP ?? 0,
    quantityValue: line.Quantity,
    isConfirm: leads(employee.groupType) && !order.confirmed ? 1 : 0,
  };
};

/** Returns orders, the latest day first. `from` and `to` are YYYYMMDD, or "" for no limit. */
const ordersOf = (call: Call, shopId: number, from: string, to: string) => {
  // A shopId of 0 means no single store, and the stores of the user are taken instead.
  const stores = new Set(shopId ? [shopId] : storesOf(call).map((store) => store.shopId));
  // An empty "from" becomes 0, which lets every day through. An empty "to" would also become 0 and
  // shut every day out, hence its separate test. The sort works on the filtered array, and orders
  // of the same day keep their order.
  return orders(call.state)
    .all()
    .filter((order) => stores.has(order.shopId))
    .filter(({ workDate }) => workDate >= Number(from) && (!to || workDate <= Number(to)))
    .sort((a, b) => b.workDate - a.workDate)
    .map((order) => shown(call, order));
};

const upload = post<{ ShopId: number; WorkDate: number | string }>('sellin/upload', 'once', ({ body, state }) => {
  const { ShopId: shopId, WorkDate } = body;
  for (const line of listIn<Line>(body, 'Details')) {
    // The fields all lines have in common except the id, which add hands out below for each
    // record. WorkDate may come as text and is stored as a number, as the date filter needs it.
    const order = { shopId, workDate: Number(WorkDate), line, confirmed: 0, confirmBy: null, confirmByName: null };
    orders(state).add((orderId) => ({ orderId, ...order }));
  }
  // Runs once per upload, after its lines are stored.
  finishTask(state, shopId, reportAt('sellin'), Number(WorkDate));
  return reply(200, 'Đã gửi đơn hàng');
});

const decide = ({ body, employee, state }: Call<Pick<Order, 'orderId' | 'confirmed'>>) => {
  const order = orders(state).get(body.orderId);
  if (!order) return reply(404, 'Không tìm thấy đơn hàng');
  // Allows a single decision: an order at 1 or 2 is refused, so the first decider's name stays.
  if (order.confirmed) return reply(400, 'Đơn hàng đã được xử lý');
  const { employeeId: confirmBy, employeeName: confirmByName } = employee;
  // The record is replaced as a whole, so the old fields are spread in first and the decision laid
  // over them.
  orders(state).put(order.orderId, { ...order, confirmed: body.confirmed, confirmBy, confirmByName });
  return reply(200, 'Đã cập nhật đơn hàng');
};

const remove = ({ body, state }: Call<Pick<Order, 'orderId'>[]>) => {
  // Checks the whole list before removing anything, so one decided order keeps all of them in
  // place. An unknown id does not stop the others.
  if (body.some(({ orderId }) => orders(state).get(orderId)?.confirmed))
    return reply(400, 'Không thể xóa đơn hàng đã được xử lý');
  for (const { orderId } of body) orders(state).remove(orderId);
  return reply(200, 'Đã xóa đơn hàng');
};

/** A product as the application's pick lists show it. */
const choiceOf = (product: ProductRow) => ({
  id: product.productId,
  name: product.productName,
  productCode: product.productCode,
  categoryId: product.categoryId,
  categoryName: product.categoryName,
  subCatId: product.subCatId,
  subCategory: product.subCategory,
  competitorId: product.type,
});

/** Returns the stores with the products that they can order. Every third store has no distributor. */
const storeList = (call: Call) => {
  // Limits the choice to the first brand and categories up to 3. Sorting by category and then
  // subcategory also sets the order of the groups below, as Map.groupBy keeps the order of first
  // occurrence.
  const own = call.world.products
    .filter(({ type, categoryId }) => type === brands[0]?.id && Number(categoryId) <= 3)
    .sort((a, b) => Number(a.categoryId) - Number(b.categoryId) || Number(a.subCatId) - Number(b.subCatId));
  const categories = Map.groupBy(own, ({ categoryId }) => categoryId);
  // The same text goes to each store, so it is built once outside the loop.
  const listProduct = JSON.stringify(own.map(choiceOf));
  // A group has at least one product, and its first one supplies the name and type of the
  // category.
  const listCategory = JSON.stringify(
    [...categories].map(([id, [first]]) => ({ id, name: first?.categoryName, type: first?.type })),
  );
  // The remainder picks the distributor: indexes 0 and 1 get the first and second, index 2 spreads
  // false and so gets no fields, and index 3 starts over.
  return found(
    storesOf(call).map(({ shopId, shopName }: StoreRow, index) => ({
      id: shopId,
      name: shopName,
      ...(index % 3 < 2 && distributors[index % 3]),
      listProduct,
      listCategory,
    })),
  );
};

/**
 * Both order lists use ordersOf: 'sellin/list' can narrow to the store in its header, while
 * 'sellin/getorderconfirm' passes 0 to cover all stores of the user.
 */
export const sellInRequests = [
  get('sellin/storelist', storeList),
  upload,
  get('sellin/list', (call) =>
    found(ordersOf(call, Number(call.header('ShopId')), call.header('FromDate'), call.header('ToDate'))),
  ),
  post<{ fromDate: string; toDate: string }>('sellin/getorderconfirm', 'twice', (call) =>
    found(ordersOf(call, 0, call.body.fromDate, call.body.toDate)),
  ),
  post('sellin/updateorder', 'twice', decide),
  post('sellin/delete', 'once', remove),
];
