import {
  accepted,
  chooseLeave,
  chooseReason,
  clearLeave,
  clearReason,
  type DatePlan,
  editRowNote,
  filterStores,
  hasEntries,
  planOf,
  reasonsToChoose,
  renewed,
  toggleStore,
} from './datePlan';
import { type Kind, kinds } from './kinds';
import { faultOf, filterOf, itemsOf, noticeOf } from './planRequest';
import type { SrPlanRow } from './rows';

const { salesStaff, areaManager, displayStaff, leader, calendar, secondCalendar } = kinds;

const leave = { Code: 'AL', ShiftCode: 'AL', Name: 'Annual', ShiftGroup: 'OFF', Ref_Code: 'OFF' };
const reasons = [
  { Id: 1, title: 'Family', Ref_Code: 'OFF' },
  { Id: 100, title: 'Other', Ref_Code: 'ON' },
];
const common = { planId: 7, auditDate: '2027-01-06', shiftType: 'HC', notes: null, lastStatus: null };
const day = {
  ...common,
  mainIndex: 0,
  shopId: 101,
  status: 1,
  checkWP: 1,
  shiftChange: 'Chọn loại nghỉ phép',
  reasonName: 'Chọn lí do thay đổi',
  shiftList: JSON.stringify([leave]),
  refList: JSON.stringify(reasons),
  listIndex: '[{"MainIndex":0},{"MainIndex":1},{"MainIndex":2}]',
  supConfirm: 0,
} satisfies SrPlanRow;
const store = (mainIndex: number, more?: Partial<SrPlanRow>): SrPlanRow => ({
  ...common,
  mainIndex,
  shopId: 1000 + mainIndex,
  shopName: `Shop ${mainIndex}`,
  status: 1,
  statusMain: 1,
  confirmShop: 0,
  isLocked: 0,
  fullName: 'Hà',
  dateView: '06/01',
  ...more,
});

const open = (kind: Kind, stores = [store(1), store(2)], dayValues?: Partial<SrPlanRow>) =>
  planOf(
    { table1: [{ ...day, ...dayValues }, ...stores], table: [], table2: [{ mListIndex: '[{"MainIndex":2}]' }] },
    kind,
  );
const rowOf = (plan: DatePlan, index: number) => plan.rows[index] as DatePlan['rows'][number];
const turn = (plan: DatePlan, index: number, on: boolean) => toggleStore(plan, rowOf(plan, index), on);
const note = (plan: DatePlan, index: number, text: string) => editRowNote(plan, rowOf(plan, index), text);
const [off] = open(salesStaff).leaves as [DatePlan['leaves'][0]];
const [family, other] = open(salesStaff).reasons as [typeof off, typeof off];
const asked = (plan: DatePlan, kind: Kind = salesStaff) =>
  itemsOf(plan, kind)
    .slice(1)
    .map(({ ShopId, LastStatus }) => [ShopId, LastStatus]);
/** The stores without a switch. */
const locked = ({ rows }: DatePlan) =>
  rows.filter(({ place, isLocked }) => place && isLocked).map(({ place }) => place);

const waiting = { status: 0, lastStatus: 'DEL', confirmShop: 3 };

test.each<[string, Partial<SrPlanRow>, boolean[], string | undefined]>([
  ['a store is removed', {}, [false], 'DEL'],
  ['a removed store is added back', {}, [false, true], undefined],
  ['another store is added', { status: 0, statusMain: 0 }, [true], 'ADD'],
  ['a waiting removal is taken back', waiting, [true], 'ADD'],
  ['a waiting removal is taken back and requested again', waiting, [true, false], 'DEL'],
  ['a refused removal is requested again', { lastStatus: 'DEL', confirmShop: -1 }, [false], 'DEL'],
  ['a refused removal is requested and taken back', { lastStatus: 'DEL', confirmShop: -1 }, [false, true], undefined],
])('%s', (_, values, turns, expected) => {
  const plan = turns.reduce((known, on) => turn(known, 1, on), open(salesStaff, [store(1, values)]));
  expect(asked(plan)).toEqual(expected ? [[1001, expected]] : []);
  expect(plan.isChanged).toBe(true);
});

