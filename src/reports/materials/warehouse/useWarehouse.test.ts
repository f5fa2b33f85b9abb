/*
 * Tests `useWarehouse` and `proposalFault` with a mocked stock, picker and dialogs and a fake
 * network. The harness returns each tab as its title followed by the ids of its rows, which shows
 * grouping and search results in one value. The tests cover which warehouse a function loads, how
 * long a search filters, and when entries are given up.
 */
import { act, renderHook } from '@testing-library/react-native';
import { pickOne } from '@/components/pick/PickSheet';
import { hasUnsaved } from '@/core/view/unsaved';
import { fakeNetwork } from '@/platform/network/index.fake';
import { getWarehouseStock, type POPStockRow } from '@/storage/materials/warehouse';
import { proposalFault } from './proposals';
import { useWarehouse } from './useWarehouse';

jest.mock('@/components/pick/PickSheet');
jest.mock('@/core/overlay/dialogs');
jest.mock('@/storage/materials/warehouse');

const row = (popId: number, groupName: string, popName: string) => ({ popId, groupName, popName }) as POPStockRow;
/**
 * The list has warehouses 1 and 2 while the menu item names 7, so the id in the request tells
 * which source was used.
 */
const warehouses = [1, 2].map((WareHouseId) => ({ WareHouseId, WareHouseName: `Kho ${WareHouseId}` }));

async function open(kpiId: number) {
  // Row 4 has no group name. It never appears in a tab, not even when a search matches its name.
  jest
    .mocked(getWarehouseStock)
    .mockResolvedValue([row(1, 'A', 'Kệ'), row(2, 'B', 'kệ gỗ'), row(3, 'A', 'Tờ rơi'), row(4, '', 'Kệ')]);
  const params = { kpiId, menuName: '', wareHouseId: 7, wareHouseList: JSON.stringify(warehouses) };
  const { result } = await renderHook(() => useWarehouse(params));
  return {
    stock: () => result.current,
    run: (work: (stock: typeof result.current) => unknown) => act(async () => void (await work(result.current))),
    seen: () => result.current.tabs.map(({ title, rows }) => [title, ...rows.map(({ popId }) => popId)]),
  };
}

// 1 takes the first warehouse of the list, 3 uses the menu item's own and asks for `onlyShort`. 6
// is not among the functions and falls back to the menu item's own without options.
test.each([
  [1, 1, undefined],
  [3, 7, true],
  [6, 7, undefined],
])('function %d shows warehouse %d', async (kpiId, warehouse, onlyShort) => {
  await open(kpiId);
  expect(getWarehouseStock).toHaveBeenLastCalledWith(warehouse, onlyShort);
});

test('a search goes through all groups until one is opened', async () => {
  const { run, seen, stock } = await open(4);
  // Both tabs show the same finds, 1 and 2, although 2 belongs to the second group.
  await run(({ find }) => find('KỆ'));
  expect(seen()).toEqual([
    ['A', 1, 2],
    ['B', 1, 2],
  ]);
  // Opening a tab keeps the text in the field but ends its effect, so each tab has its own rows
  // again.
  await run(({ openTab }) => openTab(1));
  expect([stock().search, seen()]).toEqual([
    'KỆ',
    [
      ['A', 1, 3],
      ['B', 2],
    ],
  ]);
});

test('entries are lost only once another warehouse has loaded', async () => {
  const { run, stock } = await open(4);
  await run(({ rows, edit }) => rows[0] && edit(rows[0], { UserInput: '3' }));
  // The lasting answer of the picker. The one-time answer further down takes precedence for a
  // single call, after which this one applies again.
  jest.mocked(pickOne).mockResolvedValue(warehouses[1]);
  const state = () => [stock().warehouse.WareHouseName, stock().rows[0]?.UserInput, hasUnsaved()];
  // Offline, the load throws before it asks for rows, so the old warehouse stays together with its
  // entry.
  fakeNetwork.set({ connected: false });
  await run(({ choose }) => choose?.());
  expect(state()).toEqual(['Kho 1', '3', true]);
  fakeNetwork.set({ connected: true });
  // Picks the warehouse that is already shown. The hook treats this as no choice, so nothing is
  // loaded and the entry stays.
  jest.mocked(pickOne).mockResolvedValueOnce(warehouses[0]);
  await run(({ choose }) => choose?.());
  expect(state()).toEqual(['Kho 1', '3', true]);
  await run(({ choose }) => choose?.());
  expect(state()).toEqual(['Kho 2', undefined, false]);
});

// Each case is the typed text, the total stock and the expected message. The whole stock may be
// ordered, a stock of null counts as 0, and an empty text passes even without stock.
test.each([
  ['', 0, undefined],
  ['0', 5, 'Số lượng đề xuất lớn hơn 0.'],
  ['5', 5, undefined],
  ['7', 5, 'Số lượng đề xuất không được lớn hơn tồn kho tổng.5'],
  ['1', null, 'Số lượng đề xuất không được lớn hơn tồn kho tổng.0'],
])('a proposal of "%s" from %p', (typed, quantity, fault) => {
  expect(proposalFault(typed, { quantity } as POPStockRow)).toBe(fault);
});
