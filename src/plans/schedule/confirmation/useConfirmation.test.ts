import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { Navigation } from '@/core/navigation/navigation';
import { confirm } from '@/core/overlay/dialogs';
import { ToastSuccess } from '@/core/overlay/toasts';
import { type Decision, noteDay, setEmployeeConfirm } from './people';
import { useConfirmation } from './useConfirmation';

jest.mock('@/core/navigation/leaving');
jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

test('a refusal is sent after an approval of the same week was lost', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  jest.mocked(confirm).mockResolvedValue(true);
  const day = { Date: '2027-03-04', ShopId: 1, EmployeeId: 7, WeekByYear: 9, ConfirmPlan: 3 };
  const person = { weekByYear: 9, employeeId: 7, planList: JSON.stringify([day]) };
  let isAway = false;
  const sent: unknown[] = [];
  globalThis.fetch = async (address, request) => {
    if (String(address).endsWith('supconfirm')) {
      sent.push(JSON.parse(JSON.parse(String(request?.body))));
      isAway = sent.length === 1;
    }
    if (isAway) throw new Error('no way back');
    // The server no longer returns what is decided.
    const table = sent.length ? [] : [person];
    return Response.json({ statusId: 200, messager: 'ok', data: { table, table1: [{ weekNum: 9 }] } });
  };
  const { result } = await renderHook(() => useConfirmation({} as Navigation));
  await waitFor(() => expect(result.current.shown).toHaveLength(1));
  const decide = async (decision: Decision) => {
    const make = (one: (typeof result.current.shown)[number]) =>
      noteDay(setEmployeeConfirm(one, decision), 0, 'Thiếu người');
    await act(async () => result.current.change(result.current.shown[0] as never, make));
    await act(() => result.current.sendWeeklyConfirm());
  };
  await decide(1);
  expect(ToastSuccess).not.toHaveBeenCalled();
  await decide(-1);
  expect(sent).toMatchObject([[{ ConfirmPlan: 1 }], [{ ConfirmPlan: -1, SupNote: 'Thiếu người' }]]);
  expect(ToastSuccess).toHaveBeenCalledTimes(1);
  expect(result.current.people).toEqual([]);
});
