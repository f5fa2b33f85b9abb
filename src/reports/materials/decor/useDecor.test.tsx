import { act, renderHook, waitFor } from '@testing-library/react-native';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { photosOf } from '@/storage/photos/photoReads';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { commonUpload } from '@/storage/send/sendReport';
import { hasEntries } from '@/storage/visits/reportState';
import { enterDecor } from './AddItem';
import { type DecorItem, entriesOf } from './entries';
import { useDecor } from './useDecor';

jest.mock('@/core/overlay/toasts');
jest.mock('./AddItem', () => ({ enterDecor: jest.fn() }));

const visit = { shopId: 5, workDate: 20270101, reportId: 12 };
const items = [{ type: 'QK', itemCode: 1, itemName: 'Kệ', template: '[{"key":["Dài"],"value":[null],"guiId":null}]' }];
const replies = jest.fn();

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  replies.mockReset().mockImplementation(() => ({ statusId: 200, messager: 'Thành công', data: items }));
  globalThis.fetch = async () => new Response(JSON.stringify(await replies()));
  // Instead of showing the form, takes a photo and saves the entry.
  jest.mocked(enterDecor).mockImplementation(async ({ entry, save }) => {
    await InsertPhotosItem({ ...visit, photoDate: visit.workDate, guid: entry.guiId, photoPath: 'a.jpg' });
    await save({ ...entry, value: [50] });
    return undefined;
  });
});

async function openReport() {
  const { result, unmount } = await renderHook(() => useDecor(visit));
  await waitFor(() => expect(result.current.decor).toBeDefined());
  const shelf = () => result.current.decor?.listQK[0] as DecorItem;
  return {
    unmount,
    report: () => result.current,
    add: async () => {
      const before = entriesOf(shelf()).length;
      await act(async () => result.current.open(shelf(), 0));
      await waitFor(() => expect(entriesOf(shelf())).toHaveLength(before + 1));
    },
    sizes: () => entriesOf(shelf()).map(({ value, isUpload }) => [value?.[0], isUpload]),
  };
}
const photos = async () => (await photosOf({ shopId: 5 })).length;

test('entries are restored without a network, until the items of the server replace them', async () => {
  const first = await openReport();
  await first.add();
  await first.unmount();
  replies.mockRejectedValue(new Error('offline'));
  const { report, sizes } = await openReport();
  await act(() => report().renew());
  expect([sizes(), await photos()]).toEqual([
    [
      [null, undefined],
      [50, undefined],
    ],
    1,
  ]);
  replies.mockResolvedValue({ statusId: 200, data: items });
  await act(() => report().renew());
  expect([sizes(), await photos(), await hasEntries(visit)]).toEqual([[[null, undefined]], 0, false]);
});

test('sent entries and their photos cannot be cleared', async () => {
  const { report, add, sizes } = await openReport();
  await add();
  await act(async () => void (await report().send(commonUpload)));
  await add();
  expect([sizes().length, await photos()]).toEqual([3, 2]);
  await act(() => report().clear());
  expect([sizes(), await photos()]).toEqual([
    [
      [null, undefined],
      [50, 1],
    ],
    1,
  ]);
});
