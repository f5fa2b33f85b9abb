import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { Navigation } from '@/core/navigation/navigation';
import { confirm } from '@/core/overlay/dialogs';
import type { Loaded } from './rows';
import { useApprovals } from './useApprovals';
import { ofPromoters } from './ways';

jest.mock('@/core/navigation/leaving');
jest.mock('@/core/overlay/dialogs');

test('a year that has loaded counts as known, even if all rows are from the other year', async () => {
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

test('after a lost send the current decisions are sent, also one that was taken back', async () => {
  jest.mocked(confirm).mockResolvedValue(true);
  const asked = { employeeId: 7, confirmStatus: 'Chờ duyệt', confirm: 0, supNote: null, isLockConfirm: 0 };
  const table1 = [1, 2].map((id) => ({ ...asked, id })) as Loaded['table1'];
  const load = async () => ({ table1, table: [], table2: [], years: [] });
  const send = jest.fn().mockResolvedValue({ isAccepted: false, isLost: true, text: '' });
  const { result } = await renderHook(() => useApprovals({ ...ofPromoters, load, send }, {} as Navigation));
  await waitFor(() => expect(result.current.shown).toHaveLength(2));
  for (const [first, second] of [
    [{ confirm: 1 }, { confirm: 1 }],
    [{ confirm: -1, supNote: 'Thiếu người' }, { confirm: 0 }],
  ] as const) {
    await act(async () => {
      result.current.enter(0, first);
      result.current.enter(1, second);
    });
    await act(() => result.current.send());
    expect(send.mock.lastCall[0]).toMatchObject([first, second]);
  }
});
