import { checkIMEI2, fetchGet } from './common';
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
