import { act, renderHook, waitFor } from '@testing-library/react-native';
import { confirm } from '@/core/overlay/dialogs';
import { UpGradeDB } from '@/storage/database';
import { newPhoto } from '@/storage/photos/newPhoto';
import { photosOf } from '@/storage/photos/photoReads';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { UploadController } from '@/storage/send/UploadController';
import { useEvidence } from './useEvidence';

jest.mock('@/core/overlay/dialogs');

test('a photo whose file the server may expect is removed only if the user confirms', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  await UpGradeDB();
  const photo = newPhoto({ shop: { shopId: 5 }, day: 20270101, reportId: 12, photoType: 'SELLOUT' });
  await InsertPhotosItem({ ...photo, photoPath: 'a.jpg' });
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  await UploadController.DataPhoto({ shopId: 5, reportId: 12, workDate: 20270101 });

  const { result } = await renderHook(() => useEvidence({ filter: { shopId: 5 }, newPhoto: () => photo }));
  await waitFor(() => expect(result.current.photos).toHaveLength(1));
  await act(async () => result.current.pick(result.current.photos[0]));
  for (const [insists, left] of [
    [false, 1],
    [true, 0],
  ] as const) {
    jest.mocked(confirm).mockResolvedValueOnce(insists);
    await act(() => result.current.remove());
    expect(await photosOf({ shopId: 5 })).toHaveLength(left);
  }
});
