import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { onEvent } from '@/core/events/events';
import { dayjs } from '@/core/format/dates';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { saveSettings } from '@/core/session/settings';
import { bindController } from '@/core/state/actions';
import { configureStore } from '@/core/state/store';
import { hasUnsaved } from '@/core/view/unsaved';
import { files } from '@/platform/files';
import { fakeNetwork } from '@/platform/network/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { query, UpGradeDB } from '@/storage/database';
import { exportMark } from './exportMark';
import { type ReviewParams, useReview } from './useReview';

jest.mock('@/core/overlay/toasts');
jest.mock('@/core/overlay/dialogs');
jest.mock('./exportMark');

const photo = { reportId: 1, photoType: '0', shopId: 5, photoDate: 20270104, photoPath: 'file://Camera/a.jpg' };
const at = { shopLat: 10, shopLong: 106 };
const left = jest.fn();
const changed = jest.fn();
const dispatch = jest.fn();
/** How far the server's clock is ahead, and what it answers to a mark. */
let minutes: number;
let accept: () => Promise<unknown>;

const rows = () => query('SELECT photoType, dataUpload FROM photos');
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

async function open(params: Partial<ReviewParams> = {}, config = '{}') {
  const store = configureStore();
  const controller = bindController(store.dispatch);
  await controller.SetUserInfo({ employeeId: 1 });
  await controller.SetShopInfo({ shopId: 5, config, cameraConfig: '{"timeOutSave":9000}' });
  const navigation = { dispatch, getState: () => ({ key: 'stack' }) } as unknown as Navigation;
  const view = await renderHook(() => useReview(navigation, { photo, ...params }), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const press = async () => {
    const { save } = view.result.current;
    await act(async () => save?.());
    return !!save;
  };
  return { ...view, press };
}

onEvent('BACK_DATA', left);
onEvent('SYNC_DATA_ATT', changed);

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  await files.write('Camera/a.jpg', 'AAAA');
  fakeNetwork.set({ connected: true, reachable: true });
  minutes = 0;
  accept = async () => ({ status: 100, messeger: 'ok' });
  globalThis.fetch = async (address) => {
    const messager = dayjs().add(minutes, 'minute').format('YYYY-MM-DD HH:mm:ss');
    const reply = String(address).endsWith('public/time') ? { statusId: 200, messager } : await accept();
    return new Response(JSON.stringify(reply));
  };
  jest.useFakeTimers({ now: new Date('2027-01-04T08:30:00') });
});
afterEach(() => jest.useRealTimers());

test('a mark is kept and sent once, however often the button is pressed', async () => {
  const { result } = await open();
  const { save } = result.current;
  await act(async () => void (await Promise.all([save?.(), save?.()])));
  expect(await rows()).toEqual([{ photoType: '0', dataUpload: 1 }]);
  expect([left.mock.calls, dispatch.mock.calls.length]).toEqual([[[true]], 1]);
});

test('a return in another hour does not restart the application while a photo is reviewed', async () => {
  const { unmount } = await open();
  expect(hasUnsaved()).toBe(true);
  await unmount();
  expect(hasUnsaved()).toBe(false);
});

test('without a network nothing is kept, and the next press tries again', async () => {
  fakeNetwork.set({ connected: false });
  const { press } = await open();
  await press();
  expect([await rows(), dispatch.mock.calls.length]).toEqual([[], 0]);
  fakeNetwork.set({ connected: true, reachable: true });
  await press();
  expect(await rows()).toHaveLength(1);
});

test('a phone with a wrong clock saves nothing, and the user can only leave', async () => {
  minutes = 10;
  const { press } = await open();
  expect(await press()).toBe(true);
  expect(await press()).toBe(false);
  expect([await rows(), dispatch.mock.calls.length]).toEqual([[], 0]);
});

test.each([
  ['2', true],
  ['1', false],
])('far from a store with statusDistance %s, the mark is refused: %s', async (statusDistance, refused) => {
  const far = { ...photo, latitude: 10.1, longitude: 106 };
  const config = JSON.stringify({ Distance: 300, statusDistance });
  const { press } = await open({ photo: far, shopinfo: at }, config);
  await press();
  expect((await rows()).length).toBe(refused ? 0 : 1);
  expect(jest.mocked(ToastError).mock.calls.length).toBe(refused ? 1 : 0);
  expect(await press()).toBe(refused);
});

test('a photo that the phone cannot keep stays on the screen, and does not count as saved', async () => {
  await query('DROP TABLE photos');
  const { press, unmount } = await open({ photo: { ...photo, reportId: 201 } });
  await press();
  expect(ToastError).toHaveBeenCalledWith('Lỗi dữ liệu trong máy');
  expect([await press(), dispatch.mock.calls.length]).toEqual([true, 0]);
  await unmount();
  expect(left.mock.calls).toEqual([[false]]);
});

test('if the automatic save fails, the user can save the photo', async () => {
  fakeNetwork.set({ connected: false });
  const { result } = await open({ isAutoSave: true });
  expect([result.current.isBusy, result.current.save]).toEqual([true, undefined]);
  await wait(2.1);
  expect(result.current.isBusy).toBe(false);
  expect(result.current.save).toBeTruthy();
  await wait(7);
  expect([left.mock.calls, await rows()]).toEqual([[[false]], []]);
});

test('if the review closes during a slow send, the mark is still sent and no other screen closes', async () => {
  let answer = (_: unknown) => {};
  accept = () => new Promise((resolve) => (answer = resolve));
  const { result } = await open();
  let saved: Promise<void> | undefined;
  await act(async () => {
    saved = result.current.save?.();
  });
  await wait(9.5);
  expect([left.mock.calls, dispatch.mock.calls.length, changed.mock.calls.length]).toEqual([[[true]], 1, 1]);
  answer({ status: 100, messeger: 'ok' });
  await act(async () => saved);
  expect([dispatch.mock.calls.length, changed.mock.calls.length]).toEqual([1, 2]);
  expect(await rows()).toEqual([{ photoType: '0', dataUpload: 1 }]);
});

test('a mark is kept before its copy for the gallery is drawn, because the phone may end the application there', async () => {
  await saveSettings({ exportAttendant: true });
  jest.mocked(exportMark).mockReturnValueOnce(new Promise(() => undefined));
  const { result } = await open();
  await act(async () => void result.current.save?.());
  await wait(1);
  expect([jest.mocked(exportMark).mock.calls.length, (await rows()).length]).toEqual([1, 1]);
});
