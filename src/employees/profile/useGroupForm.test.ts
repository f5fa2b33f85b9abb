import { act, renderHook, waitFor } from '@testing-library/react-native';
import { recordIn } from '@/core/format/read';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { readDraft } from '@/storage/drafts/drafts';
import { newPhoto } from '@/storage/photos/newPhoto';
import { photosOf } from '@/storage/photos/photoReads';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { useSending } from '@/storage/send/underway';
import { useGroupForm } from './useGroupForm';
import type { Profile } from './useProfile';

jest.mock('@/core/overlay/toasts');
jest.mock('@/storage/send/photoFiles');

test.each<[string, object | undefined, number]>([
  ['has the photo', { papers: '[{"photoPath":"/uploaded/20270102/a.jpg"}]' }, 1],
  ['does not have it', {}, 0],
  ['does not tell', undefined, 1],
])("entries can't be dropped during a save, only after it failed, when the server %s", async (_, known, left) => {
  eraseDatabases();
  await UpGradeDB();
  let answer = (_: boolean) => {};
  const save = jest.fn(() => new Promise<boolean>((end) => (answer = end)));
  const { result } = await renderHook(() => {
    const [isBusy, run] = useSending('profile');
    return useGroupForm(
      { record: { employeeId: 1 }, isBusy, run, look: async () => known, save } as unknown as Profile,
      [],
    );
  });
  await act(async () => result.current.begin('3'));
  await act(async () => result.current.edit({ identityCardNumber: '079198001234' }));
  const { guid } = recordIn<{ guid: string }>(await readDraft('PROFILE')) ?? {};
  const photo = newPhoto({ shop: { shopId: 1 }, day: null, reportId: 0, photoType: 'papers', guid });
  await act(() => InsertPhotosItem({ ...photo, photoPath: 'file://Photo/a.jpg' }));

  await act(async () => void result.current.save());
  await waitFor(() => expect(save).toHaveBeenCalled());
  await act(() => result.current.drop());
  await act(async () => answer(false));
  expect(await readDraft('PROFILE')).toMatch('079198001234');
  expect(await photosOf({ guid: guid ?? null, unsent: 'record' })).toHaveLength(1);

  await act(() => result.current.drop());
  const photos = await photosOf({ guid: guid ?? null });
  expect([await readDraft('PROFILE'), ...photos.map(({ dataUpload }) => dataUpload)]).toEqual([
    undefined,
    ...Array(left).fill(1),
  ]);
});
