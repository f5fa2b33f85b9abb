import { act, renderHook, waitFor } from '@testing-library/react-native';
import { fakeCamera } from '@/platform/camera/index.fake';
import { fakePermissions } from '@/platform/permissions/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { uuid } from '@/platform/uuid';
import { UpGradeDB } from '@/storage/database';
import { useDraft } from '@/storage/drafts/useDraft';
import { writingPhotos } from '@/storage/photos/photoChanges';
import { photosOf } from '@/storage/photos/photoReads';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { useEntryPhotos } from './useEntryPhotos';

beforeEach(async () => {
  eraseDatabases();
  await UpGradeDB();
});

test('a photo that is taken before anything is typed is there when the form opens anew', async () => {
  Object.assign(fakeCamera, { next: ['T25l'] });
  fakePermissions.set('camera', 'granted');
  const open = async () => {
    const form = await renderHook(() => {
      const draft = useDraft<{ guid: string; note: string }>('BILL', { first: () => ({ guid: uuid() }) });
      return { draft, taken: useEntryPhotos({ photoType: 'BILL', draft }) };
    });
    await waitFor(() => expect(form.result.current.draft.isBegun).toBeDefined());
    return form;
  };
  const first = await open();
  await act(() => first.result.current.taken.add('camera'));
  await first.unmount();
  const { result } = await open();
  await waitFor(() => expect(result.current.taken.photos).toHaveLength(1));
});

test('an entry with neither a photo type nor a draft has no photos, and deletes none', async () => {
  const photo = { shopId: 5, reportId: 12, photoDate: 20270101, photoType: 'TV' };
  await InsertPhotosItem(photo);
  // @ts-expect-error: one of them is required
  const { result } = await renderHook(() => useEntryPhotos({}));
  await act(() => result.current.drop());
  expect(await photosOf(photo)).toHaveLength(1);
});

test('a send waits for the picture that is still being written, also when it was taken before midnight', async () => {
  const { result } = await renderHook(() => useEntryPhotos({ photoType: 'LETTER', guid: 'QL1' }));
  const photo = { shopId: 0, reportId: 0, photoDate: 20270101, photoType: 'LETTER', guid: 'QL1' };
  let write = () => {};
  const shot = new Promise<void>((next) => (write = next));
  const writing = writingPhotos(photo, shot, () => InsertPhotosItem(photo));
  const sent = result.current.all();
  await act(() => new Promise((later) => setTimeout(later, 50)));
  write();
  await act(() => writing);
  expect(await sent).toHaveLength(1);
});
