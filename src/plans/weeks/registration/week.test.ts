import { firstStop } from '@/core/checks/checks';
import type { PgPlanRow, PlanWeek } from '@/storage/plans/shiftPlans';
import { runningWeek } from '../../parts/runningWeek';
import { requestChecks, settingsIn, weekChecks } from './checks';
import type { WeekKind } from './kinds';
import { escapedName, newPlanPhotos } from './planPhotos';
import { accepted, carried, type Entries, hasEntry, keyOf, noShift, registered, shiftChoices, shownRows } from './rows';
import { weekAction } from './weekAction';

jest.useFakeTimers({ now: new Date('2027-01-02T09:00:00') });

const shifts = [
  { Code: 'S', ShiftGroup: 'ON' },
  { Code: 'C', ShiftGroup: 'ON' },
  { Code: 'AL', ShiftGroup: 'OFF' },
];
let places = 0;
const row = (more: Partial<PgPlanRow> = {}) =>
  ({
    planId: ++places,
    shopId: 1001,
    shopName: 'Sorami',
    workDate: '2027-01-04',
    shiftType: 'S',
    shiftChange: null,
    notes: null,
    shiftList: JSON.stringify(shifts),
    ...more,
  }) as PgPlanRow;
const promoter: WeekKind = { title: '', needsReasons: true };

const leave = { shiftType: 'AL', shiftGroup: 'OFF', isNoteCopy: 1 };
const noShiftText = 'Vui lòng chọn ca làm việc (Ngày: "2027-01-04" - Shop: "Sorami"';
const noReasonText = 'Vui lòng nhập lí do nghỉ (Ngày: "2027-01-04" - Shop: "Sorami"';

test.each<[string, Partial<PgPlanRow>[], Partial<WeekKind>, string | undefined]>([
  ['a day with one shift', [{}, { shiftType: null }], {}, undefined],
  ['a day without any', [{ shiftType: null }, { shiftType: null }], {}, noShiftText],
  ['a store without one', [{}, { shiftType: null }], { needsEveryShift: true }, noShiftText],
  ['leave without a reason', [{ ...leave, notes: 'ốm ạ' }], {}, noReasonText],
  ['leave with a reason', [{ ...leave, notes: 'ốm rồi' }], {}, undefined],
  ['leave that needs none', [leave], { needsReasons: undefined }, undefined],
])('%s is registered or refused', async (_, rows, kind, text) => {
  const week = { rows: rows.map(row), kind: { ...promoter, ...kind }, settings: {} };
  expect((await firstStop(weekChecks, week))?.text).toBe(text);
});

test.each([
  [{ isCheckAl: 1, maxALMonth: 2 }, /quá 2 lần trong tháng 6$/],
  [{ isCheckAl: 1, maxALMonth: 3 }, undefined],
  [{ isCheckAl: '1', maxALMonth: 2 }, undefined],
  [{ isCheckAl: 1 }, undefined],
])('with %j whole days of leave are limited by the month', async (settings, text) => {
  const rows = [
    row({ monthValue: 5, shiftType: 'AL' }),
    row({ monthValue: 6, shiftType: 'AL', shiftChange: 'AL' }),
    row({ monthValue: 6, shiftChange: 'AL' }),
    row({ monthValue: 6, shiftType: 'AL' }),
  ];
  const kind = { title: '', hasConfig: true } as const;
  const stop = await firstStop(weekChecks, { rows, kind, settings: settingsIn(JSON.stringify(settings)) });
  if (text) expect(stop?.text).toMatch(text);
  else expect(stop).toBeUndefined();
});

