import { firstStop } from '@/core/checks/checks';
import type { StorePlanRow } from '@/storage/plans/WorkingPlanAPI';
import { type DayEntries, isUnconfirmed, leaveChecks, noEntries, storeChecks, withLeaveTaken } from './dayEntries';
import { type Change, cardOf, itemOf, scheduleOf, storeChange, storesOn, weekHours, withChange } from './schedule';

const [thursday, friday] = ['2027-12-30', '2027-12-31'];
const store = (shopId: number, workDate: string, totalMinute: number) =>
  ({
    shopId,
    workDate,
    shiftMode: 'ON',
    timeIn: `${workDate}T08:00:00`,
    timeOut: `${workDate}T12:00:00`,
    totalMinute,
    note: null,
  }) as StorePlanRow;
const leave: Change = {
  shiftMode: 'OFF',
  shopId: 101,
  workDate: thursday,
  shiftType: 'AL',
  totalMinute: 0,
  note: 'Về quê',
};
const times = (shopId: number, timeIn: string, timeOut: string) =>
  storeChange({ ...store(shopId, thursday, 0), timeIn, timeOut }, '');

const days = [friday, thursday].map((date) => ({ Date: date, ShortDate: null }));
const week = { weekNum: 52, fromDateWeek: '2027-12-27', toDateWeek: '2028-01-02', weekData: JSON.stringify(days) };
const plan = scheduleOf([week], [store(1, thursday, 240), store(2, thursday, 240), store(1, friday, 2397)]);
const changed = (...changes: Change[]) => ({ ...plan, changes: changes.reduce(withChange, [] as Change[]) });

test.each<[string, Change[], string, string, string[]]>([
  ['nothing changes', [], 'Cửa hàng trong ngày 2 (8.0h)', '48.0', ['08:00', '08:00']],
  ['a store comes later', [times(1, '09:30', '12:00')], 'Cửa hàng trong ngày 1 (2.5h)', '46.5', ['09:30', '08:00']],
  [
    'a store changes twice',
    [times(1, '09:30', '12:00'), times(1, '10:00', '12:00')],
    'Cửa hàng trong ngày 1 (2.0h)',
    '46.0',
    ['10:00', '08:00'],
  ],
  ['leave replaces a store', [times(1, '09:30', '12:00'), leave], 'Nghỉ phép (0.0h)', '40.0', ['', '']],
  ['a store waits beside leave', [leave, times(2, '13:00', '15:00')], 'Nghỉ phép (2.0h)', '42.0', ['', '13:00']],
])('when %s, the day, its week and its stores show it', (_, changes, heading, hours, begins) => {
  const schedule = changed(...changes);
  expect(cardOf(schedule, { Date: thursday, ShortDate: 'T5' }).heading).toBe(heading);
  expect(weekHours(schedule, week)).toBe(hours);
  expect(storesOn(schedule, thursday).map(({ timeIn }) => timeIn)).toEqual(begins);
  expect(cardOf(schedule, { Date: friday, ShortDate: 'T6' }).stores).toHaveLength(1);
});

test('the days of a week come in their order, and a day of leave shows no stores', () => {
  expect(plan.weeks[0]?.days.map((day) => day.Date)).toEqual([thursday, friday]);
  const dayAt = (shiftMode: string | null) => cardOf(plan, { Date: thursday, ShortDate: 'T5', shiftMode });
  expect(dayAt('OFF')).toMatchObject({ heading: 'Nghỉ phép (8.0h)', stores: [] });
  expect(dayAt(null).stores).toHaveLength(2);
});

test('changes are sent with their members in order', () => {
  const sent = changed(leave, times(2, '13:00', '15:05')).changes.map(itemOf);
  expect(JSON.stringify(sent)).toBe(
    '[{"shiftMode":"OFF","shopId":101,"workDate":"2027-12-30","shiftType":"AL","timeIn":"00:00:00","timeOut":"00:00:00","note":"Về quê"},' +
      '{"shiftMode":"ON","shopId":2,"workDate":"2027-12-30","shiftType":null,"timeIn":"13:00:00","timeOut":"15:05:00","note":null}]',
  );
});

test.each<[string, Partial<StorePlanRow>, string, RegExp | undefined]>([
  ['equal times', { timeIn: '08:00', timeOut: '08:00' }, '', /phải lớn hơn/],
  ['a day that ends before it begins', { timeIn: '09:00', timeOut: '08:55' }, '', /không được lớn hơn/],
  ['a short reason', { isCheckNote: 1 }, 'Họp', /Tối thiểu 5/],
  ['a reason', { isCheckNote: 1 }, 'Họp ở', undefined],
  ['no reason where none is needed', { isCheckNote: 0 }, '', undefined],
])('new times with %s', async (_, more, reason, expected) => {
  const row = { ...store(1, thursday, 0), timeIn: '08:00', timeOut: '12:00', ...more };
  const stop = await firstStop(storeChecks, { store: row, reason });
  if (expected) expect(stop?.text).toMatch(expected);
  else expect(stop).toBeUndefined();
});

const leaveType = { ShiftCode: 'AL', ShiftName: null, ShiftNameVN: null };
test.each<[string, Partial<DayEntries>, string | undefined]>([
  ['a field that nobody used', { leaveType }, 'Vui lòng nhập lý do nghỉ phép'],
  [
    'a reason that was erased',
    { leaveReason: '', leaveType },
    'Lý do nghỉ phép quá ngắn, vui lòng nhập lại (Tối thiểu 5 kí tự)',
  ],
  ['no type', { leaveReason: 'Về quê' }, 'Chưa chọn loại nghỉ phép'],
  ['all of it', { leaveReason: 'Về quê', leaveType }, undefined],
])('leave with %s', async (_, entries, expected) => {
  expect((await firstStop(leaveChecks, { ...noEntries, ...entries }))?.text).toBe(expected);
});

test('leave discards a reason for stores from its own sheet, but not one from before', () => {
  const waiting: DayEntries = { ...noEntries, reason: 'Họp giao ban', isReasonNew: true };
  const leave = { leaveReason: 'Về quê', leaveType: { ShiftCode: 'AL' } as DayEntries['leaveType'] };
  const isLeft = [noEntries, waiting].map((opened) => isUnconfirmed(withLeaveTaken({ ...waiting, ...leave }, opened)));
  expect(isLeft).toEqual([false, true]);
});
