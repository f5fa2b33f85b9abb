import { onShareLocalFile } from '@/core/files/share';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import type { PhotoInfo } from '@/core/state/types';
import { files } from '@/platform/files';
import { fakeAddresses } from '@/platform/files/index.fake';
import { fakeGallery } from '@/platform/gallery/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { query, UpGradeDB } from '@/storage/database';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { naming } from '@/storage/send/namedPhotos';
import { UNDERWAY, whileUnderway } from '@/storage/send/underway';
import { askBelow } from './AskSheet';
import { deletePhotos, savePhotos, sharePhotos } from './photoActions';

jest.mock('@/core/files/share', () => ({
  ...jest.requireActual('@/core/files/share'),
  onShareLocalFile: jest.fn(),
}));
jest.mock('@/core/overlay/toasts');
jest.mock('./AskSheet');

const ours = { photoPath: 'file://Photo/a.jpg', fileUpload: 0 };
const sent = { photoPath: '/uploaded/20270101/b.jpg' };
const missing = { photoPath: 'file://Photo/missing.jpg' };

beforeEach(async () => {
  jest.clearAllMocks();
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });
  jest.spyOn(console, 'log').mockReturnValue();
  jest.mocked(askBelow).mockResolvedValue(true);
  Object.assign(fakeGallery, { saved: [], failure: '' });
  fakeAddresses.set('http://localhost:4600/uploaded/20270101/b.jpg', 'QkJC');
  await files.write('Photo/a.jpg', 'QUFB');
});
afterEach(() => jest.useRealTimers());

test('photos are shared as files, and downloaded copies are deleted 10 seconds later', async () => {
  await sharePhotos([sent, ours], 'Hà chia sẻ hình ảnh');
  const [{ message, urls = [] } = {}] = jest.mocked(onShareLocalFile).mock.calls[0] ?? [];
  const [fetched = '', own] = urls;
  expect([message, own, await files.read(fetched)]).toEqual(['Hà chia sẻ hình ảnh', 'Photo/a.jpg', 'QkJC']);
  await jest.advanceTimersByTimeAsync(10_000);
  expect([await files.exists(fetched), await files.exists('Photo/a.jpg')]).toEqual([false, true]);
});

test('if one photo cannot be read, none is shared and no copy is left behind', async () => {
  await sharePhotos([sent, missing]);
  expect(onShareLocalFile).not.toHaveBeenCalled();
  expect(ToastError).toHaveBeenCalledWith('Xảy ra lỗi khi tải lên hình ảnh!!!', 'Thông báo', 'top');
  expect(await files.list('cache:')).toEqual([]);
});

test.each([
  ['', [[], ['Lưu ảnh thành công!!']]],
  ['full', [['Lưu ảnh không thành công!!!', '2/2 hình'], []]],
])('the user is told the outcome of saving photos to a gallery with the error "%s"', async (failure, told) => {
  fakeGallery.failure = failure;
  await savePhotos([ours, sent]);
  expect(fakeGallery.saved).toHaveLength(failure ? 0 : 2);
  expect([jest.mocked(ToastError).mock.calls.flat(), jest.mocked(ToastSuccess).mock.calls.flat()]).toEqual(told);
});

test('no photo of a report that is being sent is deleted', async () => {
  const other = { ...ours, shopId: 5, reportId: 13, photoDate: 20270101 };
  const report = { shopId: 5, reportId: 12, workDate: 20270101 };
  await whileUnderway(report, async () => {
    expect(await deletePhotos([other, { ...other, reportId: 12 }])).toBe(false);
    expect(ToastError).toHaveBeenCalledWith(UNDERWAY);
    expect(askBelow).not.toHaveBeenCalled();
    await deletePhotos([other]);
    expect(askBelow).toHaveBeenCalled();
  });
});

test('a photo is deleted with its file, after a warning if the server lacks it', async () => {
  eraseDatabases();
  await UpGradeDB();
  for (const photo of [ours, ours, { ...sent, fileUpload: 1 }]) await InsertPhotosItem(photo);
  jest.mocked(askBelow).mockResolvedValueOnce(false);
  await naming([ours as PhotoInfo], async () => ({ isAccepted: false, isLost: true, text: '' }));
  expect(await deletePhotos([ours])).toBe(false);
  expect(await query('SELECT id FROM photos')).toHaveLength(3);
  expect(await deletePhotos([ours, sent])).toBe(true);
  const text = /^Xoá 2 mục đã chọn\?\n1 hình chưa gửi sẽ không còn gửi được\.\nLần gửi trước không có phản hồi/;
  expect(jest.mocked(askBelow).mock.lastCall?.[0].text).toMatch(text);
  expect([await query('SELECT id FROM photos'), await files.exists('Photo/a.jpg')]).toEqual([[], false]);
});
