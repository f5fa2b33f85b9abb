import { groupsOf } from './groups';
import type { HistoryPhoto, HistoryRow } from './history';

const row = (shopId: number, employeeId: number, photos: number) =>
  ({ shopId, employeeId, photos: Array<HistoryPhoto>(photos) }) as HistoryRow;

const rows = [row(1, 11, 0), row(1, 12, 1), row(2, 11, 1), row(1, 13, 0), row(2, 12, 2), row(2, 13, 0), row(3, 12, 1)];

test.each([
  // Store 2 has two rows with photos, the others have one. Among equal stores, the greater id comes first.
  ['STORE', ['2: 12 11 13', '3: 12', '1: 12 11 13']],
  ['EMPLOYEE', ['12: 2 1 3', '11: 2 1', '13: 1 2']],
] as const)('by %s, most photos come first', (mode, expected) => {
  const [by, other] = mode === 'STORE' ? (['shopId', 'employeeId'] as const) : (['employeeId', 'shopId'] as const);
  const found = groupsOf(rows, mode).map((group) => `${group[0]?.[by]}: ${group.map((one) => one[other]).join(' ')}`);
  expect(found).toEqual(expected);
});
