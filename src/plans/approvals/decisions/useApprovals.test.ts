import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { Navigation } from '@/core/navigation/navigation';
import type { Loaded } from './rows';
import { useApprovals } from './useApprovals';
import { ofPromoters } from './ways';

jest.mock('@/core/navigation/leaving');

test('a year that has answered is known, though all of its rows are of the other one', async () => {
  const table1 = [{ employeeId: 7, auditDate: '20270102' }] as Loaded['table1'];
  const known: boolean[][] = [];
  const load = async (isKnown: (year: number) => boolean) => {
    known.push([2026, 2027].map(isKnown));
    return { table1, table: [], table2: [], years: [2026] };
  };
  const { result } = await renderHook(() => useApprovals({ ...ofPromoters, load }, {} as Navigation));
  await waitFor(() => expect(result.current.shown).toHaveLength(1));
  await act(() => result.current.list.reload());
  expect(known).toEqual([
    [false, false],
    [true, false],
  ]);
});