const together = /^Thời gian hoặc ghi chú/;
test.each<[keyof typeof requestChecks, Partial<PgPlanRow>, Partial<WeekKind>, RegExp | undefined]>([
  ['shift', {}, {}, /^Ca chuyển không/],
  ['shift', { shiftChange: 'C', notes: ' ốm  ' }, {}, /^Ghi chú không/],
  ['shift', { shiftChange: 'C', notes: ' ốm  ' }, { countsBlanks: true }, undefined],
  ['shift', { workDate: '2027-01-04' }, { hasNotice: true }, /^Ngày đổi ca phải sau 2 ngày/],
  ['shift', { workDate: '2027-01-05', shiftChange: 'C', notes: 'đi khám' }, { hasNotice: true }, undefined],
  ['late', { timeLate: 10, noteLate: 'kẹt ' }, {}, together],
  ['late', { timeLate: 0, noteLate: 'kẹt xe' }, {}, together],
  ['late', { timeLate: 10, noteLate: 'kẹt xe' }, {}, undefined],
  ['earlier', { timeEarlier: 10 }, {}, together],
  // Without minutes and a note the request is taken back.
  ['earlier', {}, {}, undefined],
])('a request for "%s" with %j, %j is refused with %s', async (request, values, kind, text) => {
  const asked = { row: row(values), kind: { ...promoter, ...kind }, settings: { minChangeDate: 2 } };
  const stop = await firstStop(requestChecks[request], asked);
  if (text) expect(stop?.text).toMatch(text);
  else expect(stop).toBeUndefined();
});

test('what was accepted is no longer unsent, and everything else still is', () => {
  const [monday, tuesday] = [row(), row({ workDate: '2027-01-05', confirmLate: -1 })];
  const late = { timeLate: 5, noteLate: 'kẹt xe' };
  const [first, second] = [monday, tuesday].map((one) => keyOf(one, [monday, tuesday])) as [string, string];
  const entries: Entries = { [first]: late, [second]: { ...late, notes: 'đi khám' } };
  const after = accepted([monday, tuesday], entries, 'late', second);
  expect(after.entries).toEqual({ [first]: late, [second]: { notes: 'đi khám' } });
  expect(after.rows).toEqual([monday, { ...tuesday, ...late, confirmLate: 0 }]);
});

test('entries stay with their row when a send gives it a number or another store', () => {
  const photos = [{ id: 1, photoPath: '1.jpg', fileName: '1.jpg', dataUpload: 0 }];
  const known = row({ planId: 0 });
  const entries = { [keyOf(known, [known])]: { photos, shiftType: 'C', shopId: 1002 } };
  const after = accepted([known], entries, 'shift');
  const saved = [row({ planId: 0 }), row({ shopId: 1002 })];
  const carriedTo = (rows: PgPlanRow[], entries: Entries) =>
    shownRows(saved, carried(rows, entries, saved)).map(({ entry }) => entry);
  expect(carriedTo(after.rows, after.entries)).toEqual([{}, { photos }]);
  // After a lost send the server's rows show what has arrived: the store, but not the shift.
  expect(carriedTo([known], entries)).toEqual([{}, { photos, shiftType: 'C' }]);
  // A third store was chosen after the second one had been sent.
  const again = { [keyOf(known, [known])]: { shopId: 1003 } };
  expect(Object.values(carried([known], again, saved.slice(1)))).toEqual([{ shopId: 1003 }]);
});

test('a store that is listed twice on a day has two separate entries, also after its rows get numbers', () => {
  const twice = [0, 1].map((stt) => row({ planId: 0, stt }));
  const entries: Entries = { [keyOf(twice[1] as PgPlanRow, twice)]: { shiftType: 'C' } };
  expect(shownRows(twice, entries).map(({ shiftType }) => shiftType)).toEqual(['S', 'C']);
  const saved = [0, 1].map((stt) => row({ stt }));
  expect(Object.values(carried(twice, entries, saved))).toEqual([{}, { shiftType: 'C' }]);
  // Both rows were sent with other stores, and then new ones were chosen.
  const others = Object.fromEntries(twice.map((one, index) => [keyOf(one, twice), { shopId: 1004 + index }]));
  const came = [1002, 1003].map((shopId, index) => row({ shopId, planId: 8 + index }));
  expect(Object.values(carried(twice, others, came))).toEqual([{ shopId: 1004 }, { shopId: 1005 }]);
});

test('stores that share the number of their day have separate entries', () => {
  const rows = [1001, 1002].map((shopId) => row({ planId: 7, shopId }));
  const entries: Entries = { [keyOf(rows[1] as PgPlanRow, rows)]: { shiftType: 'C' } };
  expect(shownRows(rows, entries).map(({ shiftType }) => shiftType)).toEqual(['S', 'C']);
  expect(carried(rows, entries, rows)).toMatchObject(entries);
});

