import { firstStop } from '@/core/checks/checks';
import { confirm, optionConfirm } from '@/core/overlay/dialogs';
import type { InstalledPOP } from '@/storage/materials/installPOP';
import type { StoreMaterial } from '@/storage/materials/materials';
import { checks, type Deployment, groupsOf, isEntered, isTyped } from './deployment';
import { checks as checksOfInstalled, tabsOf, withEntries } from './installed';

jest.mock('@/core/overlay/dialogs');
beforeEach(() => jest.mocked(confirm).mockResolvedValue(true));

const material = (popId: number, groupName: string, popName: string) =>
  ({ popId, groupName, popName }) as StoreMaterial;

test('groups and the material in them are sorted by name', () => {
  const mixed = [material(1, 'b', 'z'), material(2, 'B', 'y'), material(3, 'b', 'a'), material(4, 'B', 'Z')];
  expect(
    groupsOf(mixed).map(({ name, items }) => [name, ...items.map(({ popId, isParent }) => [popId, isParent])]),
  ).toEqual([
    ['B', [4, true], [2, false]],
    ['b', [3, true], [1, false]],
  ]);
});

const reason = 'Bạn đã nhập số lượng nhưng chưa chọn lí do triển khai.  - Nhóm : G     - POP : 2';
const quantity = 'Bạn đã chọn lí do triển khai nhưng chưa nhập số lượng.  - Nhóm : G     - POP : 2';
test.each<[string, Partial<Deployment>, string | undefined]>([
  ['nothing', {}, 'Vui lòng làm báo cáo'],
  ['a 0 of the server', { quantity: 0 }, 'Vui lòng làm báo cáo'],
  ['a 0 without a reason', { quantity: '0' }, reason],
  ['a 0 with a reason', { quantity: '0', reasonId: 4 }, undefined],
  ['a reason alone', { quantity: null, reasonId: 4 }, quantity],
  ['a reason for a 0 of the server', { quantity: 0, reasonId: 4 }, quantity],
])('a store that gets %s', async (_, entry, text) => {
  const rows = [{}, entry].map(
    (one, index) => ({ ...material(index + 1, 'G', String(index + 1)), ...one }) as Deployment,
  );
  expect((await firstStop(checks, { rows: rows.filter(isEntered) }))?.text).toBe(text);
});

test.each<[Partial<Deployment>, boolean]>([
  [{ quantity: 3 }, false],
  [{ quantity: null }, false],
  [{ quantity: '0' }, true],
  [{ quantity: 3, reasonId: 4 }, true],
])('%j counts as entered by the user: %s', (entry, isMissed) =>
  expect(isTyped({ ...material(1, 'G', 'A'), isParent: true, ...entry })).toBe(isMissed),
);

const entry = (popId: number, installQuantity: number | null, reasonId: number | null = null) =>
  ({ popId, popName: `P${popId}`, installQuantity, reasonId }) as InstalledPOP;

test('a tab counts the entries of its group, and also shows groups whose names contain its own', () => {
  const items = [material(1, 'KỆ', ''), material(2, 'KỆ GỖ', ''), material(3, 'KỆ', '')].map((item) => ({
    ...item,
    wareHouseId: 2,
  }));
  const rows = withEntries(items, [entry(1, 0), entry(2, 5), entry(3, null, 4), entry(9, 1)]);
  expect(tabsOf(rows).map((tab) => [tab.title, tab.rows.map(({ popId }) => popId)])).toEqual([
    ['Kệ(1)', [1, 2, 3]],
    ['Kệ gỗ(1)', [2]],
  ]);
});

test('quantities without a reason are listed before the question, and can be sent', async () => {
  jest.mocked(optionConfirm).mockImplementation((_title, _text, [close]) => void close?.action?.());
  expect(
    await firstStop(checksOfInstalled, [entry(1, 0), entry(2, null), entry(3, 2, 4), entry(5, 1)]),
  ).toBeUndefined();
  const told = jest
    .mocked(optionConfirm)
    .mock.lastCall?.[1].split('\n')
    .map((line) => line.slice(0, 3));
  expect(told).toEqual(['P1:', 'P5:']);
});
