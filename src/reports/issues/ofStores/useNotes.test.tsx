import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { MessageInfo } from '@/core/overlay/dialogs';
import { configureStore } from '@/core/state/store';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import type { IssueItem } from '@/storage/issues/ofStores/issues';
import { notesOf } from './issue';
import { useNotes } from './useNotes';

jest.mock('@/core/overlay/dialogs');

const note = { guiid: 'a', status: 1, noteFeedBack: '[]' };
const issue = { guiid: 'g', issueStatus: 1, issueComments: JSON.stringify([note]) } as IssueItem;

test('a note cannot be changed while it is being sent, and a refused one is sent again unchanged', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  let reply = (_: number) => {};
  globalThis.fetch = (address) =>
    new Promise((resolve) => {
      if (!String(address).endsWith('issueUpload')) return resolve(new Response('{}'));
      reply = (statusId) => resolve(new Response(JSON.stringify({ statusId, messager: 'Lý do' })));
    });
  const store = configureStore();
  const put = jest.fn();
  const visit = { shopId: 5, workDate: 20270101, reportId: 12 };
  const following = { issue, statuses: [], visit, list: visit, put };
  const { result } = await renderHook(() => useNotes(following), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => expect(result.current.entry).toBeDefined());
  await act(() => result.current.send());
  expect(MessageInfo).toHaveBeenCalledWith('Bạn chưa điền thông tin cập nhật mới!');

  await act(async () => result.current.edit({ noteContent: 'Cho xem tủ' }));
  for (const statusId of [400, 200]) {
    const sent = reply;
    await act(async () => void result.current.send());
    await waitFor(() => expect(reply).not.toBe(sent));
    await act(async () => result.current.edit({ answered: 'a' }));
    await act(async () => reply(statusId));
    await waitFor(() => expect(result.current.busy).toBe(false));
  }
  expect(MessageInfo).toHaveBeenLastCalledWith('Lý do', 'Lỗi');
  expect(put.mock.calls.map(([next]) => notesOf(next))).toEqual([
    [note, expect.objectContaining({ noteContent: 'Cho xem tủ', noteStatus: 2 })],
  ]);
  expect(result.current.entry?.noteContent).toBe('');
});
