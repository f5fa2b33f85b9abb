import { photosWritten, writingPhotos } from './photoChanges';

test('a report waits until its pictures are kept, and half a minute for a camera that never answers', async () => {
  jest.useFakeTimers();
  const photo = { shopId: 5, reportId: 12, photoDate: 20270301 };
  const wait = () => {
    const end = jest.fn();
    void photosWritten({ ...photo, workDate: photo.photoDate }).then(end);
    return end;
  };
  let keep = () => {};
  const kept = new Promise<void>((end) => (keep = end));
  void writingPhotos(photo, Promise.resolve(), () => kept);
  void writingPhotos(photo, new Promise(() => undefined), jest.fn());
  const end = wait();
  await jest.advanceTimersByTimeAsync(30_000);
  expect(end).not.toHaveBeenCalled();
  keep();
  await jest.advanceTimersByTimeAsync(0);
  expect(end).toHaveBeenCalled();
  const next = wait();
  await jest.advanceTimersByTimeAsync(0);
  expect(next).toHaveBeenCalled();
  jest.useRealTimers();
});
