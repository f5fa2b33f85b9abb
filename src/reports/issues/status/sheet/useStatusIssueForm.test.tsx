import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { TODAY } from '@/core/format/dates';
import { confirm } from '@/core/overlay/dialogs';
import { configureStore } from '@/core/state/store';
import { fakeNetwork } from '@/platform/network/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { query, UpGradeDB } from '@/storage/database';
import type { StatusIssueItem } from '../issue';
import { blank } from './entry';
import { useStatusIssueForm } from './useStatusIssueForm';

jest.mock('@/core/overlay/toasts');
jest.mock('@/core/overlay/dialogs');

const yesterday = TODAY - 1;
const listed = { issueId: 1, guid: 'listed', groupIssueId: 2, issueStatus: 1, employeeId: 8 };

/** What the server was sent, and what it answers. */
const sent: { shopId: number; reportDate: number; issue: Record<string, unknown>; photos: object[] }[] = [];
let statusId = 200;
let isAnswerLost = false;

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  jest.mocked(confirm).mockReset().mockResolvedValue(true);
  eraseDatabases();
  await UpGradeDB();
  fakeNetwork.set({ connected: true, reachable: true });
  sent.length = 0;
  statusId = 200;
  isAnswerLost = false;
  globalThis.fetch = async (address, options) => {
    if (String(address).endsWith('uploadraw')) {
      const { shopId, reportDate, jsonData, jsonPhoto } = JSON.parse(String(options?.body));
      sent.push({ shopId, reportDate, issue: JSON.parse(jsonData), photos: JSON.parse(jsonPhoto) });
      if (isAnswerLost) throw new Error('offline');
    }
    return new Response(JSON.stringify({ statusId, status: 0, data: isAnswerLost ? sent : [] }));
  };
});

/** Opens the sheet at the store of yesterday's visit. */
async function open(issue?: StatusIssueItem) {
  const store = configureStore();
  store.dispatch({ type: 'SELECT_SHOP', shopinfo: { shopId: 5, auditDate: yesterday } });
  store.dispatch({ type: 'SET_KPIINFO', kpiinfo: { id: 12 } });
  const close = jest.fn();
  const { result, unmount } = await renderHook(() => useStatusIssueForm(issue, close), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => expect(result.current.isOpen).toBe(true));
  const hasPhotos = (count: number) => waitFor(() => expect(result.current.photos).toHaveLength(count));
  return { form: () => result.current, close, unmount, hasPhotos };
}

test('a new issue survives a restart and the update of another one, until it is accepted', async () => {
  const entered = { ...blank, groupIssueId: 2, issueNote: 'Kệ gãy' };
  const first = await open();
  await act(async () => first.form().edit(() => entered));
  await act(() => first.form().evidence.take('camera'));
  await first.hasPhotos(1);
  await first.unmount();

  const update = await open({ ...listed, shopId: 5 });
  await act(() => update.form().evidence.take('camera'));
  await update.hasPhotos(1);
  await act(() => update.form().submit());
  expect(update.close).toHaveBeenCalled();
  expect(sent).toMatchObject([
    {
      shopId: 5,
      reportDate: yesterday,
      issue: { guid: 'listed', typeAction: 'UPDATE', imageIssueLength: 1 },
      photos: [{ guid: 'listed', photoDate: yesterday }],
    },
  ]);
  expect(sent[0]?.issue).not.toHaveProperty('issueByGroup');

  const { form, close, hasPhotos } = await open();
  await hasPhotos(1);
  statusId = 400;
  await act(() => form().submit());
  expect([form().entry, form().photos.length]).toEqual([entered, 1]);
  statusId = 200;
  await act(() => form().submit());
  await hasPhotos(0);
  expect([form().entry, close.mock.calls]).toEqual([blank, []]);
  await act(() => form().evidence.take('camera'));
  await hasPhotos(1);
  await act(async () => form().edit(() => entered));
  await act(() => form().submit());
  const guids = sent.map(({ issue }) => issue.guid);
  expect(guids[1]).toBe(guids[2]);
  expect(new Set(guids).size).toBe(3);
});

