/*
 * Serves the to-do lists of stores and the forms about a store, and saves what users change in
 * them. Reads combine fixed starting data with the records in the State, and writes touch only the
 * records, so the starting data stays as it is. Saving a store form also finishes the matching
 * task of that store.
 */
import { dayNumber } from '../clock.ts';
import { managedStoreMenu, reportAt } from '../data/menus.ts';
import { managedStoreForm, visitedStoreForm } from '../data/storeForms.ts';
import { type Call, found, get, listIn, post, Refusal, reply } from '../request.ts';
import type { State } from '../state.ts';
import { finishTask } from '../tasks.ts';

/** The to-do list of each store. */
const todos = (state: State) => state.records<object[]>('todo');
/**
 * These tasks stand in until a list is saved for the store.
 */
const firstTodos = [
  { statusId: 1, statusName: 'Hôm nay', taskName: 'Kiểm tra thẻ giá khu tivi', isColor: '#336699' },
  { statusId: 2, statusName: 'Đang thực hiện', taskName: 'Xin thêm kệ trưng bày', isColor: '#ff6347' },
];

const todoList = ({ header, employee, state, world }: Call) => {
  const shopId = Number(header('shopId'));
  // Without a store id the header gives 0, and the employee's own stores are listed instead.
  const stores = shopId ? world.stores.filter((one) => one.shopId === shopId) : world.storesOf(employee.employeeId);
  const rows = stores.map((store) => {
    const tasks = firstTodos.map((task) => ({ ...task, shopId: store.shopId, taskDate: dayNumber() }));
    // The operator ?? falls back only when nothing was saved. A saved empty list stays empty, so
    // finished tasks do not come back.
    return { shopName: store.shopName, dataTask: JSON.stringify(todos(state).get(store.shopId) ?? tasks) };
  });
  return found(rows);
};

const saveTodos = ({ header, body, state }: Call<{ shopId: number }>) => {
  // The check runs before anything is stored, so a refused request leaves the old list in place.
  if (header('Content') !== 'application/json') throw new Refusal(400, 'The header "Content" is missing.');
  // The list is stored whole, so a client has to send the tasks that stay as well as the changed
  // ones.
  todos(state).put(body.shopId, listIn(body, 'dataTask'));
  return reply(200, 'Đã lưu công việc');
};

/** The values that were changed in the forms about a store, by store. */
const changes = (state: State) => state.records<object>('storeChange');
const trackingStore = ({ header, state, world }: Call) => {
  const shopId = Number(header('shopId'));
  const store = world.everyStore.find((one) => one.shopId === shopId);
  const isManaged = Number(header('reportId')) === managedStoreMenu;
  const table1 = isManaged ? managedStoreForm : visitedStoreForm;
  // The saved values are spread last and win over the store's own. A store without changes spreads
  // undefined, which adds nothing.
  return found({ table: [{ ...store, ...changes(state).get(shopId) }], table1 });
};

const saveTrackingStore = ({ header, body, state }: Call<object>) => {
  changes(state).put(header('shopId'), body);
  finishTask(state, Number(header('shopId')), reportAt('trackingstore'));
  return reply(200, 'Đã cập nhật thông tin cửa hàng');
};

export const shopRequests = [
  get('shops/todolist', todoList),
  post('shops/update/todolist', 'once', saveTodos),
  get('shops/trackingstore', trackingStore),
  post('shops/update/trackingstore', 'twice', saveTrackingStore),
];
