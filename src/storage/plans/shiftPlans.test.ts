import { GetDataConfirmByPG } from './shiftPlans';

test.each([
  ['2026-11-30', [2026]],
  ['2026-12-01', [2026, 2027]],
  ['2027-01-31', [2026, 2027]],
  ['2027-02-01', [2027]],
])('on %s what waits for a decision is that of %j, and what each year has stands once', async (day, years) => {
  jest.useFakeTimers({ now: new Date(`${day}T09:00:00`) });
  const asked: number[] = [];
  globalThis.fetch = async (_, init) => {
    const { Year } = JSON.parse(String(init?.body));
    asked.push(Year);
    return new Response(JSON.stringify({ table1: [{ id: 1 }, { id: Year }], table: [], table2: [{ name: 'Hà' }] }));
  };
  const { table1, table2 } = await GetDataConfirmByPG();
  expect(asked).toEqual(years);
  expect(table1).toEqual([{ id: 1 }, ...years.map((id) => ({ id }))]);
  expect(table2).toEqual([{ name: 'Hà' }]);
});