test('an accepted change waits for a decision even if the plan could not be loaded again', () => {
  const sent = accepted(turn(open(salesStaff), 1, false));
  expect(sent.isChanged).toBe(false);
  expect(asked(turn(sent, 1, true))).toEqual([[1001, 'ADD']]);
});

test('the note of an unchanged store is kept when another store is sent', () => {
  const sent = accepted(note(note(turn(open(salesStaff), 1, false), 1, 'kiểm kê'), 2, 'để sau'));
  const plan = renewed(sent, open(salesStaff, [store(2), store(1, waiting)]));
  expect(plan.rows.map(({ notes }) => notes)).toEqual([null, 'để sau', null]);
  expect(hasEntries(plan)).toBe(true);
  expect(hasEntries(accepted(note(turn(open(salesStaff), 1, false), 1, 'kiểm kê')))).toBe(false);
});

test('a search shows the day and the stores that hold the text', () => {
  const plan = { ...open(salesStaff), search: 'shop 2 (' };
  expect(filterStores(plan).map(({ place }) => place)).toEqual([0]);
  expect(filterStores({ ...plan, search: 'SHOP 2' }).map(({ place }) => place)).toEqual([0, 2]);
});

test.each([
  ['the day names them', salesStaff, [1, 2]],
  ['the server names them beside the day', areaManager, [2]],
])('a day off locks its stores: %s', (_, kind, places) => {
  const away = chooseLeave({ ...open(kind), search: 'Shop 2' }, off);
  expect([locked(away), locked(clearLeave(away))]).toEqual([places, []]);
  expect([rowOf(away, 0).supConfirm, rowOf(clearLeave(away), 0).supConfirm]).toEqual([3, 0]);
});

test('reasons belong to the leave, and lock stores in one calendar', () => {
  const away = chooseLeave(open(calendar), off);
  expect(reasonsToChoose(open(calendar))).toEqual([other]);
  expect(reasonsToChoose(away)).toEqual([family]);
  expect(reasonsToChoose(clearReason(away))).toEqual([family]);
  expect(reasonsToChoose(clearReason(clearLeave(away)))).toEqual([other]);
  expect(locked(chooseReason(open(calendar), family, calendar))).toEqual([1, 2]);
  expect(locked(chooseReason(open(salesStaff), family, salesStaff))).toEqual([]);
});

test('of two reasons with the same name, the one for the day or its leave is sent', () => {
  const atWork = { Id: 2, title: 'Family', Ref_Code: 'ON' };
  const plan = open(salesStaff, [], { refList: JSON.stringify([...reasons, atWork]) });
  const sent = [plan, chooseLeave(plan, off)].map((known) => {
    const chosen = reasonsToChoose(known).find(({ name }) => name === 'Family') as typeof family;
    const asked = chooseReason(known, chosen, salesStaff);
    return [itemsOf(asked, salesStaff)[0]?.ReasonId, faultOf(asked, '2027-01-06', salesStaff)?.text];
  });
  expect(sent).toEqual([
    [2, undefined],
    [1, undefined],
  ]);
});

test.each([
  ['2024-12-30', salesStaff, 20241230, 2, 2024],
  ['2021-01-01', salesStaff, 20210101, 54, 2021],
  ['2024-12-30', areaManager, 20241230, 1, 2024],
])('the week of %s', (date, kind, PlanDate, Week, Year) => {
  expect(filterOf(date, kind)).toEqual({ PlanDate, Week, Year });
});

