import { act, renderHook, waitFor } from '@testing-library/react-native';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { photosOf } from '@/storage/photos/photoReads';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { useProfile } from './useProfile';

jest.mock('@/core/overlay/toasts');
jest.mock('@/core/state/store', () => ({ useAppDispatch: () => jest.fn(), useAppState: () => ({}) }));
jest.mock('@/storage/send/photoFiles');

test.each([true, false])(
  'after a lost answer the profile tells whether a portrait has arrived: %s',
  async (hasArrived) => {
    jest.clearAllMocks();
    jest.spyOn(console, 'log').mockReturnValue();
    eraseDatabases();
    await UpGradeDB();
    await InsertPhotosItem({ photoType: 'AVATAR', photoPath: 'file://Photo/new.jpg' });
    let photo = 'old.jpg';
    globalThis.fetch = async (address) => {
      if (String(address).includes('info/save')) {
        if (hasArrived) photo = 'new.jpg';
        throw new TypeError('Failed to fetch');
      }
      const data = { table: [{ photo, mobile: null }], table1: [], table2: [] };
      return new Response(JSON.stringify({ statusId: 200, data }));
    };
    const { result } = await renderHook(useProfile);
    await waitFor(() => expect(result.current.record.photo).toBe('old.jpg'));
    const photos = await photosOf({ photoType: 'AVATAR' });
    let isSaved: boolean | undefined;
    await act(async () => {
      isSaved = await result.current.save({ photo: 'new.jpg', mobile: '' }, photos);
    });
    expect([isSaved, result.current.record.photo]).toEqual([hasArrived, photo]);
    expect(hasArrived ? ToastSuccess : ToastError).toHaveBeenCalledTimes(1);
    expect(await photosOf({ photoType: 'AVATAR', unsent: 'record' })).toHaveLength(hasArrived ? 0 : 1);
  },
);
