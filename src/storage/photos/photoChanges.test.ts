import { confirm } from '@/core/overlay/dialogs';
import { photosWritten, writingPhotos } from './photoChanges';

jest.mock('@/core/overlay/dialogs');

const photo = { shopId: 5, reportId: 12, photoDate: 20270301 };
const never = new Promise(() => undefined);
const wait = () => {
  const end = jest.fn();
  void photosWritten({ ...photo, workDate: photo.photoDate }).then(end);
  return end;
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a report waits until its pictures are saved, but only half a minute for a camera that never returns', async () => {
  let keep = () => {};
  const kept = new Promise<void>((end) => (keep = end));
  void writingPhotos(photo, Promise.resolve(), () => kept);
  void writingPhotos(photo, never, jest.fn());
  const end = wait();
  await jest.advanceTimersByTimeAsync(30_000);
  expect(end).not.toHaveBeenCalled();
  keep();
  await jest.advanceTimersByTimeAsync(0);
  expect(end).toHaveBeenCalled();
  const next = wait();
  await jest.advanceTimersByTimeAsync(0);
  expect(next).toHaveBeenCalled();
});

test('a report leaves out late pictures of the library only if the user agrees, who is asked every half a minute', async () => {
  jest.mocked(confirm).mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  for (const _ of [1, 2]) void writingPhotos(photo, never, jest.fn(), true);
  const end = wait();
  await jest.advanceTimersByTimeAsync(59_000);
  expect([jest.mocked(confirm).mock.calls.length, end.mock.calls.length]).toEqual([1, 0]);
  await jest.advanceTimersByTimeAsync(1000);
  expect([jest.mocked(confirm).mock.calls.length, end.mock.calls.length]).toEqual([2, 1]);
});

test('pictures that arrive during the question are sent too, whatever the user answers', async () => {
  let [arrive, keep] = [(_?: unknown) => {}, (_?: unknown) => {}];
  const arrived = new Promise((come) => (arrive = come));
  const kept = new Promise((end) => (keep = end));
  jest.mocked(confirm).mockImplementationOnce(async () => {
    arrive();
    return new Promise((answer) => setTimeout(() => answer(true), 500));
  });
  void writingPhotos(photo, arrived, () => kept, true);
  const end = wait();
  await jest.advanceTimersByTimeAsync(31_000);
  expect(end).not.toHaveBeenCalled();
  keep();
  await jest.advanceTimersByTimeAsync(0);
  expect(end).toHaveBeenCalled();
});
