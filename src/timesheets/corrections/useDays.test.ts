import { act, renderHook, waitFor } from '@testing-library/react-native';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import type { Plan } from './changes';
import type { IssueDay } from './days';
import { useDays } from './useDays';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

const day = { employeeId: 7, workDate: '2027-01-05', tabId: 1 } as IssueDay;
const plan: Plan = {
  question: '',
  change: { employeeId: 7, workDate: day.workDate, tabId: 1, statusId: 2, notify: '' },
};

test.each([
  [true, ToastSuccess],
  [false, ToastError],
])('after a lost answer the lists tell whether a proposal arrived: %s', async (hasArrived, toast) => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  jest.mocked(confirm).mockResolvedValue(true);
  let tab = 1;
  globalThis.fetch = async (address, request) => {
    if (String(address).endsWith('confirmattendantissue')) {
      if (hasArrived) tab = 2;
      throw new Error('no way back');
    }
    const { statusId } = JSON.parse(JSON.parse(String(request?.body)));
    return new Response(JSON.stringify({ statusId: 200, data: statusId === tab ? [{ ...day, tabId: tab }] : [] }));
  };
  const { result } = await renderHook(() => useDays({ statuses: [1, 2], tellFailure: jest.fn() }));
  await waitFor(() => expect(result.current.days[1]).toHaveLength(1));
  const done = jest.fn();
  await act(() => result.current.change(plan, done));
  expect(done).toHaveBeenCalledTimes(hasArrived ? 1 : 0);
  expect(toast).toHaveBeenCalledTimes(1);
  expect(result.current.days[2]).toHaveLength(hasArrived ? 1 : 0);
});
