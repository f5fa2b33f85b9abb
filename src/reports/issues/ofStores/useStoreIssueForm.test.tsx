import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { onEvent } from '@/core/events/events';
import { recordIn } from '@/core/format/read';
import { MessageInfo } from '@/core/overlay/dialogs';
import { configureStore } from '@/core/state/store';
import { fakeCamera } from '@/platform/camera/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '@/storage/database';
import type { IssueItem } from '@/storage/issues/ofStores/issues';
import { taskList } from '@/storage/tables';
import { forgetEntry } from './useIssueEntry';
import { draftOf, type IssueToWrite, useStoreIssueForm } from './useStoreIssueForm';

jest.mock('@/core/overlay/toasts');
jest.mock('@/core/overlay/dialogs', () => ({ confirm: async () => true, MessageInfo: jest.fn() }));

const visit = { shopId: 5, workDate: 20270101, reportId: 12 };
const types = ['Trưng bày', 'Hàng hoá'];
const old = '/uploaded/20261231/old.jpg';
const issue = {
  guiid: 'g',
  shopId: 5,
  noteIssue: 'Kệ bị gãy',
  issueType: 'Hàng hoá',
  issueStatus: 2,
  imageIssues: JSON.stringify([{ photoPath: old }, { photoPath: '/uploaded/20261231/wrong.jpg' }]),
} as IssueItem;

const put = jest.fn();
const close = jest.fn();
const replies: number[] = [];
const sent: IssueItem[] = [];
let isOnline = true;
/** The store whose list has the sent issues; null for the list of all stores. */
let listedIn: number | null = 5;

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  await Insert(taskList, [{ shopId: 5, reportId: 12, taskDone: 0 }]);
  sent.length = 0;
  isOnline = true;
  globalThis.fetch = async (address, options) => {
    if (String(address).endsWith('reportbyshop')) {
      const { shopId = null } = recordIn(JSON.parse(String(options?.body))) ?? {};
      const listed = shopId === listedIn ? sent : [];
      return Response.json({ statusId: isOnline ? 200 : 500, data: [{ dataIssue: JSON.stringify(listed) }] });
    }
    if (!String(address).endsWith('shops/issue/issueUpload')) return new Response('{"status":0}');
    sent.push(...JSON.parse(JSON.parse(String(options?.body))));
    if (!isOnline) throw new Error('offline');
    return new Response(JSON.stringify({ statusId: replies.shift() ?? 200, messager: 'Lý do' }));
  };
});

async function open(more: Partial<IssueToWrite>) {
  const payload = { visit, list: { shopId: listedIn, reportId: 12 }, settings: {}, types, put, ...more };
  const store = configureStore();
  const { result, unmount } = await renderHook(() => useStoreIssueForm(payload, close), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => expect(result.current.entry).toBeDefined());
  const take = async () => {
    fakeCamera.next = ['AAAA'];
    const before = result.current.photos.length;
    await act(() => result.current.add('camera'));
    await waitFor(() => expect(result.current.photos).toHaveLength(before + 1));
  };
  return { form: () => result.current, take, unmount, leave: () => forgetEntry(draftOf(payload), payload) };
}

test('a new issue survives a restart and a refusal, and is sent with its photos', async () => {
  const first = await open({});
  const { edit } = first.form();
  await act(async () => edit({ noteIssue: 'Vỡ kính' }));
  // The sheet of the types still has the `edit` from when it was opened.
  await act(async () => edit({ types }));
  await first.take();
  await first.unmount();

  const { form } = await open({});
  await waitFor(() => expect(form().photos).toHaveLength(1));
  replies.push(400);
  await act(() => form().send());
  expect(MessageInfo).toHaveBeenCalledWith('Xảy ra lỗi khi Tạo vấn đề!Lý do', 'Lỗi');
  expect([close.mock.calls, await query('SELECT dataUpload, taskDone FROM photos, taskList')]).toEqual([
    [],
    [{ dataUpload: 0, taskDone: 0 }],
  ]);
  await act(() => form().send());
  expect(sent[1]).toMatchObject({ noteIssue: 'Vỡ kính', issueType: 'Trưng bày, Hàng hoá', typeSend: 'CREATE' });
  expect(JSON.parse(sent[1]?.imageIssues ?? '')).toMatchObject([
    { guid: sent[1]?.guiid, photoPath: expect.stringMatching(/^\/uploaded\/20270101\/[^/]+$/) },
  ]);
  expect([put.mock.calls, close.mock.calls.length]).toEqual([[[sent[1]]], 1]);
  expect(await query('SELECT dataUpload, taskDone FROM photos, taskList')).toEqual([{ dataUpload: 1, taskDone: 1 }]);
});

test('changes to the photos of an issue reach the server only with a send', async () => {
  const { form, take, leave } = await open({ issue });
  const [, wrong] = form().photos;
  await act(async () => wrong && form().remove(wrong));
  await take();
  await act(() => form().send());
  expect(sent[0]).toMatchObject({ typeSend: 'EDIT', guiid: 'g', issueType: 'Hàng hoá' });
  expect(JSON.parse(sent[0]?.imageIssues ?? '')).toEqual([{ photoPath: old }, expect.objectContaining({ guid: 'g' })]);
  await leave();
  expect(await query('SELECT guid FROM photos')).toEqual([{ guid: 'g' }]);
});

test('leaving the form deletes the entries and the unsent photos', async () => {
  const sentBefore = await open({ issue });
  await sentBefore.take();
  await act(() => sentBefore.form().send());
  await sentBefore.unmount();

  const { form, take, leave, unmount } = await open({ issue });
  await act(async () => form().edit({ noteIssue: 'Khác' }));
  await take();
  await unmount();
  await leave();
  expect(await query('SELECT dataUpload FROM photos')).toEqual([{ dataUpload: 1 }]);
  expect((await open({ issue })).form().entry?.noteIssue).toBe('Kệ bị gãy');
});

test.each([5, null])('after a lost answer, only photos in the list of store %s are kept', async (store) => {
  listedIn = store;
  isOnline = false;
  const look = jest.fn();
  const stop = onEvent('RELOAD_DATA_ISSUE', look);
  const { form, take, leave } = await open({});
  await act(async () => form().edit({ noteIssue: 'Vỡ kính', types }));
  await take();
  await act(() => form().send());
  expect(look).toHaveBeenCalledTimes(1);
  stop();
  await take();
  await leave();
  expect([form().photos.length, form().isFilled]).toEqual([2, true]);
  isOnline = true;
  await leave();
  expect(await query('SELECT id, dataUpload FROM photos')).toEqual([{ id: 1, dataUpload: 1 }]);
});

test('after a lost answer and a restart, the new issue can be changed: it keeps its photos, and the next one is empty', async () => {
  isOnline = false;
  const { form, take, unmount } = await open({});
  await act(async () => form().edit({ noteIssue: 'Vỡ kính', types }));
  await take();
  await act(() => form().send());
  await unmount();
  isOnline = true;
  const changed = await open({ issue: sent[0] });
  const isKept = async () => expect(await query('SELECT dataUpload FROM photos')).toEqual([{ dataUpload: 1 }]);
  await waitFor(isKept);
  await act(async () => changed.form().edit({ noteIssue: 'Khác' }));
  await changed.unmount();
  await changed.leave();
  await isKept();
  const { entry } = (await open({})).form();
  expect([entry?.noteIssue, entry?.guid === sent[0]?.guiid]).toEqual(['', false]);
});
