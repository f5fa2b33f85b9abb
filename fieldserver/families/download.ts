import { dayNumber } from '../clock.ts';
import { menusOf } from '../data/menus.ts';
import { dayPlan, type StoreRow } from '../data/stores.ts';
import { displayOf, sharedTables, storeTables } from '../data/tables.ts';
import type { World } from '../data/world.ts';
import { editionOf, found, get, paths, post, reply } from '../request.ts';
import { tasksOf } from '../tasks.ts';
import { dayMarkKey, dayMarks } from './attendants.ts';

/** The text of a value's members, without the braces. */
const membersOf = (value: object) => JSON.stringify(value).slice(1, -1);

/** Caches the JSON text of data that never change, because it has many megabytes in a large world. */
const prepared = new WeakMap<object, string>();
function once(owner: object, make: () => string) {
  const text = prepared.get(owner) ?? make();
  prepared.set(owner, text);
  return text;
}
const sharedText = (world: World) => once(world, () => membersOf(sharedTables(world.products)));
const storeText = (world: World, stores: StoreRow[]) =>
  once(stores, () => membersOf(storeTables(world.products, stores)));

const masterData = get(paths.URL_DOWNLOAD, (call) => {
  const { state, world } = call;
  const { employeeId } = call.employee;
  const stores = world.storesOf(employeeId);
  const [start, end] = ['1', 'Z'].map((code) => dayMarks(state).get(dayMarkKey(employeeId, code)));
  const taskList = tasksOf(state, stores, editionOf(call));
  const today = membersOf({ storeList: dayPlan(stores, dayNumber(), start, end), taskList });
  return `{${sharedText(world)},${storeText(world, stores)},${today}}`;
});

const historyDisplay = get(paths.URL_DOWNLOAD_HISTORY_DISPLAY, ({ employee, world }) =>
  displayOf(world.products, world.storesOf(employee.employeeId)),
);

const historyOfStore = get('display/historybyshop', ({ header, world }) =>
  found(
    displayOf(
      world.products,
      world.stores.filter(({ shopId }) => shopId === Number(header('shopId'))),
    ),
  ),
);

/** What a store last had of other brands: a model of each. */
const historyOfOthers = get(paths.URL_DOWNLOAD_HISTORY_DISPLAYCOMPETITOR, ({ world }) =>
  found(
    world.products.slice(1, 12).map((product) => ({
      competitorId: product.type,
      competitorName: product.division,
      categoryId: product.categoryId,
      category: product.categoryName,
      subCateId: product.subCatId,
      subCategory: product.subCategory,
      hModelName: product.productCode,
      hDisplay: 1,
      hPrice: product.price,
      productId: product.productId,
    })),
  ),
);

const historyMarket = get(paths.URL_DOWNLOAD_HISTORY_MARKET, () => []);

const products = get(paths.URL_DOWNLOAD_PRODUCT, ({ world }) =>
  once(world.products, () => JSON.stringify(found(world.products))),
);

const taskList = get('download/tasklist', (call) =>
  found(tasksOf(call.state, call.world.storesOf(call.employee.employeeId), editionOf(call))),
);

const menuList = get('download/listMenu', (call) =>
  found(menusOf(call.employee.groupType, call.base, editionOf(call))),
);

const deviceLog = post<{ deviceId: string }>('download/devicelog', 'once', () => reply(200, 'Đã ghi nhận'));

export const downloadRequests = [
  masterData,
  historyDisplay,
  historyOfStore,
  historyOfOthers,
  historyMarket,
  products,
  taskList,
  menuList,
  deviceLog,
];
