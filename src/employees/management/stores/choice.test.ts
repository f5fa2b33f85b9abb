import { keyValue } from '@/platform/keyValue';
import type { ManagedEmployee } from '@/storage/employee/Employee';
import { chosenStores, type EmployeeStoreRow, keepChoice, openChoice, sorted } from './choice';

beforeEach(() => keyValue.clear());

const store = (shopId: number, IsChose = 0): EmployeeStoreRow => ({ shopId, IsChose });
const ticks = (stores: readonly EmployeeStoreRow[]) => stores.map(({ shopId, IsChose }) => `${shopId}:${IsChose}`);
const employee = (employeeId: number, ...stores: EmployeeStoreRow[]) =>
  ({ employeeId, dataStore: JSON.stringify(stores) }) as ManagedEmployee;

test("a day begins with the server's ticks, and the supervisor's ticks are kept", async () => {
  const listed = [store(1, 1), store(2)];
  expect(ticks(await openChoice(7, 87, listed))).toEqual(['1:1', '2:0']);
  await keepChoice(7, 87, [store(1), store(2, 1), store(3, 1)]);
  // Store 3 is listed no more, and 4 is new.
  expect(ticks(await openChoice(7, 87, [...listed, store(4, 1)]))).toEqual(['1:0', '2:1', '4:0']);
  expect(ticks(await openChoice(7, 88, listed))).toEqual(['1:1', '2:0']);
});

test('the chosen stores are those that are ticked, for each employee who has them', async () => {
  const employees = [
    employee(7, store(1, 1), store(2)),
    employee(8, store(1, 1)),
    { employeeId: 9 } as ManagedEmployee,
  ];
  const chosen = async () => (await chosenStores(employees, 87)).map(({ shopId }) => shopId);
  expect(await chosen()).toEqual([1, 1]);
  await keepChoice(7, 87, [store(1), store(2, 1)]);
  expect(await chosen()).toEqual([2, 1]);
  // This is saved when all are unticked.
  await keepChoice(8, 87, []);
  expect(await chosen()).toEqual([2]);
  expect(ticks(await openChoice(8, 87, [store(1, 1)]))).toEqual(['1:1']);
});

test('stores without a sales figure are sorted like those with 0, and equal ones keep their order', () => {
  const stores = [{ shopId: 1, TotalLastDate: 5 }, { shopId: 2 }, { shopId: 3, TotalLastDate: 0 }];
  const ids = (order: Parameters<typeof sorted>[1]) => sorted(stores, order).map(({ shopId }) => shopId);
  expect([ids(undefined), ids('salesUp'), ids('salesDown')]).toEqual([
    [1, 2, 3],
    [2, 3, 1],
    [1, 2, 3],
  ]);
});