test('a manager updates an issue of another store than the one that was visited last', async () => {
  const { form, hasPhotos } = await open({ ...listed, shopId: 7 });
  await act(() => form().evidence.take('camera'));
  await hasPhotos(1);
  await act(() => form().submit());
  expect(sent).toMatchObject([{ shopId: 7, reportDate: TODAY, photos: [{ shopId: 7, photoDate: TODAY }] }]);
});

test.each([
  ['a new issue', undefined],
  ['an update', { ...listed, shopId: 5 }],
])('before closing %s with photos, the user is asked', async (_, issue) => {
  const { form, close, hasPhotos, unmount } = await open(issue);
  const untouched = form().entry;
  await act(async () => form().edit((entry) => ({ ...entry, issueComments: 'Kệ gãy' })));
  await act(() => form().evidence.take('camera'));
  await hasPhotos(1);
  jest.mocked(confirm).mockResolvedValueOnce(false);
  await act(() => form().cancel());
  expect([close.mock.calls, form().photos.length]).toEqual([[], 1]);
  await act(() => form().cancel());
  await hasPhotos(0);
  expect(close).toHaveBeenCalled();
  await unmount();
  expect((await open(issue)).form().entry).toEqual(untouched);
});

test('after a lost answer, a new issue closes without a question if the server has its photos', async () => {
  const { form, close, hasPhotos, unmount } = await open();
  await act(async () => form().edit(() => ({ ...blank, groupIssueId: 2, issueNote: 'Kệ gãy' })));
  await act(() => form().evidence.take('camera'));
  await hasPhotos(1);
  isAnswerLost = true;
  await act(() => form().submit());
  jest.mocked(confirm).mockClear();
  await act(() => form().cancel());
  expect([close.mock.calls.length, jest.mocked(confirm).mock.calls]).toEqual([1, []]);
  expect(await query('SELECT dataUpload FROM photos')).toEqual([{ dataUpload: 1 }]);
  await unmount();
  const next = await open();
  expect([next.form().entry, next.form().photos]).toEqual([blank, []]);
});

test('after a lost answer and a restart, the new issue can be updated: it keeps its photos, and the next one is empty', async () => {
  const { form, hasPhotos, unmount } = await open();
  const entered = { ...blank, groupIssueId: 2, issueNote: 'Kệ gãy' };
  await act(async () => form().edit(() => entered));
  await act(() => form().evidence.take('camera'));
  await hasPhotos(1);
  isAnswerLost = true;
  await act(() => form().submit());
  await unmount();
  const update = await open({ ...listed, guid: String(sent[0]?.issue.guid), shopId: 5 });
  await update.hasPhotos(1);
  await act(() => update.form().cancel());
  expect(await query('SELECT dataUpload FROM photos')).toEqual([{ dataUpload: 1 }]);
  await update.unmount();
  const next = await open();
  expect(next.form().entry).toEqual(blank);
  await act(async () => next.form().edit(() => entered));
  await act(() => next.form().evidence.take('camera'));
  await next.hasPhotos(1);
  await act(() => next.form().submit());
  expect(sent[1]?.issue.guid).not.toBe(sent[0]?.issue.guid);
});

test('after a lost answer, the text of an update is not dropped without a question', async () => {
  const { form, hasPhotos, unmount } = await open();
  await act(async () => form().edit(() => ({ ...blank, groupIssueId: 2, issueNote: 'Kệ gãy' })));
  await act(() => form().evidence.take('camera'));
  await hasPhotos(1);
  isAnswerLost = true;
  await act(() => form().submit());
  await unmount();
  const update = await open({ ...listed, guid: String(sent[0]?.issue.guid), shopId: 5 });
  await update.hasPhotos(1);
  await act(async () => update.form().edit((entry) => ({ ...entry, issueComments: 'Mới' })));
  jest.mocked(confirm).mockClear().mockResolvedValueOnce(false);
  await act(() => update.form().cancel());
  expect([jest.mocked(confirm).mock.calls.length, update.close.mock.calls.length]).toEqual([1, 0]);
});
