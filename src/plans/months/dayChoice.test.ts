import { firstStop } from '@/core/checks/checks';
import type { MonthPlanDay, MonthPlanEntry } from '@/storage/plans/WorkingPlanAPI';
import { choiceOn, type DayChoice, dayChecks, entriesFor, isEntered, nothingChosen, withShop } from './dayChoice';

const employeeId = 12;
const shift = (shiftGroup: string, shiftCode: string, noneShop = 0) => ({
  shiftGroup,
  shiftCode,
  noneShop,
  shiftName: null,
  shiftNameVN: null,
});
const facts = { employeeId, shifts: [shift('ON', 'HC'), shift('ON', 'VP', 1), shift('OFF', 'AL')] };

const entry = (ShopId: number, ShiftType: string, ShiftCode: string, Note: string | null = null) =>
  ({ ShopId, ShiftType, ShiftCode, Status: 3, Note }) as MonthPlanEntry;
const dayWith = (entries: MonthPlanEntry[], lockCalendar = 0) =>
  ({ dayInt: 20270201, planData: JSON.stringify(entries), lockCalendar }) as MonthPlanDay;
const choice = (part: Partial<DayChoice>): DayChoice => ({ ...nothingChosen, ...part });

const afterWork = choice({ code: 'HC', shopIds: [7, 8], note: 'Về quê', provinces: ['Đồng Nai'] });
const afterLeave = choice({ mode: 'OFF', code: 'AL', note: 'Về quê' });

test.each<[string, MonthPlanDay, DayChoice, Partial<DayChoice>]>([
  ['a free day after work keeps its shift', dayWith([]), afterWork, { ...afterWork, shopIds: [] }],
  ['a free day does not keep a shift that its month lacks', dayWith([]), choice({ code: 'S' }), {}],
  ['a free day after leave keeps only the note', dayWith([]), afterLeave, { mode: 'OFF', note: 'Về quê' }],
  ['a locked day keeps nothing', dayWith([], 1), afterLeave, {}],
  [
    'work shows its stores in their order',
    dayWith([entry(8, 'ON', 'S'), entry(7, 'ON', 'S')]),
    nothingChosen,
    { code: 'S', shopIds: [8, 7] },
  ],
  ['work without a store has none', dayWith([entry(employeeId, 'ON', 'VP')]), nothingChosen, { code: 'VP' }],
  [
    'leave shows its own note',
    dayWith([entry(employeeId, 'OFF', 'AL', 'Ốm')]),
    afterWork,
    { mode: 'OFF', code: 'AL', note: 'Ốm', provinces: ['Đồng Nai'] },
  ],
])('%s', (_, day, before, expected) => {
  expect(choiceOn(day, before, facts)).toEqual(choice(expected));
});

test.each<[string, Partial<DayChoice>, MonthPlanEntry[]]>([
  ['stores without a shift make entries, which are refused', { shopIds: [7] }, [entry(7, 'ON', null as never)]],
  ['a shift needs a store', { code: 'HC' }, []],
  ['some shifts need no store', { code: 'VP' }, [entry(employeeId, 'ON', 'VP')]],
  ['leave forgets the stores', { ...afterLeave, shopIds: [7] }, [entry(employeeId, 'OFF', 'AL', 'Về quê')]],
  ['leave needs a reason', { mode: 'OFF', shopIds: [7] }, []],
])('%s', (_, part, entries) => {
  expect(entriesFor(choice(part), facts)).toEqual(entries);
});

test('a second store replaces the first one if a day can only have one', () => {
  const [several, single] = [{ isSingleStore: 0 }, { isSingleStore: 1 }];
  expect([withShop([7], 8, several), withShop([7], 8, single), withShop([7], 7, single)]).toEqual([[7, 8], [8], []]);
});

test.each<[Partial<DayChoice>, number, string | undefined]>([
  [{ shopIds: [7] }, 0, 'Bạn chưa chọn ca đi làm hoặc lý do nghỉ'],
  [{ code: 'HC', shopIds: [7, 8] }, 3, 'Vui lòng đăng kí đủ 3 call trong ngày'],
  [{ code: 'HC', shopIds: [7, 8] }, 2, undefined],
  [afterLeave, 3, undefined],
])('%j with at least %i calls is stopped by %j', async (part, maxCall, text) => {
  expect((await firstStop(dayChecks, { ...choice(part), maxCall }))?.text).toBe(text);
});

test('a new shift, note or store counts as an entry, but not a look at the other kind of day', () => {
  const changes: Partial<DayChoice>[] = [
    { mode: 'OFF', code: null },
    { provinces: [] },
    { code: 'VP' },
    { note: null },
    { shopIds: [8] },
  ];
  expect(changes.map((change) => isEntered({ ...afterWork, ...change }, afterWork))).toEqual([
    false,
    false,
    true,
    true,
    true,
  ]);
});
