/*
 * Checks which years are requested around New Year, how their rows are joined, and what happens
 * when a load fails or its reply has no list. Each test replaces the global `fetch`, so the real
 * request and reading code runs on prepared replies. The date comes from fake timers where the
 * choice of years depends on it.
 */
import { ToastError } from '@/core/overlay/toasts';
import { GetConfigPlan, GetDataConfirmByPG, SR_PLAN_GETLIST, V2_REGISTERPLAN_GetByWeek } from './shiftPlans';
import { WorkingPlanAPI } from './WorkingPlanAPI';

jest.mock('@/core/overlay/toasts');

const unknown = () => false;
const answers = (reply: object) => new Response(JSON.stringify(reply));

// The years are those of last month, this month and the next. On 2026-12-01 that is November,
// December and January, hence 2026 and 2027; on 2027-02-01 all three are in 2027.
test.each([
  ['2026-11-30', [2026]],
  ['2026-12-01', [2026, 2027]],
  ['2027-01-31', [2026, 2027]],
  ['2027-02-01', [2027]],
])('on %s the requests of %j are loaded, and rows of both years are listed once', async (day, years) => {
  jest.useFakeTimers({ now: new Date(`${day}T09:00:00`) });
  const asked: number[] = [];
  globalThis.fetch = async (_, init) => {
    const { Year } = JSON.parse(String(init?.body));
    asked.push(Year);
    // The row with id 1 comes with every year and must be listed once, while the other row differs
    // by year.
    return answers({ table1: [{ id: 1 }, { id: Year }], table: [], table2: [{ name: 'Hà' }] });
  };
  const { table1, table2 } = await GetDataConfirmByPG(unknown);
  expect(asked).toEqual(years);
  expect(table1).toEqual([{ id: 1 }, ...years.map((id) => ({ id }))]);
  expect(table2).toEqual([{ name: 'Hà' }]);
});

test.each([
  ['the coming year: this one shows, and the user hears why', 2027, unknown, [[2026], [{ Year: 2026 }]], 1],
  ['the coming year, whose rows are known: they stay', 2027, () => true, 'Hỏng', 0],
  ['this year', 2026, unknown, 'Hỏng', 0],
])('in December a year does not load: %s', async (_, failing, isKnown, expected, told) => {
  jest.useFakeTimers({ now: new Date('2026-12-05T09:00:00') });
  // Calls add up over the cases, so the count starts anew for each.
  jest.mocked(ToastError).mockClear();
  globalThis.fetch = async (_, init) => {
    const { Year } = JSON.parse(String(init?.body));
    return answers(Year === failing ? { statusId: 500, messager: 'Hỏng' } : { table1: [{ Year }] });
  };
  // Turns success and failure into one value, so that both kinds of cases share the comparison
  // below.
  const found = await GetDataConfirmByPG<{ Year: number }, object, object>(isKnown).then(
    ({ table1, years }) => [years, table1],
    ({ message }) => message,
  );
  expect(found).toEqual(expected);
  expect(jest.mocked(ToastError).mock.calls).toEqual(Array(told).fill(['Hỏng']));
});

const tables = { table1: [], table: [], table2: [] };
/**
 * Each load reads its reply in another way: `listOf`, `rowsOf`, `tablesIn` and `dataTablesIn`.
 */
const loads = {
  week: () => V2_REGISTERPLAN_GetByWeek('', ''),
  configuration: () => GetConfigPlan('', ''),
  date: () => SR_PLAN_GETLIST({ PlanDate: 1, Week: 1, Year: 1 }),
  month: () => WorkingPlanAPI.GetPlanByMonth(1, 2027),
};
test.each<[keyof typeof loads, object, unknown]>([
  ['week', { statusId: 200 }, []],
  ['configuration', { statusId: 200, data: null }, []],
  ['date', { statusId: 200 }, tables],
  // Without a status.
  ['date', { table: [] }, tables],
  ['month', { statusId: 200 }, { days: [], shops: [], shifts: [] }],
])('an accepted reply without a list counts as empty, and an error throws: %s', async (name, reply, expected) => {
  // The tests above leave fake timers on.
  jest.useRealTimers();
  globalThis.fetch = async () => answers(reply);
  expect(await loads[name]()).toEqual(expected);
  // The first fault has neither a status nor a table, the second a refusing status. Neither may
  // pass for an empty list.
  for (const fault of [{ Message: 'An error has occurred.' }, { statusId: 500, messager: 'Hỏng' }]) {
    globalThis.fetch = async () => answers(fault);
    await expect(loads[name]()).rejects.toThrow();
  }
});
