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

/** The status of the day on the server, and which requests work. */
const server = { tab: 1, takes: true, answers: true, lists: true };
const changes = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  jest.mocked(confirm).mockResolvedValue(true);
  Object.assign(server, { tab: 1, takes: true, answers: true, lists: true });
  globalThis.fetch = async (address, request) => {
    const { statusId } = JSON.parse(JSON.parse(String(request?.body)));
    const isChange = String(address).endsWith('confirmattendantissue');
    if (isChange) changes();
    // The server accepts a proposal only once.
    const status = isChange && server.tab === 2 ? 409 : 200;
    if (isChange && server.takes) server.tab = statusId;
    if (!(isChange ? server.answers : server.lists)) throw new Error('no way back');
    return Response.json({ statusId: status, data: statusId === server.tab ? [{ ...day, tabId: server.tab }] : [] });
  };
});

const open = async (isLenient: boolean) => {
  const tellFailure = jest.fn();
  const { result } = await renderHook(() => useDays({ statuses: [1, 2], isLenient, tellFailure }));
  await waitFor(() => expect(result.current.days[1]).toHaveLength(1));
  return { result, tellFailure, counts: () => [1, 2].map((tab) => result.current.days[tab as 1 | 2]?.length) };
};

test.each<[string, Partial<typeof server>, number[], number, number]>([
  ['has arrived: its card goes, with what is entered there', {}, [0, 1], 1, 0],
  ['has not arrived, and goes again', { takes: false }, [1, 0], 0, 1],
  ['has arrived, which nobody knows until it goes again and is refused', { lists: false }, [1, 0], 0, 0],
])('a proposal without an answer %s', async (_, fault, expected, timesDone, successes) => {
  const { result, counts } = await open(false);
  Object.assign(server, { answers: false, ...fault });
  const done = jest.fn();
  await act(() => result.current.change(plan, done));
  expect([counts(), done.mock.calls.length]).toEqual([expected, timesDone]);
  expect(ToastError).toHaveBeenCalledTimes(1);
  expect(ToastSuccess).not.toHaveBeenCalled();

  if (timesDone) return;
  Object.assign(server, { takes: true, answers: true, lists: true });
  await act(() => result.current.change(plan, done));
  expect([counts(), done.mock.calls.length]).toEqual([[0, 1], 1]);
  expect(ToastSuccess).toHaveBeenCalledTimes(successes);
});

test('the entries for a day are kept when another month is chosen during the send', async () => {
  const { result } = await open(false);
  Object.assign(server, { answers: false, takes: false });
  changes.mockImplementationOnce(() => {
    server.tab = 0;
    void result.current.show({ fromDate: '20261201', toDate: '20261231' });
  });
  const done = jest.fn();
  await act(() => result.current.change(plan, done));
  expect([result.current.days[1], done.mock.calls.length]).toEqual([[], 0]);
});

test('after a failed reload the user is told and the old days stay, unless another month was chosen', async () => {
  const { result, tellFailure, counts } = await open(true);
  server.lists = false;
  await act(() => result.current.reload());
  expect([counts(), tellFailure.mock.calls.length]).toEqual([[1, 0], 2]);
  await act(() => result.current.show({ fromDate: '20261201', toDate: '20261231' }));
  expect([counts(), tellFailure.mock.calls.length]).toEqual([[undefined, undefined], 2]);
});
