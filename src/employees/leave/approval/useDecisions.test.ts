import { act, renderHook, waitFor } from '@testing-library/react-native';
import { onEvent } from '@/core/events/events';
import { confirm } from '@/core/overlay/dialogs';
import { useAppState } from '@/core/state/store';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { useDecisions } from './useDecisions';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');
jest.mock('@/core/state/store');
jest.mock('@/storage/send/photoFiles');

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  jest.mocked(confirm).mockResolvedValue(true);
  jest.mocked(useAppState).mockImplementation((select) => select({ userinfo: {} } as never));
});

test.each([
  ['has arrived', 1, true],
  ['has not', 3, false],
])('an approval whose answer is lost and that %s', async (_, confirmed, isTaken) => {
  const request = { id: 7, employeeId: 101, workingStatus: 3, confirm: 3 };
  const mails: unknown[] = [];
  globalThis.fetch = async (address, options) => {
    if (String(address).includes('update/')) {
      request.confirm = confirmed;
      throw new TypeError('Failed to fetch');
    }
    if (String(address).includes('sendmailresign')) mails.push(new Headers(options?.headers).get('json'));
    return new Response(JSON.stringify({ statusId: 200, data: [request] }));
  };
  const changed = jest.fn();
  onEvent('UPDATE_LIST_PROFILE', changed);
  const { result } = await renderHook(useDecisions);
  const row = () => result.current.requests?.[0] ?? ({} as never);
  await waitFor(() => expect(row().id).toBe(7));
  await act(() => result.current.edit(row(), { isConfirm: 1 }));
  await act(() => result.current.send(row()));
  expect([row().confirm, mails]).toEqual([confirmed, isTaken ? ['{"id":7}'] : []]);
  // Without this event, the list of employees would send the old status back.
  expect(changed.mock.calls).toMatchObject(isTaken ? [[{ employeeId: 101, workingStatusId: 3 }]] : []);
  // The decision for a request that is still open is kept.
  expect(row().isConfirm).toBe(1);
});
