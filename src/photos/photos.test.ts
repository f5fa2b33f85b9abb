import { waitFor } from '@testing-library/react-native';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { files } from '@/platform/files';
import { keyValue } from '@/platform/keyValue';
import { fakeNetwork } from '@/platform/network/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '@/storage/database';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { inTurn, marksInTurn } from '@/storage/send/fewAtATime';
import { PostFile } from '@/storage/send/photoFiles';
import { storeList } from '@/storage/tables';
import { uploadAttendant } from './attendance';
import { getPhotosDeleteByDate } from './cleanUp';
import { sendOverview } from './overview';

jest.mock('@/core/overlay/toasts');

const day = 20270101;
const photo = { shopId: 5, photoDate: day, photoPath: 'file://Photo/a.jpg', dataUpload: 0, fileUpload: 0 };
const answer = jest.fn();
const sent: { path: string; body: Record<string, unknown> }[] = [];

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  await files.write('Photo/a.jpg', 'AAAA');
  fakeNetwork.set({ connected: true, reachable: true });
  sent.length = 0;
  globalThis.fetch = async (address, options) => {
    const path = String(address).split('/').slice(3).join('/');
    sent.push({ path, body: JSON.parse(String(options?.body)) });
    return new Response(JSON.stringify(await answer(path)));
  };
});
const flags = async () =>
  (await query('SELECT dataUpload, fileUpload FROM photos ORDER BY id')).map((row) => Object.values(row).join(''));

describe('an attendance mark', () => {
  const mark = { ...photo, reportId: 1, photoType: '0', photoTime: 20270101080000 };
  beforeEach(() => InsertPhotosItem(mark).then(() => InsertPhotosItem({ ...mark, photoType: '1' })));

  /** Sends the mark as at a return, but without real pauses. `soon` runs half a second after the return. */
  const sendAgain = async (soon = () => {}) => {
    jest.useFakeTimers();
    setTimeout(soon, 500);
    let isOver = false;
    const sending = uploadAttendant(mark, 'UPLOAD').finally(() => {
      isOver = true;
    });
    while (!isOver) await jest.advanceTimersByTimeAsync(100);
    jest.useRealTimers();
    return sending;
  };

  test('is accepted with its photo, and is not sent again', async () => {
    answer.mockResolvedValue({ status: 100, messeger: 'Đã chấm công' });
    expect(await uploadAttendant(mark, 'TAKE')).toBe(true);
    expect(await uploadAttendant(mark, 'UPLOAD')).toBe(true);
    expect(sent).toMatchObject([
      { path: 'attendants/upload', body: { PhotoName: 'a.jpg', PhotoTime: '20270101080000', PhotoData: 'AAAA' } },
    ]);
    expect(await flags()).toEqual(['11', '00']);
    expect(ToastSuccess).toHaveBeenCalledWith('Đã chấm công');
  });

  test('that is cut off while the user is away is sent again at their return', async () => {
    answer.mockRejectedValueOnce(new Error('Network request failed')).mockResolvedValue({ status: 100 });
    const sends = [uploadAttendant(mark, 'TAKE'), sendAgain()];
    expect([await Promise.all(sends), sent.length, await flags()]).toEqual([[false, true], 2, ['11', '00']]);
  });

  test('is sent again when the first request after a return fails', async () => {
    answer.mockRejectedValueOnce(new Error('Network request failed')).mockResolvedValue({ status: 100 });
    expect([await sendAgain(), await flags()]).toEqual([true, ['11', '00']]);
    expect(ToastError).not.toHaveBeenCalled();
  });

  test('is sent when the phone has its network back only a moment after the return', async () => {
    answer.mockResolvedValue({ status: 100 });
    fakeNetwork.set({ connected: false, reachable: false });
    const reconnect = () => fakeNetwork.set({ connected: true, reachable: true });
    expect([await sendAgain(reconnect), jest.mocked(ToastError).mock.calls]).toEqual([true, []]);
  });

  test('just taken does not wait until photos and earlier marks are sent, and these leave room for its checks', async () => {
    answer.mockResolvedValue({ status: 100 });
    let end = () => {};
    const slow = new Promise<void>((resolve) => {
      end = resolve;
    });
    const work = jest.fn(() => slow);
    const others = [inTurn, marksInTurn].flatMap((run) => Array.from({ length: 6 }, () => run(work)));
    expect(await uploadAttendant(mark, 'TAKE')).toBe(true);
    // Android runs five requests to a server at once.
    expect(work.mock.calls.length).toBeLessThan(5);
    end();
    await Promise.all(others);
  });

  test('in the queue is sent at once when the user asks for it, and only once', async () => {
    answer.mockResolvedValue({ status: 100 });
    let end = () => {};
    const slow = marksInTurn(() => new Promise<void>((resolve) => (end = resolve)));
    const queued = uploadAttendant(mark, 'UPLOAD');
    expect([await uploadAttendant(mark, 'TAKE'), sent.length]).toEqual([true, 1]);
    end();
    await slow;
    expect([await queued, sent.length]).toEqual([true, 1]);
  });

  test('that waited while another user signed in is not sent in their name', async () => {
    const others = Array.from({ length: 6 }, () => marksInTurn(() => new Promise((end) => setTimeout(end, 5))));
    const sending = uploadAttendant(mark, 'UPLOAD');
    await keyValue.set('EmployeeId', '8');
    expect([await sending, sent]).toEqual([false, []]);
    await Promise.all(others);
    await keyValue.clear();
  });

  test('whose picture is gone stays unsent, and the user reads why', async () => {
    await files.remove('Photo/a.jpg');
    expect([await sendAgain(), sent, await flags()]).toEqual([false, [], ['00', '00']]);
    expect(ToastError).toHaveBeenCalledWith('Không tìm thấy hình chấm công');
  });

  const refusal = 'Gửi chấm công không thành công. Vui lòng bấm nút refresh trên tấm hình để gửi lại. Lỗi: Sai500';
  const offline =
    'Không có kết nối. Vui lòng kiểm tra lại kết nối mạng sau đó bấm nút refresh trên tấm hình để gửi lại.';
  test.each([
    ['refused', 'TAKE', true, [[refusal]]],
    ['refused', 'UPLOAD', true, []],
    ['offline', 'TAKE', false, [[offline]]],
    ['offline', 'UPLOAD', false, [[offline]]],
  ] as const)('that is %s in mode %s stays unsent', async (_, mode, connected, toasts) => {
    fakeNetwork.set({ connected, reachable: connected });
    answer.mockResolvedValue({ status: 500, messeger: 'Sai' });
    expect(await (mode === 'TAKE' ? uploadAttendant(mark, mode) : sendAgain())).toBe(false);
    expect([jest.mocked(ToastError).mock.calls, sent.length, await flags()]).toEqual([
      toasts,
      connected ? 1 : 0,
      ['00', '00'],
    ]);
  });
});

