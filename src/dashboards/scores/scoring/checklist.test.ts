import type { KPIItem, ScoreKPIGroup } from '@/storage/dashboard/kpiRequests';
import { countByData, isScored, itemsOf, noteSubGroup, sumOf, tick, tickAlone, withSubGroups } from './checklist';

type Values = Partial<KPIItem>;
const groupOf = (...items: Values[]) =>
  withSubGroups({
    groupId: 1,
    groupName: 'Trưng bày',
    detail: JSON.stringify(items.map((item, KPIId) => ({ KPIId, ...item }))),
  });
const ticks = (group: ScoreKPIGroup) => itemsOf(group).map(({ IsChecked }) => IsChecked ?? 0);

test.each<[string, Values[], number, number]>([
  ['nothing ticked', [{ Point: 4 }], 0, 0],
  ['more than the group can bring', [4, 4, 4].map((Point) => ({ Point, IsChecked: 1, GroupPoint: 10 })), 10, 12],
  ['a deduction after the limit', [8, 8, -5].map((Point) => ({ Point, IsChecked: 1, GroupPoint: 10 })), 5, 11],
  ['a group that can bring nothing', [{ Point: 3, IsChecked: 1, GroupPoint: 0 }], 0, 3],
  ['no limit, and points as texts', [{ Point: '3', IsChecked: 1, GroupPoint: null }, { IsChecked: 1 }], 3, 3],
  ['tenths', [0.1, 0.2].map((Point) => ({ Point, IsChecked: 1 })), 0.3, 0.3],
])('%s', (_, items, total, sum) => {
  const group = groupOf(...items);
  const [all, own] = countByData([group, group]);
  expect([all.totalSummary, own?.totalByGroup, sumOf(itemsOf(group))]).toEqual([total * 2, total, sum]);
});

test('ticking a single-choice item unticks the others of its sub-group; ticking another item does not', () => {
  const one = { isSingleChoice: 1, SubGroupId: 1 };
  let group = groupOf(one, one, { SubGroupId: 1 }, { IsChecked: 1 });
  group = tickAlone(group, 0);
  expect(ticks(group)).toEqual([1, 0, 0, 1]);
  group = tickAlone(group, 1);
  expect(ticks(group)).toEqual([0, 1, 0, 1]);
  expect(ticks(tickAlone(group, 2))).toEqual([0, 1, 1, 1]);
  expect(ticks(tickAlone(group, 1))).toEqual([0, 0, 0, 1]);
  expect(ticks(tick(group, 0))).toEqual([1, 1, 0, 1]);
});

test('a note is set on every item of its sub-group, and members that only the server knows are kept', () => {
  const secret = { scored: 7 } as Values;
  const noted = noteSubGroup(
    { ...groupOf(secret, { SubGroupId: 2 }, {}), owner: 9 } as ScoreKPIGroup,
    {} as KPIItem,
    'Tốt',
  );
  expect(itemsOf(noted)).toEqual([
    { KPIId: 0, scored: 7, note: 'Tốt' },
    { KPIId: 1, SubGroupId: 2 },
    { KPIId: 2, note: 'Tốt' },
  ]);
  expect(noted).toMatchObject({ owner: 9, groupDetail: expect.stringContaining('"note":"Tốt"') });
});

test.each<[boolean, ScoreKPIGroup]>([
  [false, groupOf({ isLock: 0 }, {})],
  [true, groupOf({ isLock: 0 }, { isLock: 1 })],
  [true, { ...groupOf({}), isLock: 1 }],
])('a checklist counts as already scored: %s', (expected, group) => expect(isScored([group])).toBe(expected));
