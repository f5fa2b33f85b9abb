import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { TODAY } from '@/core/format/dates';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { configureStore } from '@/core/state/store';
import { fakeApp } from '@/platform/appState/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { editMark } from '@/storage/display/editMark';
import { checkRawReport, saveJsonData } from '@/storage/rawReports/rawReports';
import { forgetEntries, noteEntry } from '@/storage/visits/reportState';
import { showNotice } from './NoticeSheet';
import { beginning, editing, leaving, taken, viewing } from './notices';
import { useEditSession } from './useEditSession';

jest.mock('./NoticeSheet', () => ({ showNotice: jest.fn() }));
jest.mock('@/core/overlay/toasts');

const report = { shopId: 57, reportId: 128, workDate: TODAY };
const other = { TypeName: 'Nhân viên', FullName: 'Mai', Mobile: '0500' };
const free = [{ jsonPhoto: null }];
const held = [{ jsonPhoto: JSON.stringify(other) }];

/** The server's answers, and the `formMode` of each session request. */
const answers = {
  session: free as object | null,
  working: { statusId: 200, data: [{ statusId: 200 }] } as object | null,
};
const asked: string[] = [];
const told = () => jest.mocked(showNotice).mock.calls.map(([notice]) => notice);

beforeEach(async () => {
  jest.clearAllMocks();
  jest.mocked(showNotice).mockReset();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  await forgetEntries(report);
  await editMark.remove(57);
  asked.length = 0;
  Object.assign(answers, { session: free, working: { statusId: 200, data: [{ statusId: 200 }] } });
  globalThis.fetch = async (address, options) => {
    const isSession = String(address).endsWith('display/byshop');
    if (isSession) asked.push(new Headers(options?.headers).get('formMode') ?? '');
    const answer = isSession ? answers.session : answers.working;
    if (!answer) throw new Error('offline');
    return new Response(JSON.stringify(answer));
  };
});

/** Records whether the list opens for editing, because that decides whether it keeps or reloads its rows. */
function useSession(navigation: Navigation, opened: boolean[]) {
  const session = useEditSession(navigation);
  if (session.isReady) opened.push(session.isEdit);
  return session;
}

/** Opens the report. The user presses one of these buttons in each notice, and closes the notices after that. */
async function open(...pressed: string[]) {
  for (const answer of pressed) jest.mocked(showNotice).mockResolvedValueOnce(answer);
  const store = configureStore();
  store.dispatch({ type: 'SELECT_SHOP', shopinfo: { shopId: 57, auditDate: TODAY } });
  store.dispatch({ type: 'SET_KPIINFO', kpiinfo: { id: 128 } });
  const navigation = { goBack: jest.fn(), isFocused: () => true };
  const opened: boolean[] = [];
  const { result } = await renderHook(() => useSession(navigation as unknown as Navigation, opened), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => expect(result.current.isSettled).toBe(true));
  return { session: () => result.current, store, opened };
}
const copies = async () => (await checkRawReport(57, 128)).data.length;

test.each<[string, () => unknown, sessions: string[], notice: unknown, isEdit: boolean]>([
  ['free', () => undefined, ['0'], viewing, false],
  ['with somebody else', () => Object.assign(answers, { session: held }), ['0'], taken(other), false],
  ['marked on this phone', () => editMark.set(57), [], editing, true],
  ['marked on this phone, without a network', goOffline, [], editing, true],
  ['with entries from before a new sign-in', () => noteEntry(report), ['1'], editing, true],
])('opening a report that is %s', async (_, prepare, sessions, notice, isEdit) => {
  await prepare();
  const { opened } = await open();
  expect(opened[0]).toBe(isEdit);
  expect([asked, told(), await editMark.isSet(57)]).toEqual([sessions, [notice], isEdit]);
});

async function goOffline() {
  await editMark.set(57);
  Object.assign(answers, { session: null, working: null });
}

test('entries from before a new sign-in wait for the answer about the session', async () => {
  await noteEntry(report);
  answers.session = null;
  const { session, opened } = await open();
  expect([opened, told()]).toEqual([[], []]);
  answers.session = free;
  await act(async () => void session().retry?.());
  await waitFor(() => expect(opened[0]).toBe(true));
});

test('the report does not open before both checks have an answer', async () => {
  Object.assign(answers, { session: null, working: null });
  const { session } = await open();
  expect([session().isReady, told()]).toEqual([false, []]);
  expect(ToastError).toHaveBeenCalledTimes(1);
});

test.each<[string, object, isEdit: boolean, copies: number, last: unknown]>([
  ['begins with the rows of the server', free, true, 0, beginning],
  ['is told who was faster', held, false, 1, taken(other)],
])('a user who wants to edit %s', async (_, answer, isEdit, left, last) => {
  const { session } = await open('Đã hiểu', 'Bắt đầu', 'Đã hiểu');
  await saveJsonData(57, 128, TODAY, [{ old: 1 }]);
  answers.session = answer;
  await act(async () => session().ask());
  await waitFor(() => expect([asked, told().at(-1)]).toEqual([['0', '1'], last]));
  await waitFor(async () => expect([session().isEdit, await editMark.isSet(57)]).toEqual([isEdit, isEdit]));
  expect([await copies(), session().turn]).toEqual([left, Number(isEdit)]);
});

test('leaving the edit mode frees the report and drops the entries', async () => {
  await editMark.set(57);
  await saveJsonData(57, 128, TODAY, [{ entry: 1 }]);
  const { session } = await open('Không', 'Tiếp tục');
  await waitFor(() => expect(told()).toEqual([editing, leaving, viewing]));
  expect([session().isEdit, await editMark.isSet(57), await copies(), asked]).toEqual([false, false, 0, ['-1']]);
});

test('an editor who leaves the application is reminded to send, but not when the camera opens', async () => {
  await editMark.set(57);
  const { store } = await open('Có');
  for (const activeCamera of [true, false]) {
    await act(async () => {
      store.dispatch({ type: 'ACTIVE_CAMERA', activeCamera });
    });
    await act(async () => fakeApp.go('background'));
    expect(told().length).toBe(activeCamera ? 1 : 2);
    await act(async () => fakeApp.go('active'));
  }
});