describe('a store overview', () => {
  const overview = { ...photo, reportId: -1, photoType: '-1', latitude: 10.5, longitude: 106.5 };
  beforeEach(() => Insert(storeList, [{ shopId: 5, latitude: 0 }]));

  test.each([
    ['accepted', 'Đã lưu', 100, '11', 'file://Photo/a.jpg'],
    ['refused', 'Đã lưu.', 100, '00', null],
    ['without its file', 'Đã lưu', 200, '10', null],
  ])('that is %s', async (_, messeger, status, marks, imageUrl) => {
    answer.mockImplementation((path) => (path === 'upload/photos' ? { status } : { status: 200, messeger }));
    const store = await sendOverview(overview, { shopId: 5, shopName: 'Minh Anh', latitude: 0, longitude: 0 });
    expect(await flags()).toEqual([marks]);
    expect(await query('SELECT imageUrl, latitude FROM storeList')).toEqual([
      { imageUrl, latitude: imageUrl ? 10.5 : 0 },
    ]);
    expect(store?.longitude).toBe(imageUrl ? 106.5 : undefined);
    expect(jest.mocked(ToastError).mock.calls.length).toBe(imageUrl ? 0 : 1);
  });

  test('that was refused is registered before its file is sent, and the photo of a mark is not sent by itself', async () => {
    answer.mockResolvedValueOnce({ status: 500 });
    await sendOverview(overview, {});
    await files.write('Photo/b.jpg', 'AAAA');
    await InsertPhotosItem({ ...photo, reportId: 1, photoPath: 'file://Photo/b.jpg' });
    answer.mockImplementation((path) =>
      path === 'upload/photos' ? { status: 100 } : { status: 200, messeger: 'Đã lưu' },
    );
    await PostFile();
    await waitFor(async () => expect(await flags()).toEqual(['11', '00']));
    expect(sent.map(({ path }) => path)).toEqual(['upload/photodata', 'upload/photodata', 'upload/photos']);
  });
});

test('the clean-up removes what the server has, and no file that another photo uses', async () => {
  const old = { ...photo, photoDate: 20260901, dataUpload: 1, fileUpload: 1 };
  for (const name of ['b', 'c', 'd']) await files.write(`Photo/${name}.jpg`, 'AAAA');
  for (const change of [
    {},
    { dataUpload: 0 },
    { photoPath: 'file://Photo/b.jpg' },
    { photoPath: 'file://Photo/b.jpg' },
    { photoPath: 'file://Photo/c.jpg', fileUpload: 0 },
    { photoPath: 'file://Photo/d.jpg', photoDate: 20261001 },
    { photoPath: '/uploaded/20260901/e.jpg' },
  ]) {
    await InsertPhotosItem({ ...old, ...change });
  }
  expect((await getPhotosDeleteByDate('20261001')).map(({ id }) => id)).toEqual([1, 3, 4, 7]);
  while ((await query('SELECT id FROM photos')).length > 3);
  expect(await query('SELECT id FROM photos')).toEqual([2, 5, 6].map((id) => ({ id })));
  expect((await files.list('Photo')).sort()).toEqual(['a.jpg', 'c.jpg', 'd.jpg']);
});
