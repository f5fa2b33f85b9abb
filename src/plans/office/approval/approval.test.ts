import { finder } from '@/core/format/text';
import type { OfficeConfirmItem, OfficeItemDetail } from '@/storage/plans/WorkingPlanAPI';
import { askedDay, firstOf, rowsIn } from './days';
import { approved, decided, decisionOf, isUnfinished, pressed, refused } from './decisions';

const late = (...details: OfficeItemDetail[]): OfficeConfirmItem => ({
  typePage: 'LATE',
  titlePage: 'Đi trễ',
  employeeId: 7,
  dataDetail: JSON.stringify(details),
});

test('a decision is written to every record of a request, and the rest stays', () => {
  const item = late({ isConfirm: 1, WPLateConfirm: 3, WPLate: '45 Phút' }, { WPLateNote: 'x' });
  const decision = { WPLateConfirm: -1, WPLateConfirmNote: 'Không được' };
  expect(decided(item, { status: refused, note: 'Không được' })).toEqual({
    ...item,
    dataDetail: JSON.stringify([
      { isConfirm: 1, WPLateConfirm: -1, WPLate: '45 Phút', WPLateConfirmNote: 'Không được' },
      { WPLateNote: 'x', ...decision },
    ]),
    isValidData: false,
  });
});

test.each([
  [refused, null, true],
  [refused, 'abcd', true],
  [refused, 'abcde', false],
  [approved, '', false],
  [pressed(refused, refused), '', false],
])('decision %s with the note "%s": unfinished %s', (status, note, isMissing) => {
  expect(isUnfinished(decided(late({ isConfirm: 1 }), { status, note }))).toBe(isMissing);
});

test('a request that the manager may not decide is not unfinished', () => {
  const item = { ...late({ isConfirm: 0, WPLateConfirm: -1 }), isValidData: true };
  expect([decisionOf(item), isUnfinished(item)]).toEqual([undefined, false]);
});

test('a day is found by the values of its employees, not by the names of their members', () => {
  const person = { EmployeeCode: 'QL1', EmployeeName: 'Hồ Trang', DataConfirm: [{ TitleTypeChange: 'Đi trễ' }] };
  const { words } = askedDay({ date: '2027-03-01', dateView: 'Thứ hai', dataEmployee: JSON.stringify([person]) });
  expect(['trang', 'ql1', 'di tre', 'thu hai', 'name'].map((search) => finder(search)(words))).toEqual([
    ...[true, true, true, true, false],
  ]);
});

test.each([
  ['the first day with something to decide, from its first person on', '2027-03-03', 'rejection', 2],
  ['today, when all is decided', '2027-03-03', 'danger', 4],
  ['the last day, when nothing is asked for from today on', '2027-03-09', 'danger', 4],
])('the list opens at %s', (_, today, color, expected) => {
  jest.useFakeTimers({ now: new Date(`${today}T09:00:00`) });
  const dayOf = (date: string, colors: string[]) =>
    askedDay({
      date,
      dateView: null,
      dataEmployee: JSON.stringify(colors.map((ColorStatus) => ({ DataConfirm: [{ ColorStatus }] }))),
    });
  const days = [
    dayOf('2027-02-01', ['success', 'danger']),
    dayOf('2027-03-02', ['success', color]),
    dayOf('2027-03-03', ['success']),
  ];
  expect(firstOf(rowsIn(days))).toBe(expected);
  jest.useRealTimers();
});
