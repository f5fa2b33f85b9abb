/*
 * Checks how long stored rows may stand in for a request after a restart. The store is filled
 * before the hook is rendered, and the employee's number tells the source of the rows: 1 from the
 * store, 2 from the server.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { dayjs } from '@/core/format/dates';
import { keyValue } from '@/platform/keyValue';
import { useMonthSheet } from './useMonthSheet';

/**
 * The day is today's, because stored rows count only if their first day lies in the month that
 * opens.
 */
const rowsOf = (employeeId: number) => [{ employeeId, detail: [{ workDate: dayjs().format('YYYY-MM-DD') }] }];

test.each([
  ['within the hour', 59, 1],
  ['later', 61, 2],
  ['after the clock was ahead', -61, 2],
])('timesheets after the application was ended and started again %s', async (_, minutes, employeeId) => {
  // With -61 minutes the time lies in the future. The hook compares the absolute distance, so 61
  // minutes ahead is as stale as 61 minutes ago.
  const toldAt = Date.now() - minutes * 60_000;
  await keyValue.set('TABLE0', JSON.stringify({ toldAt, rows: rowsOf(1) }));
  globalThis.fetch = async () => new Response(JSON.stringify({ statusId: 200, data: { table: rowsOf(2) } }));
  const { result } = await renderHook(useMonthSheet);
  await waitFor(() => expect(result.current.data).toMatchObject([{ employeeId }]));
  // Rows that are shown again keep the time when they were loaded.
  const kept = async () => JSON.parse((await keyValue.get('TABLE0')) ?? '{}');
  await waitFor(async () => expect((await kept()).rows).toMatchObject([{ employeeId }]));
  expect((await kept()).toldAt === toldAt).toBe(employeeId === 1);
});
