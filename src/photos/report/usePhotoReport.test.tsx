import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ToastError } from '@/core/overlay/toasts';
import { configureStore } from '@/core/state/store';
import { fakeCamera } from '@/platform/camera/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { UploadController } from '@/storage/send/UploadController';
import { UNDERWAY } from '@/storage/send/underway';
import { usePhotoReport } from './usePhotoReport';

jest.mock('@/core/overlay/toasts');

test('photos of the library are sent with their report, and none can be added or deleted meanwhile', async () => {
  eraseDatabases();
  await UpGradeDB();
  const store = configureStore();
  store.dispatch({ type: 'SELECT_SHOP', shopinfo: { shopId: 5 } });
  store.dispatch({ type: 'SET_WORKINFO', workinfo: { shopId: 5, workId: 1, workDate: 20270101 } });
  store.dispatch({ type: 'SET_KPIINFO', kpiinfo: { id: 12 } });
  const { result } = await renderHook(() => usePhotoReport(), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const report = () => result.current;
  const sent: { photoType: string }[][] = [];
  let answer = () => {};
  globalThis.fetch = async (_, options) => {
    const { jsonPhoto } = JSON.parse(String(options?.body));
    if (jsonPhoto) {
      sent.push(JSON.parse(jsonPhoto));
      await new Promise<void>((answered) => (answer = answered));
    }
    return new Response('{"statusId":200}');
  };

  fakeCamera.next = ['AAAA', 'T25l'];
  const heard = jest.fn();
  await act(() => report().pick({ photoType: 'TV' }, heard));
  expect(heard.mock.calls.map(([images]) => images.length)).toEqual([2]);
  await waitFor(() => expect(report().photos).toHaveLength(2));

  await act(async () => void UploadController.DataPhoto({ shopId: 5, workDate: 20270101, reportId: 12 }));
  await waitFor(() => expect(sent).toMatchObject([[{ photoType: 'TV' }, { photoType: 'TV' }]]));
  await act(() => report().pick({ photoType: 'TV' }));
  await act(() => report().take({ photoType: 'TV' }));
  await act(async () => expect(await report().remove(report().photos ?? [])).toBe(false));
  expect(jest.mocked(ToastError).mock.calls).toEqual([[UNDERWAY], [UNDERWAY], [UNDERWAY]]);

  await act(async () => answer());
  await waitFor(() => expect(report().photos).toMatchObject([{ dataUpload: 1 }, { dataUpload: 1 }]));
});