describe('what is refused', () => {
  const [thisWeek, otherWeek] = ['2027-01-06', '2027-01-13'];
  beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-04T09:00:00') }));
  afterEach(() => jest.useRealTimers());

  const away = chooseLeave(open(salesStaff), off);
  const own = chooseReason(open(salesStaff), other, salesStaff);
  const without = turn(turn(open(salesStaff), 1, false), 2, false);
  const noReason = 'Vui lòng nhập lí do thay đổi cửa hàng Shop';

  test.each<[string, DatePlan, string | undefined]>([
    ['leave without a reason', away, 'Vui lòng nhập lí do xin nghỉ phép'],
    ['a reason for leave alone', chooseReason(open(salesStaff), family, salesStaff), 'Vui lòng chọn loại nghỉ phép'],
    ['another reason without words', own, 'Vui lòng nhập lí do khác'],
    ['another reason in 4 letters', note(own, 0, 'việc'), 'Lí do quá ngắn, vui lòng nhập lại'],
    ['another reason in 5 letters', note(own, 0, 'việc1'), undefined],
    ['another reason that came back as a number', note(own, 0, 12345 as never), undefined],
    ['two stores without a reason: the last is named', without, `${noReason} 2`],
    ['a store with a short reason', note(without, 2, 'kho'), 'Lí do thay đổi cửa hàng Shop 2 quá ngắn'],
    ['stores on a day with a reason', note(chooseReason(without, other, salesStaff), 0, 'bận việc'), undefined],
    ['a store that cannot be changed', open(salesStaff, [store(1, { ...waiting, isLockStatus: 1 })]), undefined],
    ['a day that cannot be changed', chooseLeave(open(salesStaff, [], { isLockShift: 1 }), off), undefined],
  ])('%s', (_, plan, text) => {
    expect(faultOf(plan, thisWeek, salesStaff)?.text).toBe(text);
  });

  const [plain, noted, closing] = [{}, { checkNote: 1 }, { checkNoteOnClose: 1 }];
  test.each<[string, Kind, Partial<SrPlanRow>, string, boolean]>([
    ['area manager', areaManager, plain, thisWeek, false],
    ['area manager', areaManager, noted, otherWeek, true],
    ['display staff', displayStaff, noted, otherWeek, true],
    ['leader', leader, noted, thisWeek, true],
    ['leader', leader, noted, otherWeek, false],
    ['leader', leader, plain, thisWeek, false],
    ['calendar', calendar, plain, thisWeek, true],
    ['calendar', calendar, plain, otherWeek, false],
    ['second calendar', secondCalendar, closing, otherWeek, true],
    ['second calendar', secondCalendar, { ...closing, status: 0, statusMain: 0 }, otherWeek, false],
    ['second calendar', secondCalendar, plain, thisWeek, false],
  ])('%s: a store without a reason %#', (_, kind, values, date, isRefused) => {
    const plan = open(kind, [store(1, values)]);
    expect(!!faultOf(turn(plan, 1, !rowOf(plan, 1).status), date, kind)).toBe(isRefused);
  });
});

test('the day is sent first, and the items have the form that each screen needs', () => {
  const away = chooseReason(chooseLeave(turn(open(salesStaff), 2, false), off), family, salesStaff);
  const item = { PlanId: 7, PlanDate: '2027-01-06', LastStatus: 'DEL', ShiftType: 'HC' };
  const own = { ShiftChange: 'AL', ReasonId: 1, Notes: 'Family', SupConfirm: 3 };
  const shop = { ...item, ShopId: 1002, Status: 0, ShiftChange: null, ReasonId: null, Notes: null };
  expect(itemsOf(away, salesStaff)).toEqual([
    { ...item, ShopId: 101, Status: 1, ...own },
    { ...shop, ConfirmPlan: 3 },
  ]);
  // This screen also has its own order of members.
  expect(JSON.stringify(itemsOf(away, calendar)[0])).toBe(
    JSON.stringify({
      PlanId: 7,
      ShopId: 101,
      PlanDate: '2027-01-06',
      Status: 1,
      LastStatus: 'DEL',
      ConfirmPlan: 3,
      ShiftType: 'AL',
      ...own,
    }),
  );
  expect(itemsOf(away, displayStaff)[1]).toEqual({ ...shop, ConfirmPlan: 1 });
  expect(noticeOf(away)).toBe('Nhân viên Hà yêu cầu thay đổi lịch làm việc ngày 06/01');
  expect(noticeOf(open(salesStaff, []))).toBe('');
});
