import { act, renderHook, waitFor } from '@testing-library/react-native';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { deletePhoto } from '@/storage/photos/earlier';
import { photosOf } from '@/storage/photos/photoReads';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { usePhotos } from './usePhotos';

test('the photos are always those of the current filter, and up to date', async () => {
  eraseDatabases();
  await UpGradeDB();
  for (const guid of ['a', 'a', 'b']) await InsertPhotosItem({ guid });
  // The first report is slow: its photos come when those of the next one are there.
  let answerLate = () => {};
  const read = async (filter: { guid: string }) => {
    const photos = await photosOf(filter);
    if (filter.guid === 'a') await new Promise<void>((answer) => (answerLate = answer));
    return photos.map(({ id }) => id);
  };
  const { result, rerender } = await renderHook((filter: { guid: string }) => usePhotos(read, filter)[0], {
    initialProps: { guid: 'a' },
  });
  await act(() => new Promise((later) => setTimeout(later, 20)));
  await rerender({ guid: 'b' });
  await waitFor(() => expect(result.current).toEqual([3]));
  await act(async () => answerLate());
  expect(result.current).toEqual([3]);

  await act(() => InsertPhotosItem({ guid: 'b' }));
  await act(() => deletePhoto({ id: 3 }));
  await waitFor(() => expect(result.current).toEqual([4]));
  await rerender({ guid: 'a' });
  expect(result.current).toBeUndefined();
});
