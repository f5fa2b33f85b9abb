/*
 * Checks the pure functions on month rows: which week opens first, how a confirmed day gets into
 * its row, and which counters are shown. The rows are built with JSON text in `detail` and
 * `listWeek`, as the functions parse them.
 */
import { countersOf, type DayEntry, daysOf, openingWeek, type SheetRow, withDayOf } from './monthRows';

const day = (workDate: string, week: number, shift = 'S') => ({ employeeId: 1, workDate, week, shift }) as DayEntry;
/**
 * By default there are days in weeks 1 and 2 only, while the list also has a week 3. A result of 3
 * can thus come only from `selected`.
 */
const row = (more: Partial<SheetRow> = {}) =>
  ({
    employeeId: 1,
    detail: JSON.stringify([day('2024-05-01', 1), day('2024-05-08', 2)]),
    listWeek: '[{"name":"1","value":1},{"name":"2","value":2},{"name":"3","value":3}]',
    ...more,
  }) as SheetRow;

test.each([
  ["the server's choice", [row({ listWeek: '[{"value":1},{"value":3,"selected":1}]' })], '2024-05-08', 3],
  ['this week', [row()], '2024-05-08', 2],
  ['the first of another month', [row()], '2024-06-08', 1],
  ['none without rows', [], '2024-05-08', undefined],
])('the week shown first is %s', (_, rows, today, week) => expect(openingWeek(rows, today)).toBe(week));

test('a confirmed day replaces the old one in the row of its employee', () => {
  const rows = withDayOf([row(), row({ employeeId: 2 })], day('2024-05-08', 2, 'HC'));
  expect(rows.map((one) => daysOf(one).map(({ shift }) => shift))).toEqual([
    ['S', 'HC'],
    ['S', 'S'],
  ]);
});

test('counters of the server replace the default ones, and missing values are 0', () => {
  // The slice takes the second and third default counters: `ar` is missing and becomes 0, `pcWork`
  // is 21.
  expect(countersOf(row({ pcWork: 21 })).slice(1, 3)).toEqual([
    { name: 'LLV Ko Chấm công', value: 0 },
    { name: 'Thực tế', value: 21 },
  ]);
  expect(countersOf(row({ summaryDetail: '[{"Name":"Phép","Value":null}]' }))).toEqual([{ name: 'Phép', value: 0 }]);
});
