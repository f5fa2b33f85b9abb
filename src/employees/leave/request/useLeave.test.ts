import { act, renderHook, waitFor } from '@testing-library/react-native';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { readDraft, writeDraft } from '@/storage/drafts/drafts';
import { newPhoto } from '@/storage/photos/newPhoto';
import { photosOf } from '@/storage/photos/photoReads';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { resignation } from './kinds';
import { useLeave } from './useLeave';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');
jest.mock('@/core/state/store');
jest.mock('@/storage/send/photoFiles');

/** What the server has, and what it answers to a send. */
let requests: object[] | undefined;
let answer: (body: { photo: string }) => object | undefined;

function takeLetter(guid: string, name = guid) {
  const shop = { shopId: 0, shopCode: '0' };
  const photo = newPhoto({ shop, day: null, reportId: 0, photoType: 'LEAVE_JOB', guid });
  return InsertPhotosItem({ ...photo, photoPath: `file://Photo/${name}.jpg` });
}

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  jest.mocked(confirm).mockResolvedValue(true);
  const userinfo = { employeeId: 101, employeeCode: 'QL1' };
  jest.mocked(useAppState).mockImplementation((select) => select({ userinfo } as never));
  for (const guid of ['QL1', 'QL2']) await takeLetter(guid);
  await writeDraft('LEAVE_JOB', { reasonId: 1, notes: 'Chuyển về quê', fromDate: '2999-01-01' });
  globalThis.fetch = async (address, options) => {
    const reply = String(address).includes('update/')
      ? answer(JSON.parse(JSON.parse(String(options?.body))))
      : String(address).includes('employeeresigns')
        ? requests && { statusId: 200, data: requests }
        : { statusId: 200, table1: [{ workingStatusId: 2 }] };
    if (!reply) throw new TypeError('Failed to fetch');
    return new Response(JSON.stringify(reply));
  };
});

async function send() {
  const { result } = await renderHook(() => useLeave(resignation, {}));
  await waitFor(() => expect([result.current.isLoading, result.current.entry.notes]).toEqual([false, 'Chuyển về quê']));
  await act(() => result.current.send());
  return result.current;
}

const freeLetters = async () => (await photosOf({ photoType: 'LEAVE_JOB', unsent: 'record' })).map(({ guid }) => guid);

test.each([
  ['lost, but arrived', true, [{ id: 7 }]],
  ['lost', false, []],
  ['lost, and so is the list', false, undefined],
])('a request whose answer is %s', async (_, isThere, next) => {
  requests = [];
  answer = ({ photo }) => {
    requests = next?.map((request) => ({ ...request, photo }));
    return undefined;
  };
  const { request, isOpen } = await send();
  expect([request?.id, isOpen]).toEqual(isThere ? [7, false] : [undefined, true]);
  expect(!!(await readDraft('LEAVE_JOB'))).toBe(!isThere);
  // Letters of another employee are never sent.
  expect(await freeLetters()).toEqual(isThere ? ['QL2'] : ['QL1', 'QL2']);
  expect(ToastError).toHaveBeenCalledTimes(isThere ? 0 : 1);
});

test('a request is shown whole even if the server answers with nothing but its id', async () => {
  requests = [];
  answer = () => ({ statusId: 200, data: [{ Id: 7 }] });
  const { request, entry } = await send();
  expect(request).toMatchObject({ id: 7, photo: expect.stringContaining('QL1.jpg') });
  expect(entry).toMatchObject({ reasonId: 1, notes: 'Chuyển về quê', fromDate: '2999-01-01' });
});

test('an employee who could not see their request does not send a second one', async () => {
  requests = undefined;
  answer = jest.fn();
  const { result } = await renderHook(() => useLeave(resignation, {}));
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  await act(() => result.current.send());
  expect(jest.mocked(ToastError).mock.calls).toEqual([['Lỗi kết nối'], ['Lỗi kết nối']]);
  requests = [{ id: 5 }];
  await act(() => result.current.send());
  expect([result.current.request?.id, jest.mocked(answer).mock.calls.length]).toEqual([5, 0]);
});

test('an employee who leaves during the send, and comes back, does not send a second request', async () => {
  requests = [];
  let arrive = () => {};
  const sent = new Promise<void>((end) => {
    arrive = end;
  });
  const answered = globalThis.fetch;
  const sends = jest.fn(() => ({ statusId: 200, data: [{ id: 7 }] }));
  answer = sends;
  globalThis.fetch = async (address, options) => {
    if (String(address).includes('update/')) await sent;
    return answered(address, options);
  };
  const first = await renderHook(() => useLeave(resignation, {}));
  await waitFor(() => expect(first.result.current.entry.notes).toBe('Chuyển về quê'));
  await act(async () => void first.result.current.send());
  await first.unmount();

  const { result } = await renderHook(() => useLeave(resignation, {}));
  expect([result.current.isOpen, result.current.isBusy]).toEqual([false, true]);
  await act(() => result.current.send());
  await act(async () => arrive());
  await waitFor(() => expect(result.current.isBusy).toBe(false));
  expect(sends).toHaveBeenCalledTimes(1);
  expect(await readDraft('LEAVE_JOB')).toBeUndefined();
});

test('an employee who withdraws a request that was approved meanwhile sees the approval', async () => {
  requests = [{ id: 7, confirm: 3 }];
  answer = () => {
    requests = [{ id: 7, confirm: 1 }];
    return { statusId: 400, messager: 'Yêu cầu đã được duyệt' };
  };
  const { result } = await renderHook(() => useLeave(resignation, {}));
  await waitFor(() => expect(result.current.request?.confirm).toBe(3));
  await act(() => result.current.withdraw());
  expect(result.current.request?.confirm).toBe(1);
});
