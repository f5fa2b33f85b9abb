/*
 * Runs the form hook on the fake database with a stubbed fetch, to see what happens when the reply
 * to the answers is lost. Both tests answer and submit the form, unmount it and open it again, so
 * the second hook starts from the draft that the first one saved. The requests noted in fetch show
 * what was sent and how often.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { today } from '@/core/format/dates';
import { confirm } from '@/core/overlay/dialogs';
import { configureStore } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import { files } from '@/platform/files';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { readDraft } from '@/storage/drafts/drafts';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { formPhotoType } from '@/storage/send/formPhotos';
import { hasEntries } from '@/storage/visits/reportState';
import { write } from './answers';
import type { AdhocQuestion } from './path';
import { useAdhocForm } from './useAdhocForm';

jest.mock('@/core/overlay/dialogs');

const visit = { shopId: 5, workDate: today() };
const question = { questionId: 1, indexRow: 1, anwserItem: [{ id: 1, anwserType: 1, nextStep: -1, anwserValue: '' }] };

async function open(isSubmitted: boolean) {
  // Each opening gets a new store, so what carries over comes from the database and not from this
  // state.
  const store = configureStore();
  // The hook takes its report id from here, so the photo and the checks for entries below use 12
  // too.
  store.dispatch({ type: 'SET_KPIINFO', kpiinfo: { id: 12 } });
  const params = { formData: [question], shopinfo: visit, publicKey: 'A', isSubmitted };
  const { result, unmount } = await renderHook(() => useAdhocForm(params), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // The form is undefined until the draft has been read.
  await waitFor(() => expect(result.current.form).toBeDefined());
  // A function, because each render replaces `result.current` and a stored value would go stale.
  return { form: () => result.current, unmount };
}

test('if the reply to the answers was lost, their photos can still be sent', async () => {
  eraseDatabases();
  await UpGradeDB();
  await files.write('Camera/a.jpg', 'AAAA');
  jest.spyOn(console, 'log').mockReturnValue();
  const sent: string[] = [];
  globalThis.fetch = async (address) => {
    sent.push(String(address).split('/').at(-1) ?? '');
    // Only the first request, the one with the answers, fails.
    if (sent.length === 1) throw new Error('the reply was lost');
    return new Response('{"statusId":200}');
  };
  const first = await open(false);
  await act(async () => first.form().change(write(1, 0, 'A')));
  const photo = { photoType: formPhotoType(1), photoPath: 'file://Camera/a.jpg', photoDate: today(), dataUpload: 0 };
  // The hook finds its photos by the guid, so the row must carry the one of the open form.
  await act(() => InsertPhotosItem({ ...photo, shopId: 5, reportId: 12, guid: first.form().form?.guid }));
  await act(() => first.form().submit());
  // The server may expect this photo, so the user is asked before it is deleted.
  const { shown, remove } = first.form().photosFor(question as AdhocQuestion);
  await act(async () => void (await remove(shown[0] as PhotoInfo)));
  expect(confirm).toHaveBeenCalledTimes(1);
  await first.unmount();

  // The server is now said to have the answers. The hook therefore closes the saved form on
  // opening, but keeps the draft, because one photo is still unsent.
  const again = await open(true);
  await waitFor(() => expect(again.form()).toMatchObject({ waiting: 1, form: { isSent: true } }));
  expect(await hasEntries({ ...visit, reportId: 12 })).toBe(false);
  await act(() => again.form().sendPhotos('Đã gửi'));
  // The answers went out once, in the first try; after the second opening only the photo was
  // added.
  expect(sent).toEqual(['corvaneform', 'corvanephoto']);
  expect(await readDraft('5ADHOC A')).toBeUndefined();
});

test('after a lost reply, answers that the server has are not sent again and look as they were sent', async () => {
  eraseDatabases();
  await UpGradeDB();
  jest.spyOn(console, 'log').mockReturnValue();
  let sent = 0;
  /** The state of the form on the server; undefined while the server can't be reached. */
  let inApp: 1 | 2 | undefined;
  globalThis.fetch = async (address) => {
    // While `inApp` is undefined this request fails too, and `submit` stops before it sends the
    // answers again.
    if (String(address).includes('formlist') && inApp) {
      return Response.json({ statusId: 200, data: [{ accessKey: 'A', inApp }] });
    }
    if (String(address).includes('corvaneform')) sent++;
    throw new Error('the reply was lost');
  };
  const first = await open(false);
  await act(async () => first.form().change(write(1, 0, 'A')));
  // The lost try leaves `went` in the draft, which makes the next submit ask the server for its
  // forms first.
  await act(() => first.form().submit());
  await first.unmount();

  const again = await open(false);
  // Each pair is a state and the number of sends so far. Without a list from the server it stays
  // 1, state 1 lets the answers go out again and makes it 2, and state 2 closes the form without
  // another send.
  for (const [state, times] of [
    [undefined, 1],
    [1, 2],
    [2, 2],
  ] as const) {
    inApp = state;
    await act(async () => again.form().change(write(1, 0, String(state))));
    await act(() => again.form().submit());
    expect([sent, !!again.form().form?.isSent]).toEqual([times, state === 2]);
  }
  // The last try that went out carried '1'. The '2' entered after it was never sent, so it is
  // dropped when the form is closed.
  expect(again.form().form?.questions[0]).toMatchObject({ anwserItem: [{ anwserValue: '1' }] });
  expect(await hasEntries({ ...visit, reportId: 12 })).toBe(false);
});
