import { checkIMEI, checkIMEI2, fetchGet } from './common';
import { UploadData } from './earlier';

const sent = jest.fn();
beforeEach(() => {
  globalThis.fetch = sent.mockReset().mockRejectedValue(new TypeError('offline'));
  jest.spyOn(console, 'log').mockReturnValue();
});

test('without a connection, fetchGet returns a list with a refusal, and a post returns null', async () => {
  const refusal = { statusId: '404', messager: 'Không thể kết nối tới hệ thống', data: [] };
  expect(await fetchGet('http://localhost/x')).toEqual([refusal]);
  expect(await UploadData('http://localhost/x', '{}')).toBeNull();
  expect(await checkIMEI2('1', '2', 'TV')).toBeNull();
  expect(sent.mock.lastCall).toMatchObject([
    'http://localhost:4600/sellouts/checkimei2',
    { method: 'POST', body: '{"IMEI":"1","IMEI2":"2","ProductCode":"TV"}' },
  ]);
});

test('a sale does not wait for more than 15 seconds for the lookup of its serial number', async () => {
  jest.useFakeTimers();
  sent.mockImplementation(
    (_, { signal }: { signal: AbortSignal }) =>
      new Promise((_, fail) => signal.addEventListener('abort', () => fail(new Error('aborted')))),
  );
  const answer = checkIMEI('1');
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await answer).toBeNull();
  jest.useRealTimers();
});