test('a value that is typed as it was is no entry', () => {
  const known = row({ notes: null, timeLate: 5 });
  expect(hasEntry(known, { notes: '', needsNote: true, timeLate: 5 })).toBe(false);
  expect(hasEntry(known, { notes: 'x' }, 'late')).toBe(false);
  expect(hasEntry(known, { notes: 'x' }, 'shift')).toBe(true);
});

test('a shift is taken by any store of its day, until another one is chosen there', () => {
  const [first, second] = [row(), row({ shiftType: 'C' })];
  const taken = (entries: Entries) => {
    const rows = shownRows([first, second, row({ workDate: '2027-01-05', shiftType: 'AL' })], entries);
    return shiftChoices(rows, rows[0] as (typeof rows)[0]).flatMap(({ shift, isTaken }) => (isTaken ? shift.Code : []));
  };
  expect(taken({})).toEqual(['S', 'C']);
  expect(taken({ [keyOf(second, [first, second])]: { shiftChange: 'AL' } })).toEqual(['S', 'AL']);
  expect(taken({ [keyOf(second, [first, second])]: noShift })).toEqual(['S']);
});

test.each([
  ['C', -1, {}, null],
  ['C', -1, { shiftChange: 'AL' }, 'AL'],
  ['C', 3, {}, 'C'],
])('a change to %s (decision %d, entry %j) is registered as %s', (shiftChange, confirmShift, entry, going) => {
  const known = row({ shiftChange, confirmShift });
  expect(registered(shownRows([known], { [keyOf(known, [known])]: entry }))[0]?.shiftChange).toBe(going);
});

test('at New Year the running week is known by its days, not by its number', () => {
  const weeks = [1, 53, 1].map((value, index) => ({ value, fromDate: String(index), isWeekNow: 0 }) as PlanWeek);
  expect(runningWeek(weeks)).toBe(weeks[1]);
  const rows = [row({ workDate: '2026-12-28' }), row({ workDate: '2027-01-04' })];
  expect(shownRows(rows, {}).map(({ mayAsk }) => mayAsk)).toEqual([true, false]);
  expect(shownRows(rows, {}, true).map(({ mayAsk }) => mayAsk)).toEqual([false, false]);
});

const open = { isWeekNow: 0, disableCopyButton: 0 };
test.each<[object, Partial<PgPlanRow>[], string | undefined]>([
  [open, [], 'copy'],
  [open, [{}], 'cloud-upload-alt'],
  [{ ...open, isWeekNow: 1 }, [], 'cloud-upload-alt'],
  [{ ...open, disableCopyButton: 1 }, [{}], undefined],
  [{ ...open, disableCopyButton: 1, checkSaveWeek: 1 }, [], 'cloud-upload-alt'],
  [open, [{ isLockSavePlan: 1 }], undefined],
])('a week with %j and %j offers %s', (week, rows, action) => {
  expect(weekAction({ week: week as PlanWeek, rows: rows.map(row) }, promoter)).toBe(action);
});

test.each([
  [{ isCopy: 1, inWeek: 0 }, 0, 'copy'],
  [{ isCopy: 1, inWeek: 0 }, 1, 'save'],
  [{ isCopy: 1, inWeek: 1 }, 0, 'cloud-upload-alt'],
  [{ isCopy: 0, inWeek: 1 }, 1, undefined],
  [undefined, 1, undefined],
])('a week configured as %j with %d rows offers %s', (config, count, action) => {
  const rows = Array.from({ length: count }, () => row());
  const week = { rows, config: config && { ...config, weekChoose: 1, inWeekValue: 53 } };
  expect(weekAction(week, { title: '', hasConfig: true })).toBe(action);
});

test('names of photos are written as the server reads them, and as those of JPEGs', async () => {
  expect(escapedName('ảnh 1.jpg')).toBe('%u1EA3nh%201.jpg');
  const [picked] = await newPlanPhotos('library');
  expect(picked?.fileName).toMatch(/^\d+\.jpg$/);
});
