/*
 * Checks how the menu queries join menu rows with the tasks of stores, against a database that is
 * filled once. The tests share that data and run in order: the second reopens report 3 in store 5,
 * and the third relies on the same report still being done in store 6.
 */
import { today } from '@/core/format/dates';
import { keyValue } from '@/platform/keyValue';
import { CreateDb, Insert, query } from '@/storage/database';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { menulist, taskList } from '@/storage/tables';
import { GetMenu, GetMenuKPI, SetRequestReportAction } from './menus';

const menu = (id: number, byShop: number, SortList: number) => ({ id, byShop, SortList, menuNameVN: `Menu ${id}` });
const task = (shopId: number, reportId: number, taskDone: number) => ({ shopId, reportId, taskDone, fistTask: 0 });

beforeAll(async () => {
  await keyValue.set('EmployeeId', '7');
  await CreateDb(7);
  // `SortList` runs against the ids, so the expected order 2, 1 can only come from sorting.
  await Insert(menulist, [menu(1, 0, 2), menu(2, 0, 1), menu(3, 1, 2), menu(4, 1, 1)]);
  await Insert(taskList, [task(5, 1, 0), task(6, 1, 1), task(5, 3, 1), task(6, 3, 1)]);
});

test('the home lists a report once for each store with a task', async () => {
  const rows = await GetMenu();
  expect(rows.map(({ id, taskDone }) => [id, taskDone])).toEqual([
    [2, null],
    [1, 0],
    [1, 1],
  ]);
});

test('a store lists its own tasks, and a manager opens one of them again', async () => {
  await SetRequestReportAction({ shopId: 5, reportId: 3 });
  const rows = await GetMenuKPI(1, { shopId: 5 });
  expect(rows.map(({ kpiId, name, taskDone, taskAlter }) => [kpiId, name, taskDone, taskAlter])).toEqual([
    [4, 'Menu 4', null, null],
    [3, 'Menu 3', 0, 'Chưa hoàn thành'],
  ]);
  // The update matches store and report together, so store 6 keeps its done task.
  expect(await query('SELECT taskDone FROM taskList WHERE shopId = 6 AND reportId = 3')).toEqual([{ taskDone: 1 }]);
});

test('a report that the server has is not done while a photo of it waits', async () => {
  // The stored task still has `taskDone` 1; the unsent photo alone makes the query return 0.
  await InsertPhotosItem({ shopId: 6, reportId: 3, photoDate: today(), dataUpload: 0 });
  const [, report] = await GetMenuKPI(1, { shopId: 6 });
  expect([report?.taskDone, report?.taskAlter]).toEqual([0, 'Chưa hoàn thành']);
});
